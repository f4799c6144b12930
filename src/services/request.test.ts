/*
 * Checks that each answer of the server, or a failure to reach it, leads to exactly one callback
 * of `request`. `outcome` flattens the callbacks and toasts of one call into a list, which the
 * table compares as a whole, so an extra callback or toast fails the test too.
 */
import '#/base/installGlobals';
import { request } from './request';

const fetchMock = jest.spyOn(globalThis, 'fetch');
const toast = jest.fn();
globalThis.Toast = { show: toast };

async function outcome(answer: Response | Error) {
  toast.mockClear();
  if (answer instanceof Error) fetchMock.mockRejectedValue(answer);
  else fetchMock.mockResolvedValue(answer);
  const results: unknown[] = [];
  await request({
    initialUrl: 'https://a.cn',
    onCompleted: (body) => results.push('completed', body),
    onError: (reason) => results.push('error', typeof reason === 'string' ? reason : 'failure'),
  });
  // Toasts come last in the list, although `request` shows them before it calls `onError`.
  return [...results, ...toast.mock.calls.map(([{ content }]) => content)];
}
const json = (body: unknown, status = 200) => new Response(JSON.stringify(body), { status });

// With both a refusing code and status 500 the code wins: the message goes to `onError` and no
// toast appears.
test.each([
  [json([1]), ['completed', [1]]],
  [json(null), ['completed', null]],
  [json({ code: 0 }), ['completed', { code: 0 }]],
  [json({ code: '200' }), ['completed', { code: '200' }]],
  [json({ code: 400, message: '拒绝' }), ['error', '拒绝']],
  [json({ code: 500, message: '拒绝' }, 500), ['error', '拒绝']],
  [json({ message: '出错了' }, 500), ['error', 'failure', '出错了']],
  [new Response('<html>'), ['error', 'failure', expect.stringContaining('服务器维护中')]],
  [new TypeError('Network request failed'), ['error', 'failure', '网络走丢了，请检查网络是否连接']],
])('one call has one outcome %#', async (answer, expected) =>
  expect(await outcome(answer)).toEqual(expected),
);
