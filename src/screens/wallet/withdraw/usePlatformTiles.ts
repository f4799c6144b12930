import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { useStores } from '#/stores';
import type { WithdrawPlatform, WithdrawUser } from './WithdrawStore';

type Tile = { type: WithdrawPlatform; icon: string };

const tiles: Tile[] = [
  { type: 'wechat', icon: 'ic_wechat.png' },
  { type: 'alipay', icon: 'ic_alipay.png' },
  { type: 'jdjr', icon: 'ic_jd.png' },
  { type: 'qq', icon: 'ic_qq.png' },
];
const withoutQQ = ['huawei', 'xiaomi'];
const possible = () => tiles.filter(({ type }) => type !== 'qq' || !withoutQQ.includes(Config.AppStore));

export const tilesInRow = 3;

/** Where the server pays to, as far as this build shows it. JD Finance is offered by another answer. */
export const platformsOf = (user: WithdrawUser | null) =>
  possible()
    .map(({ type }) => type)
    .filter((type) => type !== 'jdjr' && user?.withdrawToOptions?.includes(type));

/**
 * The platforms that this user may choose from. They come with two answers: until these are there, those that may be
 * `offered` have their place already.
 */
export function usePlatformTiles(user: WithdrawUser | null): (Tile & { offered?: boolean })[] {
  const { login } = useStores().userStore;
  const { data, loading } = useQueryMiddleware({
    query: GQL.WithdrawOptionsQuery,
    options: { fetchPolicy: 'cache-and-network' },
  });
  const isOffered = (type: WithdrawPlatform) =>
    type === 'jdjr'
      ? (data?.withdrawOptions?.some(({ platform }) => platform === type) ?? (loading ? undefined : false))
      : !user && login
        ? undefined
        : platformsOf(user).includes(type);
  return possible()
    .map((tile) => ({ ...tile, offered: isOffered(tile.type) }))
    .filter(({ offered }) => offered !== false);
}
