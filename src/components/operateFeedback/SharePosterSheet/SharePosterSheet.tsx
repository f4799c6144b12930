/*
 * Lays a poster and a row of share targets into a sheet, and hands the drawn poster to the target
 * that is pressed. The component itself renders nothing in its place: the parent opens and closes
 * the layer through the ref. A press passes the poster's native view to `share`, and the outcome
 * decides whether the parent is told.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { type ShareChannel, share } from '#/components/share/share';
import { useLayer } from '#/overlay/useLayer';
import type { SheetHandle } from '../ShareSheet/ShareSheet';
import { CancelRow } from '../ShareSheet/SheetOptions';

/**
 * `channel` is what `share` understands, `called` is what the parent's callback receives; they
 * differ for 朋友圈 and QQ, so one can't stand in for the other. `as const` keeps the exact words for
 * the type of `onShareCallback`.
 */
const targets = [
  { channel: 'wechat', called: 'wechat', name: '微信', picture: require('./assets/ic_wechat.png') },
  {
    channel: 'wechatMoments',
    called: 'wechatMoment',
    name: '朋友圈',
    picture: require('./assets/ic_wechat_moment.png'),
  },
  { channel: 'qq', called: 'QQ', name: 'QQ', picture: require('./assets/ic_qq.png') },
  { channel: 'weibo', called: 'weibo', name: '微博', picture: require('./assets/ic_weibo.png') },
] as const satisfies { channel: ShareChannel; called: string; name: string; picture: number }[];

type Props = {
  ref?: Ref<SheetHandle>;
  poster: () => ReactNode;
  /** Called once the picture has been handed to the other app. */
  onShareCallback?: (channel: (typeof targets)[number]['called']) => void;
};

/** Shows a poster above the targets that can take a picture of it. */
export const SharePosterSheet = observer(function SharePosterSheet({ ref, poster, onShareCallback }: Props) {
  // Points at the view inside the ScrollView, so it stands for the poster itself and not for the
  // scrolling window around it. That view needs `collapsable={false}`, since Android may otherwise
  // leave a view that only lays out its children out of the native tree, and there would be
  // nothing to take a picture of.
  const drawn = useRef<View>(null);
  const ink = { color: Theme.defaultTextColor };
  const layer = useLayer(
    (close) => (
      <View style={styles.sheet}>
        <ScrollView contentContainerStyle={styles.poster} showsVerticalScrollIndicator={false}>
          <View ref={drawn} collapsable={false}>
            {poster()}
          </View>
        </ScrollView>
        <View style={[styles.bar, { backgroundColor: Theme.backgroundColor }]}>
          <View style={styles.targets}>
            {targets.map(({ channel, called, name, picture }) => (
              <TouchFeedback
                key={channel}
                style={styles.target}
                onPress={async () => {
                  // The view is read at the press, when it has long been mounted. A falsy outcome
                  // skips the callback, and either way the sheet stays open until it is closed.
                  if (await share(channel, { view: drawn.current })) onShareCallback?.(called);
                }}
                accessibilityLabel={name}
              >
                <Image source={picture} style={styles.picture} />
                <MvText style={[styles.name, ink]}>{name}</MvText>
              </TouchFeedback>
            ))}
          </View>
          <CancelRow onPress={close} />
        </View>
      </View>
    ),
    { kind: 'pull', bounces: true, backdrop: 'rgba(0,0,0,0.3)' },
  );
  useImperativeHandle(ref, () => ({ showModal: layer.show, hideModal: layer.hide }));
  return null;
});

/**
 * In `bar` the two 16s cancel out: with a bottom inset of 34 the padding is 50, of which 16 lie
 * below the edge. They fill the gap that would open under the bar when it swings up.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: '90%' },
  poster: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end', paddingVertical: 20 },
  // It swings a little too high when it comes.
  bar: { marginBottom: -16, paddingBottom: Device.bottomInset + 16 },
  targets: { flexDirection: 'row', justifyContent: 'space-around', paddingVertical: 15 },
  target: { alignItems: 'center' },
  picture: { width: 50, height: 50, borderRadius: 25 },
  name: { marginTop: 8, fontSize: 12 },
});
