/*
 * Mounts a panel of comments when a screen calls showComment through the ref, and unmounts it once
 * it has slid away. CommentOverlay owns the visible flag and a single animated value, 0 for closed
 * and 1 for open; Panel draws from that value and asks to be closed through a callback. While it
 * is mounted, Panel keeps a flag set in appStore and redraws on each createCommentSuccess event,
 * so that its title reads the count again.
 */
import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ComponentProps, type Ref, useEffect, useImperativeHandle, useReducer, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { events } from '#/base/events';
import { inLight } from '#/base/theme';
import { MvText } from '#/components/base/MvText';
import { SvgIcon, SvgPath } from '#/components/icons/secondIconSet';
import { useHandleBack } from '#/hooks/useHandleBack';
import { nativeDriver } from '#/platform/nativeDriver';
import { track } from '#/services/tracking';
import { appStore } from '#/stores';
import { CommentSection } from './CommentSection';

export type CommentOverlayHandle = { showComment(): void; hideComment(): void; visible: boolean };
type Content = Pick<ComponentProps<typeof CommentSection>, 'media' | 'commentType'>;

/**
 * Both the panel's style and the length of its slide use this, so at 0 the panel lies exactly
 * below the lower edge. A device height of 800 gives 576. It is worked out once, when the module
 * loads.
 */
const height = 0.72 * Device.height;

/** The panel of comments that a screen lays over itself. Nothing of it exists while it is closed. */
export function CommentOverlay({ ref, ...content }: Content & { ref?: Ref<CommentOverlayHandle> }) {
  const [visible, setVisible] = useState(false);
  // The initializer runs once, so the same value lives through all renders. It belongs here and
  // not to Panel, because the slide starts before Panel has mounted.
  const [shown] = useState(() => new Animated.Value(0));

  // `then` runs after a slide that reached its end. Starting another slide on the same value stops
  // the running one with `finished` false, so a panel reopened while it closes isn't unmounted by
  // the earlier hideComment.
  const slide = (toValue: number, then?: () => void) =>
    Animated.timing(shown, {
      toValue,
      duration: 200,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    }).start(({ finished }) => finished && then?.());
  // Unmounting waits for the slide; setting the flag at once would make the panel vanish without
  // moving.
  const hideComment = () => slide(0, () => setVisible(false));
  const showComment = () => {
    setVisible(true);
    slide(1);
    track({ category: '评论', action: '展开', name: '评论列表' });
  };
  // Without a dependency list the handle is made anew after each render, which keeps `visible`
  // current for the holder. It stays true during the closing slide, until the panel is unmounted.
  useImperativeHandle(ref, () => ({ showComment, hideComment, visible }));

  return visible ? <Panel {...content} shown={shown} close={hideComment} /> : null;
}

const hideTabBar = (hidden: boolean) =>
  runInAction(() => {
    appStore.modalIsShow = hidden;
  });

type PanelProps = Content & { shown: Animated.Value; close: () => void };

const Panel = observer(function Panel({ media, commentType, shown, close }: PanelProps) {
  useEffect(() => {
    hideTabBar(true);
    // Tied to unmounting, this also resets the flag when the whole screen goes away while the
    // panel is open.
    return () => hideTabBar(false);
  }, []);
  // The holder's own record doesn't tell that it counts one more.
  const [, redraw] = useReducer((times: number) => times + 1, 0);
  // The event's payload arrives as the reducer's action and is ignored; the changed number alone
  // causes the redraw.
  useEffect(() => events.listen('createCommentSuccess', redraw), []);
  useHandleBack({
    callback: () => {
      close();
      return true;
    },
  });

  // Turns the 0 to 1 value into a distance: with a height of 576, halfway through the slide the
  // panel stands 288 below its place. The backdrop's opacity uses the same value, so the two stay
  // in step.
  const translateY = shown.interpolate({
    inputRange: [0, 1],
    outputRange: [height, 0],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.layer}>
      <Animated.View style={[styles.backdrop, { opacity: shown }]}>
        <Pressable style={styles.fill} onPress={close} accessibilityLabel="关闭评论" />
      </Animated.View>
      <Animated.View
        style={[
          styles.panel,
          {
            paddingBottom: Device.bottomInset,
            backgroundColor: Theme.backgroundColor,
            transform: [{ translateY }],
          },
        ]}
      >
        <View style={styles.header}>
          <MvText style={[styles.title, { color: inLight(Theme.secondaryTextColor) }]}>
            {media.count_comments ? `${media.count_comments} 条评论` : '评论'}
          </MvText>
          <TouchableOpacity
            style={styles.close}
            onPress={close}
            accessibilityRole="button"
            accessibilityLabel="关闭"
          >
            <SvgIcon name={SvgPath.close} size={12} color={Theme.defaultTextColor} />
          </TouchableOpacity>
        </View>
        <CommentSection media={media} commentType={commentType} />
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  layer: { position: 'absolute', inset: 0, zIndex: 1000, overflow: 'hidden' },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0,0,0,0.5)' },
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height,
    overflow: 'hidden',
    borderTopLeftRadius: pixel(12),
    borderTopRightRadius: pixel(12),
    boxShadow: `0 1px ${pixel(3)}px rgba(232,232,232,0.5)`,
  },
  header: { height: pixel(44), alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: font(14), fontWeight: 'bold' },
  close: {
    position: 'absolute',
    right: 0,
    width: pixel(44),
    height: pixel(44),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
