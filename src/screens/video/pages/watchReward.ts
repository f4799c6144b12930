import { makeAutoObservable, reaction } from 'mobx';
import { useEffect, useRef } from 'react';
import { useInFront } from '#/hooks/useInFront';
import { userStore } from '#/stores';

/** Watching for this many seconds earns a reward; an ad page adds no more than this. */
export const rewardLimit = 30;

/** The seconds watched since the last reward, in the feed and in other lists of videos. */
class WatchReward {
  rewardProgress = 0;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
    reaction(() => userStore.me.id, this.reset);
  }

  add(seconds: number) {
    this.rewardProgress += seconds;
  }
  reset() {
    this.rewardProgress = 0;
  }
}

export const watchReward = new WatchReward();

/** Counts a second for each that the user sees an ad page. */
export function useAdWatchReward(inView: boolean): void {
  const added = useRef(0);
  const seen = useInFront() && inView;
  useEffect(() => {
    if (!seen) return;
    const timer = setInterval(() => {
      if (added.current >= rewardLimit) return clearInterval(timer);
      added.current++;
      watchReward.add(1);
    }, 1000);
    return () => clearInterval(timer);
  }, [seen]);
}
