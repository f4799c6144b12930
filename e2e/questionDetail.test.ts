/*
 * Follows questions through the author's list and as a reader sees them: withdrawing, publishing,
 * deleting, liking and commenting. Most of it is about answers that are lost, refused or changed
 * between two looks, which intercept brings about, while server.send ends a session behind the
 * page's back. An intercept set halfway leaves earlier readings true and alters only what follows.
 */
import { expect, openRoute, test } from './harness';

test('an author withdraws, publishes and deletes a question; a refusal leaves it open', async ({
  open,
  intercept,
}) => {
  const page = await open({ as: '小明' });
  await openRoute(page, 'Contributes');
  const question = page.getByText('放大镜为什么能把字变大？');
  const choose = async (action: string) => {
    await question.last().tap();
    await page.getByLabel('更多操作').tap();
    await page.getByText(action, { exact: true }).tap();
  };

  // The server does it, and its answer gets lost.
  await intercept('RemoveQuestionMutation', { lost: true });
  // With the answer lost, the page has to learn in another way that the question was withdrawn,
  // instead of reporting a failure.
  await choose('撤回');
  await expect(page.getByText('撤回成功')).toBeVisible();
  await expect(page.getByText('状态:作者已撤回')).toHaveCount(2);

  await intercept('PublishQuestionMutation', { offline: true });
  await choose('发布');
  await expect(page.getByText('发布失败,网络走丢了，请检查网络是否连接')).toBeVisible();
  // Takes the intercepts away so that deleting reaches the server again. The refused question is
  // still open, so the menu is used directly and not through choose, which would tap the list
  // first.
  await page.context().unroute(/\/gql\?/);
  await page.getByLabel('更多操作').tap();
  await page.getByText('删除', { exact: true }).tap();
  await page.getByText('确定', { exact: true }).tap();
  await expect(page.getByText('删除成功')).toBeVisible();
  await expect(question).toHaveCount(0);
});

test('a question that an ended session hides isn’t called deleted', async ({ open, server }) => {
  const page = await open({ as: '小明' });
  await openRoute(page, 'Contributes');
  await page.getByText('状态:作者已撤回').tap();
  await page.getByLabel('更多操作').tap();
  await page.getByText('删除', { exact: true }).tap();
  const passwords = { old_password: '123456', new_password: '654321' };
  // The new password ends the page's session between the request to delete and its confirmation,
  // so the deletion is sent with a session that no longer counts.
  await server.send('UpdateUserPasswordMutation', passwords, '小明');
  await page.getByText('确定', { exact: true }).tap();
  await expect(page.getByText('删除失败，请先登录')).toBeVisible();
});

test('somebody else’s question is liked, commented and kept', async ({ open, intercept }) => {
  const likes = await intercept('toggleLikeMutation');
  const page = await open({ as: '小明' });
  await openRoute(page, 'Question', { question: { id: 1 } });
  await expect(page.getByTestId('option-A-correct')).toBeVisible();
  await expect(page.getByTestId('information')).toContainText('正确答案：A');
  await page.getByLabel('收藏', { exact: true }).tap();
  await expect(page.getByText('收藏成功')).toBeVisible();
  const like = page.getByRole('button', { name: /^点赞/ });
  await like.tap();
  await expect(like).toHaveAttribute('aria-selected', 'true');
  await expect.poll(() => likes.length).toBe(1);
  await page.getByText('评论 25', { exact: true }).tap();
  await expect(page.getByText('25 条评论')).toBeVisible();
  await page.getByText('写评论...').tap();
  await page.getByRole('textbox').fill('路过学习');
  await page.getByLabel('发送').tap();
  await expect(page.getByText('26 条评论')).toBeVisible();
  await expect(page.getByText('评论 26', { exact: true })).toHaveCount(1);
});

test('who withdraws a question that was accepted meanwhile is warned', async ({ open, intercept }) => {
  const page = await open({ as: '小明' });
  await openRoute(page, 'Contributes');
  const question = page.getByText('放大镜为什么能把字变大？');
  await question.tap();
  await expect(page.getByLabel('更多操作')).toBeVisible();
  // The first visit has left the page with the old status, so the second one starts from a stale
  // question.
  await page.goBack();
  await intercept('QuestionQuery', {
    answer: ({ question }) => ({ question: question && { ...question, status: 1 } }),
  });
  // Waited for from before the tap, and finished before the menu opens, or withdrawing could still
  // go by the old status and skip the warning.
  const read = page.waitForResponse((response) => !!response.request().postData()?.includes('QuestionQuery'));
  await question.tap();
  await read;
  await page.getByLabel('更多操作').tap();
  await page.getByText('撤回', { exact: true }).tap();
  await expect(page.getByText('撤回后将会扣除该题所得贡献,确定撤回吗？')).toBeVisible();
});

test('a comment on a list that could not be read brings the list; visitors sign in first', async ({
  open,
  intercept,
}) => {
  let broken = true;
  // The condition is asked at each request, so setting broken changes the answers in the middle of
  // the test.
  await intercept('CommentsQuery', { when: () => broken, error: '服务器忙' });
  const openComments = async (as?: '小明') => {
    const page = await open({ as });
    await page.getByTestId('tab-Home').waitFor({ state: 'attached' });
    await openRoute(page, 'Question', { question: { id: 1 } });
    await page.getByText(/^评论 \d+$/).tap();
    await expect(page.getByText('好像出了点问题，请提交反馈')).toBeVisible();
    return page;
  };
  const page = await openComments('小明');
  broken = false;
  await page.getByText('写评论...').tap();
  await page.getByRole('textbox').fill('路过学习');
  // The list on the screen is still the failed one; sending has to bring it, together with the new
  // comment.
  await page.getByLabel('发送').tap();
  await expect(page.getByText('路过学习')).toBeVisible();

  broken = true;
  // Without a name the app opens for a visitor, who has to sign in before a comment can be
  // written.
  const visitor = await openComments();
  await visitor.getByText('写评论...').tap();
  await expect(visitor.getByText('一键登录', { exact: true })).toBeVisible();
});
