/*
 * Walks through the settings and the account pages behind them, as a visitor, a signed-in user and
 * a fresh device. Failures are staged with `intercept`: `offline` keeps a request from the server,
 * while `lost` lets it take effect and drops the answer, so a second try meets a different server
 * state in each case. Results are checked on the screen and also in local storage or by a direct
 * `server.send`, since a success message alone wouldn't prove the change.
 */
import { expect, openRoute, test } from './harness';

test('a web page that failed loads again, and asks before it leads outside', async ({
  open,
  context,
  allowErrors,
}) => {
  allowErrors(/^Failed to load resource/);
  const page = await open();
  await page.getByTestId('tab-Home').waitFor({ state: 'attached' });
  // Fails a single load; with `times: 1` the route is used up, and the reload gets the real page.
  await context.route('**/h5/', (route) => route.fulfill({ status: 502, body: 'Bad gateway' }), { times: 1 });
  await openRoute(page, 'PrivacyPolicy');
  await page.getByText('重新加载').tap();
  const text = page.frameLocator('iframe');
  await expect(text.getByRole('heading').first()).toBeVisible();
  // The page has been told where this app comes from.
  await expect(text.getByText(/^发布渠道/)).toBeVisible();
  await text.getByRole('link').first().tap();
  await expect(page.getByText('正在跳转外部链接，是否访问？')).toBeVisible();
});

/**
 * Row label to the title of the page it opens. The last two rows lead to the same page.
 */
const pages: Record<string, string> = {
  账号安全: '账号与安全',
  黑名单: '黑名单',
  用户协议: '用户协议',
  隐私政策: '隐私政策',
  个性化推送设置: '了解个性化推荐',
  程序化广告展示: '了解个性化推荐',
};

// Registers the test twice, once signed in and once with no user.
for (const as of ['小明', undefined] as const)
  test(`every row of the settings leads on and back, ${as ? 'signed in' : 'as a visitor'}`, async ({
    open,
  }) => {
    const page = await open({ as });
    await page.getByTestId('tab-Profile').tap();
    await page.getByText('设置', { exact: true }).tap();
    const settings = page.getByRole('heading', { name: '设置', exact: true });
    for (const [row, title] of Object.entries(pages)) {
      const button = page.getByRole('button', { name: row }).last();
      if (!as && row === '账号安全') {
        await expect(button).toHaveCount(0);
        continue;
      }
      // Taps near the left end of the row, as the default would be its middle.
      await button.tap({ position: { x: 30, y: 20 } });
      await expect(page.getByRole('heading', { name: title, exact: true })).toBeVisible();
      if (!as && row === '黑名单') await expect(page.getByText('这里什么都没有哦~')).toBeVisible();
      await page.getByTestId('back').last().tap();
      await expect(settings).toBeVisible();
    }
  });

test('whoever signs out leaves nothing on any tab or in storage, but the words searched for', async ({
  open,
  intercept,
}) => {
  await intercept('LuckyUserQuery', { answer: () => ({ luckyUser: null }) });
  const page = await open({
    as: '小明',
    stored: { searchRecord: ['痛风'], answeredId: [7], BeginnerGuidance_Video: '{}' },
  });
  // Turns the whole storage into one string, so that a single pattern can look for traces under
  // any key.
  const stored = () => page.evaluate(() => JSON.stringify(localStorage));
  await page.getByTestId('tab-Task').tap();
  await expect(page.getByText('智慧点 6000')).toBeVisible();
  // The traces have to exist before signing out, or their absence afterwards would prove nothing.
  // Polled, because the cache may be written after the text shows.
  await expect.poll(stored).toContain('taskCache');
  await page.getByTestId('tab-Profile').tap();
  await expect(page.getByTestId('profile').getByText('小明')).toBeVisible();

  await page.getByText('设置', { exact: true }).tap();
  await page.getByText('退出登录').tap();
  await page.getByText('确定', { exact: true }).tap();
  await expect(page.getByTestId('tab-Home')).toHaveAttribute('aria-selected', 'true');
  await page.getByTestId('tab-Task').tap();
  await expect(page.getByText('登录之后才能查看任务哦')).toBeVisible();
  await page.getByTestId('tab-Profile').tap();
  await expect(page.getByTestId('profile')).toContainText('登录/注册');
  await expect(page.getByTestId('profile')).not.toContainText('小明');
  await expect(page.getByTestId(/^dot-/)).toHaveCount(0);
  // The session, the cached tasks and the seeded `answeredId` must be gone, while the seeded
  // search word below has to survive.
  expect(await stored()).not.toMatch(/小明|13800000001|taskCache|answeredId|secret\.me/);
  expect(await stored()).toContain('痛风');
});

