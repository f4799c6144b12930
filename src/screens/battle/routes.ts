import { createElement } from 'react';
import { lazy } from '#/helpers/lazy';
import type { RouteGroup, ScreenProps } from '#/navigation/routeParams';

/** The later pages come with the first, which alone leads to them: nobody waits for code in the middle of a battle. */
let pages: typeof import('./pages');
const Matching = lazy(async () => {
  pages = await import('./pages');
  return { default: pages.Matching };
});
const Compete = (props: ScreenProps<'Compete'>) => createElement(pages.Compete, props);
const GameSettlement = (props: ScreenProps<'GameSettlement'>) => createElement(pages.GameSettlement, props);

/** One page of a battle takes the place of the other, so that every way out leaves it whole. */
export const battleRoutes = {
  Matching: { component: Matching, params: { trackName: '答题PK匹配' } },
  Compete: { component: Compete, params: { trackName: '答题PK对战页' } },
  GameSettlement: { component: GameSettlement, params: { trackName: '答题PK结束' } },
} satisfies RouteGroup;
