/*
 * Takes users from their points to the money and checks what can stand in the way: too few points,
 * an account not bound, a closed amount, a refusal, an answer that got lost. A test arranges the
 * server's side with `intercept` and `hold` before the app asks, then reaches the wallet by taps
 * or straight through `openRoute`. The lists from `intercept` prove how often the app has really
 * asked. Several tests lean on the same figures: the user who opens with 6000 points is left with
 * 5700 after withdrawing 0.5.
 */
import type { Page } from '@playwright/test';
import type { WithdrawQuery } from '../src/api/types';
import { expect, openRoute, test } from './harness';

/** The button never rests. */
const withdraw = (page: Page) =>
  page.getByRole('button', { name: '立即提现', includeHidden: true }).tap({ force: true });

test('from the tasks to the money: asked for once, shown as pending, then as paid', async ({
  open,
  intercept,
  hold,
  server,
}) => {
  const sent = await intercept('CreateWithdrawMutation');
  // Keeps the request unanswered until `release` is called, so both taps below fall into the time
  // of one withdrawal.
  const release = await hold('CreateWithdrawMutation');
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
  release();
  await expect(page.getByText('提现申请已提交')).toBeVisible();
  expect(sent).toEqual([{ amount: 0.5, platform: 'wechat', type: 'FIXED_AMOUNT' }]);

  await page.getByText('下次吧').tap();
  await page.getByRole('button', { name: '确定' }).tap();
  // The 0.5 cost 300 of the 6000 points, once.
  await expect(wallet.getByText('5700')).toBeVisible();
  await expect(page.getByTestId('withdraw-0.5')).toHaveText(/随机/);
  await wallet.getByText('提现记录').tap();
  const row = page.getByRole('button', { name: /￥0.5/ }).first();
  await expect(page.getByText('待处理')).toHaveCount(2);
  await server.later(1);
  // Sent from outside the app, in the user's name. Nothing is touched in the page, so the banner
  // and the new state of the row must come to it by themselves.
  await server.send('MeMetaQuery', {}, '小明');
  await expect(page.getByTestId('banner')).toContainText('提现到账');
  await expect(row).toContainText('提现成功');
  await row.tap();
  await expect(page.getByText('交易成功')).toBeVisible();
});

test('what stands in the way is said, and leads on', async ({ open, context }) => {
  const page = await open({ as: '新手' });
  const choose = (id: string) => page.getByTestId(id).tap();
  await openRoute(page, 'Withdraw');
  await expect(page.getByTestId('withdraw-1')).toBeVisible();

  // The obstacles come one after another: too few points, a platform that the offer doesn't allow,
  // an account not bound, too few answers. Each choice below clears the one before, so that the
  // next comes to light.
  await choose('withdraw-1');
  await withdraw(page);
  await expect(page.getByText('智慧点不足提现1元，快去赚钱智慧点吧')).toBeVisible();
  await choose('withdraw-0.8');
  await choose('platform-qq');
  await withdraw(page);
  await expect(page.getByText('该提现仅支持使用支付宝提现，请修改提现方式')).toBeVisible();
  await choose('withdraw-0.3');
  await choose('platform-wechat');
  await withdraw(page);
  await page.getByRole('button', { name: '去绑定' }).tap();
  await expect(page.getByText('未安装微信或当前微信版本较低')).toBeVisible();

  // Alipay is bound by a code, and then the way is free but for the answers.
  await choose('platform-alipay');
  await withdraw(page);
  await page.getByRole('button', { name: '去绑定' }).tap();
  await page.getByRole('button', { name: '确认发送验证码' }).tap();
  await expect(page.getByText(/s后重新发送/)).toBeVisible();
  const [{ code }] = await (await context.request.get('/dev/codes')).json();
  // A wrong code for sure: should the real one be 000000, then 000001 is typed.
  await page.getByPlaceholder('请输入收到的验证码').fill(code === '000000' ? '000001' : '000000');
  await page.getByPlaceholder('请输入真实姓名').fill('王新');
  await page.getByPlaceholder('请输入支付宝账号').fill('new@example.com');
  await page.getByRole('button', { name: '保存' }).tap();
  await expect(page.getByText('验证码错误')).toBeVisible();
  // Just the code is typed anew, so the form has to keep the name and the account after a refusal.
  await page.getByPlaceholder('请输入收到的验证码').fill(code);
  await page.getByRole('button', { name: '保存' }).tap();
  await expect(page.getByText('已绑定')).toBeVisible();
  await withdraw(page);
  await expect(page.getByText('答满10题才能提现哦')).toBeVisible();
});

