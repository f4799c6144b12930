/*
 * Drives the video import through a running test server: what a link is answered with, how an
 * import moves from running to failed or done as time passes, and how the daily allowance is used
 * up. Both tests share one server but take a new device of their own, and gold is measured as a
 * difference from the device's starting amount, so neither depends on what the other did.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { startForTests } from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
before(async () => {
  server = await startForTests();
});
after(() => server.stop());

const importing = 'mutation ($link: String!) { resolveDouyinVideo(share_link: $link) { id } }';
const own =
  '{ me { gold share_spider_status } posts(user_id: ID) { data { video { url } spider { status } } } }';

test('an import brings its video and pays once; a failed one may be tried again', async () => {
  const token = await server.newDevice('importer');
  const { me } = await server.get('{ me { id gold } }', token);
  const start = (link: string) => server.refusal(importing, token, { link });
  const read = async () => {
    const { posts, me: now } = await server.get(own.replace('ID', me.id), token);
    const states = posts.data.map(
      (post: { video: unknown; spider: { status: string } }) => `${post.spider.status} ${!!post.video}`,
    );
    return { states, earned: now.gold - me.gold };
  };

  assert.equal(await start('没有地址'), '分享链接无效');
  assert.equal(await start('看看这个 https://v.example.com/abc/ 复制打开'), null);
  assert.equal(await start('https://v.example.com/abc/'), '该视频已经采集过了');
  assert.equal(await start('https://v.example.com/gone/'), null);
  assert.deepEqual(await read(), { states: Array(2).fill('PROCESSING_STATUS false'), earned: 0 });
  // An import ends 5 seconds after it starts, by a real timer, so the wait of 5.2 seconds leaves a
  // small margin.
  await new Promise((done) => setTimeout(done, 5200));
  assert.deepEqual(await read(), { states: ['FAILED_STATUS false', 'SUCCESS_STATUS true'], earned: 10 });
  assert.equal(await start('https://v.example.com/gone/'), null);
  // The second try reuses the failed post, which is why there are still two states and not three.
  assert.deepEqual((await read()).states, ['PROCESSING_STATUS false', 'SUCCESS_STATUS true']);
});

test('ten imports a day are free, five more cost an ad, then it is enough', async () => {
  const token = await server.newDevice('collector');
  const statuses: number[] = [];
  for (let i = 0; i < 15; i++) {
    statuses.push((await server.get('{ me { share_spider_status } }', token)).me.share_spider_status);
    await server.get(importing, token, { link: `https://v.example.com/many${i}` });
  }
  // The status is read before the import of the same round: with 0 to 9 imports done it is 0, with
  // 10 to 14 it is 1.
  assert.deepEqual(statuses, [...Array(10).fill(0), ...Array(5).fill(1)]);
  assert.equal(
    await server.refusal(importing, token, { link: 'https://v.example.com/more' }),
    '今日视频采集数量已达上限',
  );
});
