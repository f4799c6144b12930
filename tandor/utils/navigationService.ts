import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

type Params = Record<string, unknown>;

/** The host binds its container here, and says when that is ready. Until then nothing here leads anywhere. */
export const navigationRef: { current: NavigationContainerRef<ParamListBase> | null } = { current: null };
export const isReadyRef = { current: false };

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
  if (isReadyRef.current) navigationRef.current?.navigate(name, params);
}

export function goBack(): void {
  if (isReadyRef.current && navigationRef.current?.canGoBack()) navigationRef.current.goBack();
}

/** Asks for a sign-in first where the route needs one. */
export function authNavigate(name: string, params?: Params): void {
  if (needSignIn.includes(name) && !TOKEN) navigate('Login');
  else navigate(name, params);
}