test('a new device gets a number before it gets money', async ({ open, server }) => {
  // Makes an account without a number by signing in a device with an id of its own. Its session is
  // put in the storage, so that the app starts out signed in without `as`.
  const { autoSignIn } = await server.send('AutoSignInMutation', { uuid: 'new' });
  const me = { ...autoSignIn, isNewUser: true };
  const page = await open({ stored: { 'secret.me': me, lastLoginVersion: '1' } });
  await openRoute(page, 'Withdraw');
  await page.getByTestId('platform-alipay').tap();
  await withdraw(page);
  await page.getByRole('button', { name: '去绑定' }).tap();
  await page.getByRole('button', { name: '去完善' }).tap();
  await page.getByPlaceholder('请输入手机号').fill('13900000007');
  await page.getByPlaceholder('请输入密码').fill('a-new-one');
  await page.getByRole('button', { name: '完成' }).tap();
  await expect(page.getByText('设置成功')).toBeVisible();
  await withdraw(page);
  await page.getByRole('button', { name: '去绑定' }).tap();
  await expect(page.getByPlaceholder('验证码将发送至账号 13900000007')).toBeVisible();
});

test('when the answer gets lost the user learns where his money is; a refusal is called one', async ({
  open,
  intercept,
  server,
}) => {
  let refused = true;
  await intercept('CreateWithdrawMutation', { lost: true });
  // Laid second, so it is asked first. While `refused` holds, the answer is 429; once it is false
  // the request falls through to the rule above, reaches the server, and its answer is lost.
  await intercept('CreateWithdrawMutation', { when: () => refused, status: 429 });
  const page = await open({ as: '小明' });
  await openRoute(page, 'Withdraw');
  await page.getByTestId('withdraw-0.5').tap();
  await withdraw(page);
  await expect(page.getByText('您的点击过快，请稍后再试')).toBeVisible();
  await expect(page.getByText('提现结果未知')).toBeHidden();
  refused = false;
  await withdraw(page);
  await expect(page.getByText('提现结果未知')).toBeVisible();
  await page.getByRole('button', { name: '查看提现记录' }).tap();
  await expect(page.getByText('待处理')).toHaveCount(2);
  await page.getByTestId('back').last().tap();
  // One charge of 300: the lost answer hides a withdrawal that did go through, and the refused one
  // cost nothing.
  await expect(page.getByTestId('wallet').getByText('5700')).toBeVisible();
  const { withdraws } = await server.send('WithdrawsQuery', { count: 100 }, '小明');
  expect(withdraws?.data).toHaveLength(15);
});

test('a closed amount counts down with its hours, and opens by one question to the server', async ({
  open,
  page,
  intercept,
}) => {
  const minute = 60_000;
  let wait = 65 * minute;
  // `wait` is read at each answer, so changing it later changes what the next one says. The first
  // offer stays as it came; the others are closed for that many milliseconds.
  const asked = await intercept('WithdrawInfoQuery', {
    answer: ({ me }) => {
      const [first, ...others] = me?.withdrawInfo ?? [];
      const closed = others.map((one) => ({ ...one, leftTime: wait, disable: false }));
      return { me: me && { ...me, withdrawInfo: [first, ...closed] } };
    },
  });
  // The page's clock must be replaced before the app opens, or timers set by then would run on the
  // real one.
  await page.clock.install();
  await open({ as: '小明' });
  await openRoute(page, 'Withdraw');
  const ten = page.getByTestId('withdraw-10');
  // 65 minutes are 01:05:00; the pattern allows for the seconds that pass before the look.
  await expect(ten).toContainText(/01:0\d:\d\d/);
  await expect(ten).toBeDisabled();
  await expect(page.getByTestId('withdraw-3')).toContainText('限量抢');
  const chosen = page.getByTestId('withdraw-0.5');
  await chosen.tap();

  wait = 0;
  const before = asked.length;
  await page.clock.fastForward(65 * minute);
  await expect(ten).toBeEnabled();
  await expect(ten).toContainText('限量抢');
  // Several amounts ran out at one moment. Three more seconds of timers would bring to light a
  // question for each, or one repeated; a single one is allowed.
  await page.clock.runFor(3000);
  expect(asked.length).toBe(before + 1);
  await expect(chosen).toHaveAttribute('aria-selected', 'true');
});

