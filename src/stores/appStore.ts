/*
 * Holds the app-wide state that screens observe: API clients, server switches, game settings and
 * caches to show until the server answers. Setters change the fields, and several also write to
 * Storage. restoreCache reads the shared part back, while a reaction on the id in userStore drives
 * the personal part: restoreUser loads the caches of a user who comes, forgetUser drops those of
 * one who goes. The field owner links the two, so restoreCache has to learn the last user before
 * he signs in again.
 */
import type { ApolloClient } from '@apollo/client';
import { makeAutoObservable, observableRef, observableShallow, reaction, runInAction } from 'mobx';
import { isRecord, listOf } from '#/helpers/record';
import type { Echo } from '#/platform/channels';
import { adStore } from './adStore';
import { homeTags } from './homeTags';
import { Keys } from './keys';
import { readFor, Storage, storeFor } from './storage';
import { userStore } from './userStore';

export type ModuleSwitch = { name: string; enable_status?: unknown };
export type GameConfig = { status: number; ticket_loss: number; gold_loss: number; match_time_ms: number };
type GameSettings = { [Name in keyof GameConfig]?: GameConfig[Name] | null };
// The screens that fill these caches know what is in them.
export type CachedList = Record<string, unknown>[];
export type CachedRecord = Record<string, unknown>;

/** What goes with its user. The words that were searched for stay until somebody empties their list. */
const personal = [Keys.user, Keys.withdrawCache, Keys.taskCache, Keys.answeredId];

const tagListKey = (id: string | number) => `${Keys.tagListCache}.${id}`;

/** Set by the GraphQL provider before the first screen draws. */
const notYet = {} as ApolloClient;

class AppStore {
  launched = false;
  /** The first screen can be used. What it doesn't need loads only now. */
  homeStands = false;

  /**
   * The five clients start as one shared empty object, so a query before the matching setter has
   * run fails because there is no such method.
   */
  client = notYet;
  mutationClient = notYet;
  rewardClient = notYet;
  snsClient = notYet;
  gameClient = notYet;
  echo: Echo | Record<string, never> = {};

  /** Maintenance, until the app restarts. */
  serverDisabled = false;
  serverReposeText = '';

  /** What 我的 shows of the user until the server answers. */
  userCache: CachedRecord | null = null;
  withdrawCache: CachedRecord | null = null;
  taskCache: CachedList | null = null;
  tagsCache: CachedList | null = null;
  tagListData: Record<string, CachedList | null> = {};

  competitionGuide = false;
  firstReadSpiderVideoTask = false;
  firstOpenContributeVideo = false;
  guides: Record<string, unknown> = {};

  /**
   * Withdrawal starts out off for the builds named here and on elsewhere, until setAppModuleManage
   * gets an entry for withdraw.
   */
  withdrawEnable = !(Config.isOppo || Config.AppStore === 'xiaomi' || Config.AppStore === 'meizu');
  taskEnable = true;
  adEnable = true;
  forkQuestionEnable = true;
  /** The server has told its switches in this run. */
  switchesKnown = false;
  useTxRewardVideoAd = false;
  useTxSplashAd = false;
  useTxFeedAd = false;

  gameConfig: GameConfig = { status: 0, ticket_loss: 3, gold_loss: 50, match_time_ms: 7000 };
  startTime = Date.now();
  modalIsShow = false;
  isFullScreen = false;
  IndividualizationSwitch: boolean | null = false;
  programmedAd: boolean | null = false;

  /** The user whose lists these are, also while his session is being renewed. */
  private owner?: string | number;

