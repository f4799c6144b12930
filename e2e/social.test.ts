/*
 * Tests comments, likes, favourites and one-time guidance, above all what the screen shows while
 * an answer is held, refused or lost. `hold` keeps the answer back until the function it returns
 * is called, so the state in between can be checked; `intercept` records requests or makes them
 * fail. Several tests then ask the server itself, because the screen changes before the server has
 * agreed.
 */
import { expect, test } from './harness';

/** True for the first call only. */
const once = () => {
  let calls = 0;
  return () => calls++ === 0;
};

test('a comment shows before a slow server has answered, and a refused one comes back as a draft', async ({
  open,
  page,
  intercept,
  hold,
}) => {
  await page.clock.install();
  await open({ as: '小明', kit: 'discussion' });
  const write = async (text: string) => {
    await page.getByText('写评论...').tap();
    await page.getByRole('textbox').fill(text);
    await page.getByLabel('发送').tap();
  };
  const taken = await intercept('CreateCommentMutation');
  const release = await hold('CreateCommentMutation');
  await write('路过学习');
  await expect(page.getByText('路过学习')).toBeVisible();
  // Looks once, at this moment: the comment is on the page while its answer is still held.
  expect(await page.getByText('评论成功').count()).toBe(0);
  release();
  await expect(page.getByText('评论成功')).toBeVisible();
  await expect(page.getByText('26 条评论')).toBeVisible();
  expect(taken).toEqual([{ type: 'questions', id: 1, content: '路过学习' }]);

  // Buttons rest for a moment after each tap.
  await page.clock.fastForward(1500);
  // One character over the limit of 500. The server's refusal must take the comment off the page
  // and put its text back into the field.
  const tooLong = '哼'.repeat(501);
  await write(tooLong);
  await expect(page.getByText('评论不能超过500字')).toBeVisible();
  await expect(page.getByText(tooLong)).toBeHidden();
  await page.getByText('写评论...').tap();
  await expect(page.getByRole('textbox')).toHaveValue(tooLong);
});

test('a page of comments that failed is asked for again, and none is missing', async ({
  open,
  server,
  intercept,
}) => {
  for (let i = 1; i <= 17; i++)
    await server.send('CreateCommentMutation', { type: 'questions', id: 1, content: `第${i}条留言` }, '新手');
  const first = once();
  const asked = await intercept('CommentsQuery', {
    // The page is compared first, so the request for page one doesn't use up the single failure.
    when: ({ page }) => page === 2 && first(),
    offline: true,
  });
  const page = await open({ as: '小明', kit: 'discussion' });
  const footer = page.getByTestId('list-footer');
  await expect(page.getByText('第17条留言')).toBeVisible();
  await footer.scrollIntoViewIfNeeded();
  await expect(footer).toHaveText('加载失败，点击重试');
  await footer.tap();

  // Each scroll may load one more page, so scrolling repeats until the footer reports the end. The
  // short timeout keeps a round from waiting long on a footer that has moved on.
  await expect(async () => {
    await footer.scrollIntoViewIfNeeded();
    await expect(footer).toHaveText('没有更多了哦', { timeout: 500 });
  }).toPass();
  await expect(page.getByText(/^第\d+条留言$/)).toHaveCount(17);
  // The first page is asked for without a number. Page 2 appears twice, failed and repeated; going
  // on to 3 after the failure would have lost its comments.
  expect(asked.map(({ page }) => page)).toEqual([undefined, 2, 2, 3]);
});

test('of two presses on a heart only the refused one is taken back', async ({ open, server, hold }) => {
  const read = async () => (await server.send('QuestionQuery', { id: 1 }, '小明')).question;
  const count = (await read())?.count_likes ?? 0;
  // Holds and refuses the first press alone. With 5 likes the heart goes to 6, then to 5 with the
  // second press. Undoing the refused press gives 6 again, and the server, having taken one press,
  // agrees.
  const release = await hold('ToggleLikeMutation', { when: once(), error: '服务器开小差了' });
  const page = await open({ as: '小明', kit: 'discussion' });
  const heart = page.getByRole('button', { name: /^点赞/ }).first();
  await heart.tap();
  await expect(heart).toHaveText(String(count + 1));
  await heart.tap();
  await expect(heart).toHaveText(String(count));
  release();
  await expect(page.getByText('服务器开小差了')).toBeVisible();
  await expect(heart).toHaveText(String(count + 1));
  expect(await read()).toMatchObject({ liked: true, count_likes: count + 1 });
});

test('the star belongs to the question that shows', async ({ open, server }) => {
  const page = await open({ as: '小明', kit: 'social' });
  const star = page.getByRole('button', { name: '收藏' }).last();
  await star.tap();
  await expect(page.getByText('收藏成功')).toBeVisible();
  await expect(star).toHaveText('已收藏');
  await page.getByText('换一题').tap();
  await expect(star).toHaveText('收藏');
  // The new star is empty because it belongs to another question; the first one must still be a
  // favourite on the server.
  const { question } = await server.send('QuestionQuery', { id: 1 }, '小明');
  expect(question?.favorite_status).toBe(true);
});

test('after a lost answer a star says what the server has', async ({ open, intercept }) => {
  await intercept('ToggleFavoriteMutation', { lost: true });
  const page = await open({ as: '小明', kit: 'discussion' });
  const star = page.getByRole('button', { name: '收藏' });
  await star.tap();
  await expect(page.getByText('收藏失败')).toBeVisible();
  // The server has set the favourite although the app reported a failure, so the star has to show
  // the server's state and not fall back.
  await expect(star).toHaveAttribute('aria-selected', 'true');
});

test('a guidance shows once on an install', async ({ open }) => {
  const page = await open({ first: true, kit: 'guidance' });
  const ask = page.getByText('考试', { exact: true });
  await ask.tap();
  await page.getByText('知道了').tap();
  await expect(page.getByText('考试模式')).toBeHidden();
  await page.reload();
  await ask.tap();
  // Gives the guidance time to appear wrongly. Without the wait the next check would pass at once.
  await page.waitForTimeout(500);
  await expect(page.getByText('考试模式')).toBeHidden();
});