test('JD Finance pays its own amount, and one at a time', async ({ open, page, intercept }) => {
  const sent = await intercept('CreateWithdrawMutation');
  await page.clock.install();
  await open({ as: '小明' });
  await openRoute(page, 'Withdraw');
  await page.getByTestId('withdraw-0.5').tap();
  await page.getByTestId('platform-jdjr').tap();
  // This platform replaces the amounts with its own, so the 0.5 chosen above is gone and 0.3 is
  // what gets sent.
  await expect(page.getByTestId('withdraw-0.5')).toBeHidden();
  await withdraw(page);
  await expect(page.getByText('手机号：13800000001')).toBeVisible();
  await expect(page.getByText('0.3元', { exact: true })).toBeVisible();
  expect(sent).toEqual([{ amount: 0.3, platform: 'jdjr', type: 'FIXED_AMOUNT' }]);
  await page.getByTestId('back').last().tap();
  // Not again within the moment that follows.
  await page.clock.fastForward(2000);
  await withdraw(page);
  await expect(page.getByText('京东金融提现处理中，请耐心等候')).toBeVisible();
  await expect(page.getByText(/^\d+元$/)).toHaveCount(0);
});

test('Alipay is bound by its own word and the legal name, which are saved once', async ({
  open,
  page,
  context,
  intercept,
  hold,
}) => {
  // The script runs before those of the page, so the app finds the module when it starts. Each
  // authorization takes the next code: the first belongs to another user and is refused on saving,
  // the second is new.
  await context.addInitScript(() => {
    const codes = ['13800000001', 'ali_new'];
    const AlipayEntryModule = { AlipayAuth: async () => codes.shift(), addListener() {} };
    Object.assign(globalThis, { ExpoDomWebView: { expoModulesProxy: { AlipayEntryModule } } });
  });
  const names = await intercept('SetWalletInfoMutation');
  const release = await hold('SetWalletInfoMutation');
  await page.clock.install();
  await open({ as: '新手' });
  await openRoute(page, 'SettingWithdrawInfo');
  // The page is hidden from screen readers while it loads.
  const save = page.getByRole('button', { name: '安全保存', includeHidden: true });
  await page.getByPlaceholder('请输入支付宝真实姓名').fill('王新');
  await expect(save).toBeDisabled();
  await page.getByText('去授权').tap();
  await expect(page.getByText('已授权')).toBeVisible();
  await save.tap();
  // Tapped while the first save is held; `force` passes over the wait for a button that may be
  // disabled. The name must still go out once.
  await save.tap({ force: true });
  release();
  await expect(page.getByText('该账号已绑定其他用户')).toBeVisible();
  expect(names).toHaveLength(1);
  // The refused authorization is used up, though the name stays in its field: saving needs a new
  // one.
  await expect(save).toBeDisabled();
  // Buttons rest for a moment after each tap.
  await page.clock.fastForward(1500);
  await page.getByText('去授权').tap();
  await save.tap();
  await page.getByTestId('platform-alipay').tap();
  await expect(page.getByText('已绑定')).toBeVisible();

  // A withdrawal names its payee from now on.
  const paid = { id: 1, status: 1, amount: 0.3, to_platform: 'alipay' };
  // The answer holds a few fields and no name, hence the cast. The name shown must come from what
  // was saved before.
  await intercept('WithdrawQuery', { answer: () => ({ withdraw: paid }) as WithdrawQuery });
  await openRoute(page, 'withdrawLogDetails', { withdraw_id: 1 });
  await expect(page.getByText('王新')).toBeVisible();
});

test('Alipay counts as bound when only the answer got lost', async ({ open, context, intercept, server }) => {
  await intercept('SetUserPaymentInfoMutation', { lost: true });
  const [account, action] = ['13800000003', 'USER_INFO_CHANGE'] as const;
  // The code is asked for directly, as no button on the page in between is tapped below. Its
  // number must be the one handed to `BindAlipay`.
  await server.send('SendVerificationCodeMutation', { account, action }, '新手');
  const [{ code }] = await (await context.request.get('/dev/codes')).json();
  const page = await open({ as: '新手' });
  await openRoute(page, 'Withdraw');
  await page.getByTestId('platform-alipay').tap();
  await openRoute(page, 'AlipayVerification');
  await openRoute(page, 'BindAlipay', { account: '13800000003' });
  await page.getByPlaceholder('请输入收到的验证码').fill(code);
  await page.getByPlaceholder('请输入真实姓名').fill('王新');
  await page.getByPlaceholder('请输入支付宝账号').fill('new@example.com');
  await page.getByRole('button', { name: '保存' }).tap();
  // The app got no answer to its save, so it has to find out by other means that the binding did
  // succeed.
  await expect(page.getByText('已绑定')).toBeVisible();
});