test('a second try changes a password, whether the server has heard the first or not', async ({
  open,
  page,
  server,
  intercept,
}) => {
  await page.clock.install();
  await open({ as: '小明' });
  const done = page.getByRole('button', { name: '完成' });
  // Makes one try and leaves the page ready for the next. The outcome must have vanished at the
  // end, otherwise its text could satisfy the check of the following try.
  const change = async (from: string, to: string, outcome: string) => {
    await page.getByPlaceholder('请输入原始密码').fill(from);
    await page.getByPlaceholder('请输入新密码,不少于6位').fill(to);
    await page.getByPlaceholder('请再次输入新密码,不少于6位').fill(to);
    await done.tap();
    await expect(page.getByText(outcome)).toBeVisible();
    // Buttons rest for a moment after each tap, and what was told goes.
    await page.clock.fastForward(5000);
    await expect(page.getByText(outcome)).toHaveCount(0);
  };
  // In the first round the server already has the new password when the second try sends the old
  // one, and that must still count as success. In the second round it never heard the first try.
  // The order is fixed, as the second round starts from the password the first one set.
  for (const [from, to, failure] of [
    ['123456', 'secret-1', { lost: true }],
    ['secret-1', 'secret-2', { offline: true }],
  ] as const) {
    await openRoute(page, 'ModifyPassword');
    // Declared inside the loop so that each round fails its own first try.
    let tries = 0;
    await intercept('UpdateUserPasswordMutation', { ...failure, when: () => tries++ === 0 });
    await change(from, to, '网络走丢了');
    await change(from, to, '新密码设置成功');
    // The page has closed itself after the success.
    await expect(done).toHaveCount(0);
  }
  const account = { account: '13800000001', password: 'secret-2' };
  // Asks the server directly whether the last password of the chain holds.
  expect((await server.send('SignInMutation', account)).signIn?.id).toBeTruthy();
});

test('a device gets a number and a password, changes it, and its account is deleted once', async ({
  open,
  server,
  intercept,
  hold,
}) => {
  const deletions = await intercept('DeRegisterUserMutation');
  // Its dialog would lie over the pages.
  await hold('CreateSignInMutation');
  const page = await open();
  await openRoute(page, 'Login');
  await page.getByRole('checkbox').tap({ position: { x: 8, y: 8 } });
  await page.getByText('一键登录', { exact: true }).tap();
  await expect(page.getByText('登录成功')).toBeVisible();

  await openRoute(page, 'AccountSecurity');
  await expect(page.getByText('未设置手机号')).toBeVisible();
  const device = await page.evaluate(() => localStorage.getItem('deviceId') ?? '');
  // An identifier has to exist before its absence from the page means anything: an account without
  // a number must not show it in the number's place.
  expect(device).toBeTruthy();
  await expect(page.getByText(device)).toHaveCount(0);
  await page.getByText('设置手机/密码').tap();
  await page.getByPlaceholder('请输入手机号').fill('13900000007');
  await page.getByPlaceholder('请输入密码').fill('secret-1');
  let tries = 0;
  // The server binds the number at the first tap although the app hears nothing. The second tap
  // therefore repeats a finished binding and must end well.
  await intercept('UUIDBindMutation', { lost: true, when: () => tries++ === 0 });
  await page.getByRole('button', { name: '完成' }).tap();
  await expect(page.getByText('网络走丢了')).toBeVisible();
  await page.getByRole('button', { name: '完成' }).tap();
  await expect(page.getByText('13900000007')).toBeVisible();
  await expect(page.getByText('设置手机/密码')).toHaveCount(0);
  await expect(page.getByText('设置密码')).toHaveCount(0);
  // Also for the next run.
  expect(await page.evaluate(() => localStorage.getItem('secret.me'))).toContain('13900000007');

  await page.getByText('修改密码').tap();
  const done = page.getByRole('button', { name: '完成' });
  await page.getByPlaceholder('请输入原始密码').fill('secret-1');
  await page.getByPlaceholder('请输入新密码,不少于6位').fill('secret 2');
  await page.getByPlaceholder('请再次输入新密码,不少于6位').fill('12345');
  // '12345' has five characters, one too few, so the button stays off.
  await expect(done).toBeDisabled();
  await page.getByPlaceholder('请再次输入新密码,不少于6位').fill('secret-2');
  // Now the length is right but the first field still holds a space. The complaint is about the
  // space, although the two fields differ as well.
  await done.tap();
  await expect(page.getByText('请勿输入空格')).toBeVisible();
  await page.getByPlaceholder('请输入新密码,不少于6位').fill('secret-2');
  await done.tap();
  await expect(page.getByText('新密码设置成功')).toBeVisible();
  const account = { account: '13900000007', password: 'secret-2' };
  expect((await server.send('SignInMutation', account)).signIn?.id).toBeTruthy();

  await page.getByText('注销账号').tap();
  const next = page.getByRole('button', { name: '下一步' });
  // Two taps at once
  await next.evaluate((button: HTMLElement) => {
    // Both clicks run in one script call, with no pause between them as two Playwright taps would
    // have. Just one dialog may open.
    button.click();
    button.click();
  });
  await expect(page.getByText('确定注销账号吗?')).toHaveCount(1);
  await page.getByText('确定', { exact: true }).tap();
  await expect(page.getByText('注销账号成功')).toBeVisible();
  await expect(page.getByText('一键登录', { exact: true })).toBeVisible();
  // One request despite the double click; a second would ask to delete an account that no longer
  // exists.
  expect(deletions).toHaveLength(1);
  expect(await page.evaluate(() => localStorage.getItem('secret.me'))).toBeNull();
  await expect(server.send('SignInMutation', account)).rejects.toThrow('账号或密码错误');
  // Below the sign-in lie only the tabs.
  await page.goBack();
  await expect(page.getByTestId('tab-Home')).toBeVisible();
});

