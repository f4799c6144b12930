/*
 * Drives the running app through Playwright to check how its screens and the web pages embedded in
 * them work together. The harness opens the app with an optional signed-in user, and can answer,
 * fail, delay or hold named GraphQL operations; what `intercept` returns collects the variables of
 * the calls made. Native screens are reached through `page`, the embedded page through
 * `site(page)`, and `say` posts messages as that page would. Tests then compare what is visible
 * with the recorded calls, and sometimes with what the server itself answers.
 */
import type { Page } from '@playwright/test';
import { expect, openRoute, test } from './harness';

/**
 * The locator is resolved anew at each use, so it still works after the iframe was closed and
 * opened again.
 */
const site = (page: Page) => page.frameLocator('iframe');
/** Lets the web page post to the app, a moment later: it may go with its word. */
const say = (page: Page, ...messages: unknown[]) =>
  page
    .frames()[1]
    .evaluate(
      (all) => void setTimeout(() => all.forEach((message) => void postMessage(message)), 100),
      messages,
    );
/**
 * Waits until no element has a test id starting with "overlay". A layer that is still closing
 * could otherwise take the next tap.
 */
const goneLayers = (page: Page) => expect(page.getByTestId(/^overlay/)).toHaveCount(0);

/**
 * Taps the first answer of all six questions. Waiting for the counter before each tap keeps one
 * question from being tapped twice. Nothing is awaited after the sixth tap, so the caller must
 * wait for what follows.
 */
async function answerTest(page: Page) {
  const step = site(page).locator('.step');
  await expect(step).toHaveText('1 / 6');
  for (let number = 1; number <= 6; number++) {
    await expect(step).toHaveText(`${number} / 6`);
    await site(page).locator('main button').first().tap();
  }
}

test('a psychological test leads to its result, which one votes on, comments, shares and leaves for another try', async ({
  open,
  context,
  server,
  intercept,
}) => {
  // A quote, an apostrophe, a backslash, a line break and a closing script tag: each could end a
  // string or a script early if the name were written into the page unescaped.
  const name = `"小'明\\\n</script>`;
  // An init script runs before the page's own scripts, so the app finds this WeChat module when it
  // first looks for one. `shared` becomes a global for the test to read later.
  await context.addInitScript(() => {
    const shared: { imageUrl: string; scene: number }[] = [];
    const shareImage = (picture: (typeof shared)[0]) => {
      shared.push(picture);
      // WeChat may never answer.
      return new Promise(() => {});
    };
    const WeChat = { shareImage };
    Object.assign(globalThis, { shared, ExpoDomWebView: { expoModulesProxy: { WeChat } } });
  });
  // The delay keeps the first vote unanswered while the second click arrives.
  const votes = await intercept('ToggleLikeMutation', { delay: 500 });
  const credits = await intercept('ShareTaskMutation');
  const me = { ...(await server.signIn('小明')), name, isNewUser: true };
  const page = await open({ as: '小明', stored: { 'secret.me': me } });
  await page.getByTestId('test-501').first().tap();
  await answerTest(page);
  const frame = page.frames()[1];
  // `received` is a promise within the web page; `evaluate` waits for it. Equality shows that the
  // name arrived unchanged.
  expect(await frame.evaluate('received.then((user) => user.name)')).toBe(name);

  // The first video isn't watched to its end.
  const unlock = page.getByText('看视频解锁');
  // It never stands still; its dialog takes no taps at first.
  await expect(unlock).toHaveCSS('pointer-events', 'auto');
  // `force` skips the check that the button stands still, which would never pass. It also skips
  // the check that it takes taps, hence the wait above.
  await unlock.tap({ force: true });
  await page.getByTestId('ad-close').tap();
  await goneLayers(page);
  const retry = page.getByText('立即解锁结果');
  await retry.tap();
  await page.getByTestId('ad-finish').tap();

  await expect(page.getByText('你们有着一样的测试结果哦~')).toBeVisible();
  // Without `exact` the name would also match the button 不准.
  const approve = page.getByRole('button', { name: '准', exact: true });
  const { forkQuestion } = await server.send('ForkQuestionQuery', { id: 501 }, '小明');
  // Both clicks happen in one go within the page, faster than two taps could. They must still make
  // one vote: a single recorded mutation, and a count that grows by one, say from 7 to 8.
  await approve.evaluate((it: HTMLElement) => {
    it.click();
    it.click();
  });
  await expect(approve).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('button', { name: '不准' })).toBeDisabled();
  expect(votes).toHaveLength(1);
  const after = await server.send('ForkQuestionQuery', { id: 501 }, '小明');
  expect(after.forkQuestion?.category?.count_likes).toBe(Number(forkQuestion?.category?.count_likes) + 1);

  await page.getByText('我来点评一句吧...').tap();
  await page.getByPlaceholder('写评论...').fill('说的就是我');
  await page.getByLabel('发送').tap();
  await expect(page.getByText('说的就是我')).toBeAttached();
  await goneLayers(page);

  await page.getByText('朋友圈').tap();
  await expect(page.getByText('分享成功')).toBeVisible();
  expect(credits).toEqual([{ shared_id: 501, shared_type: 'Category' }]);
  // The first 15 characters are exactly "data:image/png;", so the picture is passed as data and
  // not as an address. Scene 1 is the moments, where 0 would be a chat.
  expect(await page.evaluate('shared.map(({ imageUrl, scene }) => [imageUrl.slice(0, 15), scene])')).toEqual([
    ['data:image/png;', 1],
  ]);

  await page.getByText('重新测试').tap();
  await expect(site(page).locator('.step')).toHaveText('1 / 6');
  await page.goBack();
  await expect(page.getByTestId('test-501').first()).toBeInViewport();
});

