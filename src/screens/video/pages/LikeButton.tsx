/*
 * Shows whether a post is liked and how often, and likes it on a press. The leap hangs on the
 * liked state and not on the press, so a like that comes from elsewhere moves the heart as well.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { requireSignIn } from '#/helpers/requireSignIn';
import { useBounceAnimation } from '#/hooks/useBounceAnimation';
import { reportUserActionData } from '#/services/tracking';
import { usePostLike } from './usePostLike';
import { type LikeTarget, useVideoPages } from './VideoPageContext';

/** The heart beside a video. It leaps whenever the post is liked, by a double tap too. */
export const LikeButton = observer(function LikeButton(target: LikeTarget) {
  const { isFeed } = useVideoPages();
  const { liked, count, like } = usePostLike(target);
  const [bounce, startBounce] = useBounceAnimation({ value: 1, toValue: 1.2 });
  const before = useRef(liked);
  // The ref starts with the current state, so mounting a post that is already liked causes no
  // leap, nor does a rerun for a new startBounce.
  useEffect(() => {
    if (before.current !== liked) startBounce();
    before.current = liked;
  }, [liked, startBounce]);

  // A visitor stops at the sign-in check, with neither a like nor a report.
  const press = () => {
    if (!requireSignIn()) return;
    like();
    if (isFeed) reportUserActionData({ input: { post_id: Number(target.media?.id), is_like: true } });
  };
  // The size peaks halfway: 1.05 gives 1.125, 1.1 gives 1.25, and at 1.2 it is 1 again, so the
  // heart has its normal size at both ends.
  const scale = bounce.interpolate({ inputRange: [1, 1.1, 1.2], outputRange: [1, 1.25, 1] });
  return (
    <Pressable onPress={press} accessibilityRole="button" accessibilityLabel="点赞" aria-selected={liked}>
      <Animated.View style={[styles.button, { transform: [{ scale }] }]}>
        <MvImage source={{ uri: cdnUri(liked ? 'ic_liked.png' : 'ic_like.png') }} size={pixel(40)} fast />
        <MvText shadowText style={styles.count}>
          {count}
        </MvText>
      </Animated.View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  button: { alignItems: 'center' },
  count: { marginTop: pixel(5), color: 'rgba(255,255,255,0.8)', fontSize: font(12) },
});
