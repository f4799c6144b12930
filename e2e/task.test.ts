/*
 * Checks the task tab: signing the day, claiming rewards, what the buttons say in each state, the
 * reward video, the income poster and the draw. The state behind the tab is changed by rewriting
 * answers, by `server.send`, which acts for a user without the app, or by `server.later`, which
 * moves the server's time. The app reads its tasks again when the tab is entered, so tests go to
 * the home tab and back before they look at the new state. Recorded requests show that nothing is
 * signed, claimed or joined twice.
 */
import type { Page } from '@playwright/test';
import type { TasksQuery } from '../src/api/types';
import { expect, test } from './harness';

type Task = NonNullable<TasksQuery['tasks']>[number];

// Nobody's last draw is announced here, but where it is the matter.
const noDraw = { answer: () => ({ luckyUser: null }) };
const openTasks = (page: Page) => page.getByTestId('tab-Task').tap();
/**
 * The exact match keeps a row from being found by a longer text that merely contains the task's
 * name.
 */
const row = (page: Page, name: string) =>
  page.getByTestId(/^task-\d/).filter({ has: page.getByText(name, { exact: true }) });
/**
 * Asks for no dialog in the page at all, not just a hidden one, so the next tap can't land on a
 * card that is fading out. It returns a promise, which callers have to await.
 */
const goneDialog = (page: Page) => expect(page.getByTestId('dialog-card')).toHaveCount(0);

test('the day is signed once, by itself, and paid double for a video', async ({
  open,
  intercept,
  server,
}) => {
  // Without options the intercept only records. It is set before `open` because the app signs the
  // day by itself on starting.
  const signIns = await intercept('CreateSignInMutation');
  const page = await open({ as: '小明', signsIn: true });
  // The points grow by ten a day: the fourth day brings 40, and further down the fifth 50 and the
  // sixth 60.
  await expect(page.getByText('已签到4天 获得40智慧点')).toBeVisible();
  await page.getByText('放弃领取').tap();
  await goneDialog(page);

  await intercept('LuckyUserQuery', noDraw);
  await openTasks(page);
  const calendar = page.getByTestId('sign-in-calendar');
  await expect(calendar).toContainText('已签到 4/7 天');
  await page.getByTestId('double-sign-in').tap();
  await page.getByTestId('ad-finish').tap();
  // The video pays the day's 40 points once more; the dialog names this second payment, not the
  // sum of 80.
  await expect(page.getByTestId('reward')).toContainText('40智慧点');
  await page.getByText('继续答题').tap();
  await expect(page.getByTestId('double-sign-in')).toBeHidden();
  // Today is signed already, so tapping a coming day gives only a notice, and the number of
  // requests stays at one.
  await calendar.getByText('5天').tap();
  await expect(page.getByText('今天已经签到过了哦')).toBeVisible();
  expect(signIns).toHaveLength(1);

  // The argument is in minutes, so this is one day. The server's new date alone tells the app
  // nothing; the visibility event makes it look.
  await server.later(24 * 60);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByText('已签到5天 获得50智慧点')).toBeVisible();
  expect(signIns).toHaveLength(2);

  // Who waits there for midnight signs the new day.
  await page.getByText('放弃领取').tap();
  await goneDialog(page);
  await server.later(2 * 24 * 60);
  // No visibility event this time: the tap on the calendar itself has to notice the new day. It
  // signs the sixth day, though the seventh was tapped.
  await calendar.getByText('7天').tap();
  await expect(page.getByText('已签到6天 获得60智慧点')).toBeVisible();
  expect(signIns).toHaveLength(3);
});

