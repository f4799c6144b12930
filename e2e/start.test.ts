/*
 * Covers everything that happens when the app starts: consent, signing in, renewing a session,
 * dialogs that wait their turn, missing networks, maintenance and updates. `open` starts the app
 * on a new or prepared device, and routes, holds and counters are set up before it wherever they
 * concern the very first requests. `agree` gets a test past the consent, and `storedMe` tells who
 * is signed in, with null for nobody. Tests that lose the network answer requests through an
 * `offline` flag and then switch the context off and on, since the flag alone gives the app no
 * sign that the network is back.
 */
import { expect, openRoute, test } from './harness';

/**
 * Needs the consent dialog on screen with its box unticked. The tap goes to the corner, clear of
 * the text beside the box.
 */
const agree = async (page: import('@playwright/test').Page) => {
  await page.getByRole('checkbox', { name: '我已阅读并同意' }).tap({ position: { x: 10, y: 10 } });
  await page.getByText('同意并继续').tap();
};
/**
 * A missing entry is parsed as 'null', so nobody signed in gives null and not an error.
 */
const storedMe = (page: import('@playwright/test').Page) =>
  page.evaluate(() => JSON.parse(localStorage.getItem('secret.me') ?? 'null'));

test('a new device agrees, opens the red packet and stays signed in', async ({ open, intercept, hold }) => {
  // Its dialog may come before the guidance.
  await hold('CreateSignInMutation');
  const signIns = await intercept('AutoSignInMutation');
  const renewals = await intercept('SignWithTokenMutation');
  const checks = await intercept('CheckTokenQuery');
  const page = await open({ first: true });
  // Collects console output from before the sign-in, to make sure at the end that the token was
  // never printed.
  const logged: string[] = [];
  page.on('console', (message) => logged.push(message.text()));

  // No browser lets the app end itself.
  await page.getByText('拒绝', { exact: true }).tap();
  await expect(page.getByText('请先勾选同意')).toBeVisible();
  // With the box unticked this leads nowhere: the dialog is still there for the next line.
  await page.getByText('同意并继续').tap();
  await page.getByRole('checkbox').tap({ position: { x: 10, y: 10 } });
  await page.getByRole('link', { name: '《隐私政策》' }).tap();
  await expect(page.getByText('同意并继续')).toBeHidden();
  await page.goBack();
  // Reading the policy takes the dialog away, and it comes back unticked, so consent has to be
  // given anew.
  await expect(page.getByRole('checkbox')).not.toBeChecked();
  await agree(page);
  await page.getByTestId('red-packet').tap();
  await expect(page.getByText('领取奖励成功，快去提现吧')).toBeVisible();
  await expect(page.getByTestId('guidance-NewUser')).toBeVisible();
  const { token } = await storedMe(page);
  await expect.poll(() => checks.length).toBe(1);

  await page.reload();
  await expect.poll(() => checks.length).toBe(2);
  await expect(page.getByText('同意并继续')).toBeHidden();
  // The reload checked the session a second time but neither signed in nor renewed it.
  expect([signIns.length, renewals.length]).toEqual([1, 0]);
  expect(logged.filter((text) => text.includes(token))).toEqual([]);
});

test('what a first start brings comes one after another', async ({ open, context, hold }) => {
  // The daily sign-in is held until the guidance is open, so its dialog arrives while another
  // layer is up and has to wait.
  const release = await hold('CreateSignInMutation');
  const version = { version: '1.10.0', versionCode: 9, size: '38M', description: '修复问题', apk: '' };
  await context.route('**/api/app-version?*', (route) => route.fulfill({ json: [version] }));
  const page = await open({ first: true });
  const layers = page.getByTestId(/^overlay-/);
  // Checks the name and also that a single layer is open, which is what proves the queue.
  const only = async (name: string) => {
    await expect(page.getByTestId(name)).toBeVisible();
    await expect(layers).toHaveCount(1);
  };

  await agree(page);
  await only('red-packet');
  await page.goBack();
  await page.touchscreen.tap(20, 780);
  // Neither going back nor tapping beside the packet may close it; the pause gives a wrong closing
  // time to show.
  await page.waitForTimeout(300);
  await only('red-packet');
  await page.getByTestId('red-packet').tap();
  await only('update');
  await page.getByTestId('update').getByLabel('关闭').tap();
  await only('guidance-NewUser');
  release();
  const guidance = page.getByTestId('guidance-NewUser');
  // Taps through the guidance without knowing its number of steps. It may close between the check
  // and the tap, so both have short timeouts and the round is repeated.
  await expect(async () => {
    if (await guidance.isVisible()) await page.getByLabel('继续').tap({ timeout: 500 });
    await expect(guidance).toBeHidden({ timeout: 500 });
  }).toPass();
  await only('dialog-card');
  await expect(layers).toContainText('已签到1天');
});

