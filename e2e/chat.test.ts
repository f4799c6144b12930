/*
 * Plays private chats between sample accounts: live delivery, unread counts, paging, a broken
 * connection, refused sends and blocking. The page is one side of the talk; the other is mostly
 * server.send, which posts straight to the back end and so passes by the page's intercepts and
 * sockets. Where a chat must exist beforehand, the test creates it that way and finds its row by
 * the id it gets back. Lists of messages are compared newest first, so the first match is the
 * latest message.
 */
import type { Page } from '@playwright/test';
import { expect, openRoute, test } from './harness';

const [MING, FEI] = [2, 5];

/** True for the first call only. */
const once = () => {
  let calls = 0;
  // The count is compared before it goes up: the first call sees 0 and answers true, the second
  // sees 1 and answers false.
  return () => calls++ === 0;
};

const messages = (page: Page) => page.getByTestId('message');
const write = async (page: Page, text: string) => {
  await page.getByPlaceholder('发私信...').fill(text);
  await page.getByText('发送', { exact: true }).tap();
};
const openChats = async (page: Page) => {
  await page.getByRole('tab', { name: '我的' }).tap();
  await page.getByText('消息通知').tap();
  await page.getByRole('tab', { name: '私信' }).tap();
};

test('two people write to each other, and see at once what is new', async ({ open, server }) => {
  // Two apps start.
  test.slow();
  const { createChat } = await server.send('CreateChatMutation', { users: [FEI] }, '小明');
  const chat = createChat?.id ?? 0;
  await server.send('SendMessageMutation', { chat_id: chat, body: { text: '在吗' } }, '阿飞');
  const ming = await open({ as: '小明' });
  const fei = await open({ as: '阿飞', another: true });
  await openChats(fei);
  await openChats(ming);
  // A locator looks its element up anew at each use, so this one still serves after the chat was
  // opened and left again.
  const row = ming.getByTestId(`chat-${chat}`);
  await expect(row).toContainText('在吗');
  // Nothing is tapped between this and the next check, so the open list has to take the message in
  // by itself.
  await server.send('SendMessageMutation', { chat_id: chat, body: { text: '有空吗' } }, '阿飞');
  await expect(row).toContainText('有空吗');
  // Two of these 5 are the messages just sent by 阿飞. Opening the chat reads them, and what arrives
  // while it is open doesn't count, so 5 - 2 = 3 is left further down.
  await expect(ming.getByRole('tab', { name: '私信' })).toHaveText('私信5');

  await row.tap();
  await fei.getByTestId(`chat-${chat}`).tap();
  await write(ming, '来了来了');
  await expect(messages(fei)).toHaveText(['来了来了', '有空吗', '在吗']);
  await write(fei, '一起答题吧');
  await expect(messages(ming)).toHaveText(['一起答题吧', '来了来了', '有空吗', '在吗']);
  // A sender's own message must stand there once, not a second time when the server reports it.
  await expect(messages(fei)).toHaveCount(4);
  await ming.getByTestId('back').last().tap();
  await expect(ming.getByRole('tab', { name: '私信' })).toHaveText('私信3');
  await expect(row).toContainText('一起答题吧');
});

test('who reads further up stays there while new messages come, and finds every one', async ({
  open,
  server,
}) => {
  const { createChat } = await server.send('CreateChatMutation', { users: [FEI] }, '小明');
  const chat_id = createChat?.id ?? 0;
  // Counts on over all calls of say: the first 25 sentences are 1 to 25, the next 12 are 26 to 37.
  let last = 0;
  const say = async (count: number) => {
    for (let i = 0; i < count; i++)
      await server.send('SendMessageMutation', { chat_id, body: { text: `第${++last}句` } }, '阿飞');
  };
  await say(25);
  const page = await open({ as: '小明' });
  await openChats(page);
  await page.getByTestId(`chat-${chat_id}`).tap();
  await expect(messages(page).first()).toHaveText('第25句');
  const more = page.getByText('点击加载更多');
  await more.tap();
  await expect(messages(page)).toHaveCount(20);

  const reading = page.getByText('第8句', { exact: true });
  await reading.scrollIntoViewIfNeeded();
  const place = (await reading.boundingBox())?.y ?? 0;
  // These arrive above or below the sentence being read without a tap, while its position on the
  // screen is held in place.
  await say(12);
  // The new rows must have arrived before the position is measured again, or the comparison would
  // prove nothing.
  await expect(messages(page)).toHaveCount(32);
  expect(Math.abs(((await reading.boundingBox())?.y ?? 0) - place)).toBeLessThan(2);

  // Twelve new messages have shifted the pages meanwhile. Pages of ten counted from the newest
  // would now give sentences 17 to 8 as the third page, which are already shown.
  await more.tap();
  // Runs from 第37句 (i = 0) down to 第1句 (i = 36), so a gap, a double or a wrong order fails.
  const expected = Array.from({ length: last }, (_, i) => `第${last - i}句`);
  await expect(messages(page)).toHaveText(expected);
  await expect(more).toBeHidden();
  await page.getByText('第1句', { exact: true }).scrollIntoViewIfNeeded();
  // Unlike a message from the other side, one's own takes the reader from the oldest sentence back
  // to the newest.
  await write(page, '看到了');
  await expect(messages(page).first()).toBeInViewport();
});

