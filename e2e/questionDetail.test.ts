import { expect, test } from './harness';

test('an author withdraws, publishes and deletes a question; a refusal leaves it open', async ({
  open,
  intercept,
}) => {
  const page = await open({ as: '小明' });
  await page.getByTestId('tab-Home').waitFor();
  await page.evaluate(`Helper.rootNavigate('Contributes')`);
  const question = page.getByText('放大镜为什么能把字变大？');
  const choose = async (action: string) => {
    await question.last().tap();
    await page.getByLabel('更多操作').tap();
    await page.getByText(action, { exact: true }).tap();
  };

  await choose('撤回');
  await expect(page.getByText('撤回成功')).toBeVisible();
  await expect(page.getByText('状态:作者已撤回')).toHaveCount(2);

  await intercept('PublishQuestionMutation', { offline: true });
  await choose('发布');
  await expect(page.getByText('发布失败,网络走丢了，请检查网络是否连接')).toBeVisible();
  await page.context().unroute(/\/gql\?/);
  await page.getByLabel('更多操作').tap();
  await page.getByText('删除', { exact: true }).tap();
  await page.getByText('确定', { exact: true }).tap();
  await expect(page.getByText('删除成功')).toBeVisible();
  await expect(question).toHaveCount(0);
});

test('somebody else’s question is liked, commented and kept', async ({ open, intercept }) => {
  const likes = await intercept('toggleLikeMutation');
  const page = await open({ as: '小明' });
  await page.getByTestId('tab-Home').waitFor();
  await page.evaluate(`Helper.rootNavigate('Question', { question: { id: 1 } })`);
  await expect(page.getByTestId('option-A-correct')).toBeVisible();
  await expect(page.getByTestId('information')).toContainText('正确答案：A');
  await page.getByLabel('收藏', { exact: true }).tap();
  await expect(page.getByText('收藏成功')).toBeVisible();
  const like = page.getByRole('button', { name: /^点赞/ });
  await like.tap();
  await expect(like).toHaveAttribute('aria-selected', 'true');
  expect(likes.length).toBe(1);
  await page.getByText('评论 25', { exact: true }).tap();
  await expect(page.getByText('25 条评论')).toBeVisible();
});
