import { makeAutoObservable } from 'mobx';
import type { Post } from '#/components/video/post';

export type ShownPost = Post & {
  /** Its own on each page: a feed brings the same post again. */
  key: string;
  /** Its question has been answered here. */
  answered: boolean;
  /** It has played to its end and pays no more. */
  watched: boolean;
};

let lastKey = 0;

/** The pages of one list of videos, and which of them one sees. */
export class VideoPagesStore {
  dataSource: ShownPost[] = [];
  /** -1 until the user has moved the list. */
  viewableItemIndex: number;
  viewportHeight = Device.height;

  constructor(firstIndex = -1) {
    this.viewableItemIndex = firstIndex;
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** The page that one sees, moved or not. */
  get index(): number {
    return Math.max(0, this.viewableItemIndex);
  }
  get shown(): ShownPost | undefined {
    return this.dataSource[this.index];
  }

  addSource(posts: readonly Post[]) {
    const added = posts.map((post) => ({
      ...post,
      key: String(++lastKey),
      answered: false,
      watched: false,
    }));
    this.dataSource = [...this.dataSource, ...added];
  }
  show(index: number) {
    this.viewableItemIndex = index;
  }
  setViewportHeight(height: number) {
    this.viewportHeight = height;
  }
  filterUserPost(userId: number) {
    this.dataSource = this.dataSource.filter(({ user }) => user?.id !== userId);
  }
  /** Drops all pages, or all but one. */
  clear(kept?: ShownPost) {
    this.dataSource = kept ? [kept] : [];
    this.viewableItemIndex = kept ? Math.min(0, this.viewableItemIndex) : -1;
  }
}