  constructor() {
    // Clients and caches are watched by reference: replacing one informs the screens, a change
    // inside it doesn't. tagListData is shallow, so setting the list of one tag is noticed too.
    // autoBind lets a method be passed on without its store.
    makeAutoObservable(
      this,
      {
        client: observableRef,
        mutationClient: observableRef,
        rewardClient: observableRef,
        snsClient: observableRef,
        gameClient: observableRef,
        echo: observableRef,
        userCache: observableRef,
        withdrawCache: observableRef,
        taskCache: observableRef,
        tagsCache: observableRef,
        tagListData: observableShallow,
      },
      { autoBind: true },
    );
    reaction(
      () => userStore.me.id,
      (id) => {
        // The reaction runs on a change of id, not at the start. From 1 to none, the owner is 1
        // and his data goes; from none to 2, there is no owner and nothing to forget. When
        // restoreCache(1) has named the owner and 1 signs in, both are equal and his lists stay.
        // Forgetting comes first, so that it can't empty what restoreUser brings.
        if (this.owner !== undefined && id !== this.owner) this.forgetUser();
        this.owner = id;
        if (id !== undefined) this.restoreUser(id);
      },
    );
  }

  setLaunched() {
    this.launched = true;
  }
  setHomeStands() {
    this.homeStands = true;
  }
  setClient(client: ApolloClient) {
    this.client = client;
  }
  setMutationClient(client: ApolloClient) {
    this.mutationClient = client;
  }
  setRewardClient(client: ApolloClient) {
    this.rewardClient = client;
  }
  setSnsClient(client: ApolloClient) {
    this.snsClient = client;
  }
  setGameClient(client: ApolloClient) {
    this.gameClient = client;
  }
  setEcho(echo: Echo) {
    this.echo = echo;
  }
  setServerStatus(disabled: boolean) {
    this.serverDisabled = disabled;
  }
  setServerReposeText(text: string) {
    this.serverReposeText = text;
  }

  updateUserCache(figures: CachedRecord) {
    this.userCache = figures;
    storeFor(userStore.me.id, Keys.user, figures);
  }
  updateWithdrawCache(user: CachedRecord) {
    this.withdrawCache = user;
    storeFor(userStore.me.id, Keys.withdrawCache, user);
  }
  updateTaskCache(tasks: CachedList) {
    this.taskCache = tasks;
    storeFor(userStore.me.id, Keys.taskCache, tasks);
  }
  updateTagsCache(tags: CachedList) {
    this.tagsCache = tags;
    Storage.setItem(Keys.tagsCache, tags);
  }
  updateTagListCache(id: string | number, categories: CachedList) {
    this.tagListData[id] = categories;
    Storage.setItem(tagListKey(id), categories);
  }

  async updateContributeRuleRead(read: boolean) {
    await Storage.setItem(Keys.contributeRuleRead, read);
  }
  async setReadSpiderVideoTask(read: boolean) {
    this.firstReadSpiderVideoTask = read;
    await Storage.setItem(Keys.firstReadSpiderVideoTask, read);
  }
  async recordCompetitionGuide(shown: boolean) {
    this.competitionGuide = shown;
    await Storage.setItem(Keys.competitionGuide, shown);
  }
  async updateCommentAppStoreVersion(version: string) {
    await Storage.setItem(Keys.commentAppStoreVersion, version);
  }

  setIndividualizationOpen(off: boolean) {
    this.IndividualizationSwitch = off;
    Storage.setItem(Keys.IndividualizationSwitch, off);
  }
  setProgrammedAd(off: boolean) {
    this.programmedAd = off;
    Storage.setItem(Keys.programmedAd, off);
  }

  /** Takes the server's feature switches; one that isn't named keeps its value. */
  setAppModuleManage(list: ModuleSwitch[]) {
    this.switchesKnown = true;
    for (const { name, enable_status } of list) {
      // 0, null and a missing status mean off. If a name comes twice, the later entry stands.
      const on = Boolean(enable_status);
      if (name === 'withdraw') this.withdrawEnable = on;
      else if (name === 'task') this.taskEnable = on;
      else if (name === 'ad') this.adEnable = on;
      else if (name === 'forkQuestion') this.forkQuestionEnable = on;
      else if (name === 'useTxRewardVideoAd') this.useTxRewardVideoAd = on;
      else if (name === 'useTxSplashAd') this.useTxSplashAd = on;
      else if (name === 'useTxFeedAd') this.useTxFeedAd = on;
    }
  }

