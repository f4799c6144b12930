import { startRewardVideo } from '#/ads/videoAds';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { type PageMessage, WebScreen } from '#/components/web/WebScreen';
import { opensAlone } from '#/helpers/openRoutes';
import { useThrottle } from '#/hooks/useThrottle';
import type { ScreenProps } from '#/navigation/routeParams';
import { track } from '#/services/tracking';
import { userStore } from '#/stores';
import { claimReward } from '../claimTaskReward';

/** The draw's own video task, which the task centre doesn't list. */
const videoTask = 16;

const playVideo = () =>
  startRewardVideo({
    onVideoPlay: (video) =>
      claimReward(
        videoTask,
        () => track({ category: '幸运抽奖', action: '看视频', name: '领取有趣小视频任务奖励' }),
        video,
      ),
  });

/** The lucky draw is a page of the site, which asks for the app's videos and screens. */
export function LuckDraw({ navigation }: ScreenProps<'LuckDraw'>) {
  const play = useThrottle(playVideo, 1500);
  const hear = ({ name, data }: PageMessage) => {
    // A page that was left may still have something to say.
    if (!navigation.isFocused()) return;
    if (name === 'goBack') navigation.goBack();
    if (name === 'startRewardVideoAd') play();
    const route = data?.route;
    if (name === 'navigate' && opensAlone(route, navigation.getState())) Helper.rootNavigate(route);
  };
  return (
    <WebScreen path="task/luckdraw" greeting={() => userStore.me} onMessage={hear}>
      <FocusAwareStatusBar barStyle="dark-content" />
    </WebScreen>
  );
}
