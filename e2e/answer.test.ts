/*
 * Plays questions on the answering page and compares what shows with what was sent to the server.
 * Many tests call `asked` with batches of question ids, which opens the page with these questions
 * in this order; `answer` taps letters and returns the result text, and `next` leads on. Tests
 * about the batches themselves, the review tab, video or the card on Home open the app on their
 * own. `intercept` returns an array that grows as requests go out, so it has to be set up before
 * the action it watches.
 */
import { answer, expect, next, openCategory, test } from './answering';

test('a right answer pays everywhere, a wrong one explains', async ({ asked, intercept }) => {
  const sent = await intercept('QuestionAnswerMutation');
  // One batch: question 4, right with C, then question 1, right with A.
  const page = await asked([[4, 1]]);
  // The filter leaves out bars that are in the document but hidden, which would make the locator
  // ambiguous. The balance goes from 6000 to 6012 with the right answer and must still be 6012
  // after the wrong one.
  await expect(page.getByTestId('points-bar').filter({ visible: true })).toContainText('智慧点 6000');
  await expect(page.getByTestId('answer-panel')).toBeHidden();

  expect(await answer(page, 'C')).toBe('恭喜你，答对啦！智慧点+12');
  await expect(page.getByTestId('option-C-right')).toBeVisible();
  await expect(page.getByTestId('points-bar').filter({ visible: true })).toContainText('智慧点 6012');
  await expect(page.getByTestId('answer-panel')).toContainText('正确答案：C作答人数 842  答对率 88.0%');
  expect(sent).toEqual([{ id: 4, answer: 'C', time: expect.any(Number) }]);
  // Checks for a whole number. A missing time fails as well: `Math.floor(0.5)` is 0, which isn't
  // undefined.
  expect(sent[0].time).toBe(Math.floor(sent[0].time ?? 0.5));

  await next(page);
  await expect(page.getByText('世界上海拔最高的山峰是哪一座？')).toBeVisible();
  expect(await answer(page, 'B')).toBe('很可惜答错了');
  await expect(page.getByTestId('option-B-wrong')).toBeVisible();
  await expect(page.getByTestId('option-A-right')).toBeVisible();
  await page.getByLabel('查看解析').tap();
  await expect(page.getByText('解析：')).toBeVisible();
  await expect(page.getByTestId('points-bar').filter({ visible: true })).toContainText('智慧点 6012');
});

test('several right letters are sent in their order, whatever the order of the taps', async ({
  asked,
  intercept,
}) => {
  const sent = await intercept('QuestionAnswerMutation');
  const page = await asked([[13, 13]]);
  // D is tapped, then A, and the next line takes A off again. With D still chosen, C and A
  // complete the answer, which must go out as ACD although the taps came as D, C, A. In the second
  // question BAC becomes ABC.
  for (const letter of 'DA') await page.getByTestId(`option-${letter}-open`).tap();
  await page.getByTestId('option-A-chosen').tap();
  expect(await answer(page, 'CA')).toContain('恭喜你');
  await next(page);
  await answer(page, 'BAC');
  expect(sent.map((variables) => variables.answer)).toEqual(['ACD', 'ABC']);
});

test('a refused answer says why, and the balance is read all the same', async ({ asked, intercept }) => {
  const reads = await intercept('MeMetaQuery');
  await intercept('QuestionAnswerMutation', { error: '题目已下架' });
  const page = await asked([[4]]);
  await expect(page.getByTestId('points-bar').filter({ visible: true })).toBeVisible();
  // Tapped directly and not through `answer`, which would wait for a result text to appear and go.
  await page.getByTestId('option-C-open').tap();
  await expect(page.getByText('题目已下架')).toBeVisible();
  // Reads without `refetch` are left aside. Exactly one with it must follow the refused answer.
  await expect.poll(() => reads.filter(({ refetch }) => refetch).length).toBe(1);
});

