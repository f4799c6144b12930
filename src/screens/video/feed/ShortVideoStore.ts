import { makeAutoObservable, reaction, runInAction } from 'mobx';
import { GQL } from '#/api/gql';
import { queryMiddleware } from '#/api/middleware';
import { events } from '#/base/events';
import type { Post } from '#/components/video/post';
import { exceptionCapture } from '#/helpers/errors';
import { reportUserActionData } from '#/services/tracking';
import { appStore, userStore } from '#/stores';
import { type ShownPost, VideoPagesStore } from '../pages/VideoPagesStore';

type Visit = { type: string; id: number };

/** So many pages before the end of the feed the next ones are asked for. */
const ahead = 2;

/** The endless feed of the second tab, and what the server learns of its viewer. */
class ShortVideoStore {
  readonly pages = new VideoPagesStore();
  isLoadMore = false;
  isError = false;
  /** The last answer brought nothing. */
  isFinish = false;
  /** Seen, and not yet told to the server. */
  visits: Visit[] = [];
  /** Where the video in view has come to, in seconds. */
  watchDuration = 0;

  /** Rises with each user: what was asked for the one before him comes too late. */
  private round = 0;
  private reporting = false;

  constructor() {
    makeAutoObservable<this, 'round' | 'reporting'>(
      this,
      { pages: false, watchDuration: false, round: false, reporting: false },
      { autoBind: true },
    );
    reaction(
      () => userStore.me.id,
      (_, before) => {
        const { shown } = this.pages;
        if (before === undefined && shown && !shown.is_ad) this.stayWith(shown);
        else this.reset();
      },
    );
    events.listen('authorUnwanted', this.pages.filterUserPost);
  }

  reset(kept?: ShownPost) {
    this.round++;
    this.pages.clear(kept);
    this.isLoadMore = false;
    this.isError = false;
    this.isFinish = false;
    this.visits = [];
    this.watchDuration = 0;
    this.reporting = false;
  }

  /** Who signs in to like a video finds it again, and may have liked it before. */
  private async stayWith(post: ShownPost) {
    this.reset(post);
    // The clients follow the user, too.
    await Promise.resolve();
    queryMiddleware({ query: GQL.PostQuery, variables: { id: post.id } });
    this.load();
  }

  async load() {
    if (this.isLoadMore) return;
    const { round, pages } = this;
    this.isLoadMore = true;
    const { data } = await queryMiddleware({ query: GQL.RecommendPostsQuery });
    if (round !== this.round) return;
    runInAction(() => {
      this.isLoadMore = false;
      this.isError = !data?.recommendPosts;
      // The server doesn't know yet what is still ahead.
      const coming = new Set(pages.dataSource.slice(pages.index).map(({ id }) => id));
      const posts = data?.recommendPosts?.filter(({ id }) => !coming.has(id)) ?? [];
      this.isFinish = !this.isError && posts.length === 0;
      pages.addSource(posts);
      this.addVisit(posts[0]);
    });
  }

  addVisit(post?: Post) {
    if (!post || post.is_ad || this.visits.some(({ id }) => id === post.id)) return;
    this.visits = [...this.visits, { type: 'posts', id: post.id }];
  }

  /** The feed has come to rest. Near its end it goes on. */
  rest() {
    const { shown, dataSource, index } = this.pages;
    this.addVisit(shown);
    if (dataSource.length - index <= ahead) this.reportVisits();
  }

  /** Tells what was seen, then asks for more: the server brings what is new first. */
  private async reportVisits() {
    if (this.reporting) return;
    this.reporting = true;
    const { round, visits } = this;
    const [error] = await exceptionCapture(() =>
      appStore.mutationClient.mutate({ mutation: GQL.SaveVisitsMutation, variables: { input: visits } }),
    );
    if (round !== this.round) return;
    runInAction(() => {
      this.reporting = false;
      if (!error) this.visits = this.visits.filter((visit) => !visits.includes(visit));
    });
    await this.load();
  }

  /** Tells how long the video in view was watched. */
  reportWatchDuration() {
    const { shown } = this.pages;
    const watch_duration = Math.round(this.watchDuration) || 1;
    this.watchDuration = 0;
    if (shown && !shown.is_ad) reportUserActionData({ input: { post_id: shown.id, watch_duration } });
  }
}

export const shortVideoStore = new ShortVideoStore();
