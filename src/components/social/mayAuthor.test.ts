/*
 * Takes mayAuthor through its outcomes in order: signed out, signed in without a level, and at
 * level 1. The steps share the global stores, so their order matters.
 */
import '#/base/installGlobals';
import { followUser } from '#/api/clients';
import { userStore } from '#/stores';
import { mayAuthor } from './mayAuthor';

const toast = jest.fn();
globalThis.Toast = { show: toast };
const goTo = jest.spyOn(Helper, 'rootNavigate').mockImplementation(() => {});

test('visitors sign in first, beginners hear what is missing, and nobody is turned away for an unread level', () => {
  const stop = followUser();
  expect(mayAuthor()).toBe(false);
  expect(goTo).toHaveBeenCalledWith('Login');
  // No level is known here, so 2 is assumed and passes.
  userStore.signIn({ id: 1, token: 'a' });
  expect(mayAuthor()).toBe(true);
  userStore.signIn({ id: 1, token: 'a', level: { id: 1, level: 1 } });
  expect(mayAuthor()).toBe(false);
  expect(toast).toHaveBeenCalledTimes(1);
  stop();
});