test('without a tap nothing is sent; a double tap leads one question on', async ({
  asked,
  page,
  intercept,
}) => {
  // Has to come before `asked` opens the page, or the page's timers would run on the real clock.
  await page.clock.install();
  const sent = await intercept('QuestionAnswerMutation');
  await asked([[4, 1, 13]]);
  await expect(page.getByText('国际通用的求救信号')).toBeVisible();
  await page.clock.fastForward(600);
  const button = page.getByTestId('next-question');
  await button.evaluate((it: HTMLElement) => {
    // Two clicks in one go must lead from question 4 to question 1. Question 13 stands behind it
    // in the batch so that a step too many would show.
    it.click();
    it.click();
  });
  await expect(page.getByText('世界上海拔最高的山峰')).toBeVisible();
  // Lets another 3.2 seconds pass, so that a second step that comes late would be seen too, as
  // would an answer sent without a tap.
  await page.clock.fastForward(3200);
  await expect(page.getByText('世界上海拔最高的山峰')).toBeVisible();
  expect(sent).toEqual([]);
});

test('stars go out with the next question, likes at once and back when they fail', async ({
  asked,
  intercept,
}) => {
  const scores = await intercept('questionScoreMutation');
  const likes = await intercept('toggleLikeMutation');
  const page = await asked([[4, 1]]);
  await answer(page, 'C');
  await page.getByLabel('3星').tap();
  // The second choice replaces the first. Nothing is sent until `next`, and then just FIVE for
  // question 4.
  await page.getByLabel('5星').tap();
  // `asked` starts each question with one like, not his own. The first tap makes it 2, the second
  // takes it back to 1, and both go to the server, hence two requests.
  await page.getByText('点赞 1').tap();
  await page.getByText('点赞 2').tap();
  await expect(page.getByText('点赞 1')).toBeVisible();
  expect(scores).toEqual([]);
  await next(page);
  await expect.poll(() => scores).toEqual([{ question_id: 4, score: 'FIVE' }]);
  expect(likes.length).toBe(2);

  await intercept('toggleLikeMutation', { error: '不行' });
  await expect(page.getByText('世界上海拔最高的山峰')).toBeVisible();
  await page.getByText('点赞 1').tap();
  await expect(page.getByText('点赞失败')).toBeVisible();
  // Checked after the failure message, so this is the count put back and not the one from before
  // the tap.
  await expect(page.getByText('点赞 1')).toBeVisible();
});

test('comments open after the answer, and count', async ({ asked }) => {
  const page = await asked([[1]]);
  // The locator goes by the accessible name with its count, so it stops matching once a comment is
  // added. The last line therefore looks for 26 afresh.
  const tool = page.getByRole('button', { name: '评论 25' });
  await tool.tap();
  await expect(page.getByText('答完此题再评论哦')).toBeVisible();
  await answer(page, 'A');
  await tool.tap();
  // An element counts as visible even when it is scrolled out of sight; this asks that the page
  // has really moved to the comments.
  await expect(page.getByText('热门评论')).toBeInViewport();
  await page.getByText('请开始你的表演...').tap();
  await page.getByPlaceholder('写评论...').fill('原来是这样');
  await page.getByLabel('发送').tap();
  await expect(page.getByText('评论成功')).toBeVisible();
  // Searched inside the list, because the same words might still stand in the input field.
  await expect(page.getByTestId('comments').getByText('原来是这样')).toBeVisible();
  await expect(page.getByRole('button', { name: '评论 26' })).toBeVisible();
});

