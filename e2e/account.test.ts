/*
 * Walks through the app's ways of signing in: by password, by code, with one tap, through WeChat
 * and by making an account for a phone number. The tests open a page with the harness fixtures,
 * tap by visible text and judge by what shows, by the requests `intercept` or `page.on` collects,
 * or by what `localStorage` holds. The WeChat tests call `withWechat` before `open`, because an
 * init script acts on documents loaded after it was added. Codes are fetched from the test server
 * over HTTP in the middle of a test.
 */
import type { BrowserContext } from '@playwright/test';
import { expect, openRoute, signIn, test } from './harness';

/**
 * Exists inside the page, and there only once a slow `sendAuthRequest` has been called. The
 * declaration lets the callbacks given to `page.evaluate` compile; calling it in the test process
 * itself would throw.
 */
declare const leaveWechat: () => void;

test('a visitor signs in with his password', async ({ open }) => {
  const page = await open();
  const enter = async (password: string) => {
    await page.getByPlaceholder('请输入登录密码').fill(password);
    await page.getByRole('button', { name: '登录', exact: true }).tap();
  };
  await page.getByText('知识答题').first().tap();
  await page.getByText('密码登录').tap();
  // As phones fill it in
  await page.getByPlaceholder('请输入手机号码').fill('\u202a+86 138-0000 0003\u202c ');
  // The failure comes first and the number isn't filled in again, so a rejected password must
  // leave the form and the number usable for the second try.
  await enter('wrong password');
  await expect(page.getByText('账号或密码错误')).toBeVisible();
  await enter('123456');
  await expect(page.getByText('登录成功')).toBeVisible();
  // The day's sign-in is his.
  await expect(page.getByText('已签到1天')).toBeVisible();
});

test('a forgotten password is set anew with a code', async ({ open, server }) => {
  const page = await open();
  await page.getByText('知识答题').first().tap();
  await page.getByText('密码登录').tap();
  await page.getByPlaceholder('请输入手机号码').fill('13800000004');
  await page.getByText('忘记密码?').tap();
  await page.getByText('获取验证码').tap();
  await expect(page.getByText(/s后重新发送/)).toBeVisible();
  // The first entry of the server's list is taken for the code just asked for. Waiting for the
  // countdown above keeps the list from being read before the button has reacted.
  const [{ code }] = await (await fetch(`${server.url}/dev/codes`)).json();
  await page.getByPlaceholder('请输入验证码').fill(code);
  await page.getByPlaceholder('请输入新密码').fill('another-one');
  await page.getByText('保存新密码').tap();
  await expect(page.getByText('新密码设置成功')).toBeVisible();
  // Back on the page that asked for the sign-in.
  await expect(page.getByTestId('tab-Home')).toBeVisible();
});

test('one tap signs the device in, once the agreement is ticked', async ({ open }) => {
  const page = await open();
  await page.getByText('知识答题').first().tap();
  // Tapped once without the tick to see the refusal. The same button must then work after the
  // tick, without a reload.
  await page.getByText('一键登录', { exact: true }).tap();
  await expect(page.getByText(/请先勾选同意/)).toBeVisible();
  // A tap lands in the middle of an element by default. The position moves it to 8 pixels from the
  // top left corner, away from whatever the middle holds.
  await page.getByRole('checkbox').tap({ position: { x: 8, y: 8 } });
  await page.getByText('一键登录', { exact: true }).tap();
  await expect(page.getByText('登录成功')).toBeVisible();
  await expect(page.getByTestId('tab-Home')).toBeVisible();
});

