/*
 * Checks through which client a position is saved when the viewer changes between starting to
 * watch and saving.
 */
import '#/base/installGlobals';
import { heldServer, settle } from '#/api/heldServer';
import { appStore, userStore } from '#/stores';
import { watchProgressOf } from './watchProgressOf';

const enter = (id?: number) => {
  const { client, sent } = heldServer();
  if (id) userStore.signIn({ id, token: 't' });
  else userStore.signOut();
  appStore.setMutationClient(client);
  return sent;
};

// The last column counts the requests at the first and the second server. Viewer 1 replaced by 2
// gives [1, 0]: the save still uses the client from the start.
test.each([
  ['stays', 1, 1, [0, 1]],
  ['signs out', 1, undefined, [1, 0]],
  ['gives the phone to somebody else', 1, 2, [1, 0]],
  ['signs in meanwhile', undefined, 1, [0, 1]],
  ['never signs in', undefined, undefined, [0, 0]],
])('the place of a viewer who %s goes into his own history', async (_, before, after, saved) => {
  const first = enter(before);
  const save = watchProgressOf(3);
  const second = enter(after);
  save({ index: 1, progress: 9 });
  await settle();
  expect([first.length, second.length]).toEqual(saved);
});