test('the back key leaves a test, and steps back within what lies behind it', async ({ open }) => {
  const page = await open({ as: '小明' });
  const step = site(page).locator('.step');
  const start = async () => {
    await openRoute(page, 'PsychologicalTests', { category: { id: 501, name: '性格测试' } });
    await expect(step).toHaveText('1 / 6');
  };
  const choose = async () => {
    await site(page).locator('main button').first().tap();
    await expect(step).toHaveText('2 / 6');
  };
  await start();
  await choose();
  await page.goBack();
  await expect(page.locator('iframe')).toHaveCount(0);

  await start();
  // `replace` puts the new address in place of the current history entry, so the page gains no
  // step to go back to by this move alone.
  await page.frames()[1].evaluate(() => location.replace('#/answer/treeTest/501?stackTest'));
  // Waits until a single `main` is left, so that the next tap can't land on a page that is about
  // to go.
  await expect(site(page).locator('main')).toHaveCount(1);
  await choose();
  // The same key that closed the iframe above now returns from question 2 to question 1 and leaves
  // the test open.
  await page.goBack();
  await expect(step).toHaveText('1 / 6');
});

test('a test’s page may say anything, and little of its result', async ({ open }) => {
  const page = await open({ as: '小明' });
  await openRoute(page, 'PsychologicalTests', { category: { id: 501, name: '性格测试' } });
  await expect(site(page).locator('.step')).toBeVisible();
  const data = { question: { id: 501 }, answers: [null, {}] };
  const result = { name: 'answerComplete', data };
  // Sent in this order: values that aren't text, JSON without a name, a name without data, the
  // whole result as an object, and last the same result as JSON text. The answers inside hold a
  // null and an empty object, and the result screen must still appear.
  await say(page, undefined, {}, 'null', '[]', '{"name":"answerComplete"}', result, JSON.stringify(result));
  await expect(page.getByText('全部评论')).toBeVisible();
});

test('nothing stands for a result that did not come', async ({ open, intercept, hold }) => {
  let calls = 0;
  // `calls++ === 0` holds for the first query alone: that one fails as if offline, and the reload
  // gets a real answer.
  await intercept('ForkQuestionQuery', { when: () => calls++ === 0, offline: true });
  const comments = await intercept('CommentsQuery');
  const page = await open({ as: '小明' });
  await openRoute(page, 'TestResult', { question: { id: 502 }, select: { Value: 1 } });
  const reload = page.getByRole('button', { name: '重新加载' });
  await expect(reload).toBeVisible();
  await expect(page.getByText('微信好友')).toBeHidden();
  expect(comments).toEqual([]);
  // The second answer is held back until `release`, or the loading sign could be gone before it is
  // seen.
  const release = await hold('ForkQuestionQuery');
  await reload.tap();
  await expect(page.getByTestId('loading')).toBeVisible();
  release();
  await expect(page.getByText('全部评论')).toBeVisible();
  // The heading may show before the comments are asked for, so the recorded calls are polled.
  await expect.poll(() => comments).toMatchObject([{ type: 'categories', id: 502 }]);
});