test('the second tap on a button that closes a dialog isn’t meant for the page', async ({ open, page }) => {
  await page.clock.install();
  await open({ as: '新手', signsIn: true });
  const leave = page.getByText('放弃领取');
  // A trial waits until the button could be tapped but doesn't tap it, so the box read next
  // belongs to a button at rest.
  await leave.tap({ trial: true });
  const box = await leave.boundingBox();
  // With the page's clock standing still, both taps fall on the same moment for the app, however
  // long the test takes between them.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 10_000));
  // Taps bare coordinates, because a locator would wait for the button that the first tap removes,
  // while the second tap is meant to hit whatever lies there.
  for (const _ of [1, 2]) await page.touchscreen.tap((box?.x ?? 0) + 20, (box?.y ?? 0) + 10);
  await page.clock.resume();
  await expect(leave).toHaveCount(0);
  await expect(page.getByTestId('home')).toBeVisible();
});

test('another build renews the session once', async ({ open, intercept }) => {
  const renewals = await intercept('SignWithTokenMutation');
  const checks = await intercept('CheckTokenQuery');
  // The stored build '1' differs from the device's '2', which calls for a renewal.
  const page = await open({ as: '小明', stored: { lastLoginVersion: '1' }, device: { build: '2' } });
  await expect.poll(() => checks.length).toBe(1);
  await page.reload();
  // Waits until the second start has checked the session; counted earlier, a second renewal could
  // be missed.
  await expect.poll(() => checks.length).toBe(2);
  expect(renewals.length).toBe(1);
});

test('a late answer for the first user leaves the second signed in', async ({ open, hold }) => {
  const release = await hold('SignWithTokenMutation');
  // The stored build '0' starts a renewal for the first user, and it hangs while the consent and
  // the red packet sign in a second one.
  const page = await open({ first: true, as: '小明', stored: { lastLoginVersion: '0' } });
  // Set up before the release, or the answer could pass unnoticed.
  const late = page.waitForResponse((r) => r.request().postData()?.includes('SignWithToken') ?? false);
  await agree(page);
  await page.getByTestId('red-packet').tap();
  await expect(page.getByText('领取奖励成功，快去提现吧')).toBeVisible();
  const second = await storedMe(page);
  release();
  await late;
  // Leaves the app time to handle the late answer, which must not overwrite the second user's
  // session.
  await page.waitForTimeout(200);
  expect(await storedMe(page)).toEqual(second);
});

test('an expired session while offline is renewed when the network is back', async ({
  open,
  context,
  allowErrors,
}) => {
  allowErrors(/INTERNET_DISCONNECTED/);
  let offline = true;
  await context.route(/\/gql\?/, (route) =>
    offline && route.request().postData()?.includes('SignWithToken')
      ? route.abort('internetdisconnected')
      : route.fallback(),
  );
  const page = await open({ as: '小明', stored: { lastLoginVersion: '0' } });
  await expect(page.getByText('网络走丢了，请检查网络是否连接')).toBeVisible();
  offline = false;
  // Switching the context off and on makes the browser report a returning network, which is the
  // app's cue to try again.
  await context.setOffline(true);
  await context.setOffline(false);
  // The build is stored as JSON, so the quotes belong to the value.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('lastLoginVersion'))).toBe('"1"');
});

test('a first start without a network names no device before the consent, and is made up for later', async ({
  open,
  context,
  allowErrors,
}) => {
  allowErrors(/INTERNET_DISCONNECTED/);
  let offline = true;
  const named: boolean[] = [];
  await context.route(/\/(gql\?|api\/|assets\/velquo\/)/, (route) => {
    const address = new URL(route.request().url());
    // Notes for each request whether it carried `u`, before the request is cut off, so failed ones
    // count too.
    if (address.pathname === '/gql') named.push(Boolean(address.searchParams.get('u')));
    return offline ? route.abort('internetdisconnected') : route.fallback();
  });
  const page = await open({ first: true });
  const picture = page.getByTestId('random-questions').locator('img');
  // Stays 0 until the picture has loaded, so it tells a broken picture from a real one.
  const width = () => picture.evaluate((img: HTMLImageElement) => img.naturalWidth);
  // Some requests must have gone out first, as an empty list would pass the next check too.
  await expect.poll(() => named.length).toBeGreaterThan(3);
  expect(named).not.toContain(true);
  await agree(page);
  await page.getByTestId('red-packet').tap();
  // From here on the app waits for the network.
  await expect(page.getByTestId('toast')).toBeVisible();
  expect(named.at(-1)).toBe(true);
  // Opening the packet signed nobody in, since its request failed. It has to be made up for once
  // the network returns.
  expect(await storedMe(page)).toBeNull();

  await page.getByTestId('random-questions').tap();
  await expect(page.getByText('一键登录', { exact: true })).toBeVisible();
  offline = false;
  await context.setOffline(true);
  await context.setOffline(false);
  await expect(page.getByText('领取奖励成功，快去提现吧')).toBeVisible();
  // The guidance for new users leads away: it waits until the user is back on the first tab.
  await page.getByText('放弃领取').tap();
  // The sign-in page is still open; a tap that gets through shows that no layer lies over it.
  await page.getByRole('checkbox').tap({ position: { x: 10, y: 10 } });
  await page.goBack();
  await expect(page.getByTestId('guidance-NewUser')).toBeVisible();
  // The picture that failed at the start must load without a restart.
  await expect.poll(width).toBeGreaterThan(0);
});

