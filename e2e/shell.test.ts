import { expect, test } from './harness';

test('each tab opens its page', async ({ open }) => {
  const page = await open();
  for (const [tab, text] of [
    ['Video', '学习视频'],
    ['Task', '任务'],
    ['Profile', '我的'],
    ['Home', '题库'],
  ]) {
    await page.getByTestId(`tab-${tab}`).tap();
    await expect(page.getByText(text).first()).toBeVisible();
  }
});
