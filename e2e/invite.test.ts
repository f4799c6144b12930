import { expo } from '../app.json';
import { Keys } from '../src/stores/keys';
import { expect, openRoute, test } from './harness';

test('the invite page: code, friends, income and rules', async ({ open, intercept }) => {
  let broken = true;
  await intercept('UserInvitationQuery', { when: () => broken, error: '服务器开小差了' });
  const page = await open({ as: '小明' });
  await openRoute(page, 'Invite');
  const again = page.getByText('重新加载');
  await expect(again).toBeVisible();
  await expect(page.getByText('000000')).toBeHidden();
  broken = false;
  await again.tap();
  await expect(page.getByText('当前段位：青铜')).toBeVisible();
  await expect(page.getByText('7.00元')).toBeVisible();

  await page.getByText('我的好友').tap();
  // The first ten just fill the screen: whether the others have come too is up to the list.
  const friends = page.getByText('1元', { exact: true });
  await friends.nth(9).scrollIntoViewIfNeeded();
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 1000);
  await expect(friends).toHaveCount(14);
  await expect(page.getByText('有效徒弟(14)')).toBeVisible();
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

test('WeChat gets the card that shows, with all that is drawn on it', async ({ open, context }) => {
  const shared: { imageUrl: string; scene: number }[] = [];
  await context.exposeFunction('take', (picture: (typeof shared)[number]) => void shared.push(picture));
  await context.addInitScript(() => {
    const shareImage = (picture: unknown) => {
      Reflect.get(globalThis, 'take')(picture);
      // WeChat may never answer.
      return new Promise(() => {});
    };
    const WeChat = { shareImage };
    Object.assign(globalThis, { ExpoDomWebView: { expoModulesProxy: { WeChat } } });
  });
  const page = await open({ as: '小明' });
  await openRoute(page, 'Invite');
  await page.getByRole('button', { name: '微信好友' }).tap();
  await expect.poll(() => shared.length).toBe(1);

  await page.getByText('邀请好友', { exact: true }).tap();
  const cards = page.getByTestId('invite-cards');
  await cards.getByTestId('invite-card-3').scrollIntoViewIfNeeded();
  await page.getByRole('button', { name: '朋友圈' }).last().tap();
  await expect(cards).toBeHidden();
  await expect.poll(() => shared.map(({ scene }) => scene)).toEqual([0, 1]);
  expect(shared[1].imageUrl).not.toBe(shared[0].imageUrl);
  // Without its background a card has a third of that.
  for (const { imageUrl } of shared) expect(imageUrl.length).toBeGreaterThan(200_000);
});

test('a friend enters the code, a wrong one first; once he has been paid, so is who invited him', async ({
  open,
  page: friendsPage,
  server,
}) => {
  const { id, gold } = await server.signIn('阿飞');
  const { userInvitation } = await server.send('UserInvitationQuery', { user_id: id }, '阿飞');
  const { autoSignIn: friend } = await server.send('AutoSignInMutation', { uuid: 'a new phone' });

  await friendsPage.clock.install();
  await open({
    stored: {
      [`secret.${Keys.me}`]: { ...friend, isNewUser: true },
      [Keys.lastLoginVersion]: String(expo.android.versionCode),
    },
  });
  await openRoute(friendsPage, 'Invite');
  const enter = async (code: string) => {
    const field = friendsPage.getByPlaceholder('输入邀请码(向介绍人索取)');
    // The button rests for a moment after each tap.
    await friendsPage.clock.fastForward(1500);
    await friendsPage.getByRole('button', { name: '填写邀请码' }).tap();
    await field.fill(code);
    await friendsPage.getByTestId('invite-code').getByText('确定').tap();
    await expect(field).toHaveCount(0);
  };
  await enter('NOBODY');
  await expect(friendsPage.getByText('邀请码不存在')).toBeVisible();
  await enter(String(userInvitation?.invite_code));
  await expect(friendsPage.getByText('受邀成功~')).toBeVisible();

  const page = await open({ as: '阿飞', another: true });
  await openRoute(page, 'Invite');
  await expect(page.getByText('（首邀得立得1元）')).toBeVisible();
  await page.getByText('我的好友').tap();
  await expect(page.getByText('有效徒弟(0)')).toBeVisible();
  await page.getByText('待激活(1)').tap();
  await expect(page.getByText('未提现')).toBeVisible();

  const { questions } = await server.send('QuestionListQuery', { category_id: 1, limit: 10 });
  for (const question of questions ?? [])
    await server.send('QuestionAnswerMutation', { id: question.id, answer: 'A' }, friend ?? {});
  await server.send('OAuthBindMutation', { code: 'his WeChat', oauth_type: 'WECHAT' }, friend ?? {});
  await openRoute(friendsPage, 'Withdraw');
  await expect(friendsPage.getByText('已绑定')).toBeVisible();
  await friendsPage.getByRole('button', { name: '立即提现' }).tap({ force: true });
  await expect(friendsPage.getByText('提现申请已提交')).toBeVisible();
  await server.later(1);

  await page.goBack();
  await page.getByText('我的好友').tap();
  await expect(page.getByText('待激活(0)')).toBeVisible();
  await expect(page.getByText('有效徒弟(1)')).toBeVisible();
  await expect(page.getByText('1元', { exact: true })).toBeVisible();
  expect((await server.signIn('阿飞')).gold).toBe(Number(gold) + 600);
});
