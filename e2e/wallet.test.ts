import type { Page } from '@playwright/test';
import { expect, test } from './harness';

// The app's own handle for opening screens from anywhere.
declare const Helper: { rootNavigate(route: string): void };

/** The button never rests. */
const withdraw = (page: Page) => page.getByRole('button', { name: '立即提现' }).tap({ force: true });

test('from the tasks to the money: asked for once, shown as pending, then as paid', async ({
  open,
  intercept,
  server,
}) => {
  const sent = await intercept('CreateWithdrawMutation', { delay: 1500 });
  await intercept('LuckyUserQuery', { answer: () => ({ luckyUser: null }) });
  const page = await open({ as: '小明' });
  await page.getByTestId('tab-Task').tap();
  await page.getByText('去提现').first().tap();
  const wallet = page.getByTestId('wallet');
  await expect(wallet.getByText('6000')).toBeVisible();
  // The prize that he won last night.
  await page.getByTestId('withdraw-0.5').tap();
  await withdraw(page);
  await withdraw(page);
  await expect(page.getByText('提现申请已提交')).toBeVisible();
  expect(sent).toEqual([{ amount: 0.5, platform: 'wechat', type: 'FIXED_AMOUNT' }]);

  await page.getByText('下次吧').tap();
  await page.getByRole('button', { name: '确定' }).tap();
  await expect(wallet.getByText('5700')).toBeVisible();
  await expect(page.getByTestId('withdraw-0.5')).toHaveText(/随机/);
  await wallet.getByText('提现记录').tap();
  const row = page.getByRole('button', { name: /￥0.5/ }).first();
  await expect(page.getByText('待处理')).toHaveCount(2);
  await server.later(1);
  await server.send('MeMetaQuery', {}, '小明');
  await expect(page.getByText('提现到账')).toBeVisible();
  await expect(row).toContainText('提现成功');
  await row.tap();
  await expect(page.getByText('交易成功')).toBeVisible();
});
