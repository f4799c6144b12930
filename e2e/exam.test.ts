/*
 * Takes exams in the app: answering, leaving, handing in, looking through, claiming the reward,
 * and recovering from failures. The exam fixture puts together a fixed set of five questions from
 * real ones, serves it in place of the back end's list, and hands the right letters to the test.
 * The other tests open the exam themselves, as they need a failing list or a video in it. Pages
 * are addressed by their order, counted from 1, and an option's test id also carries its state.
 */
import type { Page } from '@playwright/test';
import { test as base, expect, inPlace, openRoute } from './harness';

type Fixtures = {
  /** Opens an exam of five questions: the fourth is under review, the fifth has two answers. Tells the right letters. */
  exam: (start?: { as: '小明' | '新手' }) => Promise<{ page: Page; answers: string[] }>;
};

const category = { id: 302, name: '语文水平测试' };

const test = base.extend<Fixtures>({
  exam: async ({ open, page, server, intercept }, use) =>
    use(async (start = { as: '小明' }) => {
      const { questions } = await server.send('QuestionListQuery', { category_id: category.id, limit: 100 });
      // answer is a string of letters, so its length is the number of right options: "B" gives 1,
      // "AC" gives 2.
      const withAnswers = (count: number) =>
        (questions ?? []).filter(({ answer }) => answer?.length === count);
      const [first, second, third, fourth] = withAnswers(1);
      // Status 0 puts the fourth question under review, so it is voted on and not answered.
      const set = [first, second, third, { ...fourth, status: 0 }, ...withAnswers(2).slice(0, 1)];
      // server.send doesn't run through the page, so this changes the list for the app alone.
      await intercept('QuestionListQuery', { answer: () => ({ questions: set }) });
      // Has to come before the app starts, so that its timers run on the clock that the tests
      // control.
      await page.clock.install();
      await open(start);
      await openExam(page);
      return { page, answers: set.map(({ answer }) => answer ?? '') };
    }),
});

async function openExam(page: Page) {
  await openRoute(page, 'Exam', { category });
}

const option = (page: Page, order: number, letter: string, state = 'open') =>
  page.getByTestId(`exam-page-${order}`).getByTestId(`option-${letter}-${state}`);
/**
 * Nearly the whole page must be visible, so one that is still sliding doesn't count; the last
 * hundredth allows for rounding.
 */
const inView = (page: Page, order: number) =>
  expect(page.getByTestId(`exam-page-${order}`)).toBeInViewport({ ratio: 0.99 });

async function goTo(page: Page, order: number) {
  await page.getByLabel('答题卡', { exact: true }).tap();
  await page.getByLabel(`第${order}题`).tap();
  // Waits until the card is gone, as it would otherwise catch the next tap.
  await expect(page.getByTestId('answer-card')).toHaveCount(0);
}

test('an exam is answered, left halfway, handed in with a gap, looked through and paid once', async ({
  exam,
  intercept,
}) => {
  const sent = await intercept('TestAnswersMutation');
  const claims = await intercept('TestAnswerRewardMutation');
  const { page, answers } = await exam();
  // The third and fourth are passed over: one is left out on purpose, the other can't be answered.
  const [first, second, , , fifth] = answers;

  // A double tap chooses, and doesn't take back.
  const box = await option(page, 1, first).boundingBox();
  await inPlace(option(page, 1, first));
  // Makes all the checks of a tap without tapping, so that little is left to wait for between the
  // two real taps.
  await option(page, 1, first).tap({ trial: true });
  // Stops the page's clock a little ahead of now. No timer can turn the page between the two taps,
  // so both land on the first question.
  await page.clock.pauseAt(Date.now() + 10_000);
  await option(page, 1, first).tap();
  await page.touchscreen.tap((box?.x ?? 0) + 100, (box?.y ?? 0) + 20);
  await page.clock.resume();
  await inView(page, 2);
  await inPlace(option(page, 2, second));
  await option(page, 2, second).tap();
  await inView(page, 3);

  await page.getByTestId('back').last().tap();
  // 2 of 5 questions are answered, which is 40.00%.
  await expect(page.getByTestId('leave-exam')).toContainText('你已经完成2道题了，完成了40.00%');
  await page.getByText('继续考试', { exact: true }).tap();

  // Jumps over the third question, which makes the gap in what is handed in.
  await goTo(page, 4);
  await inView(page, 4);
  // A phone that unfolds, and is folded again.
  for (const width of [430, 375]) {
    await page.setViewportSize({ width, height: 812 });
    // The layout follows the window with a delay, so the page's new width is awaited before its
    // place is checked. At 375 wide the fourth page begins at 3 × 375 = 1125, at 430 at 1290, so
    // an old offset would no longer fit.
    await expect.poll(async () => (await page.getByTestId('exam-page-4').boundingBox())?.width).toBe(width);
    await inView(page, 4);
  }
  // A question under review offers no option to choose.
  await expect(page.getByTestId('exam-page-4').locator('[data-testid$=-open]')).toHaveCount(0);
  const votes = await intercept('AuditMutation', { error: '系统繁忙，请稍后再试' });
  await page.getByText('赞成').tap();
  await expect(page.getByText('系统繁忙，请稍后再试')).toBeVisible();
  await expect(page.getByText('感谢您的审题意见')).toHaveCount(0);
  // intercept notes the variables before it answers, so the vote is listed although it was
  // refused.
  expect(votes).toEqual([{ question_id: expect.any(Number), status: true }]);
  await goTo(page, 5);
  // The last question leads on to the answer card, once both letters are chosen.
  await inPlace(option(page, 5, fifth[0]));
  await option(page, 5, fifth[0]).tap();
  // Lets the time pass in which a finished question would lead on; one letter of two must not do
  // so.
  await page.clock.fastForward(600);
  await expect(page.getByTestId('answer-card')).toHaveCount(0);
  await option(page, 5, fifth[1]).tap();
  await page.getByText('提交答案').tap();

  // Questions 1, 2 and 5 are right; the gap and the one under review don't count as such.
  await expect(page.getByTestId('exam-score')).toContainText('3正确（共5题）');
  await expect(page.getByText('考试结果：通过')).toBeVisible();
  expect(sent.length).toBe(1);
  // Questions without an answer are sent too, as the word null in a string, so that the list keeps
  // all five places.
  expect(sent[0].answers.map(({ answer }) => answer)).toEqual([first, second, 'null', 'null', fifth]);

  // Looking through sends nothing, and comments belong to the question in view.
  await page.getByLabel('第5题').tap();
  await inView(page, 5);
  await expect(option(page, 5, fifth[0], 'right')).toBeVisible();
  await page.getByLabel('答题卡', { exact: true }).tap();
  // Handing in again from the card while looking through must not send the answers anew; the count
  // is checked again below.
  await page.getByText('提交答案').tap();

  await page.getByRole('button', { name: '领奖励' }).tap();
  await expect(page.getByText('恭喜获得')).toBeVisible();
  await page.getByText('知道了').tap();
  await expect(page.getByText('继续答题')).toBeVisible();
  expect(sent.length).toBe(1);
  expect(claims.map(({ isWatchedAd }) => isWatchedAd)).toEqual([false]);
});

