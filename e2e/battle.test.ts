/*
 * Plays quiz battles between two people or against the robot and checks scores, endings, rewards
 * and the recovery from broken connections. The extended `test` fills `answers` while the
 * questions pass through an interception, so `answer` can choose rightly or wrongly from the text
 * on the page. `meet` brings players into one battle, and `lineOf` takes hold of the WebSocket,
 * which has to happen before the page opens. Where timers matter, the clock is installed before
 * the search for a rival begins.
 */
import type { Page } from '@playwright/test';
import type { SystemConfigQuery } from '../src/api/types';
import { test as base, expect, inPlace, openRoute, signIn } from './harness';

/**
 * A fixture is set up for the tests that name it. A test that calls `answer` has to ask for
 * `answers`, or the questions are never recorded.
 */
const test = base.extend<{ answers: Map<string, string> }>({
  /** The text of the right option by the text of the question. */
  answers: async ({ intercept }, use) => {
    const answers = new Map<string, string>();
    await intercept('GameQuestionsQuery', {
      answer(data) {
        // The right answer is given as an option's value, while the page shows texts. An answer B
        // is looked up among the options and stored as the text of the option whose `Value` is B.
        for (const { description, answer, selection_array } of data.gameQuestions ?? [])
          answers.set(description ?? '', selection_array.find(({ Value }) => Value === answer)?.Text ?? '');
        return data;
      },
    });
    await use(answers);
  },
});
/**
 * Stored before the page loads, it keeps the rules from opening over the matching page. The test
 * against the robot leaves it out in order to see them.
 */
const rulesRead = { competitionGuide: true };
/** How long somebody searches before he gets the robot. */
const searching = (match_time_ms: number) => ({
  answer({ SystemConfig }: SystemConfigQuery) {
    // Changes the configuration in place. If it has no `game` part, the value goes into a
    // throwaway object and the configuration stays as it was.
    Object.assign(SystemConfig?.modules?.game ?? {}, { match_time_ms });
    return { SystemConfig };
  },
});

async function toMatching(page: Page) {
  await page.getByTestId('tab-Task').tap();
  await page.getByText('去PK').tap();
  await expect(page.getByText('双人对战')).toBeVisible();
}

async function meet(...players: Page[]) {
  // Everybody is brought to the matching page before anybody starts, so the searches begin close
  // together and find each other.
  for (const page of players) await toMatching(page);
  for (const page of players) await page.getByText('立即PK').tap();
}

/** Gives an answer to the question that shows. */
async function answer(page: Page, answers: Map<string, string>, rightly: boolean) {
  // Read once, without retrying, so the question must already show. Callers wait with `progress`
  // first.
  const right = answers.get((await page.getByTestId('question').textContent()) ?? '');
  if (!right) throw new Error('This question was never asked for');
  const text = page.getByText(right, { exact: true });
  // For a wrong answer the option with the right text is left out and the first of the others is
  // taken. The exact match keeps a text that merely contains the right one from counting as right.
  const option = page.getByTestId('option').filter(rightly ? { has: text } : { hasNot: text });
  await inPlace(option.first());
  await option.first().tap();
  // The pressed option shows that the tap was taken, so a caller may read the score or move the
  // clock next.
  await expect(page.locator('[aria-pressed=true]')).toBeVisible();
}

/** The battle's connection, which a test may break. */
async function lineOf(page: Page) {
  // Returned at once and changed later by the handler below as well as by the test. Until a
  // connection exists, `cut` does nothing.
  const line = { isCut: false, ready: Promise.resolve(), cut: async () => {} };
  await page.routeWebSocket(/\/ws\//, async (socket) => {
    // While the line is cut, each attempt to reconnect is closed as well.
    if (line.isCut) return socket.close();
    // Resolved by default. A test may put a pending promise here to keep a new connection waiting
    // without refusing it.
    await line.ready;
    const server = socket.connectToServer();
    // Set anew for each connection, so it closes the latest one, on both sides.
    line.cut = async () => {
      // The flag comes before the closing, or a quick reconnect could slip through.
      line.isCut = true;
      await Promise.all([socket.close(), server.close()]);
    };
  });
  return line;
}

const progress = (page: Page, text: string) => expect(page.getByText(text, { exact: true })).toBeVisible();
/**
 * The outcome is an image, so it is found by its alternative text.
 */
const result = (page: Page, text: string) => expect(page.getByAltText(text, { exact: true })).toBeVisible();
const scores = async (page: Page) => [
  await page.getByTestId('own-score').textContent(),
  await page.getByTestId('rival-score').textContent(),
];