test('a sign-in that failed is tried again, quietly; one whose answer got lost isn’t', async ({
  open,
  intercept,
}) => {
  await intercept('LuckyUserQuery', noDraw);
  let refuses = true;
  // Both intercepts catch the same mutation. While `refuses` holds, the second one answers with an
  // error; afterwards the request falls to this one, which loses the answer.
  await intercept('CreateSignInMutation', { lost: true });
  const signIns = await intercept('CreateSignInMutation', { when: () => refuses, error: '服务器忙' });
  const page = await open({ as: '小明', signsIn: true });
  const toast = page.getByText('服务器忙');
  await expect(toast).toBeVisible();
  // The first toast must be gone before the next try, or the later check that the second failure
  // stays quiet would see the old one.
  await expect(toast).toBeHidden();
  const look = async () => {
    await page.getByTestId('tab-Home').tap();
    await openTasks(page);
  };
  const calendar = page.getByTestId('sign-in-calendar');
  await look();
  // The second try shows nothing on the screen, so the recorded requests are the only sign to wait
  // for.
  await expect.poll(() => signIns.length).toBe(2);
  await expect(calendar).toContainText('已签到 3/7 天');
  await expect(toast).toBeHidden();

  refuses = false;
  // Going offline and back makes the browser report a connection again, which sets off the third
  // try. Its answer is lost, yet the calendar must move from 3 to 4.
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await expect(calendar).toContainText('已签到 4/7 天');
  // Listening starts before the tab is entered, so the response can't be missed. The query is
  // known by its name in the request body, and `!!` turns a missing body into false. Once it has
  // been read, a needless fourth sign-in would have had its occasion.
  const read = page.waitForResponse((response) => !!response.request().postData()?.includes('SignInsQuery'));
  await look();
  await read;
  await expect(page.getByText('今天已经签到过了哦')).toBeHidden();
  expect(signIns).toHaveLength(3);
});

test('tasks that can’t be read say so, and are read again', async ({ open, intercept }) => {
  await intercept('LuckyUserQuery', noDraw);
  let refuses = true;
  await intercept('TasksQuery', { when: () => refuses, error: '服务器忙' });
  const page = await open({ as: '小明' });
  await openTasks(page);
  await expect(page.getByText('服务器忙')).toBeVisible();
  // Has to change before the tap, because `when` is asked at the time of the request.
  refuses = false;
  await page.getByText('重新加载').tap();
  await expect(row(page, '邀请有奖')).toBeVisible();
});

test('a finished task is claimed once, and the dot on the tab goes with the last one', async ({
  open,
  intercept,
}) => {
  await intercept('LuckyUserQuery', noDraw);
  // The delay keeps a claim pending long enough for the second click to fall into it.
  const claims = await intercept('TaskRewardMutation', { delay: 300 });
  const page = await open({ as: '小明' });
  const dot = page.getByTestId('dot-Task');
  await expect(dot).toBeVisible();
  await openTasks(page);

  const waiting = page.getByTestId(/^task-\d/).filter({ has: page.getByText('领奖励') });
  const names = ['完善个人资料', '首次提现奖励'];
  for (const [i, name] of names.entries()) {
    const button = row(page, name).getByRole('button');
    // Both clicks happen within one call in the page. Two separate taps would leave time for the
    // button to change or the dialog to cover it.
    await button.evaluate((it: HTMLElement) => {
      it.click();
      it.click();
    });
    await expect(page.getByTestId('reward')).toBeVisible();
    await page.getByText('知道了').tap();
    await goneDialog(page);
    await expect(button).toHaveText('已完成');
    await expect(button).toBeDisabled();
    // One more request per round, despite the double click: 1 after the first task, 2 after the
    // second.
    expect(claims).toHaveLength(i + 1);
  }
  expect(claims.every(({ high }) => high === false)).toBe(true);
  // What is left is the video, which doesn't wait.
  await expect(waiting).toHaveCount(1);
  await expect(dot).toBeHidden();
});

