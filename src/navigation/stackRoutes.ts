import { accountRoutes } from '#/screens/account/routes';
import { answerRoutes } from '#/screens/answer/routes';
import { battleRoutes } from '#/screens/battle/routes';
import { socialRoutes } from '#/screens/social/routes';
import { taskPageRoutes } from '#/screens/task/routes';
import { videoRoutes } from '#/screens/video/routes';
import { walletRoutes } from '#/screens/wallet/routes';
import type { RouteName } from './routeParams';

/** Every screen that can be opened over the tabs. */
export const stackRoutes = {
  ...accountRoutes,
  ...answerRoutes,
  ...battleRoutes,
  ...videoRoutes,
  ...socialRoutes,
  ...taskPageRoutes,
  ...walletRoutes,
} satisfies Record<Exclude<RouteName, 'Main'>, unknown>;
