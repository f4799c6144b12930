/*
 * Shows how much watching has been gathered towards a reward, and claims the reward when the ring
 * is full. Progress comes from the shared `watchReward`, which the players of the videos add to,
 * so it carries on from one video to the next. When the ring in front is full, the effect resets
 * the store, bounces the ring and sends the claim; the outcome then floats up as text. A press
 * opens the bill.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { claimReward } from '#/ads/rewards';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { useBounceAnimation } from '#/hooks/useBounceAnimation';
import { useInFront } from '#/hooks/useInFront';
import { useLinearAnimation } from '#/hooks/useLinearAnimation';
import { ProgressCircle } from '#/overlay/ProgressCircle';
import { rewardTrack } from '#/services/tracking';
import { rewardLimit, watchReward } from './watchReward';

const size = pixel(46);

/** The ring that fills while one watches. A full one takes its reward by itself. */
export const VideoRewardProgress = observer(function VideoRewardProgress() {
  // A share of the limit: 0 is empty, 1 or more is full.
  const progress = watchReward.rewardProgress / rewardLimit;
  const [text, setText] = useState('');
  const [bounce, startBounce] = useBounceAnimation({ value: 0, toValue: 1 });
  const [float, startFloat] = useLinearAnimation({ duration: 2000 });

  // Each list of videos has a ring, also those below others.
  const full = useInFront() && progress >= 1;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when it is full
  useEffect(() => {
    // The effect also runs when `full` falls back to false, and then there is nothing to claim.
    if (!full) return;
    // Emptied before the claim goes out, and not filled again if it fails: the next claim needs a
    // full ring of new watching.
    watchReward.reset();
    startBounce();
    const tell = (outcome: string) => {
      setText(outcome);
      startFloat();
    };
    claimReward({
      reason: 'VIDEO_PLAY_REWARD',
      showErrorTips: false,
      onCompleted({ data }) {
        // A reply without a reward still shows, as +0.
        tell(`+${data.reward?.gold ?? 0}智慧点`);
        rewardTrack({ name: '看学习视频奖励' });
      },
      // A lost answer tells nothing: the reward may have been paid.
      onError: () => tell('领取失败'),
    });
  }, [full]);

  const open = () => Helper.rootNavigate('Bill', { initialPage: 1 });
  // Swells to 1.2 halfway and ends at the size it had, so the ring rests unchanged at both ends.
  const scale = bounce.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.2, 1] });
  // Opacity is 0 at both ends, so the text is hidden before and after its run. At 0.6 of the way
  // it is clearest, with 0.9, and has risen about 48 points.
  const rising = {
    opacity: float.interpolate({ inputRange: [0, 0.3, 0.6, 1], outputRange: [0, 0.6, 0.9, 0] }),
    transform: [
      { translateY: float.interpolate({ inputRange: [0, 1], outputRange: [1, -80] }) },
      { scale: float.interpolate({ inputRange: [0, 1], outputRange: [0, 1.5] }) },
    ],
  };
  return (
    <TouchFeedback
      onPress={open}
      authenticated
      activeOpacity={1}
      accessibilityLabel="看视频奖励"
      testID="watch-reward"
    >
      <Animated.View style={[styles.box, { transform: [{ scale }] }]}>
        <Animated.View style={[styles.outcome, rising]}>
          <MvText style={styles.text}>{text}</MvText>
        </Animated.View>
        <MvImage source={{ uri: cdnUri('ic_video_reward_progress.png') }} size={size} />
        {progress > 0 && (
          <View style={styles.ring}>
            <ProgressCircle
              size={pixel(42)}
              thickness={pixel(4)}
              progress={progress}
              color="#ff5644"
              trackColor="transparent"
              showsText={false}
            />
          </View>
        )}
      </Animated.View>
    </TouchFeedback>
  );
});

const styles = StyleSheet.create({
  box: { width: size, height: size, alignItems: 'center', justifyContent: 'center' },
  // It grows away from the edge of the screen.
  outcome: {
    position: 'absolute',
    top: 0,
    right: -pixel(10),
    width: pixel(100),
    transformOrigin: 'right',
  },
  text: { color: '#FFB100', fontSize: pixel(12), textAlign: 'right' },
  ring: { position: 'absolute' },
});
