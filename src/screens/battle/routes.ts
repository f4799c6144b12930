import { lazy } from '#/helpers/lazy';
import type { RouteGroup } from '#/navigation/routeParams';

const Matching = lazy(() => import('./Matching').then((m) => ({ default: m.Matching })));
const Compete = lazy(() => import('./Compete').then((m) => ({ default: m.Compete })));
const GameSettlement = lazy(() => import('./GameSettlement').then((m) => ({ default: m.GameSettlement })));

/** One page of a battle takes the place of the other, so that every way out leaves it whole. */
export const battleRoutes = {
  Matching: { component: Matching, params: { trackName: '答题PK匹配' } },
  Compete: { component: Compete, params: { trackName: '答题PK对战页' } },
  GameSettlement: { component: GameSettlement, params: { trackName: '答题PK结束' } },
} satisfies RouteGroup;