test('what a start without a network missed is read as soon as there is one', async ({
  open,
  server,
  context,
  allowErrors,
}) => {
  allowErrors(/INTERNET_DISCONNECTED/);
  const release = { version: '1.10.0', versionCode: 9, size: '38M', description: '修复问题', apk: '' };
  await context.route('**/api/app-version?*', (route) => route.fulfill({ json: [release] }));
  // Half past, by the server's clock.
  await server.later(90 - new Date().getUTCMinutes());
  let offline = true;
  await context.route(/\/(gql\?|api\/)/, (route) =>
    offline ? route.abort('internetdisconnected') : route.fallback(),
  );
  const page = await open({ as: '小明' });
  // With nothing read from the server, the reward looks ready and the profile shows zeros. Both
  // must correct themselves later.
  await expect(page.getByTestId('hourly-reward')).toHaveText('领取');
  await page.getByTestId('tab-Profile').tap();
  const profile = page.getByTestId('profile');
  await expect(profile).toContainText('0等级0关注0粉丝');

  offline = false;
  await context.setOffline(true);
  await context.setOffline(false);
  // The update check is made up for as well, and its dialog would cover the tabs.
  await page.getByTestId('update').getByLabel('关闭').tap();
  await expect(profile).toContainText('3等级12关注23粉丝');
  await page.getByTestId('tab-Home').tap();
  // At 20 past, the call above adds 90 - 20 = 70 minutes and brings the server to half past the
  // next hour. About 30 minutes then remain to the full hour, and the pattern allows 20:00 to
  // 31:59.
  await expect(page.getByTestId('hourly-reward')).toHaveText(/^(2\d|3[01]):\d\d$/);
});

test('a disabled account is signed out and told why', async ({ open, context }) => {
  // Each GraphQL request gets this error, whatever it asks for, so the first answer already has to
  // end the session.
  await context.route(/\/gql\?/, (route) =>
    route.fulfill({ json: { data: null, errors: [{ message: '停用', extensions: { code: 10110 } }] } }),
  );
  const page = await open({ as: '小明', stored: { lastLoginVersion: '1' } });
  await expect(page.getByText('您的账号已被停用，如有疑问请加官方QQ群')).toBeVisible();
  expect(await storedMe(page)).toBeNull();
});

// Each pair holds the body of the 503 answer and the text that has to show for it.
for (const [body, shown] of [
  ['升级中，晚上八点回来', '升级中，晚上八点回来'],
  ['', '服务器维护中,先休息一会儿吧!'],
])
  test(`maintenance covers the app: ${shown}`, async ({ open, context, allowErrors }) => {
    allowErrors(/503/);
    await context.route('**/api/user?*', (route) => route.fulfill({ status: 503, body }));
    // It is known whatever else the server keeps to itself.
    await context.route(/\/gql\?/, () => {});
    // The GraphQL handler above does nothing, so those requests hang and the notice can't depend
    // on them.
    const page = await open();
    await expect(page.getByTestId('maintenance')).toContainText(shown);
  });

test('the server takes tasks and withdrawals away, and with them the money packet', async ({
  open,
  context,
}) => {
  let answer = () => {};
  // Hands the promise's resolver out to the test, which lets it decide when the route answers.
  const until = new Promise<void>((done) => {
    answer = done;
  });
  await context.route('**/api/app-module-manage?*', async (route) => {
    await until;
    await route.fulfill({
      json: [
        { name: 'task', enable_status: 0 },
        { name: 'withdraw', enable_status: 0 },
      ],
    });
  });
  const page = await open({ first: true });
  await agree(page);
  await expect(page.getByText('同意并继续')).toBeHidden();
  // The list of switched-off modules arrives after the consent, so tab and packet have to go even
  // if they were already due to show.
  answer();
  await expect(page.getByTestId('tab-Task')).toBeHidden();
  await expect(page.getByTestId('tab-Profile')).toBeVisible();
  await expect(page.getByTestId('red-packet')).toBeHidden();
});

