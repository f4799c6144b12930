import { makeAutoObservable, observableRef } from 'mobx';
import type { DownloadAppInfo } from 'norvo-app-utils/otherApps';
import type { PostQuery } from '#/api/types';

/** A post that promotes another app of the maker. */
export type PromotionFeed = NonNullable<PostQuery['post']> & { appInfo: DownloadAppInfo & { appId: string } };

class DrawFeedStore {
  /** Those that wait to be shown. */
  drawFeeds: PromotionFeed[] = [];
  /** The package ids of promoted apps that the device has already. */
  installeds: string[] = [];

  constructor() {
    makeAutoObservable(this, { drawFeeds: observableRef }, { autoBind: true });
  }

  setDrawFeeds(feeds: PromotionFeed[]) {
    this.drawFeeds = feeds;
  }

  setPackageName(id: string) {
    if (!this.installeds.includes(id)) this.installeds.push(id);
  }
}

export const drawFeedStore = new DrawFeedStore();
