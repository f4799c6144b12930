/*
 * Walks through the profile tab and the screens behind it: editing, favorites, other people,
 * imports, medals and signing out. Tests act on the page as a user would, and server.send talks to
 * the server past the page, to read what was really stored or to change it as another device
 * would. Intercepts record requests or alter answers, and have to be in place before the page
 * asks. Where rest is used, the clock has to be installed before the app opens, so that the pause
 * of a button can be skipped.
 */
import type { Page } from '@playwright/test';
import { expect, openRoute, signIn, test } from './harness';

const openProfile = async (page: Page) => {
  await page.getByTestId('tab-Profile').tap();
  await expect(page.getByTestId('profile')).toBeVisible();
};
/** Most buttons rest for a moment after each tap. */
const rest = (page: Page) => page.clock.fastForward(1500);
/**
 * Screens below the top one can stay mounted with their own back buttons; the last one is that of
 * the top screen.
 */
const back = (page: Page) => page.getByTestId('back').last().tap();
const scroll = async (page: Page) => {
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 4000);
};
/** Scrolls a list on until its end shows. */
const toEnd = (page: Page, end: string) =>
  expect(async () => {
    // One turn may only make the next page load, so scrolling is repeated; the short timeout keeps
    // each round from waiting for an end that isn't there yet.
    await scroll(page);
    await expect(page.getByText(end).last()).toBeInViewport({ timeout: 300 });
  }).toPass();

/**
 * The label of a row and a text that has to show on the screen it opens. These are kept apart from
 * the others because the test of an empty account reuses them.
 */
const rows = [
  ['我的发布', '动态'],
  ['我的点赞', '大山'],
  ['答题记录', '答题时长'],
  ['我的勋章', '勋章中心'],
  ['我的收藏', '取消收藏'],
];

const others = [
  ['我的钱包', '提现到'],
  ['消息通知', '系统通知'],
  ['我的账单', '明细'],
  ['反馈与帮助', '常见问题'],
  ['设置', '深色模式'],
];

test('every row of the tab leads on and back to it', async ({ open }) => {
  const page = await open({ as: '小明' });
  await openProfile(page);
  for (const [row, content] of [...rows, ...others]) {
    await page.getByTestId('profile').getByText(row, { exact: true }).tap();
    await expect(page.getByText(content).last()).toBeVisible();
    await back(page);
    await expect(page.getByTestId('profile')).toBeVisible();
  }
});

test('who comes back may open the same row at once', async ({ open }) => {
  const page = await open({ as: '小明' });
  await openProfile(page);
  // However fast one is.
  await page.clock.setFixedTime(new Date());
  // With the clock standing still no time passes between the taps, so a pause counted by the date
  // would swallow the second round.
  for (let time = 0; time < 2; time++) {
    await page.getByTestId('profile').getByText('我的收藏').tap();
    await expect(page.getByText('取消收藏').first()).toBeVisible();
    await back(page);
    await expect(page.getByTestId('profile')).toBeVisible();
  }
});

test('of somebody who has signed out nothing is left, and the next one sees his own', async ({
  open,
  intercept,
}) => {
  // Only the user with id 2 has unread messages. 120 is past what the badge spells out, so it has
  // to show 99+; me stays null for a visitor.
  await intercept('UserUnreadQuery', {
    answer: ({ me }) => ({ me: me && { ...me, unread_notifications_count: me.id === 2 ? 120 : 0 } }),
  });
  const page = await open({ as: '小明' });
  const profile = page.getByTestId('profile');
  // It shows before the tab is ever opened.
  await expect(page.getByTestId('dot-Profile')).toBeVisible({ timeout: 30_000 });
  await openProfile(page);
  await expect(profile).toContainText('99+');
  await expect(profile).toContainText('可提现：10元');

  // His figures are known at the next start too, before the server tells them.
  await intercept('MeQuery', { offline: true });
  // The reading of the user fails from here on, so the figures after the reload can only come from
  // what the device kept.
  await page.reload();
  await openProfile(page);
  await expect(profile).toContainText('3等级12关注23粉丝');

  await profile.getByText('设置').tap();
  await page.getByText('退出登录').tap();
  await page.getByText('确定', { exact: true }).tap();
  await expect(page.getByText('确定退出登录吗?')).toBeHidden();
  await openRoute(page, 'Profile');
  await expect(profile).toContainText('登录/注册');
  await expect(profile).not.toContainText(/小明|99\+|可提现：10元/);
  await expect(page.getByTestId('dot-Profile')).toBeHidden();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('小明');

  await profile.getByText('我的点赞').tap();
  await signIn(page, '小编');
  await openRoute(page, 'Profile');
  await expect(profile).toContainText('小编');
  await expect(profile).toContainText('0关注0粉丝');
});

