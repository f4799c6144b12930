import { rootNavigate, rootNavigation } from '#/navigation/rootNavigation';
import type { RouteName } from '#/navigation/routeParams';

type Params = Record<string, unknown>;

/** The library moves through the app's own navigation. */
export const navigationRef = {
  get current() {
    return rootNavigation;
  },
};
export const isReadyRef = {
  get current() {
    return rootNavigation?.isReady() ?? false;
  },
};

/** Sibling apps register some of these, this one others. */
const needSignIn = [
  'Chat',
  'CreatePost',
  'Wallet',
  'WithdrawHistory',
  'Feedback',
  'EditUserData',
  'RetrievePassword',
  'CommentNotification',
  'FollowNotification',
  'BeLikedNotification',
  'PersonalNotification',
];

export function navigate(name: string, params?: Params): void {
  if (isReadyRef.current) rootNavigate(name as RouteName, params);
}

export function goBack(): void {
  if (isReadyRef.current && rootNavigation?.canGoBack()) rootNavigation.goBack();
}

/** Asks for a sign-in first where the route needs one. */
export function authNavigate(name: string, params?: Params): void {
  if (needSignIn.includes(name) && !TOKEN) navigate('Login');
  else navigate(name, params);
}