test('against the robot to the claimed reward, then at once against somebody; leaving asks first and ends the music', async ({
  open,
  page,
  intercept,
  answers,
}) => {
  await page.addInitScript(() => {
    // Remembers each media element that was ever played, since a sound needn't be part of the
    // document and a selector could miss it. The set keeps an element once, however often it
    // plays.
    const sounds = new Set<HTMLMediaElement>();
    const { play } = HTMLMediaElement.prototype;
    // A plain function and not an arrow: `this` has to be the element whose `play` was called.
    HTMLMediaElement.prototype.play = function () {
      sounds.add(this);
      return play.call(this);
    };
    Object.assign(globalThis, { playing: () => [...sounds].filter((one) => !one.paused).length });
  });
  const playing = () => page.evaluate('playing()');
  await intercept('MatchRobotMutation', {
    answer: ({ matchRobot }) => ({ matchRobot: matchRobot && { ...matchRobot, robot_odds: 1 } }),
  });
  // The delay keeps the claim under way for a while. Together with the double tap below it shows
  // that a second claim isn't sent meanwhile.
  const claims = await intercept('GameRewardMutation', { delay: 300 });
  await open({ as: '阿飞' });
  await page.getByTestId('tab-Task').tap();
  await page.getByText('去PK').tap();
  await expect(page.getByText('规则说明')).toBeVisible();
  await page.getByText('知道了').tap();
  await page.getByText('立即PK').tap();
  await progress(page, '1/2');
  await answer(page, answers, true);
  await progress(page, '2/2');
  await answer(page, answers, true);
  await result(page, '胜利');
  // Read from the page and not fixed here. The reward and the new balance are computed from it:
  // with a score of 20, 480 would have to show.
  const score = Number(await page.getByTestId('own-score').textContent());
  await expect(page.getByText('2题')).toBeVisible();
  await page.getByText('领取胜者奖励').dblclick({ force: true });
  await page.getByTestId('ad-close').tap();
  await expect(page.getByText('胜者奖励领取成功')).toBeVisible();
  await expect(page.getByTestId('overlay-pop')).toContainText(`恭喜获得${score}智慧点`);
  await expect(page.getByTestId('overlay-pop')).toContainText(`当前智慧点:${460 + score}`);
  await page.getByText('知道了').tap();
  await expect(page.getByText('已经领取奖励')).toBeVisible();
  expect(claims).toHaveLength(1);

  await page.getByText('继续答题挑战').tap();
  await expect(page.getByText('正在匹配')).toBeVisible();
  await progress(page, '1/2');
  expect(await playing()).toBeGreaterThan(0);
  // Leaving is tried two ways, with the browser's back and with the page's own button. The first
  // is cancelled and the battle stays; the second is confirmed.
  await page.goBack();
  await page.getByText('取消', { exact: true }).tap();
  await expect(page.getByText('离开', { exact: true })).toBeHidden();
  await page.getByTestId('back').filter({ visible: true }).tap();
  await page.getByText('离开', { exact: true }).tap();
  await expect(page.getByText('完成一场答题PK')).toBeVisible();
  // Polled, because the sounds may stop a moment after the page has changed.
  await expect.poll(playing).toBe(0);
});

test('two people see the same fight and the same end, though a connection breaks', async ({
  open,
  page,
  answers,
  allowErrors,
  intercept,
}) => {
  // Triples the test's time limit, since two battles are played in real time.
  test.slow();
  // The browser says so when something is sent just as the connection breaks.
  allowErrors(/WebSocket is already in CLOSING or CLOSED state/);
  const line = await lineOf(page);
  // Two minutes of searching keep the robot away until the two have found each other.
  await intercept('SystemConfigQuery', searching(120_000));
  const one = await open({ as: '阿飞', stored: rulesRead });
  const other = await open({ as: '小编', stored: rulesRead, another: true });
  await meet(one, other);
  // A question stands for eleven seconds, however busy the machine.
  await Promise.all([progress(one, '1/2'), progress(other, '1/2')]);

  // `lineOf` holds the first page's connection alone, so the other player stays connected and sees
  // a rival who has fallen silent.
  await line.cut();
  await Promise.all([answer(one, answers, true), answer(other, answers, false)]);
  const score = (await one.getByTestId('own-score').textContent()) ?? '';
  // The rival's score is 0 at the start, so the check below would pass at once. The second gives a
  // score that got through after all the time to appear.
  await one.waitForTimeout(1000);
  await expect(other.getByTestId('rival-score')).toHaveText('0');
  // From now on a reconnect passes, and the score earned meanwhile has to reach the other player.
  line.isCut = false;
  await expect(other.getByTestId('rival-score')).toHaveText(score);
  await Promise.all([result(one, '胜利'), result(other, '失败')]);
  expect(await scores(one)).toEqual([score, '0']);
  expect(await scores(other)).toEqual(['0', score]);

  // To whoever searches alone for three seconds somebody else may come.
  await Promise.all([one, other].map((page) => page.getByText('继续答题挑战').tap()));
  await Promise.all([progress(one, '2/2'), progress(other, '2/2')]);
  // Neither of them answers in this battle, so both end with the same score.
  await Promise.all([result(one, '平局'), result(other, '平局')]);
});

