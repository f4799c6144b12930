import { startFullVideo } from '#/ads/videoAds';
import type { RouteParams, ScreenProps } from '#/navigation/routeParams';
import { trackWhenStartVideoAd } from '#/services/tracking';
import { appStore } from '#/stores';
import { UnlockResultDialog } from './UnlockResultDialog';

/** What a test's page tells when all its questions are answered. */
export type TestCompletion = RouteParams['TestResult'] & {
  /** The result is shown after a video only. */
  needLookAd?: boolean;
};

export type TestNavigation = Pick<ScreenProps<'PsychologicalTests'>['navigation'], 'isFocused' | 'replace'>;

const countVideo = () => trackWhenStartVideoAd({ type: 'ForkQuestion', playType: 'fullScreenVideoAd' });

/** Opens the result in place of the test, at once or after a video. The page's own word is followed by a dialog first. */
export function unlockTestResult(
  { needLookAd, question, select, answers }: TestCompletion,
  navigation: TestNavigation,
  fromPage: boolean,
): void {
  // The test may have been left while the video played.
  const open = () =>
    navigation.isFocused() && navigation.replace('TestResult', { question, select, answers });

  if (!needLookAd || !appStore.adEnable) open();
  else if (fromPage)
    UnlockResultDialog.show({
      onUnlock() {
        startFullVideo({ onVideoPlay: open });
        countVideo();
      },
    });
  else
    startFullVideo({
      onVideoPlay() {
        open();
        countVideo();
      },
    });
}
