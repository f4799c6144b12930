import { rootNavigate } from '#/navigation/rootNavigation';
import { authNavigate } from './navigationService';

jest.mock('#/navigation/rootNavigation', () => ({
  rootNavigation: { isReady: () => true },
  rootNavigate: jest.fn(),
}));

test.each([
  ['Chat', null, ['Login', undefined]],
  ['Chat', 'abc', ['Chat', { id: 1 }]],
  ['Search', null, ['Search', { id: 1 }]],
])('%s with the token %s', (route, token, opened) => {
  globalThis.TOKEN = token;
  authNavigate(route, { id: 1 });
  expect(rootNavigate).toHaveBeenLastCalledWith(...opened);
});