test('WeChat shows as bound though only the answer got lost', async ({ open, context, intercept }) => {
  await context.addInitScript(() => {
    const WeChat = {
      isWXAppInstalled: async () => true,
      // Hands back the `state` it was given, as an OAuth answer does.
      sendAuthRequest: async (_: string, state: string) => ({ code: 'wx_new', state }),
    };
    Object.assign(globalThis, { ExpoDomWebView: { expoModulesProxy: { WeChat } } });
  });
  await intercept('OAuthBindMutation', { lost: true });
  const page = await open({ as: '新手' });
  await page.getByTestId('tab-Profile').tap();
  await page.getByText('我的钱包').tap();
  await page.getByText('立即绑定').tap();
  await expect(page.getByText('已绑定')).toBeVisible();
});

test('the wallet of one user is nothing to the next', async ({ open, intercept }) => {
  const page = await open({ as: '小明' });
  await openRoute(page, 'Withdraw');
  const wallet = page.getByTestId('wallet');
  await expect(wallet.getByText('6000')).toBeVisible();
  await openRoute(page, 'Setting');
  await page.getByText('退出登录').tap();
  await page.getByText('确定', { exact: true }).tap();
  // Laid after the first user has left. The wallet of the second can't load, so whatever it shows
  // comes from what the app keeps, which must not be the former user's.
  await intercept('WithdrawInfoQuery', { offline: true });
  await openRoute(page, 'PasswordLogin');
  await page.getByPlaceholder('请输入手机号码').fill('13800000002');
  await page.getByPlaceholder('请输入登录密码').fill('123456');
  await page.getByRole('button', { name: '登录', exact: true }).tap();
  await expect(page.getByText('登录成功')).toBeVisible();
  await openRoute(page, 'Withdraw');
  await expect(wallet.last().getByText('600/1')).toBeVisible();
  // Counts hidden elements as well, so the old points may not even lie in a page beneath.
  await expect(page.getByText('6000')).toHaveCount(0);
  await expect(page.getByText('总提现:0元').last()).toBeVisible();
});

test('an iPhone is led to the store, never to an installed sibling app', async ({ open }) => {
  const page = await open({ as: '小明', device: { os: 'ios' } });
  await openRoute(page, 'Withdraw');
  await expect(page.getByTestId('platform-alipay')).toHaveAttribute('aria-selected', 'true');
  await page.getByTestId('withdraw-2').tap();
  await page.getByText('绑定Kelvo后可直接提现哦').tap();
  await expect(page.getByRole('button', { name: '立即安装' })).toBeVisible();
});

test('withdrawals switched off leave the points in the bills; some stores leave out QQ', async ({
  open,
  context,
}) => {
  const page = await open({ as: '小明', store: 'huawei' });
  await openRoute(page, 'Withdraw');
  await expect(page.getByTestId('platform-alipay')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByTestId('platform-qq')).toHaveCount(0);

  // The first visit had the switches as they were; the reload below makes the app read them again,
  // now with withdrawals off.
  await context.route(/app-module-manage/, (route) =>
    route.fulfill({ json: [{ name: 'withdraw', enable_status: 0 }] }),
  );
  await page.reload();
  await page.getByTestId('tab-Profile').tap();
  await expect(page.getByText('我的钱包')).toHaveCount(0);
  await page.getByText('我的账单').tap();
  // Awaited first: a count of 0 would also pass on a page whose tabs aren't there yet.
  await expect(page.getByRole('tab', { name: '明细' })).toBeVisible();
  await expect(page.getByRole('tab', { name: '提现' })).toHaveCount(0);
});

test('on a slow line the first visit shows what the app knows, and no zeros for the rest', async ({
  open,
  hold,
}) => {
  const release = await hold('WithdrawInfoQuery');
  const page = await open({ as: '小明' });
  await page.getByTestId('tab-Profile').tap();
  await page.getByText('我的钱包').tap();
  const wallet = page.getByTestId('wallet');
  await expect(wallet.getByText('6000')).toBeVisible();
  await expect(page.getByText('已绑定')).toBeVisible();
  release();
  await expect(page.getByTestId('withdraw-0.8')).toBeVisible();
});

