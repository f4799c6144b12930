import type { RouteGroup } from '#/navigation/routeParams';
import { Placeholder } from '#/screens/Placeholder';

export const taskPageRoutes = {
  SubmitTask: { component: Placeholder, params: { trackName: '提交任务' } },
  SpiderVideoTask: { component: Placeholder, params: { trackName: '采集视频任务介绍' } },
  LuckDraw: { component: Placeholder, params: { trackName: '幸运抽奖' } },
} satisfies RouteGroup;
