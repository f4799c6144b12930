/*
 * Gathers what pays the user: videos, the dialogs that announce a reward, and an advertisement in
 * a feed. On opening, it identifies the device and signs in if nobody is, as claims are made for a
 * user. The buttons reach the dialogs through modalStore, while the dialogs themselves are mounted
 * once at the end of the page without props.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { DrawFeedAd } from '#/ads/DrawFeedAd';
import { DoubleRewardDialog } from '#/ads/dialogs/DoubleRewardDialog';
import { ErrorDialog } from '#/ads/dialogs/ErrorDialog';
import { RewardDialog } from '#/ads/dialogs/RewardDialog';
import { promptLackOfTicket } from '#/ads/lackOfTicketPrompt';
import { NewUserRewardOverlay } from '#/ads/NewUserRewardOverlay';
import { getVideoReward } from '#/ads/rewards';
// Served without its bundler, a development build can't load these when an ad starts.
import '#/ads/standIn/Clip';
import '#/ads/standIn/FeedClip';
import { UserMetaBar } from '#/ads/UserMetaBar';
import { startFullVideo, startRewardVideo, type VideoAdResult } from '#/ads/videoAds';
import { autoSignIn } from '#/app/session/autoSignIn';
import { MvButton } from '#/components/base/MvButton';
import { modalStore, userStore } from '#/stores';
import { identifyDevice } from '#/stores/deviceId';
import { Case } from './Case';

/**
 * A sample with all three kinds of reward, shared by the plain and the doubled dialog; another
 * button passes only contribute.
 */
const reward = { gold: 30, ticket: 5, contribute: 2 };
/**
 * Both kinds of video end here, so their results are claimed in the same way, as a 'Task'.
 */
const claim = (video: VideoAdResult) => getVideoReward({ type: 'Task', video });

export const Rewards = observer(function Rewards() {
  // Runs once, on mounting. Neither call is awaited, so the page is drawn and its buttons work
  // before the sign-in is through.
  useEffect(() => {
    // This page asks for no consent.
    identifyDevice();
    // A user already in the store is kept; only without an id is a new sign-in started.
    if (!userStore.me.id) autoSignIn();
  }, []);
  return (
    <>
      <UserMetaBar backgroundColor="transparent" />
      <Case name="Videos that pay">
        <MvButton text="激励视频" onPress={() => startRewardVideo({ onVideoPlay: claim })} />
        <MvButton text="全屏视频" onPress={() => startFullVideo({ onVideoPlay: claim })} />
      </Case>
      <Case name="Dialogs">
        <MvButton text="奖励" onPress={() => modalStore.showRewardDialog({ reward })} />
        <MvButton
          text="一种奖励"
          onPress={() =>
            modalStore.showRewardDialog({
              reward: { contribute: 2 },
              title: '领取点击详情奖励成功',
              buttonName: '去看看',
            })
          }
        />
        <MvButton text="翻倍" onPress={() => modalStore.showDoubleRewardDialog({ reward })} />
        <MvButton
          text="提示"
          onPress={() =>
            modalStore.showErrorDialog({
              title: '绑定手机号',
              content: '您还没有绑定手机号哦，快去绑定吧',
              buttonName: '去绑定',
            })
          }
        />
        <MvButton text="精力点不足" onPress={promptLackOfTicket} />
        <MvButton text="新人红包" onPress={() => NewUserRewardOverlay.show()} />
      </Case>
      <View style={styles.feed}>
        <DrawFeedAd />
      </View>
      <RewardDialog />
      <DoubleRewardDialog />
      <ErrorDialog />
    </>
  );
});

/**
 * The kit puts this page in a scrolling column, where a child can't take its height from the
 * screen, so the feed gets a fixed one.
 */
const styles = StyleSheet.create({ feed: { height: 360 } });