test('the last answer counts though the connection is down when the battle ends', async ({
  open,
  page,
  answers,
  allowErrors,
  intercept,
}) => {
  test.slow();
  allowErrors(/WebSocket is already in CLOSING or CLOSED state/);
  const line = await lineOf(page);
  await intercept('SystemConfigQuery', searching(120_000));
  const one = await open({ as: '阿飞', stored: rulesRead });
  const other = await open({ as: '小编', stored: rulesRead, another: true });
  for (const { clock } of [one, other]) await clock.install();
  await meet(one, other);
  for (const page of [one, other]) {
    await progress(page, '2/2');
    await inPlace(page.getByTestId('option').first());
    // The target lies a second ahead of the page's own time, because the clock can't be paused at
    // a moment already past. With both clocks stopped, the question can't run out while the
    // connection is being cut.
    await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  }
  await line.cut();
  await answer(one, answers, true);
  const score = (await one.getByTestId('own-score').textContent()) ?? '';
  line.isCut = false;
  let mend = () => {};
  // The line is open again but kept waiting. This has to be set before the clock moves on and the
  // page reconnects.
  line.ready = new Promise((done) => {
    mend = done;
  });
  // Twelve seconds outlast the eleven of a question, so the battle ends for this player while his
  // last score is still unsent. The other clock stands still, which leaves that page in the battle
  // to receive it.
  await one.clock.fastForward(12_000);
  await expect(one.getByText('正在结算')).toBeVisible();
  mend();
  await expect(other.getByTestId('rival-score')).toHaveText(score);
  // Lets both pages run to their end. The winner depends on the late answer having counted on both
  // sides.
  for (const { clock } of [one, other]) await clock.resume();
  await Promise.all([result(one, '胜利'), result(other, '失败')]);
});

test('who leaves has lost and waits; the other one has won at once', async ({ open, intercept }) => {
  await intercept('SystemConfigQuery', searching(120_000));
  const one = await open({ as: '阿飞', stored: rulesRead });
  const other = await open({ as: '小编', stored: rulesRead, another: true });
  await meet(one, other);
  for (const page of [one, other]) await progress(page, '1/2');
  // He is only asked, and doesn't confirm. The question must still be open when the other one
  // leaves, for the last line to mean something.
  await one.goBack();
  await expect(one.getByText('退出将视为放弃比赛，是否离开？')).toBeVisible();
  await other.goBack();
  await other.getByText('离开', { exact: true }).tap();
  await toMatching(other);
  await expect(other.getByText('上一场游戏未结束')).toBeVisible();
  // Accepts 00:00 to 00:19, so the exact second doesn't matter.
  await expect(other.getByRole('timer')).toHaveText(/^00:[01]\d$/);

  await result(one, '胜利');
  await expect(one.getByText('(中途离开)')).toBeVisible();
  // What he was asked goes with the battle.
  await expect(one.getByText('退出将视为放弃比赛，是否离开？')).toBeHidden();
});

test('questions that fail to load say so and come on another try; a hidden page catches up', async ({
  open,
  page,
  intercept,
}) => {
  await page.clock.install();
  // Read at each request, so the questions fail until the test changes it.
  let fails = true;
  await intercept('GameQuestionsQuery', { when: () => fails, error: '系统繁忙，请稍后再试' });
  await open({ as: '阿飞', stored: rulesRead });
  await toMatching(page);
  await page.getByText('立即PK').tap();
  await expect(page.getByText('系统繁忙，请稍后再试')).toBeVisible();
  fails = false;
  await page.getByText('重新加载').tap();
  await progress(page, '1/2');
  // More than the eleven seconds a question stands, so the second one comes without an answer to
  // the first.
  await page.clock.fastForward(12_000);
  await progress(page, '2/2');
  // The end takes the place of the battle, whatever lies over it.
  await openRoute(page, 'OfficialNotice');
  await expect(page.getByText('官方公告')).toBeVisible();
  // Runs past the second question and the end of the battle while another page lies on top.
  await page.clock.fastForward(30_000);
  await page.goBack();
  await expect(page.getByText('对战结束')).toBeVisible();
  await page.getByTestId('back').filter({ visible: true }).tap();
  await expect(page.getByText('去PK')).toBeVisible();
});

