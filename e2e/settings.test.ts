import { expect, test } from './harness';

// The app's own handle for opening screens from anywhere.
declare const Helper: { rootNavigate(route: string, params?: object): void };

test('a web page that failed loads again, and asks before it leads outside', async ({
  open,
  context,
  allowErrors,
}) => {
  allowErrors(/^Failed to load resource/);
  const page = await open();
  await page.getByTestId('tab-Home').waitFor({ state: 'attached' });
  await context.route('**/h5/', (route) => route.fulfill({ status: 502, body: 'Bad gateway' }), { times: 1 });
  await page.evaluate(() => Helper.rootNavigate('PrivacyPolicy'));
  await page.getByText('重新加载').tap();
  const text = page.frameLocator('iframe');
  await expect(text.getByRole('heading').first()).toBeVisible();
  // The page has been told where this app comes from.
  await expect(text.getByText(/^发布渠道/)).toBeVisible();
  await text.getByRole('link').first().tap();
  await expect(page.getByText('正在跳转外部链接，是否访问？')).toBeVisible();
});