test('who has nothing yet is told so', async ({ open }) => {
  const page = await open({ as: '小编' });
  await openProfile(page);
  for (const [row] of rows.filter(([name]) => name !== '我的勋章')) {
    await page.getByTestId('profile').getByText(row, { exact: true }).tap();
    await expect(page.getByText('这里什么都没有哦~').last()).toBeVisible();
    await back(page);
  }
});

test('what was saved of a profile shows everywhere and is not sent again; what was refused says why', async ({
  open,
  page,
  server,
  intercept,
}) => {
  const names = await intercept('UpdateUserNameMutation');
  const infos = await intercept('SetUserInfoMutation', { error: '签名含有敏感词' });
  const pictures = await intercept('UpdateUserAvatarMutation');
  // Before the app opens, so that its timers and dates obey this clock; rest then moves it 1.5
  // seconds on.
  await page.clock.install();
  await open({ as: '小明' });
  await openProfile(page);
  await page.getByTestId('edit-profile').tap();
  const save = page.getByText('保存修改');
  await save.tap();
  await expect(page.getByText('您还没有修改任何信息哦')).toBeVisible();

  const choosing = page.waitForEvent('filechooser');
  await page.getByText('点击上传头像').tap();
  await (await choosing).setFiles('server/assets/bg_wallet.png');
  await page.getByPlaceholder('8个字以内').fill('大明');
  await page.getByPlaceholder('20字以内').fill('天天向上');
  await rest(page);
  await save.tap();
  await expect(page.getByText('签名含有敏感词')).toBeVisible();
  await rest(page);
  await save.tap();
  // Two attempts sent the refused signature twice, but name and picture only once: what was
  // accepted isn't sent again.
  await expect.poll(() => infos.length).toBe(2);
  expect(names).toEqual([{ name: '大明' }]);
  expect(pictures).toHaveLength(1);
  const saved = async () => (await server.send('UserQuery', { id: 2 })).user;
  await expect.poll(async () => (await saved())?.name).toBe('大明');
  const size = async () =>
    page.evaluate(
      async (address) => {
        // Decoded in the page, which gives the true size in pixels of the stored picture; 400 by
        // 400 is expected.
        const { width, height } = await createImageBitmap(await (await fetch(address)).blob());
        return [width, height];
      },
      String((await saved())?.avatar),
    );
  await expect.poll(size).toEqual([400, 400]);

  await back(page);
  await expect(page.getByTestId('profile')).toContainText('大明');
  await page.reload();
  await openProfile(page);
  await expect(page.getByTestId('profile')).toContainText('大明');
});

for (const [what, untold] of [
  ['a profile', { profile: null }],
  ['a signature', { profile: { introduction: null } }],
] as const)
  test(`${what} that the server fails to tell outlasts a change of the gender`, async ({
    open,
    intercept,
  }) => {
    await intercept('MeQuery', {
      // With profile null the chain of && ends in null, so the whole profile is missing. In the
      // second case the profile is kept and just its introduction is overwritten with null.
      answer: ({ me }) => ({
        me: me && { ...me, profile: me.profile && untold.profile && { ...me.profile, ...untold.profile } },
      }),
    });
    const infos = await intercept('SetUserInfoMutation');
    const page = await open({ as: '小明' });
    await openProfile(page);
    await page.getByTestId('edit-profile').tap();
    await page.getByRole('radio', { name: '女' }).tap();
    await page.getByText('保存修改').tap();
    await expect(page.getByText('修改成功')).toBeVisible();
    // Both values are sent together, so a change of the gender must not pass on the untold
    // signature as null or empty.
    expect(infos).toMatchObject([{ data: { gender: 1, introduction: '答题使我快乐，提现使我更快乐' } }]);
  });