test('the tab follows what the server has done meanwhile: a lost answer, a payment, a new day', async ({
  open,
  intercept,
  server,
}) => {
  await intercept('LuckyUserQuery', noDraw);
  await intercept('TaskRewardMutation', { lost: true });
  // Sent before the app opens, so the first reading of the tasks already finds this one waiting
  // for its reward.
  await server.send('ShareTaskMutation', { shared_id: '1', shared_type: 'InCome' }, '小明');
  const page = await open({ as: '小明' });
  await openTasks(page);
  const points = page.getByTestId('points-bar').last();
  await expect(points).toContainText('6000');
  const profile = row(page, '完善个人资料').getByRole('button');
  // The server pays but the app never hears of it, so it has to read the state again: the button
  // is done and the points rise by 20.
  await profile.tap();
  await expect(profile).toHaveText('已完成');
  await expect(points).toContainText('6020');

  const contributes = page.getByText(/^今日贡献值：/).locator('..');
  // Takes the first digits of the text, so '今日贡献值：12' gives 12. Without digits this becomes NaN,
  // and the comparison below fails.
  const before = Number(/\d+/.exec(await contributes.innerText())?.[0]);
  await page.getByTestId('tab-Home').tap();
  // The reward is earned behind the app's back and adds 2, so 12 would have to become 14 once the
  // tab is entered again.
  await server.send('RewardMutation', { reason: 'CLICK_DRAW_FEED' }, '小明');
  await openTasks(page);
  await expect(contributes).toHaveText(`今日贡献值：${before + 2}`);

  const income = row(page, '晒收入').getByRole('button');
  await expect(income).toHaveText('领奖励');
  // The button still offers yesterday's reward while the server has begun a new day. The tap must
  // bring the row up to date, back to '去分享'.
  await server.later(24 * 60);
  await income.tap();
  await expect(income).toHaveText('去分享');
});

test('the tab bar tells of no reward that doesn’t show', async ({ open, intercept }) => {
  await intercept('LuckyUserQuery', noDraw);
  await intercept('TasksQuery', {
    // Only '应用好评' gets status 2, the one with a reward to claim; the others get 0. So the dot
    // could come from this task alone.
    answer: ({ tasks }) => ({
      tasks: (tasks as Task[]).map((task) => ({
        ...task,
        assignment_status: task.name === '应用好评' ? 2 : 0,
      })),
    }),
  });
  const page = await open({ as: '小明', store: 'vivo' });
  await openTasks(page);
  // Waits until the tasks are there. Before that the dot would be hidden anyway and the next check
  // would prove nothing.
  await expect(row(page, '晒收入')).toBeVisible();
  await expect(page.getByTestId('dot-Task')).toBeHidden();
});

/** Kind of task, what its button says, and where it leads. */
const kinds: [string, string, string?][] = [
  ['完善个人资料', '去完善', 'EditProfile'],
  ['新手答题', '去答题', 'RandomAnswer'],
  ['首次提现奖励', '去提现', 'Withdraw'],
  ['每日答题任务(聚合)', '去答题', 'Home'],
  ['每日分享', '去分享', 'Video'],
  ['新冠答题数', '去答题', 'Answer'],
  ['答题PK', '去PK', 'Matching'],
  ['刷视频', '去学习', 'Video'],
  ['天天提现', '去提现', 'Withdraw'],
  ['高额提现抽奖', '去抽奖', 'LuckDraw'],
  ['应用好评', '去好评', 'SubmitTask'],
  ['在线出题', '去出题', 'Contribute'],
  ['邀请有奖', '去邀请', 'Invite'],
  ['抖音采集', '去采集', 'SpiderVideoTask'],
  ['晒收入', '去分享'],
  ['试玩Kelvo', '去试玩'],
  ['引流Medrin', '去试玩'],
  ['看激励视频', '领奖励'],
  ['新的玩法', '做任务'],
];

