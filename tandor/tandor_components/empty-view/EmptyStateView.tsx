import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { handleException } from 'tandor/utils/handleException';
import { EmptyView } from '#/components/layout/EmptyView';

type Props = Omit<ComponentProps<typeof EmptyView>, 'buttonColor'>;

/** Packaged, since these show when nothing can be loaded. */
const pictures = {
  empty: undefined,
  error: require('./bg_default_error.png') as number,
  network: require('./bg_default_network.png') as number,
};

/** The library's page for what has failed or is empty. It covers its parent. */
export const EmptyStateView = observer(function EmptyStateView(props: Props) {
  const { type = 'empty', description, imageSize = 0.5 * Device.width } = props;
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: Theme.backgroundColor }]}>
      <EmptyView
        imageSource={pictures[type]}
        {...props}
        imageSize={imageSize}
        description={description && handleException({ error: description })}
        buttonColor="#FCE13D"
      />
    </View>
  );
});
