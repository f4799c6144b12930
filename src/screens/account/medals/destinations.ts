/*
 * Maps a medal's name to the route where it is earned; a missing or unlisted name leads to Profile
 * instead.
 */
import type { TabName } from '#/helpers/openRoutes';
import type { RouteName } from '#/navigation/routeParams';

/** Where each medal is earned. */
const destinations: Record<string, RouteName | TabName> = {
  答题王者: 'RandomAnswer',
  腰缠万贯: 'RandomAnswer',
  独孤求败: 'Matching',
  才高八斗: 'Contribute',
  文人墨客: 'Video',
};

export const destinationOf = (name?: string | null): RouteName | TabName =>
  destinations[name ?? ''] ?? 'Profile';
