/*
 * Reads the version in which the user last answered and, if it is not the running one, opens a
 * dialog half a second later.
 */
import { useEffect } from 'react';
import { PopOverlay } from '#/components/operateFeedback/PopOverlay';
import { openOwnStorePage } from '#/services/ownStorePage';
import { appStore, Keys, Storage } from '#/stores';

/** Asks for a word in the store, until the user has answered in this version. */
export function useReviewPrompt(): void {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Clearing the timer is not enough: the screen may close before storage answers, when no timer
    // exists yet.
    let left = false;
    Storage.getItem(Keys.commentAppStoreVersion).then((answeredIn) => {
      if (left || answeredIn === Config.Version) return;
      timer = setTimeout(() => {
        // Both buttons record the version, so declining also ends the prompts until the next one.
        const answered = () => appStore.updateCommentAppStoreVersion(Config.Version);
        PopOverlay({
          title: '做应用商店好评任务',
          leftContent: '下次吧',
          leftConfirm: answered,
          rightContent: '去评价',
          onConfirm: () => {
            answered();
            openOwnStorePage();
          },
        });
      }, 500);
    });
    return () => {
      left = true;
      clearTimeout(timer);
    };
  }, []);
}