test('what was said while the connection was broken is there when it is back', async ({
  open,
  server,
  context,
}) => {
  const { createChat } = await server.send('CreateChatMutation', { users: [FEI] }, '小明');
  const chat_id = createChat?.id ?? 0;
  const say = (text: string) => server.send('SendMessageMutation', { chat_id, body: { text } }, '阿飞');
  const sockets: { close: () => Promise<void> }[] = [];
  let isBack = Promise.resolve();
  // Only sockets opened after this call are routed, so it has to come before the app starts.
  await context.routeWebSocket(/socket\.io/, async (socket) => {
    // Reads the variable at the moment of connecting: the first connection passes at once, a later
    // one waits for the promise that has replaced it.
    await isBack;
    socket.connectToServer();
    sockets.push(socket);
  });
  await say('早');
  const page = await open({ as: '小明' });
  await openChats(page);
  await page.getByTestId(`chat-${chat_id}`).tap();
  await expect(messages(page)).toHaveText(['早']);
  let mend = () => {};
  // Has to be in place before the sockets are closed, or the app could reconnect at once. The
  // promise runs its function immediately, so mend is already the real one afterwards.
  isBack = new Promise((done) => {
    mend = done;
  });
  for (const socket of sockets) await socket.close();
  for (let i = 1; i <= 12; i++) await say(`断线${i}`);
  // The next check would pass at once even if messages were still coming in, so they get half a
  // second to show up.
  await page.waitForTimeout(500);
  await expect(messages(page)).toHaveText(['早']);
  mend();
  // 早 and the 12 missed ones make 13. The long timeout leaves room for the pauses between attempts
  // to reconnect.
  await expect(messages(page)).toHaveCount(13, { timeout: 20_000 });
  await say('你回来了');
  await expect(messages(page).first()).toHaveText('你回来了');
});

test('what was not sent comes back to be sent again; a second tap sends nothing', async ({
  open,
  server,
  intercept,
}) => {
  const created = await intercept('CreateChatMutation', { when: once(), offline: true });
  // Keeps the first send under way for 400 ms, so that the second tap falls into it.
  const sent = await intercept('SendMessageMutation', { delay: 400 });
  const page = await open({ as: '小明' });
  await page.getByRole('tab', { name: '我的' }).tap();
  await page.getByText('粉丝', { exact: true }).tap();
  await page.getByText('阿飞').tap();
  await page.getByText('私信').tap();
  const field = page.getByPlaceholder('发私信...');
  const send = page.getByText('发送', { exact: true });
  await expect(page.getByText('网络走丢了，请检查网络是否连接')).toBeVisible();
  await field.fill('你好呀');
  await send.dblclick();
  await expect(messages(page)).toHaveText(['你好呀']);
  await expect(field).toHaveValue('');
  await expect.poll(() => sent.length).toBe(1);
  // The list also notes the call that was cut off: one failed on opening the chat, the other went
  // through for the message.
  expect(created.length).toBe(2);
  // Asking again for a chat with the same person gives the one that the page made, so its stored
  // messages can be counted.
  const { createChat } = await server.send('CreateChatMutation', { users: [FEI] }, '小明');
  const stored = () => server.send('MessagesQuery', { chat_id: createChat?.id ?? 0 }, '小明');
  await expect.poll(async () => (await stored()).messages?.data.length).toBe(1);

  await server.send('AddUserBlockMutation', { id: MING }, '阿飞');
  await write(page, '在干嘛');
  await expect(page.getByText('对方已将您加入黑名单')).toBeVisible();
  await expect(messages(page)).toHaveText(['你好呀']);
  await expect(field).toHaveValue('在干嘛');
});

test('what is too long comes back; somebody else is another chat; whoever is blocked can be let back in', async ({
  open,
  server,
}) => {
  const page = await open({ as: '小明' });
  await openChats(page);
  await page.getByText('小红').tap();
  await expect(messages(page).first()).toHaveText('晚上一起PK吗？我练了好久的诗词题');
  // One character above the limit of 2000.
  const tooLong = '长'.repeat(2001);
  await write(page, tooLong);
  await expect(page.getByText('消息不能超过2000字')).toBeVisible();
  await expect(page.getByPlaceholder('发私信...')).toHaveValue(tooLong);
  await page.getByLabel('小红').last().tap();
  await expect(page.getByText('ta的勋章')).toBeVisible();
  await page.getByText('私信').last().tap();
  await expect(messages(page)).toHaveCount(10);
  // As a link on anybody's page does.
  await openRoute(page, 'Chat', { user: { id: 5, name: '阿飞' } });
  await expect(page.getByRole('heading', { name: '阿飞' })).toBeVisible();
  await expect(messages(page)).toHaveCount(0);
  await write(page, '你好阿飞');
  const lastTo = async () => {
    const { chats } = await server.send('ChatsQuery', {}, '阿飞');
    return chats?.data[0]?.last_message?.body?.text;
  };
  await expect.poll(lastTo).toBe('你好阿飞');

  await page.getByLabel('更多').tap();
  await page.getByText('加入黑名单').tap();
  await expect(page.getByText('操作成功')).toBeVisible();
  const blocked = async () => (await server.send('UserBlacksQuery', {}, '小明')).userBlacks?.data.length;
  expect(await blocked()).toBe(3);
  // The menu may still offer the old entry just after blocking. The short timeout gives up on it,
  // and the whole block opens the menu again.
  await expect(async () => {
    await page.getByLabel('更多').tap();
    await page.getByText('移除黑名单').tap({ timeout: 1000 });
  }).toPass();
  await expect.poll(blocked).toBe(2);
});