test('points that have come since the last visit count at once', async ({
  open,
  server,
  intercept,
  hold,
}) => {
  const { me } = await server.send('WithdrawInfoQuery', {}, '小明');
  const sent = await intercept('CreateWithdrawMutation');
  // Held and not released, so the fresh figures of this query can't help.
  await hold('WithdrawInfoQuery');
  // The stored visit is tied to the user by his id and says 10 points, too few for the 0.5 that
  // costs 300. The request goes out if the app counts with the 6000 it knows otherwise.
  const lastVisit = { user: String(me?.id), value: { ...me, gold: 10 } };
  const page = await open({ as: '小明', stored: { withdrawCache: lastVisit } });
  await page.getByTestId('tab-Profile').tap();
  await page.getByText('我的钱包').tap();
  await expect(page.getByTestId('wallet').getByText('6000')).toBeVisible();
  await page.getByTestId('withdraw-0.5').tap();
  await withdraw(page);
  await expect.poll(() => sent).toHaveLength(1);
});

test('the server says why a closed amount is closed', async ({ open, intercept }) => {
  await intercept('WithdrawInfoQuery', {
    answer: ({ me }) => {
      const withdrawInfo = me?.withdrawInfo.map((offer) => ({ ...offer, disable: true })) ?? [];
      // No points, and each offer disabled: the app could object by itself, yet the words shown
      // have to be the server's.
      return {
        me: me && { ...me, withdrawInfo, withdrawToOptions: ['alipay'], today_contributes: 0, gold: 0 },
      };
    },
  });
  await intercept('CreateWithdrawMutation', { error: '每天只能进行一次提现，明天再来吧' });
  const page = await open({ as: '小明' });
  await openRoute(page, 'Withdraw');
  await expect(page.getByTestId('platform-alipay')).toHaveAttribute('aria-selected', 'true');
  await withdraw(page);
  await expect(page.getByText('每天只能进行一次提现，明天再来吧')).toBeVisible();
});

test('a first visit that the server refuses can be tried again', async ({ open, intercept }) => {
  let refused = true;
  await intercept('WithdrawInfoQuery', { when: () => refused, error: '系统繁忙，请稍后再试' });
  const page = await open({ as: '小明' });
  await page.getByTestId('tab-Profile').tap();
  await page.getByText('我的钱包').tap();
  const again = page.getByText('加载失败，点击重试');
  await expect(again).toBeVisible();
  refused = false;
  await again.tap();
  await expect(page.getByTestId('platform-wechat')).toBeVisible();
  await expect(again).toBeHidden();
});

test('what this version doesn’t know, and what is missing, leaves the choice of a platform to the user', async ({
  open,
  intercept,
}) => {
  await intercept('WithdrawInfoQuery', {
    answer: ({ me }) => {
      // A platform that the app has no name for. It can't say which one is meant, so the message
      // below speaks of other platforms instead.
      const withdrawInfo = me?.withdrawInfo.map((offer) => ({ ...offer, platform: 'newer' }));
      const missing = { withdrawToOptions: null, inviteWithdrawInfo: null, gold: null };
      return { me: { ...me, withdrawInfo, ...missing } as unknown as typeof me };
    },
  });
  const page = await open({ as: '小明' });
  await page.getByTestId('tab-Profile').tap();
  await page.getByText('我的钱包').tap();
  await expect(page.getByTestId('platform-jdjr')).toHaveAttribute('aria-selected', 'false');
  await expect(page.getByText('绑定微信后可直接提现哦')).toBeVisible();
  await page.getByTestId('withdraw-0.8').tap();
  await withdraw(page);
  await expect(page.getByText('该提现仅支持使用其他平台提现')).toBeVisible();
  // Whether the points suffice is left to the server, too.
  await page.getByTestId('platform-jdjr').tap();
  await withdraw(page);
  await expect(page.getByText('手机号：13800000001')).toBeVisible();
});

test('without the tab of tasks a way to it leads nowhere', async ({ open, context }) => {
  await context.route(/app-module-manage/, (route) =>
    route.fulfill({ json: [{ name: 'task', enable_status: 0 }] }),
  );
  const page = await open({ as: '小明' });
  await expect(page.getByTestId('tab-Task')).toHaveCount(0);
  await page.getByTestId('tab-Profile').tap();
  await page.getByText('我的钱包').tap();
  await openRoute(page, 'Task');
  // Nothing is meant to happen, so there is nothing to wait for but time; a page that opened late
  // would show in this half second.
  await page.waitForTimeout(500);
  await expect(page.getByTestId('wallet')).toBeVisible();
});