test('a correction is sent once, and can be sent again after a failure', async ({
  asked,
  page,
  intercept,
  allowErrors,
}) => {
  // A request that fails offline makes the browser log this message, so it is announced before
  // anything can go wrong.
  allowErrors(/ERR_INTERNET_DISCONNECTED/);
  await page.clock.install();
  await asked([[4]]);
  await answer(page, 'C');
  await page.getByText('对题目不满意？').tap();
  await page.getByText('提交', { exact: true }).tap();
  await expect(page.getByText('您还没有选择问题类型哦～')).toBeVisible();
  await page.getByText('答案错误').tap();
  await intercept('ReportMutation', { offline: true });
  await page.getByText('提交', { exact: true }).tap();
  await expect(page.getByText('网络走丢了，请检查网络是否连接')).toBeVisible();
  // `unroute` removes handlers whose pattern equals this one; it doesn't test URLs. The expression
  // must therefore stay the same as the one the interception was registered with.
  await page.context().unroute(/\/gql\?/);
  // A new array, begun after the failure, so the final check counts just what is sent from here
  // on.
  const sent = await intercept('ReportMutation');
  const submit = page.getByText('提交', { exact: true });
  // A trial run makes all the checks of a tap without tapping. It waits until the dialog stands
  // still, so the coordinates measured next hold.
  await submit.tap({ trial: true });
  // These are the coordinates of the top left corner. They are kept because both taps have to hit
  // the same spot, even when the button is on its way out.
  const { x = 0, y = 0 } = (await submit.boundingBox()) ?? {};
  // Stops the page's clock ten seconds ahead, so timers can't finish closing the dialog between
  // the two taps.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 10_000));
  // A tap at coordinates waits for nothing, unlike one on a locator, which would wait for the
  // button to be ready.
  await page.touchscreen.tap(x, y);
  await expect(page.getByText('感谢反馈，我们会尽快处理～')).toBeVisible();
  // The second tap of a double one finds the dialog closing.
  await page.touchscreen.tap(x, y);
  await page.clock.resume();
  await expect(submit).toBeHidden();
  expect(sent).toEqual([{ reportable_id: 4, reportable_type: 'QUESTION', reason: '答案错误' }]);
});

test('favorite, link and share belong to the question in view', async ({ asked, intercept, context }) => {
  // Without the permission to read, `readText` below would be rejected.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const favorites = await intercept('ToggleFavoriteMutation');
  const reports = await intercept('ShareTaskMutation');
  const page = await asked([[4, 1]]);
  await answer(page, 'C');
  await next(page);
  await expect(page.getByText('世界上海拔最高的山峰')).toBeVisible();
  await page.getByLabel('收藏', { exact: true }).tap();
  await expect(page.getByText('收藏成功')).toBeVisible();
  // The id is 1, that of the second question. An action still tied to the question before would
  // send 4.
  expect(favorites).toEqual([{ id: 1, type: 'QUESTION' }]);

  await page.getByLabel('更多操作').tap();
  await page.getByLabel('复制链接').tap();
  await expect(page.getByText('复制成功')).toBeVisible();
  const link = await page.evaluate(() => navigator.clipboard.readText());
  expect(link).toMatch(/\/question\/1\?user_id=\d+$/);

  // The menu has to be gone before it is opened again, or the next tap would meet the closing one.
  await expect(page.getByLabel('复制链接')).toHaveCount(0);
  await page.getByLabel('更多操作').tap();
  await page.getByLabel('微信', { exact: true }).tap();
  await expect(page.getByText('未安装微信或当前微信版本较低')).toBeVisible();
  // WeChat isn't there, so nothing was shared and no share may be reported.
  expect(reports).toEqual([]);
});

test('after the last question of a batch the next batch follows, until there is none', async ({ asked }) => {
  // Two batches of one question each. The third request finds the queue in `asked` empty and gets
  // an empty list, which brings the closing message.
  const page = await asked([[4], [1]]);
  await answer(page, 'C');
  await next(page);
  await expect(page.getByText('世界上海拔最高的山峰')).toBeVisible();
  await answer(page, 'A');
  await next(page);
  await expect(page.getByText('暂时没有题目了，试试去出题吧！')).toBeVisible();
});

test('behind a batch of nothing but questions under review others are asked for', async ({
  open,
  intercept,
}) => {
  // Counts the answers given. In the first, each question gets status 0; from the second on they
  // pass unchanged, so an open option proves that the page asked again by itself.
  let batches = 0;
  await intercept('QuestionListQuery', {
    answer: ({ questions }) => {
      batches += 1;
      return { questions: questions?.map((it) => (batches === 1 ? { ...it, status: 0 } : it)) ?? null };
    },
  });
  const page = await open({ as: '小明' });
  await openCategory(page, { id: 1, name: '知识答题' });
  await expect(page.getByTestId('option-A-open')).toBeVisible();
});

