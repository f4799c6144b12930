/*
 * Checks that `reread` asks again after an answer that may predate a change, and folds repeated
 * requests into one further read.
 */
import '#/base/installGlobals';
import { appStore } from '#/stores/appStore';
import { userStore } from '#/stores/userStore';
import { followUser } from './clients';
import { GQL } from './gql';
import { reread } from './reread';

test('what changes while a read is out is read after it, once', async () => {
  const stop = followUser();
  userStore.signIn({ id: 1, token: 'a' });
  let points = 1;
  const fetchMock = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    // Fixed before the wait, so the first answer says 1 though `points` has become 3.
    const gold = points;
    await new Promise((done) => setTimeout(done));
    return new Response(JSON.stringify({ data: { me: { __typename: 'User', id: 1, token: String(gold) } } }));
  });
  const read = { query: GQL.CheckTokenQuery };
  const first = reread(read);
  // Lets the first request leave; otherwise it could already carry 3.
  await new Promise((done) => setImmediate(done));
  points = 3;
  await Promise.all([first, reread(read), reread(read)]);
  expect(appStore.client.readQuery(read)?.me?.token).toBe('3');
  expect(fetchMock).toHaveBeenCalledTimes(2);
  stop();
});
