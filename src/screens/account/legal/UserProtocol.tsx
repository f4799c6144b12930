/*
 * Shows the user agreement; the route's `callback`, if given, runs on leaving.
 */
import type { ScreenProps } from '#/navigation/routeParams';
import { LegalPage } from './LegalPage';

export const UserProtocol = ({ route }: ScreenProps<'UserProtocol'>) => (
  <LegalPage title="用户协议" page="userProtocol" callback={route.params?.callback} />
);