  saveSystemConfig(result: {
    data?: { SystemConfig?: { modules?: { game?: GameSettings | null } | null } | null } | null;
  }) {
    const game = result.data?.SystemConfig?.modules?.game;
    if (!game) return;
    // Takes over names that gameConfig already has, which drops extras such as Apollo's
    // __typename, and skips null. From gold_loss 80 and ticket_loss null, gold_loss becomes 80 and
    // ticket_loss stays 3.
    const known = Object.entries(game).filter(([name, value]) => name in this.gameConfig && value !== null);
    this.gameConfig = { ...this.gameConfig, ...Object.fromEntries(known) };
  }

  /** Brings back the settings, lists and counters of earlier runs. A user's own caches come with him. */
  async restoreCache(lastUser = this.owner) {
    // Set before the first wait, so that a sign-in during the loading is compared with this user.
    this.owner = lastUser;
    const [guide, storedTags, individualization, programmed] = await Promise.all([
      Storage.getItem<boolean>(Keys.competitionGuide),
      Storage.getItem(Keys.tagsCache),
      Storage.getItem<boolean>(Keys.IndividualizationSwitch),
      Storage.getItem<boolean>(Keys.programmedAd),
      adStore.restoreCounts(),
    ]);
    const tags = listOf(storedTags, isRecord);
    // Ids are compared as text, so 10 and '10' give one read. The home tabs are there even when no
    // tags were stored.
    const ids = new Set([...homeTags, ...(tags ?? [])].map(({ id }) => String(id)));
    const lists = await Promise.all(
      [...ids].map(async (id) => [id, listOf(await Storage.getItem(tagListKey(id)), isRecord)] as const),
    );
    // Goes through an action because the code after an await is no longer part of one; the fields
    // change in one batch.
    this.take({
      competitionGuide: guide ?? false,
      tagsCache: this.tagsCache ?? tags,
      IndividualizationSwitch: individualization,
      programmedAd: programmed,
      // What the server has answered meanwhile is newer.
      tagListData: { ...Object.fromEntries(lists), ...this.tagListData },
    });
  }

  private async restoreUser(id: string | number) {
    const [user, tasks, withdraw, mount] = await Promise.all([
      readFor(id, Keys.user),
      readFor(id, Keys.taskCache),
      readFor(id, Keys.withdrawCache),
      readFor<number>(id, Keys.lastWithdrawMount),
    ]);
    // The user may have changed during the reads; then these records belong to somebody who has
    // gone.
    if (userStore.me.id !== id) return;
    runInAction(() => {
      // A cache that was filled during the reads is newer and stays. A record of the wrong shape
      // reads as null.
      this.userCache ??= isRecord(user) ? user : null;
      this.taskCache ??= listOf(tasks, isRecord);
      this.withdrawCache ??= isRecord(withdraw) ? withdraw : null;
      // Here 0 gives way to the stored value as well, not just null.
      userStore.lastWithdrawMount ||= mount;
    });
  }

  private take(fields: Partial<AppStore>) {
    Object.assign(this, fields);
  }

  private forgetUser() {
    this.userCache = null;
    this.withdrawCache = null;
    this.taskCache = null;
    this.firstReadSpiderVideoTask = false;
    // The question banks say how far he has got.
    for (const id of Object.keys(this.tagListData)) Storage.removeItem(tagListKey(id));
    // Emptied after the loop, which takes the stored keys from it. These records carry no user's
    // id, so deletion is what keeps them from the next one.
    this.tagListData = {};
    for (const key of personal) Storage.removeItem(key);
  }
}

export const appStore = new AppStore();
