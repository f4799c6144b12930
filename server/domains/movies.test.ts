/*
 * Tests through the server that the place in a movie is saved for its user and that movies are
 * found and sorted as expected. The first test saves once and then checks that wrong values change
 * nothing; the second only reads the sample.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { startForTests } from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
before(async () => {
  server = await startForTests();
});
after(() => server.stop());

const save =
  'mutation ($progress: String) { saveWatchProgress(movie_id: 1, series_index: 4, progress: $progress) }';
const watched = '{ movie(movie_id: 1) { last_watch_series last_watch_progress } }';

test('a place is kept for its user, and only a number is one', async () => {
  const token = await server.signIn('13800000001');
  assert.equal((await server.get(save, token, { progress: '7.25' })).saveWatchProgress, true);
  // The empty text matters on its own, since Number('') is 0 and would pass for a number.
  for (const progress of ['soon', '', null])
    assert.equal((await server.ask(save, { progress }, token)).errors?.[0].message, '参数错误');
  assert.deepEqual((await server.get(watched, token)).movie, {
    last_watch_series: 4,
    last_watch_progress: '7.25',
  });
  // The same query without a token must not show anybody's place.
  assert.deepEqual((await server.get(watched)).movie, { last_watch_series: null, last_watch_progress: null });
  const { showMovieHistory } = await server.get('{ showMovieHistory { data { movie { id } } } }', token);
  assert.deepEqual(showMovieHistory.data, [{ movie: { id: 1 } }]);
});

test('movies are found by name and actors, the most watched first', async () => {
  const find = async (keyword: string | null): Promise<{ name: string; actors: string; hits: number }[]> =>
    (
      await server.get('query ($k: String) { movies(keyword: $k) { data { name actors hits } } }', '', {
        k: keyword,
      })
    ).movies.data;
  const all = await find(null);
  assert.equal(all.length, 12);
  // Compares with a sorted copy, which leaves the order among equal hits open.
  assert.deepEqual(
    all.map(({ hits }) => hits),
    all.map(({ hits }) => hits).sort((a, b) => b - a),
  );
  // Needs hits of both kinds, some by name and some that don't have the word in their name, so
  // that a search through names alone would fail.
  const moon = await find('月亮');
  assert.ok(
    moon.some(({ name }) => name.includes('月亮')) && moon.some(({ name }) => !name.includes('月亮')),
  );
  assert.ok(moon.every(({ name, actors }) => (name + actors).includes('月亮')));
});