test('every kind of task in every state', async ({ open, intercept }) => {
  await intercept('LuckyUserQuery', noDraw);
  // Read each time the query is answered, so a new value takes effect with the next reading and
  // needs no new intercept.
  let status = 0;
  await intercept('TasksQuery', {
    // Copies the first real task for each kind, so fields that aren't set here keep plausible
    // values. The ids follow the order of `kinds`, which lets the tests below address buttons by
    // index.
    answer: ({ tasks }) => ({
      tasks: kinds.map(([name], i) => ({
        ...(tasks as Task[])[0],
        id: i + 1,
        name,
        group: '每日任务',
        review_flow: { id: i + 1, name },
        assignment_status: status,
        assignment_progress: 0,
        next_reward_video_time: 0,
      })),
    }),
  });
  const page = await open({ as: '小明' });
  await openTasks(page);
  const buttons = page.getByTestId(/^task-\d/).getByRole('button');
  const captions = kinds.map(([, caption]) => caption);
  await expect(buttons).toHaveText(captions);

  // Replaces the app's navigation with a recorder, so the buttons can be tapped one after another
  // without leaving the tab. It is passed as a string because these globals exist only in the
  // page.
  await page.evaluate(`{
    globalThis.opened = [];
    Helper.rootNavigate = (name) => opened.push(name);
  }`);
  // Drops the kinds without a route but keeps their original index, since `buttons.nth(i)` counts
  // all rows: '晒收入' at index 14 is left out, while '抖音采集' stays 13.
  const ways = kinds.flatMap(([, , route], i) => (route ? [[i, route] as const] : []));
  for (const [i] of ways) await buttons.nth(i).tap();
  expect(await page.evaluate('opened')).toEqual(ways.map(([, route]) => route));

  // The reward video is the only kind that offers its reward from the outset, so its caption gives
  // its index, 17. In state 3 it still offers it, while the others are done.
  const video = captions.indexOf('领奖励');
  const inState: Record<number, string[]> = {
    1: captions.map((caption) => (caption === '去好评' ? '审核中' : caption)),
    2: captions.map(() => '领奖励'),
    3: captions.map((_, i) => (i === video ? '领奖励' : '已完成')),
    4: captions,
  };
  for (const [state, texts] of Object.entries(inState)) {
    // The status is changed before the tab is left, so that coming back reads the new one. Object
    // keys are strings, hence `Number`.
    status = Number(state);
    await page.getByTestId('tab-Home').tap();
    await openTasks(page);
    await expect(buttons).toHaveText(texts);
  }
});

test('the reward video pays more for a look at the ad, and makes one wait', async ({
  open,
  intercept,
  server,
}) => {
  await intercept('LuckyUserQuery', noDraw);
  let calls = 0;
  // The counter goes up with each claim, so only the first is cut off. The one that '重新领取' sends
  // goes through.
  await intercept('TaskRewardMutation', { when: () => ++calls === 1, offline: true });
  const page = await open({ as: '小明' });
  await openTasks(page);
  const button = row(page, '看激励视频').getByRole('button');
  // It never stands still.
  await button.tap({ force: true });
  await page.getByTestId('ad-click').tap();
  await page.getByTestId('ad-finish').tap();
  await page.getByText('重新领取', { exact: true }).tap();
  await expect(page.getByTestId('reward')).toContainText('20智慧点');
  await page.getByText('知道了').tap();
  // Allows 03:00 as well as 02:59 and less, since some seconds may have passed by the time it is
  // read. The three minutes added below end the wait.
  await expect(button).toHaveText(/^0[23]:\d\d$/);
  await expect(button).toBeDisabled();

  await server.later(3);
  await page.getByTestId('tab-Home').tap();
  await openTasks(page);
  await expect(button).toHaveText('领奖励');
});

