/*
 * Wraps `SheetOptions` in a layer that slides up and that a parent steers through a ref.
 * `ShareSheet` is `PictureSheet` with a fixed set of pictures; other sheets can bring their own
 * set, and the keys of that set limit the icon names their options may use.
 */
import { type Ref, useImperativeHandle } from 'react';
import { type ImageSourcePropType, type StyleProp, View, type ViewStyle } from 'react-native';
import { useLayer } from '#/overlay/useLayer';
import { type Option, SheetOptions, type SheetOptionsProps } from './SheetOptions';

const packaged = {
  wechat: require('./ic_wechat.png'),
  wechatMoments: require('./ic_wechat_moment.png'),
  weibo: require('./ic_weibo.png'),
  qq: require('./ic_qq.png'),
  link: require('./ic_share_link.png'),
  poster: require('./ic_picture.png'),
};

export type ShareOption = Option<keyof typeof packaged>;
export type SheetHandle = { showModal(): void; hideModal(): void };

export type ShareSheetProps<Key extends string> = SheetOptionsProps<Key> & {
  ref?: Ref<SheetHandle>;
  /** Called whenever the sheet closes. It stays open on a choice, until `hideModal`. */
  cancel?: () => void;
  modalStyle?: StyleProp<ViewStyle>;
};

/** The sheet of share targets and of what else can be done with a thing. */
export const ShareSheet = (props: ShareSheetProps<keyof typeof packaged>) => (
  <PictureSheet {...props} pictures={packaged} />
);

/**
 * What isn't taken out here, `pictures` included, goes on to `SheetOptions` untouched.
 */
export function PictureSheet<Key extends string>({
  ref,
  cancel,
  modalStyle,
  ...content
}: ShareSheetProps<Key> & { pictures: Record<Key, ImageSourcePropType> }) {
  const layer = useLayer(
    (close) => (
      <View style={[{ pointerEvents: 'box-none' }, modalStyle]}>
        <SheetOptions {...content} close={close} />
      </View>
    ),
    { kind: 'pull', backdrop: 'rgba(0,0,0,0.3)', onClose: cancel },
  );
  // The handle offers the layer's own functions under the names that parents call. Nothing is
  // drawn in place, as the content lives in the layer.
  useImperativeHandle(ref, () => ({ showModal: layer.show, hideModal: layer.hide }));
  return null;
}