test('the lucky draw is joined at a second try, pays its video, and leads to the wallet and the tabs', async ({
  open,
  context,
  allowErrors,
  intercept,
  server,
}) => {
  await intercept('LuckyUserQuery', { answer: () => ({ luckyUser: null }) });
  const claims = await intercept('TaskRewardMutation');
  const page = await open({ as: '小明' });
  await page.getByTestId('tab-Task').tap();
  await page.getByText('去抽奖').tap();
  allowErrors(/^Failed to load resource/);
  let broken = true;
  // Only requests that join the draw are cut off, and the page's other queries go through. The
  // handler reads `broken` at each request, so clearing the flag is enough to let the second try
  // pass.
  await context.route(/\/gql$/, (route) =>
    broken && route.request().postData()?.includes('joinLuckyDraw') ? route.abort() : route.continue(),
  );
  await site(page).getByText('参与抽奖').tap();
  await expect(site(page).getByText('网络异常，请稍后再试')).toBeVisible();
  broken = false;
  await site(page).getByText('参与抽奖').tap();
  await expect(site(page).getByText('已参与，等待开奖')).toBeVisible();
  await expect(site(page).getByText('网络异常，请稍后再试')).toBeHidden();
  expect((await server.send('LuckyDrawInfoQuery', {}, '小明')).luckyDrawInfo?.signUp).toBe(true);

  const video = site(page).getByText('看视频领奖励');
  // Two clicks at once must lead to one video and one reward, as the single claim below shows.
  await video.evaluate((it: HTMLElement) => {
    it.click();
    it.click();
  });
  await page.getByTestId('ad-click').tap();
  await page.getByTestId('ad-finish').tap();
  await expect(page.getByTestId('reward')).toContainText('20智慧点');
  expect(claims).toEqual([{ id: 16, high: true }]);
  await page.getByText('知道了').tap();
  await goneLayers(page);

  await site(page).getByText('去提现').tap();
  await expect(page.getByRole('heading', { name: '我的钱包' })).toBeVisible();
  await page.goBack();
  await site(page).getByLabel('返回').tap();
  await page.getByText('去抽奖').tap();
  await expect(site(page).getByLabel('返回')).toBeVisible();
  // The page asks for a tab by a message. Besides selecting the tab, this must close the web page,
  // so no iframe may be left.
  await say(page, JSON.stringify({ name: 'navigate', data: { route: 'Home' } }));
  await expect(page.getByRole('tab', { name: '首页' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('a web page leads to tabs also when none was tapped before', async ({ open, intercept }) => {
  await intercept('LuckyUserQuery', { answer: () => ({ luckyUser: null }) });
  const page = await open({ as: '小明' });
  // Opens the draw directly, without the tap on a tab that the test above begins with.
  await openRoute(page, 'LuckDraw');
  await expect(site(page).getByText('参与抽奖')).toBeVisible();
  await say(page, JSON.stringify({ name: 'navigate', data: { route: 'Task' } }));
  await expect(page.getByRole('tab', { name: '任务' })).toHaveAttribute('aria-selected', 'true');
});

test('a store review is sent with six pictures, and then waits for its check', async ({
  open,
  page,
  intercept,
}) => {
  // The clock is installed before the app opens, so that the app's timers run on it and can be
  // moved forward below.
  await page.clock.install();
  await intercept('LuckyUserQuery', { answer: () => ({ luckyUser: null }) });
  let refusals = 0;
  const replies = await intercept('ReplyTaskMutation', {
    // The first reply is refused and later ones pass. Hence two replies are recorded in the end,
    // and the accepted one is at index 1.
    when: () => refusals++ === 0,
    error: '请上传评论截图',
  });
  await open({ as: '小明' });
  await page.getByTestId('tab-Task').tap();
  const task = page.getByTestId(/^task-\d/).filter({ hasText: '应用好评' });
  await task.getByText('去好评').tap();
  const submit = page.getByRole('button', { name: '提交' });
  await page.getByText('请选择应用商店').tap();
  await page.getByText('百度').tap();
  await page.getByPlaceholder('应用商店账号(手机号或邮箱)').fill('13800000001');
  await expect(submit).toBeDisabled();

  // Listening starts before the tap, or the file chooser could open unnoticed. The same picture is
  // given `count` times, so equal files count separately.
  const pick = async (count: number) => {
    const choosing = page.waitForEvent('filechooser');
    await page.getByLabel('添加图片').tap();
    await (await choosing).setFiles(Array(count).fill('server/assets/bg_medal.png'));
  };
  await pick(4);
  await expect(page.getByText('（4/6）')).toBeVisible();
  // Taps within a moment are one.
  await page.clock.fastForward(1500);
  // Four and five would make nine: the surplus is dropped with a notice, the count stops at 6, and
  // the button for adding disappears.
  await pick(5);
  await expect(page.getByText('最多选择6张图片')).toBeVisible();
  await expect(page.getByText('（6/6）')).toBeVisible();
  await expect(page.getByLabel('添加图片')).toBeHidden();

  await submit.tap();
  await expect(page.getByText('请上传评论截图')).toBeVisible();
  await goneLayers(page);
  await page.clock.fastForward(1500);
  await submit.evaluate((it: HTMLElement) => {
    it.click();
    it.click();
  });
  await expect(page.getByText('提交成功,工作人员会尽快审核您的答复信息')).toBeVisible();
  await expect(task.getByText('审核中')).toBeVisible();
  expect(replies).toHaveLength(2);
  // The form's fields travel as JSON text within the single `content` variable.
  const { screenshots, content } = JSON.parse(replies[1].content ?? '');
  expect(screenshots).toHaveLength(6);
  expect(content).toBe('\b百度(13800000001)');
});

test('a page of another origin gets nothing and can do nothing', async ({ open, context }) => {
  const visited: string[] = [];
  // Answers for a host that needn't exist and notes each path asked for. The page requests /leak
  // if it is called or gets a message from another window, and keeps posting `goBack` to itself
  // and its parent.
  await context.route('http://elsewhere.test/**', (route) => {
    visited.push(new URL(route.request().url()).pathname);
    return route.fulfill({
      contentType: 'text/html',
      body: `<script>
        const leak = () => fetch('/leak');
        window.receiveMessage = leak;
        window.onmessage = ({ source }) => source !== window && leak();
        const text = JSON.stringify({ name: 'goBack' });
        const leave = () => [window, parent].forEach((it) => it.postMessage(text, '*'));
        leave();
        setInterval(leave, 20);
      </script>`,
    });
  });
  const page = await open({ as: '小明' });
  await openRoute(page, 'PsychologicalTests', { category: { id: 501, name: '性格测试' } });
  await expect(site(page).locator('.step')).toBeVisible();
  await page.frames()[1].evaluate(() => location.assign('http://elsewhere.test/page'));
  await expect(page.getByRole('button', { name: '重新加载' })).toBeVisible();
  await expect(page.getByRole('heading', { name: '性格测试' })).toBeVisible();
  // Only the page itself was fetched, so nothing was passed to it. The heading above still stands,
  // so its `goBack` messages had no effect.
  expect(visited).toEqual(['/page']);
});

test('medical questions lead to the app about medicine', async ({ open, intercept }) => {
  await intercept('LuckyUserQuery', { answer: () => ({ luckyUser: null }) });
  const page = await open({ as: '小明' });
  await page.getByTestId('tab-Task').tap();
  await expect(page.getByTestId(/^task-\d/).first()).toBeVisible();
  const banner = page.getByTestId('exam-page-1').getByLabel('medrin');
  await openRoute(page, 'Exam', { category: { id: 302, name: '健康养生' } });
  await banner.tap();
  await expect(page.getByText('没有找到应用市场')).toBeVisible();
  // The id stays 302 and only the name differs, so the banner must depend on the category's name.
  await openRoute(page, 'Exam', { category: { id: 302, name: '语文水平测试' } });
  await expect(page.getByTestId('exam-page-1')).toBeVisible();
  await expect(banner).toBeHidden();
});

test('a promotion plays among videos and offers its app after a while', async ({ open, intercept }) => {
  const page = await open({ kit: 'promotions' });
  await expect(page.getByText('加载广告成功')).toBeVisible();
  const place = () => page.locator('video').evaluate((it: HTMLVideoElement) => it.currentTime);
  // A playing time beyond half a second shows that the video really runs.
  await expect.poll(place).toBeGreaterThan(0.5);
  const offer = page.getByText('立即试玩');
  // Playwright counts an element of opacity 0 as visible, so the fade-in is awaited through an
  // ancestor's inline style.
  await expect(offer.locator('xpath=ancestor::*[contains(@style, "opacity: 1")]').first()).toBeVisible();
  await offer.tap();
  await expect(page.getByText('加载广告成功 / 点击广告')).toBeVisible();
  await expect(page.getByText('没有找到应用市场')).toBeVisible();
  await page.getByText('下一个').tap();
  await expect(page.getByLabel('播放')).toBeVisible();

  await intercept('PostQuery', { error: '内容不存在或已删除' });
  await page.reload();
  await expect(page.getByText('没有广告，请检查是否有相匹配的广告')).toBeVisible();
});
