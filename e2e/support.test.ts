import { expect, test } from './harness';

test('a feedback is written, shows as a thread, and is found among one’s own', async ({
  open,
  intercept,
  hold,
}) => {
  const sent = await intercept('CreateFeedbackMutation');
  const release = await hold('CreateFeedbackMutation');
  const page = await open({ as: '小明' });
  await page.getByTestId('tab-Profile').tap();
  await page.getByText('反馈与帮助').tap();
  await page.getByText('提交反馈').tap();
  await page.getByPlaceholder(/请写下您问题/).fill('希望多一些数学题');
  const submit = page.getByRole('button', { name: '提交', exact: true, includeHidden: true });
  await submit.tap();
  await expect(page.getByText('请选择反馈类型')).toBeVisible();
  await page.getByRole('radio', { name: '功能建议' }).tap();
  await submit.tap();
  await submit.tap({ force: true });
  release();
  await expect(page.getByText('反馈详情')).toBeVisible();
  await expect(page.getByText('希望多一些数学题')).toBeVisible();
  expect(sent).toEqual([{ content: '希望多一些数学题', images: [], feedback_type_id: 1 }]);
  await page.goBack();
  await page.getByText('我的反馈').tap();
  await expect(page.getByText('希望多一些数学题')).toBeVisible();
});

test('a comment quotes another; an admin deletes it, and the thread counts one less', async ({ open }) => {
  const page = await open({ as: '小编' });
  await page.getByTestId('tab-Home').waitFor();
  await page.evaluate(
    (id) =>
      (
        globalThis as unknown as { Helper: { rootNavigate(route: string, params: object): void } }
      ).Helper.rootNavigate('FeedbackDetails', { feedback_id: id }),
    12,
  );
  await expect(page.getByText('评论 13')).toBeVisible();
  const more = page.getByRole('button', { name: '更多' });
  await more.first().tap();
  await page.getByTestId('comment-menu').getByText('引用').tap();
  const input = page.getByTestId('feedback-input');
  await expect(input.getByText(/^引用 {2}#\d+ {2}.+的评论$/)).toBeVisible();
  await input.getByRole('textbox').fill('收到，谢谢');
  await input.getByRole('button', { name: '发送' }).tap();
  await expect(page.getByText('评论成功')).toBeVisible();
  await page.mouse.click(180, 80);
  await expect(page.getByText('评论 14')).toBeVisible();
  await expect(page.getByText('收到，谢谢')).toBeVisible();

  await more.first().tap();
  await page.getByTestId('comment-menu').getByText('删除').tap();
  await expect(page.getByText('删除成功')).toBeVisible();
  await expect(page.getByText('评论 13')).toBeVisible();
  await expect(page.getByTestId('comment-menu')).toBeHidden();
});