test('a signature that was emptied on another phone stays empty', async ({ open, server, intercept }) => {
  const infos = await intercept('SetUserInfoMutation');
  const page = await open({ as: '小明' });
  await server.send('SetUserInfoMutation', { data: { introduction: '' } }, '小明');
  await openProfile(page);
  await expect(page.getByText('快去完善个人资料吧')).toBeVisible();
  await page.getByTestId('edit-profile').tap();
  await page.getByRole('radio', { name: '女' }).tap();
  await page.getByText('保存修改').tap();
  await expect(page.getByText('修改成功')).toBeVisible();
  // An emptied signature is an answer, unlike the null above, so no older text may take its place.
  expect(infos).toMatchObject([{ data: { gender: 1, introduction: '' } }]);
});

test('a gender that the server fails to tell outlasts the end of a signature, which stays empty', async ({
  open,
  page,
  intercept,
}) => {
  const readings = await intercept('MeQuery', {
    answer: ({ me }) => ({ me: me && { ...me, gender: null } }),
  });
  const infos = await intercept('SetUserInfoMutation');
  await page.clock.install();
  await open({ as: '小明' });
  await openProfile(page);
  const signature = page.getByPlaceholder('20字以内');
  await page.getByTestId('edit-profile').tap();
  await signature.fill('');
  await page.getByText('保存修改').tap();
  await expect(page.getByText('修改成功')).toBeVisible();
  // Counted before the tab is left, so that only a later reading can meet the wait below.
  const before = readings.length;
  await rest(page);
  await page.getByTestId('tab-Home').tap();
  await openProfile(page);
  await expect.poll(() => readings.length).toBeGreaterThan(before);
  await page.getByTestId('edit-profile').tap();
  await expect(signature).toHaveValue('');
  await page.getByRole('radio', { name: '女' }).tap();
  await page.getByText('保存修改').tap();
  await expect(page.getByText('修改成功')).toBeVisible();
  // The server told null for the gender each time, yet the first save has to send the 0 known
  // before and the second the chosen 1.
  expect(infos).toMatchObject([
    { data: { gender: 0, introduction: '' } },
    { data: { gender: 1, introduction: '' } },
  ]);
});

test('a double tap ends a favorite once; the list is read to its end although a page failed', async ({
  open,
  page,
  server,
  intercept,
  hold,
}) => {
  // Asked for ahead, to know which question moves onto the first page once one is ended.
  const { favorites } = await server.send('FavoriteQuestionsQuery', { type: 'QUESTION', page: 2 }, '小明');
  const sent = await intercept('ToggleFavoriteMutation');
  // The answer is held back until release, so the second tap falls while the first is still under
  // way.
  const release = await hold('ToggleFavoriteMutation');
  let failures = 0;
  await intercept('FavoriteQuestionsQuery', {
    // Only the first request for page 2 fails: failures is 0 then and 1 at the retry. Requests for
    // other pages stop at the first condition and don't count.
    when: ({ page }) => page === 2 && failures++ === 0,
    offline: true,
  });
  await page.clock.install();
  await open({ as: '小明' });
  await openRoute(page, 'Favorites');
  const ends = page.getByText('取消收藏', { exact: true });
  await ends.first().tap();
  await rest(page);
  // Rest has ended the button's pause, so just the pending request can stop this tap. Forced,
  // because Playwright would otherwise wait for a disabled button.
  await ends.first().tap({ force: true });
  release();
  await expect(page.getByText('取消收藏成功')).toBeVisible();
  expect(sent).toHaveLength(1);

  // The first of the next page moves up.
  await expect(page.getByText(String(favorites?.data[0].question?.description))).toBeAttached();
  const footer = page.getByTestId('list-footer').last();
  await toEnd(page, '加载失败，点击重试');
  await footer.tap();
  await toEnd(page, '底都被你看光了');
  // All that is left without the ended one: a row skipped or shown twice when the pages shifted
  // would change the number.
  await expect(ends).toHaveCount(23);
});

