/*
 * Holds the ad work that needs the server: choosing and starting the splash ad, asking for the ad
 * settings, and fetching the maker's own posts. The three don't wait for one another, and the last
 * two leave their results in `adStore`. `startSplash` reads its ids from there at the moment it is
 * called.
 */
import { GQL } from '#/api/gql';
import { queryMiddleware } from '#/api/middleware';
import { appConfigJson } from '#/base/config';
import { fetchModuleSwitches } from '#/services/moduleSwitches';
import { request } from '#/services/request';
import { adStore, Keys, Storage } from '#/stores';
import { adIds } from '#/stores/adIds';
import type { Me } from '#/stores/me';
import { ad } from './ad';

/**
 * A failed splash ends in the log, so nothing that follows depends on it.
 */
const startSplash = (tencent: boolean) =>
  ad
    .startSplash(
      tencent
        ? { appid: adStore.txAppid, codeid: adIds.TXCodeIdSplash, provider: '腾讯' }
        : { appid: adStore.tt_appid, codeid: adStore.codeid_splash, provider: '头条' },
    )
    .result.catch((error) => Log('splash', String(error)));

/** Shows the splash ad of the network that the server names, if it names one. */
export const loadSplashAd = (): void =>
  fetchModuleSwitches((switches) => {
    // The switch chooses a network, it doesn't turn the ad off: a status of 0 starts Pangle, and
    // only a missing entry starts none.
    for (const { name, enable_status } of switches)
      if (name === 'useTxSplashAd') startSplash(Boolean(enable_status));
  });

/** Tells the server's ad settings who asks. */
export async function getAdConfig(): Promise<void> {
  // Without a stored token no request is sent, and `adStore` keeps what it has.
  const me = await Storage.getItem<Me>(Keys.me);
  if (!me?.token) return;
  await request({
    initialUrl: `${Config.QueryServer}/api/app-ad-manage?${Date.now()}`,
    options: {
      method: 'POST',
      headers: {
        token: me.token,
        os: Device.OS,
        build: String(Config.Build),
        referrer: Config.AppStore,
        version: Config.Version,
        appid: Config.PackageName,
        package: Config.PackageName,
      },
    },
    onCompleted: adStore.saveAdCodeId,
  });
}

/** Fetches the maker's own video posts, which stand among the draw-feed ads. */
export function loadQnbDrawFeedAd(): void {
  // The queries run side by side, so posts are saved in the order of their answers, not of the
  // list.
  for (const id of appConfigJson.OwnDrawFeedPosts)
    queryMiddleware({ query: GQL.PostQuery, variables: { id } }).then(({ data }) => {
      if (data?.post) adStore.saveQnbDrawFeed(data.post);
    });
}
