/*
 * Fetches one fixed post from the server, joins it with the data of the promoted app and puts it
 * into the shared store.
 */
import { GQL } from '#/api/gql';
import { appConfigJson } from '#/base/config';
import { appStore } from '#/stores';
import { drawFeedStore, type PromotionFeed } from './drawFeedStore';

const { appId, iosId } = appConfigJson.OtherApps.Vistrel;
/**
 * This type sends `downloadHandler` to the store on Android too.
 */
const appInfo = { appId, appStoreId: iosId, name: 'vistrel', downLoadType: 'appStore' };
const postId = 128405;

/** Fetches the promotion that the next `MvDrawFeed` shows. */
export async function loadDrawFeedAd(): Promise<PromotionFeed | { error: unknown }> {
  try {
    const { data } = await appStore.client.query({
      query: GQL.PostQuery,
      variables: { id: postId },
      fetchPolicy: 'network-only',
    });
    if (!data?.post) throw new Error('no post');
    const feed = { ...data.post, appInfo };
    // Replaces whatever was waiting; the list then holds just this one.
    drawFeedStore.setDrawFeeds([feed]);
    return feed;
  } catch (error) {
    // Callers get failures as a value and needn't catch.
    return { error };
  }
}