test('what fails can be tried again: the questions, and the claim', async ({
  open,
  intercept,
  allowErrors,
}) => {
  // intercept itself only allows errors that begin with "Failed to load resource". This allows
  // those too that name the lost connection elsewhere in their text.
  allowErrors(/ERR_INTERNET_DISCONNECTED/);
  await intercept('QuestionListQuery', { offline: true });
  const page = await open({ as: '新手' });
  await openExam(page);
  await expect(page.getByText('网络走丢了，请检查网络是否连接')).toBeVisible();
  // Takes away every intercept at once. Playwright finds routes by their pattern, so this must be
  // the same expression that intercept uses.
  await page.context().unroute(/\/gql\?/);
  await page.getByText('重新加载').tap();
  await inView(page, 1);

  await page.getByLabel('答题卡', { exact: true }).tap();
  // Nothing has been answered, so the exam is failed and leads to the consolation reward.
  await page.getByText('提交答案').tap();
  await expect(page.getByText('未及格，领安慰奖励')).toBeVisible();
  await intercept('TestAnswerRewardMutation', { error: '系统繁忙，请稍后再试' });
  await page.getByText('领安慰奖励', { exact: true }).tap();
  await page.getByTestId('ad-finish').tap();
  await expect(page.getByText('系统繁忙，请稍后再试')).toBeVisible();
  await expect(page.getByText('继续答题')).toBeVisible();
  await page.context().unroute(/\/gql\?/);
  // The video has been watched.
  await intercept('TestAnswerRewardMutation', { lost: true });
  // No ad has to be finished this time: the one watched before the refused claim still counts.
  await page.getByText('领安慰奖励', { exact: true }).tap();
  await expect(page.getByText('网络走丢了，请检查网络是否连接')).toBeVisible();
  await page.context().unroute(/\/gql\?/);
  // The server has paid.
  const claim = page.getByRole('button', { name: '领安慰奖励' });
  await claim.tap();
  await expect(page.getByText('奖励可能已经到账，请查看智慧点')).toBeVisible();
  // The server acted on the lost claim, so the app can't tell for sure and closes the button
  // rather than claim once more.
  await expect(claim).toBeDisabled();
});

test('a video that turns the phone leaves the exam at its page', async ({
  open,
  page,
  server,
  intercept,
}) => {
  const fetch = async (category_id: number, limit: number) =>
    (await server.send('QuestionListQuery', { category_id, limit })).questions ?? [];
  // The last question comes from another category and brings the video, so it lies on page 20, far
  // from the start.
  const questions = [...(await fetch(category.id, 19)), ...(await fetch(25, 1))];
  await intercept('QuestionListQuery', { answer: () => ({ questions }) });
  await open({ as: '新手' });
  await openExam(page);
  await goTo(page, 20);
  const video = page.locator('video');
  // Time that moves on shows that the video really plays, not just that it is there.
  await expect.poll(() => video.evaluate((it: HTMLVideoElement) => it.currentTime)).toBeGreaterThan(0);
  await page.getByTestId('video-player').tap({ position: { x: 20, y: 20 } });
  await page.getByLabel('全屏').tap();
  // As on phones, the app is as wide as the window, and pages stay where they are.
  const content =
    '* { scroll-snap-type: none !important } #root { width: auto !important; flex: 1 !important }';
  await page.addStyleTag({ content });
  // A browser window doesn't turn by itself, so the test swaps width and height in its place, and
  // swaps them back below.
  await page.setViewportSize({ width: 812, height: 375 });
  await expect.poll(async () => (await video.boundingBox())?.width).toBe(812);
  await page.getByLabel('返回').last().tap();
  await page.setViewportSize({ width: 375, height: 812 });
  await inView(page, 20);
});
