/*
 * Checks the pure helpers with one table of results and expectations, and the capturing of
 * failures in a test of its own. The table's results are computed while the table is built, before
 * any test runs, so a helper that throws there stops the whole file and not just its row.
 */
import { accountRegular, plainNumber } from './account';
import { ageFrom } from './age';
import { exceptionCapture, handleException } from './errors';
import { count, exchangeMoney, getPercent, moment } from './format';
import { postImagesLayoutAdapter, ResponseMedia, singleImageResponse } from './media';
import { mergeProperty, syncGetter } from './record';
import { extractURLFromContent, getURLsFromString, parseQuery, protect, validate } from './url';
import { contrastVersion } from './version';

/**
 * Puts the online version first, so true means that there is something newer to get. 1.10.0
 * against 1.9.0 shows that parts are compared as numbers: as text, "10" would come before "9".
 */
const newer = (onlineVersion: string, localVersion: string) =>
  contrastVersion({ onlineVersion, localVersion });
/**
 * Matches a part only, as the full text ends with a contact number from the app's settings. It
 * works as an expected value because toEqual honours such matchers.
 */
const maintenance = expect.stringContaining('服务器维护中');
/**
 * Repeats the text in errors.ts, so the two must be changed together.
 */
const offline = '网络走丢了，请检查网络是否连接';

// Rows are title, result, expected; an empty title carries on the subject above, and %# adds the
// row's number to tell them apart. Many rows sit on an edge. 59,940 points at 600 are 99.9, still
// under 100, so they round to "100", while 60,000 give "99+". 9999.6 is below 10,000 and so
// becomes "10000" without the "w". No user at all counts as 1 / 600, which is "0.0". On 30
// December a birthday on the 31st is a day off: 2025 - 1995 - 1 = 29.
test.each([
  ['points as money', exchangeMoney(undefined), '0.0'],
  ['', exchangeMoney({ gold: 6000 }), '10'],
  ['', exchangeMoney({ gold: 59_940, exchange_rate: 600 }), '100'],
  ['', exchangeMoney({ gold: 60_000 }), '99+'],
  ['short counts', count(12_000), '1.2w'],
  ['', count('10000'), '1w'],
  ['', count(9999.6), '10000'],
  ['', count('many'), 0],
  ['durations', moment(59), '00:59'],
  ['', moment(3725), '01:02:05'],
  ['shares', getPercent(1, 3), '33.3%'],
  ['', getPercent(0, 0), '暂无统计'],
  ['', getPercent('1', 3), '暂无统计'],
  ['versions by number', newer('1.10.0', '1.9.0'), true],
  ['', newer('1.9', '1.9.0'), false],
  ['', newer('1.0.9', '1.0.10'), false],
  ['ages', ageFrom('1995年12月31日', new Date(2025, 11, 30)), 29],
  ['', ageFrom('1995年12月31日', new Date(2025, 11, 31)), 30],
  ['', ageFrom(null), undefined],
  ['media boxes', ResponseMedia(300, 400, 200), { width: 150, height: 200 }],
  ['', ResponseMedia(400, 300, 200), { width: 200, height: 150 }],
  ['', ResponseMedia(100, 100, 200), { width: 200, height: 200 }],
  ['', ResponseMedia(90, 100, 200), { width: 150, height: 200 }],
  ['', singleImageResponse(1000, 333, 300), { width: 300, height: 100 }],
  ['', singleImageResponse(200, 100, 300), { width: 200, height: 100 }],
  [
    'a tall picture alone',
    postImagesLayoutAdapter(1, [{ width: 300, height: 600 }], 5, 345),
    [{ width: 115, height: 230, marginTop: 5 }],
  ],
  [
    'rows of pictures',
    postImagesLayoutAdapter(5, [], 5, 305).map(({ width }) => width),
    [150, 150, 295 / 3, 295 / 3, 295 / 3],
  ],
  ['', postImagesLayoutAdapter(10, []), []],
  ['addresses', extractURLFromContent('看 HTTPS://a.cn/x?y=1 这里'), 'HTTPS://a.cn/x?y=1'],
  ['', getURLsFromString('a www.b.cn/c?d=1 e'), ['www.b.cn/c?d=1']],
  ['', parseQuery('http://a.cn?x=1&y=2&x=3&z=a=b'), { x: ['1', '3'], y: '2', z: 'a' }],
  ['', validate.validateVideoSource('https://a.cn/b.MP4'), true],
  ['', validate.validateVideoSource('http://a.cn:80/b.mp4'), false],
  ['only private hosts in the open', protect('http://api.cn/x'), 'https://api.cn/x'],
  ['', protect('ws://a.b.cn:6001'), 'wss://a.b.cn:6001'],
  ['', protect('http://192.168.1.7:3000'), 'http://192.168.1.7:3000'],
  ['', protect('http://localhost:3000/gql'), 'http://localhost:3000/gql'],
  ['', protect('http://10.evil.cn'), 'https://10.evil.cn'],
  [
    'failures in words',
    handleException({ error: new SyntaxError('Unexpected token < in JSON') }),
    maintenance,
  ],
  ['', handleException({ error: new TypeError('Failed to fetch') }), offline],
  ['', handleException({ error: new Error('fetch failed: java.net.UnknownHostException') }), offline],
  ['', handleException({ error: new DOMException('signal timed out', 'TimeoutError') }), offline],
  ['', handleException({ error: 'Response not successful: Received status code 401' }), '请先登录'],
  ['', handleException({ error: '余额不足' }), '余额不足'],
  [
    'accounts',
    ['13800000001', 'a.b@c.cn', '2380000001', 'a@b'].map(accountRegular),
    [true, true, false, false],
  ],
  [
    'numbers as phones fill them in',
    ['13800000001 ', '+86 138-0000-0001', '\u202a+86138 0000 0001\u202c', '138‑0000‑0001'].map(plainNumber),
    Array(4).fill('13800000001'),
  ],
  ...['138 0000', '+86', '+1 380 000 0001', '13800000001@qq.com', '138000000012'].map(
    (text): [string, unknown, unknown] => ['', plainNumber(text), text],
  ),
  ['steps into a record', syncGetter('a.b.c', { a: { b: { c: 0 } } }), 0],
  ['', syncGetter('a.b.c', { a: null }), undefined],
  [
    'a further page',
    mergeProperty(
      { me: { list: { data: [1], paginatorInfo: { currentPage: 1 } } } },
      { me: { list: { data: [2], paginatorInfo: { currentPage: 2 } } } },
    ),
    { me: { list: { data: [1, 2], paginatorInfo: { currentPage: 2 } } } },
  ],
])('%s %#', (_, result, expected) => expect(result).toEqual(expected));

// Text and Error both end up as a message. The 7 has no words, so its record is empty, yet it
// still stands in the first place, which marks a failure. The last line shows the other side: null
// first, then the result.
test('a captured failure carries its text without the prefix of the client', async () => {
  // Rejects with the bare reason, as code may throw things that aren't an Error.
  const fail = (reason: unknown) => exceptionCapture(() => Promise.reject(reason));
  expect(await fail('GraphQL error: 余额不足')).toEqual([{ message: '余额不足' }, null]);
  expect(await fail(new Error('x'))).toEqual([{ message: 'x' }, null]);
  expect(await fail(7)).toEqual([{}, null]);
  expect(await exceptionCapture(async () => 7)).toEqual([null, 7]);
});
