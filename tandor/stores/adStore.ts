/*
 * Holds the ad ids and the switches for ads, wallet and movies as observable state. The switches
 * start from local values, until setAdConfig replaces all three with what its caller passes.
 */
import { makeAutoObservable } from 'mobx';
import { appConfigJson } from '#/base/config';
import { adIds } from '#/stores/adIds';
import { device } from '../records/device';

// Sibling apps name their ids so. This app names its own otherwise, and so has none here.
const ids: Record<string, string | undefined> = adIds;
/**
 * On iOS 'codeid_feed' looks up 'codeid_feed_ios', with no fallback to the plain name.
 */
const forSystem = (name: string) => ids[device.isIOS ? `${name}_ios` : name];

type Switches = { ad?: string; wallet?: string; movie?: string };

class AdStore {
  loadedConfig = false;
  tt_appid = forSystem('tt_appid');
  splash_provider = ids.splash_provider;
  feed_provider = ids.feed_provider;
  reward_video_provider = ids.reward_video_provider;
  codeid_splash = forSystem('codeid_splash');
  codeid_feed = forSystem('codeid_feed');
  codeid_draw_video = forSystem('codeid_draw_video');
  codeid_reward_video = forSystem('codeid_reward_video');
  codeid_full_video = forSystem('codeid_full_video');
  rewardCount = 0;
  /**
   * Fields are set from top to bottom, so tt_appid must stay above this line: read earlier it
   * would be undefined, and an empty id would count as present.
   */
  enableAd = this.hasAdCode();
  enableWallet = this.hasAdCode();
  enableMovie = !('InReview' in appConfigJson && appConfigJson.InReview);
  timeForLastAdShow = 0;
  interval = 90_000;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Only an id set to nothing turns ads off, not one that is missing. */
  hasAdCode(): boolean {
    return this.tt_appid !== '';
  }
  setAdConfig(config?: Switches | null) {
    this.loadedConfig = true;
    // Just the exact string 'on' enables a switch. A null config or a missing key turns it off.
    this.enableAd = config?.ad === 'on';
    this.enableWallet = config?.wallet === 'on';
    this.enableMovie = config?.movie === 'on';
  }
  setRewardCount(count: number) {
    this.rewardCount = count;
  }
  recordTimeForLastAdShow() {
    this.timeForLastAdShow = Date.now();
  }
  setAdInterval(interval: number) {
    this.interval = interval;
  }
}

export const adStore = new AdStore();