test('the next user of a phone finds no page that the last one left open', async ({ open, server }) => {
  const page = await open({ as: '小明' });
  await page.getByTestId('tab-Profile').tap();
  await page.getByText('消息通知').tap();
  await page.getByRole('tab', { name: '私信' }).tap();
  await page
    .getByTestId(/^chat-/)
    .first()
    .tap();
  const passwords = { old_password: '123456', new_password: '654321' };
  // Makes the open session invalid without the app knowing. Sending the message is what reveals
  // it, and the stored user disappears while the chat is open.
  await server.send('UpdateUserPasswordMutation', passwords, '小明');
  await page.getByPlaceholder('发私信...').fill('我的秘密');
  await page.getByText('发送', { exact: true }).tap();
  await expect.poll(() => storedMe(page)).toBeNull();

  await openRoute(page, 'Login');
  await page.getByRole('checkbox').tap({ position: { x: 10, y: 10 } });
  await page.getByText('一键登录', { exact: true }).tap();
  await expect(page.getByText('登录成功')).toBeVisible();
  await expect(page.getByTestId('tab-Home')).toBeVisible();
  // Checks the page's content and not just what is on top: a chat left below the tabs would still
  // be found.
  await expect(page.getByPlaceholder('发私信...')).toHaveCount(0);
});

test('each channel brings its banner', async ({ open, server }) => {
  // The user's own channel carries this id in its name.
  const { id } = await server.signIn('小明');
  const page = await open({ as: '小明', stored: { lastLoginVersion: '1' } });
  const banner = page.getByTestId('banner');
  // Sends again until the banner shows, since an event sent before the app has subscribed reaches
  // nobody. Repeats can leave several banners, so one match is picked.
  const send = (channel: string, event: string, title: string) =>
    expect(async () => {
      await server.event(channel, event, { title, content: '内容' });
      await expect(banner.filter({ hasText: title }).first()).toBeVisible({ timeout: 500 });
    }).toPass();

  await send('notice', 'NewNotice', '系统消息');
  await send(`App.User.${id}`, '.Morvane\\Tandor\\Events\\NewLike', '收到新的赞');
  await send('App.Notice.official', 'NewNotice', '官方公告');
  await banner.filter({ hasText: '官方公告' }).last().tap();
  // One tap has to clear the whole pile, including banners from repeated events.
  await expect(banner).toHaveCount(0);
  await expect(page.getByText('官方公告')).toBeVisible();
});

test('1.10.0 is offered to 1.9.0 until it is put off', async ({ open, context }) => {
  // Compared as text, '1.10.0' would come before '1.9.0'; the parts have to be compared as
  // numbers, 10 against 9.
  const release = { version: '1.10.0', versionCode: 1, size: '38M', description: '修复问题', apk: '' };
  await context.route('**/api/app-version?*', (route) => route.fulfill({ json: [release] }));
  const page = await open({ device: { version: '1.9.0' } });
  const update = page.getByTestId('update');
  await expect(update).toContainText('版本：1.10.0');
  await update.getByLabel('关闭').tap();
  await expect(update).toBeHidden();
  // Starts listening before the reload so that the answer can't slip by. The pause after it gives
  // a dialog put off before time to come back wrongly.
  const checked = page.waitForResponse('**/api/app-version?*');
  await page.reload();
  await checked;
  await page.waitForTimeout(500);
  await expect(update).toBeHidden();
});

test('a write that fails says so and leaves the app usable', async ({ open, hold }) => {
  // Keeps the daily sign-in from laying its dialog over the button.
  await hold('CreateSignInMutation');
  // The request hangs until released and then fails like a broken connection, so the loading
  // notice can be seen first.
  const release = await hold('TimeRewardMutation', { offline: true });
  const page = await open({ as: '小明', stored: { lastLoginVersion: '1' } });
  await page.getByTestId('hourly-reward').tap();
  await expect(page.getByText('loading...')).toBeVisible();
  release();
  await expect(page.getByText('网络走丢了，请检查网络是否连接')).toBeVisible();
  await expect(page.getByText('loading...')).toBeHidden();
  // A loading notice that stayed would block this tap.
  await page.getByTestId('tab-Profile').tap();
  await expect(page.getByTestId('tab-Profile')).toHaveAttribute('aria-selected', 'true');
});

test('before the consent the keyboard reaches nothing else; the space key ticks it', async ({ open }) => {
  const page = await open({ first: true });
  const tick = page.getByRole('checkbox');
  await tick.waitFor();
  // Checks after each press, because focus could wander into the page and out again between two
  // looks.
  for (let i = 0; i < 8; i++) {
    await page.keyboard.press('Tab');
    await expect(page.getByTestId('home').locator(':focus')).toHaveCount(0);
  }
  await tick.press('Space');
  await expect(tick).toBeChecked();
});