/** A WeChat that knows 小明. A slow one keeps the user until `leaveWechat`. */
const withWechat = (context: BrowserContext, slow = false) =>
  context.addInitScript((slow) => {
    // This function is serialized and run in the page, where the test's variables are out of
    // reach. That is why `slow` comes in as an argument.
    const WeChat = {
      isWXAppInstalled: async () => true,
      sendAuthRequest: async (_: string, state: string) => {
        // Publishes the promise's resolver as a global, so the call hangs until the test runs
        // `leaveWechat()` in the page. A second slow call would overwrite the first resolver and
        // leave the first call hanging.
        if (slow) await new Promise((leaveWechat) => Object.assign(globalThis, { leaveWechat }));
        // The state goes back as it came, so a caller that compares it with the one it sent finds
        // them equal.
        return { code: 'wx_xiaoming', state };
      },
    };
    Object.assign(globalThis, { ExpoDomWebView: { expoModulesProxy: { WeChat } } });
  }, slow);

test('WeChat signs in whom it knows, with his number and wallet', async ({
  open,
  page,
  context,
  intercept,
}) => {
  await withWechat(context);
  let known = false;
  // `known` is read at each answer, so setting it later changes the reply without another
  // interception.
  await intercept('WechatUserInfoQuery', { answer: (data) => (known ? data : { user: null }) });
  // The clock is installed before the page opens, so that the timers the app starts can be moved
  // on by `fastForward`.
  await page.clock.install();
  await open();
  await page.getByText('知识答题').first().tap();
  await page.getByRole('checkbox').tap({ position: { x: 8, y: 8 } });
  await page.getByRole('button', { name: '微信登录' }).tap();
  await expect(page.getByText('微信登录失败，请稍后再试')).toBeVisible();
  // A missing key falls back to the text 'null', which parses to null. So "nothing stored" can be
  // checked like any other value.
  const stored = () => page.evaluate(() => JSON.parse(localStorage.getItem('secret.me') ?? 'null'));
  // The failed attempt must leave no half-made account behind.
  expect(await stored()).toBeNull();

  known = true;
  // The button rests for a moment after each tap.
  await page.clock.fastForward(1500);
  await page.getByRole('button', { name: '微信登录' }).tap();
  await expect(page.getByText('登录成功')).toBeVisible();
  expect(await stored()).toMatchObject({ account: '13800000001', wallet: { real_name: '李小明' } });
});

test('whom WeChat signs in late stays where he has gone meanwhile', async ({ open, context }) => {
  await withWechat(context, true);
  // The promise's executor runs at once, so `answer` is the real resolver before the route below
  // can be asked. The empty function merely satisfies the compiler until then.
  let answer = () => {};
  const answered = new Promise<void>((done) => {
    answer = done;
  });
  // Holds the app's request until the test calls `answer()`. `fallback` then hands it to the
  // handlers registered earlier; `continue` would send it past them to the network.
  await context.route('**/wechat/app/auth', async (route) => {
    await answered;
    return route.fallback();
  });
  const page = await open();
  // Setting goes under Login on purpose: going back has to end there, and its logout entry later
  // shows both that he is signed in and that he wasn't moved elsewhere.
  await openRoute(page, 'Setting');
  await openRoute(page, 'Login');
  await page.getByRole('checkbox').tap({ position: { x: 8, y: 8 } });
  await page.getByRole('button', { name: '微信登录' }).tap();
  await page.goBack();
  await page.evaluate(() => leaveWechat());
  // The spinner shows that the sign-in is under way before its answer is let go. Without this wait
  // the answer could come before the state under test exists.
  await expect(page.getByRole('progressbar', { name: 'loading...' })).toBeVisible();
  answer();
  await expect(page.getByText('退出登录')).toBeVisible();
});

test('whoever signs in while somebody is in WeChat stays', async ({ open, context }) => {
  await withWechat(context, true);
  const page = await open();
  await page.getByText('知识答题').first().tap();
  await page.getByRole('checkbox').tap({ position: { x: 8, y: 8 } });
  await page.getByRole('button', { name: '微信登录' }).tap();
  await signIn(page, '新手');
  await expect(page.getByText('登录成功')).toBeVisible();
  // Listening starts after the other sign-in is complete, so the list holds just what coming back
  // from WeChat sets off.
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await page.evaluate(() => leaveWechat());
  // Opening another page and finding the logout entry gives a wrong request time to go out before
  // the list is checked for emptiness.
  await openRoute(page, 'Setting');
  await expect(page.getByText('退出登录')).toBeVisible();
  expect(asked.filter((url) => url.includes('/wechat/app/auth'))).toEqual([]);
});