test('an Alipay account that was bound by a code counts as bound', async ({ open, intercept }) => {
  await intercept('MeQuery', {
    answer: ({ me }) => {
      // Clears the three bindings and keeps the rest of the wallet, so the Alipay row has to find
      // its proof elsewhere in the answer. WeChat has none and still offers binding.
      const bind_platforms = { alipay: null, wechat: null, qq: null };
      return { me: me && { ...me, wallet: me.wallet && { ...me.wallet, bind_platforms } } };
    },
  });
  const page = await open({ as: '小明' });
  await openRoute(page, 'AccountSecurity');
  await expect(page.getByRole('button', { name: '支付宝账号' })).toContainText('已绑定（李小明）');
  await expect(page.getByRole('button', { name: '微信账号' })).toContainText('去绑定');
});

test('the look, the switches and an emptied cache stay as they were left', async ({ open }) => {
  // 300,000 characters show as 0.3M whether a megabyte is taken as 1,000,000 or as 1,048,576,
  // which gives 0.286.
  const page = await open({ as: '小明', stored: { categoryCache: 'x'.repeat(300_000) } });
  await openRoute(page, 'Setting');
  await expect(page.getByRole('button', { name: '清除缓存' })).toContainText('0.3M');
  await page.getByText('清除缓存').tap();
  await expect(page.getByText('已清除缓存')).toBeVisible();
  await expect(page.getByRole('button', { name: '清除缓存' })).toContainText('0M');

  const ads = page.getByRole('switch', { name: '程序化广告展示' });
  await expect(ads).toHaveAttribute('aria-checked', 'true');
  // Each half is a place to go to.
  await ads.tap({ position: { x: 40, y: 14 } });
  // The right half means on, and the switch is on already, so nothing changes. A plain toggle
  // would have turned it off.
  await expect(ads).toHaveAttribute('aria-checked', 'true');
  await ads.tap({ position: { x: 10, y: 14 } });
  await expect(ads).toHaveAttribute('aria-checked', 'false');
  await page.getByText('深色模式').tap();
  await expect(page.getByText('已打开')).toBeVisible();

  // A reload keeps storage but drops what lived in memory, so whatever still holds afterwards was
  // saved. The session must have survived the emptied cache too.
  await page.reload();
  await openRoute(page, 'Setting');
  await expect(page.getByText('已打开')).toBeVisible();
  await expect(ads).toHaveAttribute('aria-checked', 'false');
  await expect(page.getByText('退出登录')).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('categoryCache'))).toBeNull();
});

test('somebody blocked is let go; two people share a podium', async ({ open, intercept }) => {
  const page = await open({ as: '小明' });
  await openRoute(page, 'BlackList');
  const rows = page.getByRole('button', { name: /^移除/ });
  await expect(rows.first()).toBeVisible();
  // Read before the tap, since the test knows no fixed number of blocked users.
  const count = await rows.count();
  await rows.first().tap();
  await expect(page.getByText('已移除')).toBeVisible();
  await expect(rows).toHaveCount(count - 1);

  const user = (id: number) => ({ id, name: `第${id}位`, avatar: null, transaction_sum_amount: 12.5 });
  // Both users have the same sum. The list in the last check needs exactly two places in that
  // order, so an empty third one would fail it.
  await intercept('UserWithdrawRankQuery', {
    answer: () => ({ usersByRank: { data: [user(1), user(2)] } }),
  });
  await openRoute(page, 'Rank');
  // Of two, the second stands on the left.
  await expect(page.getByTestId(/^podium-/)).toHaveText(['第2位12.5元', '第1位12.5元']);
});
