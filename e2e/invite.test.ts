import { expo } from '../app.json';
import { Keys } from '../src/stores/keys';
import { expect, test } from './harness';

// The app's own handle for opening screens from anywhere.
declare const Helper: { rootNavigate(route: string): void };

test('the invite page: code, friends, income and rules', async ({ open, intercept }) => {
  let broken = true;
  await intercept('UserInvitationQuery', { when: () => broken, error: '服务器开小差了' });
  const page = await open({ as: '小明' });
  await page.getByTestId('tab-Home').waitFor();
  await page.evaluate(() => Helper.rootNavigate('Invite'));
  const again = page.getByText('重新加载');
  await expect(again).toBeVisible();
  await expect(page.getByText('000000')).toBeHidden();
  broken = false;
  await again.tap();
  await expect(page.getByText('当前段位：青铜')).toBeVisible();
  await expect(page.getByText('7.00元')).toBeVisible();

  await page.getByText('我的好友').tap();
  await expect(page.getByText('有效徒弟(10)')).toBeVisible();
  await expect(page.getByText('1元', { exact: true })).toHaveCount(10);
  await page.getByText('待激活(2)').tap();
  await expect(page.getByText('未提现')).toHaveCount(2);
  await page.goBack();

  await page.getByRole('button', { name: '今日收益' }).tap();
  await expect(page.getByText('-1.00', { exact: true })).toBeVisible();
  await page.goBack();

  await page.getByText('邀请好友', { exact: true }).tap();
  await expect(page.getByTestId('invite-cards').getByText(/^邀请码：\w{6}$/)).toHaveCount(3);
  await page.getByText('取消').tap();
});

test('a new user enters the code of a friend, a wrong one first', async ({ open, server }) => {
  const { me } = await server.send('MeMetaQuery', {}, '小明');
  const { userInvitation } = await server.send('UserInvitationQuery', { user_id: me?.id ?? 0 }, '小明');
  const { autoSignIn } = await server.send('AutoSignInMutation', { uuid: 'a new phone' });
  const page = await open({
    stored: {
      [`secret.${Keys.me}`]: { ...autoSignIn, isNewUser: true },
      [Keys.lastLoginVersion]: String(expo.android.versionCode),
    },
  });
  await page.getByTestId('tab-Home').waitFor();
  await page.evaluate(() => Helper.rootNavigate('Invite'));
  const enter = async (code: string) => {
    await page.getByRole('button', { name: '填写邀请码' }).tap();
    await page.getByPlaceholder('输入邀请码(向介绍人索取)').fill(code);
    await page.getByTestId('invite-code').getByText('确定').tap();
  };
  await enter('NOBODY');
  await expect(page.getByText('邀请码不存在')).toBeVisible();
  await enter(String(userInvitation?.invite_code));
  await expect(page.getByText('受邀成功~')).toBeVisible();
});