test('without a robot the search ends with a message and can begin again', async ({
  open,
  page,
  intercept,
}) => {
  let fails = true;
  await intercept('MatchRobotMutation', { when: () => fails, error: '对手都在忙' });
  // A search of a second and a half ends soon at the robot, whose refusal then brings the message.
  await intercept('SystemConfigQuery', searching(1500));
  await open({ as: '阿飞', stored: rulesRead });
  await toMatching(page);
  await page.getByText('立即PK').tap();
  await expect(page.getByText('对手都在忙')).toBeVisible();
  fails = false;
  await page.getByText('立即PK').tap();
  await progress(page, '1/2');
});

test('a battle without a real-time connection pays, once, though the answer gets lost', async ({
  open,
  page,
  server,
  intercept,
  answers,
  allowErrors,
}) => {
  await page.clock.install();
  allowErrors(/WebSocket/);
  // Each connection is closed as soon as it opens, so the battle has to run without the rival's
  // news.
  await page.routeWebSocket(/\/ws\//, (socket) => socket.close());
  let isFirst = true;
  // The first claim is carried out by the server but its answer is lost; later ones are answered.
  await intercept('GameRewardMutation', { when: () => isFirst, lost: true });
  await open({ as: '阿飞', stored: rulesRead });
  await toMatching(page);
  await page.getByText('立即PK').tap();
  await page.clock.fastForward(7000);
  await progress(page, '1/2');
  await answer(page, answers, true);
  await page.clock.fastForward(12_000);
  await progress(page, '2/2');
  await answer(page, answers, true);
  await page.clock.fastForward(12_000);
  await server.later(1);

  // The two dots take any two characters, so the button is found whatever the outcome is called.
  const claim = page.getByText(/^领取..奖励$/);
  await claim.tap({ force: true });
  await page.getByTestId('ad-close').tap();
  await expect(page.getByText('网络走丢了，请检查网络是否连接')).toBeVisible();
  isFirst = false;
  // The first video has to be gone, or the last check for `ad-close` could meet its remains
  // instead of a new one.
  await expect(page.getByTestId('ad-close')).toBeHidden();
  await claim.tap({ force: true });
  await expect(page.getByText('奖励可能已经到账，请查看智慧点')).toBeVisible();
  await expect(page.getByText('已经领取奖励')).toBeVisible();
  await expect(page.getByTestId('ad-close')).toBeHidden();
  const { me } = await server.send('MeMetaQuery', {}, '阿飞');
  // The server has heard no score.
  expect(me?.gold).toBe(460 + 10);
});

test('a battle goes on when its session ends; the reward then waits for a sign-in, not for a video', async ({
  open,
  page,
  server,
  answers,
}) => {
  await page.clock.install();
  await open({ as: '阿飞', stored: rulesRead });
  await toMatching(page);
  await page.getByText('立即PK').tap();
  await page.clock.fastForward(7000);
  await progress(page, '1/2');
  const passwords = { old_password: '123456', new_password: '654321' };
  // Sent past the page, straight to the server: the page keeps the session it had and doesn't know
  // that it has ended.
  await server.send('UpdateUserPasswordMutation', passwords, '阿飞');
  // Makes the app behave as if somebody came back to it, which brings the message about the
  // expired session while the battle is still running.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByText('您的身份信息已过期,请重新登录')).toBeVisible();
  await answer(page, answers, true);
  await page.clock.fastForward(12_000);
  await progress(page, '2/2');
  await page.clock.fastForward(12_000);
  await page.getByText(/^领取..奖励$/).tap({ force: true });
  // A video shown now would be watched for nothing, since the claim can't go through without a
  // session.
  await expect(page.getByTestId('ad-close')).toBeHidden();
  await signIn(page, '阿飞', '654321');
  await expect(page.getByText('登录成功')).toBeVisible();
  // The offer must survive the sign-in, so that the reward can still be claimed.
  await expect(page.getByText(/^领取..奖励$/)).toBeVisible();
});
