import { makeAutoObservable } from 'mobx';
import { adIds } from './adIds';
import { Keys } from './keys';
import { Storage } from './storage';

const forSystem = (android: string, ios: string) => (Device.IOS ? ios : android);

/** A day as one text, so that a count of the same day in another month doesn't count today. */
const today = () => new Date().toDateString();

const dayOfMonth = () => String(new Date().getDate());

/** Earlier versions write and read only `date`, the day of the month. */
type DayRecord = { count: number; date?: string; day?: string };

function parseRecord(text: string | null): DayRecord {
  try {
    return JSON.parse(text ?? 'null') ?? { count: 0 };
  } catch {
    return { count: 0 };
  }
}

/** How often one kind of ad showed today. */
class DailyCount {
  private shown = 0;
  private day = today();

  constructor(private readonly key: string) {
    // Not a cached value: the day may have changed since the last look.
    makeAutoObservable(this, { count: false });
  }

  get count(): number {
    return this.day === today() ? this.shown : 0;
  }

  add() {
    this.shown = (this.day === today() ? this.shown : 0) + 1;
    this.day = today();
    const record: DayRecord = { count: this.shown, date: dayOfMonth(), day: this.day };
    Storage.setItem(this.key, JSON.stringify(record));
  }

  async restore() {
    const { count, date, day } = parseRecord(await Storage.getItem<string>(this.key));
    if (day ? day === today() : date === dayOfMonth()) this.take(Math.max(count, this.count));
  }

  private take(shown: number) {
    this.shown = shown;
    this.day = today();
  }
}

type Post = Record<string, unknown>;

class AdStore {
  tt_appid = forSystem(adIds.TTAppId, adIds.TTAppIdIOS);
  txAppid = adIds.TXAppId;
  codeid_reward_video = forSystem(adIds.CodeIdRewardVideo, adIds.CodeIdRewardVideoIOS);
  codeid_full_video = forSystem(adIds.CodeIdFullVideo, adIds.CodeIdFullVideoIOS);
  codeid_splash = forSystem(adIds.CodeIdSplash, adIds.CodeIdSplashIOS);
  codeid_feed = forSystem(adIds.CodeIdFeed, adIds.CodeIdFeedIOS);
  codeid_draw_video = forSystem(adIds.CodeIdDrawFeed, adIds.CodeIdDrawFeedIOS);

  /** The maker's own video posts among the draw-feed ads. */
  qnbDrawFeeds: Post[] = [];
  /** Whether the daily limits apply; lifted for the run once a user has withdrawn more than 3 yuan. */
  isLimitShowAdCount = true;

  maxShowTTRewardVideoAdCount = 25;
  maxShowTTDrawFeedAdCount = 45;
  maxShowTTFullVideoAdCount = 15;
  maxShowTTSplashAdCount = 5;
  maxShowTTFeedAdCount = 30;

  private readonly counts = {
    reward: new DailyCount(Keys.todayShowTTRewardVideoAdCount),
    draw: new DailyCount(Keys.todayShowTTDrawFeedAdCount),
    full: new DailyCount(Keys.todayShowTTFullVideoAdCount),
    splash: new DailyCount(Keys.todayShowTTSplashAdCount),
    feed: new DailyCount(Keys.todayShowTTFeedAdCount),
  };

  constructor() {
    makeAutoObservable(
      this,
      {
        uuidTodayShowTTRewardVideoAdCount: false,
        uuidTodayShowTTDrawFeedAdCount: false,
        uuidTodayShowTTFullVideoAdCount: false,
        uuidTodayShowTTSplashAdCount: false,
        uuidTodayShowTTFeedAdCount: false,
      },
      { autoBind: true },
    );
  }

  get uuidTodayShowTTRewardVideoAdCount() {
    return this.counts.reward.count;
  }
  get uuidTodayShowTTDrawFeedAdCount() {
    return this.counts.draw.count;
  }
  get uuidTodayShowTTFullVideoAdCount() {
    return this.counts.full.count;
  }
  get uuidTodayShowTTSplashAdCount() {
    return this.counts.splash.count;
  }
  get uuidTodayShowTTFeedAdCount() {
    return this.counts.feed.count;
  }

  addShowAdCount = () => this.counts.reward.add();
  addShowDrawAdCount = () => this.counts.draw.add();
  addShowFullVideoAdCount = () => this.counts.full.add();
  addShowSplashAdCount = () => this.counts.splash.add();
  addShowFeedAdCount = () => this.counts.feed.add();

  restoreCounts = () => Promise.all(Object.values(this.counts).map((count) => count.restore()));

  saveQnbDrawFeed(post: Post | Post[]) {
    this.qnbDrawFeeds = this.qnbDrawFeeds.concat(post);
  }

  setLimitShowAdCount(user?: { wallet?: { total_withdraw_amount?: number | null } | null } | null) {
    if ((user?.wallet?.total_withdraw_amount ?? 0) > 3) this.isLimitShowAdCount = false;
  }

  /** The server's ad settings; nothing in them changes this build's ids yet. */
  saveAdCodeId(_answer: unknown) {}
}

export const adStore = new AdStore();