test('the income to show off: the last three paid withdrawals; without the other app nothing counts', async ({
  open,
  page,
  intercept,
}) => {
  // A small screen, on which the whole '取消' button must still be in view once the sheet is open.
  await page.setViewportSize({ width: 375, height: 568 });
  await intercept('LuckyUserQuery', noDraw);
  const reports = await intercept('ShareTaskMutation');
  // Status 1 counts as paid, which leaves the amounts 1, 3, 5 and 6. The poster takes the first
  // three of them, so 1, 3 and 5 appear and 6 doesn't.
  const paid = [1, -1, 1, 0, 1, 1];
  const platforms = ['alipay', 'qq', 'qq', 'qq', 'jdjr', 'alipay'];
  const withdrawal = { created_at: null, remark: null };
  await intercept('WithdrawsQuery', {
    answer: () => ({
      withdraws: {
        paginatorInfo: { currentPage: 1, hasMorePages: false },
        data: paid.map((status, i) => ({
          ...withdrawal,
          id: i + 1,
          status,
          amount: i + 1,
          to_platform: platforms[i],
        })),
      },
    }),
  });
  await open({ as: '小明' });
  await openTasks(page);
  await row(page, '晒收入').getByRole('button').tap();
  await expect(page.getByText('取消')).toBeInViewport({ ratio: 1 });
  const poster = page.getByTestId('income-poster');
  await expect(poster).toContainText('小明的总收益(元)104.4元');
  await expect(poster).toContainText(
    '近期提现记录收益成功提现到支付宝1元成功提现到QQ3元成功提现到微信5元我在Velquo领赏金',
  );
  await page.getByText('微信好友').tap();
  await expect(page.getByText('未安装微信或当前微信版本较低')).toBeVisible();
  await expect(poster).toBeHidden();
  // Nothing was shared, as the other app isn't there, so the task must not be reported as done.
  expect(reports).toEqual([]);
});

test('the tasks of the last time show while the server is away', async ({ open, intercept }) => {
  await intercept('LuckyUserQuery', noDraw);
  const page = await open({ as: '小明' });
  await openTasks(page);
  await expect(row(page, '邀请有奖')).toBeVisible();

  // Set only after the tasks have been shown once. After the reload the query fails, so the rows
  // can come only from what the app had kept.
  await intercept('TasksQuery', { offline: true });
  await page.reload();
  await openTasks(page);
  await expect(row(page, '邀请有奖')).toBeVisible();
});

test('the result of the draw shows once, and over nothing but the tasks', async ({ open, hold }) => {
  const release = await hold('LuckyUserQuery');
  const page = await open({ as: '小明' });
  await expect(page.getByTestId('dot-Task')).toBeVisible();
  await openTasks(page);
  const result = page.getByText('恭喜你抽中0.5元高额提现红包');
  await page.getByText('去提现').first().tap();
  await expect(page.getByTestId('wallet')).toBeVisible();
  release();
  // A hidden result gives nothing to wait for, and the check would pass before the answer arrived.
  // The fixed pause gives the dialog time to appear wrongly over the wallet.
  await page.waitForTimeout(500);
  await expect(result).toBeHidden();
  await page.goBack();
  await expect(result).toBeVisible();
  await page.getByText('立即查看').tap();
  await page.goBack();
  await page.getByTestId('tab-Home').tap();
  await openTasks(page);
  await expect(result).toBeHidden();
});

test('after the first withdrawal one is invited to the draw, once', async ({ open, intercept }) => {
  await intercept('LuckyUserQuery', noDraw);
  const joins = await intercept('JoinLuckDrawMutation');
  // `stored` fills the app's storage beforehand: the guidance has not been seen yet, and the user
  // has a withdrawal behind him.
  const page = await open({
    as: '小明',
    stored: { BeginnerGuidance_Luckdraw: null, lastWithdrawMount: { user: '2', value: 0.3 } },
  });
  // By then the app knows whom it serves, and what he last withdrew.
  await page.getByText('知识答题').first().waitFor();
  await openTasks(page);
  await page.getByTestId('guidance-Luckdraw').tap({ position: { x: 20, y: 700 } });
  await expect(page.getByText('开奖倒计时')).toBeVisible();
  // Two hours are accepted, so a countdown that passes from 16:00:00 to 15:59:59 during the test
  // still matches.
  await expect(page.getByText(/^1[56]:\d\d:\d\d$/)).toBeVisible();
  await page.getByText('查看抽奖').tap();
  await page.goBack();
  await page.getByTestId('tab-Home').tap();
  await openTasks(page);
  await expect(page.getByTestId('guidance-Luckdraw')).toBeHidden();
  // Entering the tab again neither shows the guidance nor joins the draw a second time.
  expect(joins).toHaveLength(1);
});
