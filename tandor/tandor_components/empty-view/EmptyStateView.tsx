import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { contact } from '#/base/contact';
import { EmptyView } from '#/components/layout/EmptyView';
import { handleException } from '#/helpers/errors';

type Props = ComponentProps<typeof EmptyView>;

/** Packaged, since these show when nothing can be loaded. */
const pictures = {
  empty: undefined,
  error: require('./bg_default_error.png') as number,
  network: require('./bg_default_network.png') as number,
};

const maintenance = `服务器维护中，稍等一会儿哦~~如有疑问，请加QQ群：${contact.qqGroup}咨询`;

/** The library's page for what has failed or is empty. It covers its parent. */
export const EmptyStateView = observer(function EmptyStateView(props: Props) {
  const { type = 'empty', description, imageSize = 0.5 * Device.width } = props;
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: Theme.backgroundColor }]}>
      <EmptyView
        imageSource={pictures[type]}
        {...props}
        imageSize={imageSize}
        description={description && handleException({ error: description, maintenance })}
      />
    </View>
  );
});
