/*
 * Ties three route names to their pages, each behind a lazy import, and gives each the name it is
 * tracked by.
 */
import { lazy } from '#/helpers/lazy';
import type { RouteGroup } from '#/navigation/routeParams';

/**
 * The page exports its component by name, so the import is reshaped into an object with a default.
 */
const SubmitTask = lazy(() => import('./pages/SubmitTask').then((m) => ({ default: m.SubmitTask })));
const SpiderVideoTask = lazy(() =>
  import('./pages/SpiderVideoTask').then((m) => ({ default: m.SpiderVideoTask })),
);
const LuckDraw = lazy(() => import('./pages/LuckDraw').then((m) => ({ default: m.LuckDraw })));

export const taskPageRoutes = {
  SubmitTask: { component: SubmitTask, params: { trackName: '提交任务' } },
  SpiderVideoTask: { component: SpiderVideoTask, params: { trackName: '采集视频任务介绍' } },
  LuckDraw: { component: LuckDraw, params: { trackName: '幸运抽奖' } },
} satisfies RouteGroup;