test('a favorite that was ended elsewhere is gone when one comes back, and one finds the same place', async ({
  open,
  server,
}) => {
  const page = await open({ as: '小明' });
  await openRoute(page, 'Favorites');
  await toEnd(page, '底都被你看光了');
  const { favorites } = await server.send('FavoriteQuestionsQuery', { type: 'QUESTION', page: 3 }, '小明');
  const [kept, ended] = favorites?.data.map(({ question }) => question) ?? [];
  const text = (question: typeof kept) => page.getByText(String(question?.description));
  await text(kept).tap();
  await expect(text(kept).first()).toBeHidden();
  await server.send('ToggleFavoriteMutation', { id: Number(ended?.id), type: 'QUESTION' }, '小明');
  await page.goBack();
  await expect(text(ended)).toHaveCount(0);
  // The list was read anew, but must not have jumped to its top.
  await expect(text(kept)).toBeInViewport();
});

test('another person is followed, blocked and taken off the blacklist; oneself is not', async ({
  open,
  page,
  server,
}) => {
  await page.clock.install();
  await open({ as: '小明' });
  // Asked as 小明, because being blocked or followed depends on who looks.
  const read = async () => (await server.send('UserQuery', { id: 3 }, '小明')).user;
  await openRoute(page, 'User', { user: { id: 3 } });
  await expect(page.getByText('官方小编')).toBeVisible();
  await page.getByText('+关注').tap();
  await expect(page.getByText('已关注')).toBeVisible();
  for (const [choice, told, blocked] of [
    ['加入黑名单', '已加入黑名单', true],
    ['移除黑名单', '已移除', false],
  ] as const) {
    await rest(page);
    await page.getByLabel('更多').tap();
    await page.getByText(choice, { exact: true }).tap();
    await expect(page.getByText(told, { exact: true })).toBeVisible();
    // Asked again until the server agrees, as the message on the page alone proves little.
    await expect(async () => expect((await read())?.is_black_user).toBe(blocked)).toPass();
  }
  expect((await read())?.followed_user_status).toBe(true);

  await openRoute(page, 'User', { user: { id: 2 } });
  await expect(page.getByText('编辑资料')).toBeVisible();
  await expect(page.getByLabel('更多')).toBeHidden();
  // The pattern would also find 私信 and +关注. That only 关注 is visible shows that neither is offered
  // on one's own page.
  await expect(page.getByText(/私信|关注$/).filter({ visible: true })).toHaveText(['关注']);
});

test('an import that failed is tried again for an ad, once', async ({ open, intercept }) => {
  const sent = await intercept('ResolveDouyinVideo');
  const page = await open({ as: '小明' });
  await openRoute(page, 'MyPublish');
  await page.getByText('重试', { exact: true }).waitFor();
  // A level without its number must not be shown.
  await expect(page.getByText('Lv.', { exact: true })).toHaveCount(0);
  await page.getByText('重试', { exact: true }).tap();
  await page.getByText('看视频发布').tap();
  await page.getByTestId('ad-finish').tap();
  await expect(page.getByText('已进入重新采集队列')).toBeVisible();
  expect(sent).toHaveLength(1);
  await expect(page.getByText('重试', { exact: true })).toBeHidden();
});

test('a medal leads to where it is earned', async ({ open }) => {
  const page = await open({ as: '小明' });
  await openRoute(page, 'Medal', { user: { id: 2 } });
  await page.getByTestId('medal-文人墨客').tap();
  await page.getByText('已拥有').tap();
  await expect(page.getByTestId('tab-Video')).toBeVisible();
  await expect(page.getByText('已拥有')).toBeHidden();
});