test('the privacy policy is read from the consent dialog, which waits for the reader', async ({ open }) => {
  const page = await open({ first: true });
  await page.getByRole('link', { name: '《隐私政策》' }).tap();
  await expect(page.frameLocator('iframe').getByRole('heading').first()).toBeVisible();
  await page.getByTestId('back').tap();
  await expect(page.getByText('用户协议与隐私政策')).toBeVisible();
});

test('a code makes the account, and is asked for once', async ({ open, server, intercept }) => {
  // Two seconds of delay keep the check of the number under way, so the second click below falls
  // into it.
  await intercept('AccountHasExisted', { delay: 2000 });
  const codes = await intercept('SendVerificationCodeMutation');
  const page = await open();
  await openRoute(page, 'PhoneBind');
  const number = page.getByPlaceholder('请输入手机号');
  await number.fill('13800000003');
  await page.getByText('下一步').tap();
  await expect(page.getByText('账号已存在,请登录后绑定')).toBeVisible();
  await number.fill('13900000009');
  // Two taps at once
  await page.getByRole('button', { name: '下一步' }).evaluate((button: HTMLElement) => {
    // Both clicks happen in one go, without a return to the event loop between them, closer
    // together than two real taps could be.
    button.click();
    button.click();
  });
  await expect(page.getByText('验证码已发送至13900000009')).toBeVisible();
  // One entry shows two things: the second click sent nothing, and the number that already had an
  // account was refused before a code went out.
  expect(codes).toEqual([{ account: '13900000009', action: 'USER_LOGIN' }]);

  const [{ code }] = await (await fetch(`${server.url}/dev/codes`)).json();
  await page.getByPlaceholder('请输入收到的验证码').fill(code);
  await expect(page.getByRole('button', { name: '完成' })).toBeDisabled();
  await page.getByPlaceholder('请输入密码').fill('a-new-one');
  await page.getByRole('button', { name: '完成' }).tap();
  await expect(page.getByText('设置成功')).toBeVisible();
  await expect(page.getByTestId('tab-Home')).toHaveAttribute('aria-selected', 'true');
  // Signs in at the server directly, so the account and its password are proven there and not just
  // by the message on the page.
  const made = await server.send('SignInMutation', { account: '13900000009', password: 'a-new-one' });
  expect(made.signIn?.id).toBeTruthy();
});

test('whoever signs in next finds nothing of the first', async ({ open, server, intercept, hold }) => {
  await intercept('LuckyUserQuery', { answer: () => ({ luckyUser: null }) });
  // Its dialog would lie over the tasks.
  await hold('CreateSignInMutation');
  const first = await server.signIn('小明');
  const second = await server.signIn('新手');
  const page = await open({ as: '小明' });
  await page.getByTestId('tab-Task').tap();
  await expect(page.getByText('智慧点 6000')).toBeVisible();
  // The whole storage is turned into one text, so a leftover name is found under whatever key it
  // lies.
  const stored = () => page.evaluate(() => JSON.stringify(localStorage));
  // The first name has to be there now, or its absence at the end would prove nothing.
  expect(await stored()).toContain(first.name);

  // Opens the sign-in over a running session, without signing out first, so the change of user
  // itself has to clear what the first one left.
  await openRoute(page, 'Login');
  await signIn(page, '新手');
  await expect(page.getByText('登录成功')).toBeVisible();
  await page.getByTestId('tab-Task').tap();
  await expect(page.getByText(`智慧点 ${second.gold}`)).toBeVisible();
  await expect(page.getByText('智慧点 6000')).toHaveCount(0);
  expect(await stored()).toContain(second.name);
  expect(await stored()).not.toContain(first.name);
});
