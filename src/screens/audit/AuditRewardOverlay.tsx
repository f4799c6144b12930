/*
 * Keeps one pop-up layer at module level, so that show and hide can be called without a component
 * around them. The card hands the layer's close to both of its buttons, and only the first one has
 * a press handler as well, which starts the reward video. The reward is asked for in the video's
 * callback, so pressing the button gives nothing yet.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { AdCard } from '#/ads/AdCard';
import { getVideoReward } from '#/ads/rewards';
import { startRewardVideo } from '#/ads/videoAds';
import { MvText } from '#/components/base/MvText';
import { DialogButton } from '#/components/operateFeedback/DialogButtons';
import { layersOf } from '#/overlay/layersOf';
import { trackWhenStartVideoAd } from '#/services/tracking';

const layers = layersOf({ kind: 'pop' });

/** Thanks for a vote, and offers more for a video. */
export const AuditRewardOverlay = {
  show: () => layers.showOne((close) => <Card close={close} />),
  hide: layers.hide,
};

/**
 * The tracking call follows the start at once and doesn't wait for the video, so it counts starts
 * and not rewards. Both calls share the one type, which keeps reward and tracking under the same
 * name.
 */
function playVideo() {
  const type = 'Audit';
  startRewardVideo({ onVideoPlay: (video) => getVideoReward({ type, video }) });
  trackWhenStartVideoAd({ type, playType: 'rewardVideoAd' });
}

const top = { picture: 'bg_overlay_top.png', height: pixel(150), ratio: 630 / 360, rise: pixel(75) };

const Card = observer(function Card({ close }: { close: () => void }) {
  const accent = { color: Theme.primaryColor };
  return (
    <AdCard name="vote" top={top}>
      <MvText style={[styles.title, { color: Theme.defaultTextColor }]}>感谢您的审题意见</MvText>
      <MvText style={[styles.text, { color: Theme.textColor }]}>
        可额外获得<MvText style={accent}>6智慧点</MvText>
        <MvText style={accent}> 1贡献点</MvText>
      </MvText>
      <DialogButton text="看视频领取" close={close} onPress={playVideo} />
      <DialogButton text="放弃领取" close={close} outlined />
      <MvText style={[styles.tip, { color: Theme.textColor }]}>小提示:恶意审题是会被关小黑屋的哦</MvText>
    </AdCard>
  );
});

const styles = StyleSheet.create({
  title: { fontSize: font(18), fontWeight: 'bold' },
  text: { marginTop: pixel(10), fontSize: font(14) },
  tip: { marginTop: pixel(15), fontSize: font(11) },
});
