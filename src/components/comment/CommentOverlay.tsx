import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type Ref, useEffect, useImperativeHandle, useReducer, useRef, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { changeCached } from '#/api/cache';
import type { CommentTableEnum } from '#/api/types';
import { MvText } from '#/components/base/MvText';
import { SvgIcon, SvgPath } from '#/components/icons/secondIconSet';
import { useHandleBack } from '#/hooks/useHandleBack';
import { nativeDriver } from '#/platform/nativeDriver';
import { track } from '#/services/tracking';
import { appStore } from '#/stores';
import { type CommentInputHandle, CommentInputModal } from './CommentInputModal';
import { CommentList } from './CommentList';
import { noReply } from './replyTarget';

type Media = { id: number; count_comments?: number | null };
export type CommentOverlayHandle = { showComment(): void; hideComment(): void; visible: boolean };
type Props = { ref?: Ref<CommentOverlayHandle>; media: Media; commentType: CommentTableEnum };

const height = 0.72 * Device.height;

const hideTabBar = (hidden: boolean) =>
  runInAction(() => {
    appStore.modalIsShow = hidden;
  });

/** One comment more, for everybody who shows the count. */
function countComment(media: Media) {
  changeCached(media, { count_comments: (count) => count + 1 });
  if (Object.isFrozen(media)) return;
  runInAction(() => {
    media.count_comments = (media.count_comments ?? 0) + 1;
  });
}

/** The panel of comments that a screen lays over itself. Nothing of it exists while it is closed. */
export function CommentOverlay({ ref, ...props }: Props) {
  const [visible, setVisible] = useState(false);
  const [shown] = useState(() => new Animated.Value(0));

  const slide = (toValue: number, then?: () => void) =>
    Animated.timing(shown, {
      toValue,
      duration: 200,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    }).start(({ finished }) => finished && then?.());
  const hideComment = () => slide(0, () => setVisible(false));
  const showComment = () => {
    setVisible(true);
    slide(1);
    track({ category: '评论', action: '展开', name: '评论列表' });
  };
  useImperativeHandle(ref, () => ({ showComment, hideComment, visible }));

  return visible ? <Panel {...props} shown={shown} close={hideComment} /> : null;
}

type PanelProps = Omit<Props, 'ref'> & { shown: Animated.Value; close: () => void };

const Panel = observer(function Panel({ media, commentType, shown, close }: PanelProps) {
  const [reply, setReply] = useState(noReply);
  const [, redraw] = useReducer((n: number) => n + 1, 0);
  const input = useRef<CommentInputHandle>(null);
  const openInput = () => input.current?.showModal();

  useEffect(() => {
    hideTabBar(true);
    return () => hideTabBar(false);
  }, []);
  useHandleBack({
    callback: () => {
      close();
      return true;
    },
  });

  const translateY = shown.interpolate({
    inputRange: [0, 1],
    outputRange: [height, 0],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.layer}>
      <Animated.View style={[styles.backdrop, { opacity: shown }]}>
        <Pressable style={{ flex: 1 }} onPress={close} accessibilityLabel="关闭评论" />
      </Animated.View>
      <Animated.View
        style={[
          styles.panel,
          {
            paddingBottom: Device.bottomInset,
            backgroundColor: Theme.backgroundColor,
            boxShadow: `0 1px ${pixel(3)}px ${Theme.shadowColor}`,
            transform: [{ translateY }],
          },
        ]}
      >
        <View style={styles.header}>
          <MvText style={[styles.title, { color: Theme.defaultTextColor }]}>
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
        <CommentList media={media} commentType={commentType} onReply={openInput} setReply={setReply} />
        <TouchableOpacity
          style={[styles.bar, { backgroundColor: Theme.cardColor }]}
          onPress={openInput}
          accessibilityRole="button"
        >
          <MvText style={styles.hint}>写评论...</MvText>
        </TouchableOpacity>
      </Animated.View>
      <CommentInputModal
        ref={input}
        mediaId={media.id}
        commentType={commentType}
        reply={reply}
        cleanReply={() => setReply(noReply)}
        onCommented={() => {
          countComment(media);
          redraw();
        }}
      />
    </View>
  );
});

const styles = StyleSheet.create({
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
  bar: {
    height: pixel(40),
    justifyContent: 'center',
    marginHorizontal: pixel(10),
    marginBottom: pixel(10),
    paddingHorizontal: pixel(14),
    paddingVertical: pixel(5),
    borderRadius: pixel(20),
  },
  hint: { color: '#C0CBD4', fontSize: pixel(14) },
});