test('a batch that fails can be asked for again', async ({ open, intercept, allowErrors }) => {
  allowErrors(/ERR_INTERNET_DISCONNECTED/);
  await intercept('QuestionListQuery', { offline: true });
  const page = await open({ as: '小明' });
  await openCategory(page, { id: 1, name: '知识答题' });
  await expect(page.getByText('网络走丢了，请检查网络是否连接')).toBeVisible();
  // Lifts the interception, so the same request reaches the server when the reload is tapped.
  await page.context().unroute(/\/gql\?/);
  await page.getByText('重新加载').tap();
  await expect(page.getByTestId('option-A-open')).toBeVisible();
});

test('energy that runs out is told once', async ({ asked }) => {
  // This user's first right answer uses up what he has. The notice comes then, and the second
  // right answer reads without the "智慧点+" part because it pays nothing.
  const page = await asked([[4, 1, 13]], { as: '阿飞' });
  await answer(page, 'C');
  await expect(page.getByText('答题将不再奖励智慧点')).toBeVisible();
  // Several elements may carry this label; the last in the document is taken.
  await page.getByLabel('关闭').last().tap();
  await next(page);
  expect(await answer(page, 'A')).toBe('恭喜你，答对啦！');
  await expect(page.getByText('答题将不再奖励智慧点')).toBeHidden();
});

test('a category with review has two tabs, and asks for the standing at each visit', async ({
  open,
  intercept,
}) => {
  const standings = await intercept('CategoryQuery');
  const page = await open({ as: '小明' });
  await openCategory(page, { id: 1, name: '知识答题', can_audit: true });
  await expect(page.getByTestId('option-A-open')).toBeVisible();
  await page.getByRole('tab', { name: '审题' }).tap();
  // The first request belongs to opening the category, the second to the visit to the review tab.
  await expect.poll(() => standings.length).toBe(2);
  await expect(page.getByLabel('更多操作')).toBeHidden();
  await page.getByRole('tab', { name: '答题' }).tap();
  await expect(page.getByLabel('更多操作')).toBeVisible();
});

test('a question’s video plays, pauses and starts again', async ({ open, intercept }) => {
  // Keeps just the questions that have a video and no image from what the server sends, so the
  // first one shown has a player.
  await intercept('QuestionListQuery', {
    answer: ({ questions }) => ({
      questions: questions?.filter(({ video, image }) => video && !image) ?? null,
    }),
  });
  const page = await open({ as: '小明' });
  await openCategory(page, { id: 25, name: '视频答题' });
  const video = page.locator('video');
  const time = () => video.evaluate((it: HTMLVideoElement) => it.currentTime);
  await expect.poll(time).toBeGreaterThan(0);
  // Tapped near the corner, so the tap goes to the player itself and not to a control in its
  // middle; the pause button is looked for afterwards.
  await page.getByTestId('video-player').tap({ position: { x: 20, y: 20 } });
  await page.getByLabel('暂停').tap();
  await expect.poll(() => video.evaluate((it: HTMLVideoElement) => it.paused)).toBe(true);
  await page.getByLabel('播放', { exact: true }).tap();
  // Jumps to 0.2 seconds before the end instead of waiting the clip out. The check below needs a
  // clip longer than three seconds, or its end would pass for a new start.
  await video.evaluate((it: HTMLVideoElement) => {
    it.currentTime = it.duration - 0.2;
  });
  await page.getByText('重播').tap();
  await expect.poll(time).toBeLessThan(3);
});

test('the card on Home asks questions from everywhere', async ({ open, intercept }) => {
  // Leaves just the questions with one right letter, so a single tap on A completes the answer.
  // Whether A is right doesn't matter, since the panel opens either way.
  const batches = await intercept('RandomQuestionQuery', {
    answer: ({ randomQuestion }) => ({
      randomQuestion: randomQuestion?.filter(({ answer }) => answer?.length === 1) ?? null,
    }),
  });
  const page = await open({ as: '新手' });
  await page.getByTestId('random-questions').tap();
  await expect(page.getByText('推荐题目')).toBeVisible();
  await page.getByTestId('option-A-open').tap();
  await expect(page.getByTestId('answer-panel')).toBeVisible();
  await expect(page.getByLabel('更多操作')).toBeVisible();
  expect(batches.length).toBe(1);
});
