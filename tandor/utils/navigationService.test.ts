/*
 * Binds a container with a spy on its `navigate` and follows what reaches it as readiness and
 * `TOKEN` change.
 */
import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { authNavigate, isReadyRef, navigate, navigationRef } from './navigationService';

test('the library moves through the navigation that its host has bound, once that is ready', () => {
  const container = createNavigationContainerRef<ParamListBase>();
  const opened = jest.spyOn(container, 'navigate').mockImplementation();
  globalThis.TOKEN = null;
  navigationRef.current = container;
  // Dropped, not queued: the recorded calls begin with 'Login', the answer to 'Chat' without a
  // token.
  navigate('Search');
  expect(opened).not.toHaveBeenCalled();
  isReadyRef.current = true;
  authNavigate('Chat', { id: 1 });
  authNavigate('Search', { id: 1 });
  globalThis.TOKEN = 'abc';
  authNavigate('Chat', { id: 1 });
  expect(opened.mock.calls).toEqual([
    ['Login', undefined],
    ['Search', { id: 1 }],
    ['Chat', { id: 1 }],
  ]);
});
