/*
 * Drives the feedback screens in a browser: writing a feedback, finding it again, commenting in
 * its thread, and keeping unsent text through a new sign-in. The intercepts a test relies on from
 * the start are set before `open`, so the app's first requests already meet them. The arrays that
 * `intercept` returns are compared with what the app should have sent. Where a line fails only for
 * a while, the test flips a local variable that a `when` callback reads, so one intercept behaves
 * differently from one step to the next.
 */
import type { Locator } from '@playwright/test';
import { expect, openRoute, signIn, test } from './harness';

test('a feedback is written, shows as a thread, and is found among one’s own', async ({
  open,
  intercept,
  hold,
}) => {
  const sent = await intercept('CreateFeedbackMutation');
  // Keeps the answer back until `release()`, so the second press below happens while the first
  // request is still pending.
  const release = await hold('CreateFeedbackMutation');
  const page = await open({ as: '小明' });
  await page.getByTestId('tab-Profile').tap();
  await page.getByText('反馈与帮助').tap();
  await page.getByText('提交反馈').tap();
  await page.getByPlaceholder(/请写下您问题/).fill('希望多一些数学题');
  const submit = page.getByRole('button', { name: '提交', exact: true, includeHidden: true });
  // Pressed before a type is chosen: only the hint may appear. The comparison of `sent` at the end
  // also proves that this press sent nothing.
  await submit.tap();
  await expect(page.getByText('请选择反馈类型')).toBeVisible();
  await page.getByRole('radio', { name: '功能建议' }).tap();
  await submit.tap();
  // `force` skips Playwright's wait for an enabled, uncovered button, which could otherwise last
  // as long as the request is held.
  await submit.tap({ force: true });
  release();
  await expect(page.getByText('反馈详情')).toBeVisible();
  await expect(page.getByText('希望多一些数学题')).toBeVisible();
  // Three presses, one request: the first lacked a type and the third came while the second was
  // pending.
  expect(sent).toEqual([{ content: '希望多一些数学题', images: [], feedback_type_id: 1 }]);
  await page.goBack();
  await page.getByText('我的反馈').tap();
  await expect(page.getByText('希望多一些数学题')).toBeVisible();
});

test('without a user there is no feedback of one’s own', async ({ open }) => {
  const page = await open();
  await openRoute(page, 'MyFeedbacks');
  await expect(page.getByText('这里什么都没有哦~')).toBeVisible();
});

test('a picture whose size the server leaves out shows among one’s feedbacks', async ({
  open,
  intercept,
}) => {
  await intercept('FeedbacksQuery', {
    // The replacer visits nested keys at any depth, so the answer's shape needn't be known here:
    // `{"width": 640}` becomes `{"width": null}`, and other values pass unchanged.
    answer: (data) =>
      JSON.parse(JSON.stringify(data, (key, value) => (/^(width|height)$/.test(key) ? null : value))),
  });
  const page = await open({ as: '小明' });
  await openRoute(page, 'MyFeedbacks');
  const picture = page.locator('img[src$="flag-netherlands.png"]');
  // `boundingBox()` is null until the picture is visible, hence the polling. A width above 50
  // shows that the missing size didn't make the picture collapse.
  await expect.poll(async () => (await picture.boundingBox())?.width).toBeGreaterThan(50);
});

test('a feedback opens from its author’s name too; in its thread pictures quote, and avatars lead to people', async ({
  open,
}) => {
  const page = await open({ as: '小明' });
  await openRoute(page, 'MyFeedbacks');
  await page.getByText('小明').filter({ visible: true }).first().tap();
  await expect(page.getByText('评论 13')).toBeVisible();

  // The position counts from the corner of the text element. 80 pixels down may lie outside that
  // element, so `force` is needed to skip the check that the tap really hits it.
  const belowText = { position: { x: 50, y: 80 }, force: true };
  await page.getByText(/附上我家孩子喜欢的题/).tap(belowText);
  const input = page.getByTestId('feedback-input');
  await expect(input.getByText('引用 #10 果果妈妈的评论')).toBeVisible();
  await expect(input.getByRole('textbox')).toBeFocused();
  // Clicks a point of the page rather than an element, to leave the input before the avatar is
  // tapped. It depends on the layout near the top.
  await page.mouse.click(180, 80);
  await page.getByRole('button', { name: '果果妈妈' }).tap();
  await expect(page.getByText('ta的勋章').filter({ visible: true })).toBeVisible();
});

test('a comment quotes another; an admin deletes it, and the thread counts one less', async ({ open }) => {
  const page = await open({ as: '小编' });
  await openRoute(page, 'FeedbackDetails', { feedback_id: 12 });
  await expect(page.getByText('评论 13')).toBeVisible();
  // A locator is looked up anew at each use, so `more.first()` means whichever comment stands
  // first at that moment, also after one has been added.
  const more = page.getByRole('button', { name: '更多' });
  await more.first().tap();
  await page.getByTestId('comment-menu').getByText('引用').tap();
  const input = page.getByTestId('feedback-input');
  // Number and author stay open in the pattern, since the test quotes whichever comment comes
  // first.
  await expect(input.getByText(/^引用 {2}#\d+ {2}.+的评论$/)).toBeVisible();
  await input.getByRole('textbox').fill('收到，谢谢');
  await input.getByRole('button', { name: '发送' }).tap();
  await expect(page.getByText('评论成功')).toBeVisible();
  await page.mouse.click(180, 80);
  await expect(page.getByText('评论 14')).toBeVisible();
  await expect(page.getByText('收到，谢谢')).toBeVisible();

  await more.first().tap();
  await page.getByTestId('comment-menu').getByText('删除').tap();
  await expect(page.getByText('删除成功')).toBeVisible();
  await expect(page.getByText('评论 13')).toBeVisible();
  await expect(page.getByTestId('comment-menu')).toBeHidden();
});

test('a feedback and a comment whose answers got lost stand once', async ({ open, page, intercept }) => {
  // Has to come before the app is opened, so that the app's timers run on the fake clock that
  // `fastForward` moves.
  await page.clock.install();
  let lost = true;
  const when = () => lost;
  const feedbacks = await intercept('CreateFeedbackMutation', { when, lost: true });
  const comments = await intercept('CreateCommentMutation', { when, lost: true });
  await open({ as: '小明' });
  await page.getByTestId('tab-Home').waitFor();
  // The first press must meet `lost` as true and the second as false, so the flag changes only
  // after the error has shown. The jump of five seconds lets timers left by the failed try, such
  // as the toast's, run out without real waiting.
  const sendTwice = async (button: Locator) => {
    lost = true;
    await button.tap();
    await expect(page.getByText('网络走丢了，请检查网络是否连接')).toBeVisible();
    lost = false;
    await page.clock.fastForward(5000);
    await button.tap();
  };

  await openRoute(page, 'WriteFeedback');
  await page.getByRole('radio', { name: '功能建议' }).tap();
  await page.getByPlaceholder(/请写下您问题/).fill('希望多一些数学题');
  await sendTwice(page.getByRole('button', { name: '提交', exact: true }));
  await expect(page.getByText('反馈详情')).toBeVisible();
  await expect(page.getByText('希望多一些数学题')).toBeVisible();

  await page.getByLabel('写评论').tap();
  const input = page.getByTestId('feedback-input');
  await input.getByRole('textbox').fill('尤其是几何');
  await sendTwice(input.getByLabel('发送'));
  await expect(page.getByText('评论成功')).toBeVisible();
  await expect(page.getByText('评论 1', { exact: true })).toBeVisible();
  // Two presses for each form, yet one recorded mutation: the second press has to settle the first
  // try without sending it again.
  expect([feedbacks.length, comments.length]).toEqual([1, 1]);

  // The same words again are another feedback, which the server hasn't heard yet.
  await intercept('CreateFeedbackMutation', { when: () => lost, offline: true });
  await page.goBack();
  await openRoute(page, 'WriteFeedback');
  await page.getByRole('radio', { name: '功能建议' }).tap();
  await page.getByPlaceholder(/请写下您问题/).fill('希望多一些数学题');
  await sendTwice(page.getByRole('button', { name: '提交', exact: true }));
  await expect(page.getByText('反馈详情').last()).toBeVisible();
  // The count tells two feedbacks with the same words apart. The earlier one already has a
  // comment, so 0 proves that a new one was made and not the old one opened.
  await expect(page.getByText('评论 0', { exact: true })).toBeVisible();
});

test('a picture that joined a comment after its answer got lost arrives, though that try fails too', async ({
  open,
  page,
  intercept,
}) => {
  await page.clock.install();
  // Both intercepts below read this variable. They exclude one another, and with 'is back' neither
  // acts.
  let line: 'loses the answer' | 'is dead' | 'is back' = 'loses the answer';
  await intercept('CreateCommentMutation', { when: () => line === 'loses the answer', lost: true });
  await intercept('CreateCommentMutation', { when: () => line === 'is dead', offline: true });
  await open({ as: '小明' });
  await openRoute(page, 'FeedbackDetails', { feedback_id: 1 });
  await page.getByLabel('写评论').tap();
  const input = page.getByTestId('feedback-input');
  // Two tries in a row end with the same toast. Moving the clock on lets the old one go, so that
  // it can't pass for the next result.
  const send = async (outcome: string) => {
    await input.getByLabel('发送').tap();
    await expect(page.getByText(outcome)).toBeVisible();
    await page.clock.fastForward(5000);
  };
  await input.getByRole('textbox').fill('看图');
  await send('网络走丢了，请检查网络是否连接');

  // The wait starts before the tap and is awaited after it; a chooser opened before anyone listens
  // would be missed.
  const choosing = page.waitForEvent('filechooser');
  await input.getByLabel('添加图片').tap();
  await (await choosing).setFiles('server/assets/bg_medal.png');
  await expect(input.getByLabel('删除图片')).toBeVisible();
  line = 'is dead';
  await send('网络走丢了，请检查网络是否连接');
  line = 'is back';
  await send('评论成功');
  // The first try reached the server although its answer was lost, so the comment without the
  // picture stands beside the one with it.
  await expect(page.getByText('看图', { exact: true })).toHaveCount(2);
});

test('whoever has to sign in again finds what he has written, and nobody else does', async ({
  open,
  page,
  intercept,
  hold,
}) => {
  let ended = false;
  const refusal = { when: () => ended, error: '请先登录' };
  await intercept('SystemConfigQuery', refusal);
  await intercept('CheckTokenQuery', refusal);
  // Its dialog would lie over the forms.
  await hold('CreateSignInMutation');
  await open({ as: '小明' });
  await page.getByTestId('tab-Home').waitFor();
  // The made-up visibility event gets the app to check its session while both queries refuse.
  // `ended` is reset only after the notice shows, or the following sign-in would be refused as
  // well.
  const endSession = async () => {
    ended = true;
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await expect(page.getByText('您的身份信息已过期,请重新登录')).toBeVisible();
    ended = false;
  };
  // `last()` picks the topmost form when earlier screens are still in the page, and is looked up
  // again for each route.
  const field = page.getByRole('textbox').last();
  const send = page.getByRole('button', { name: /^(发送|提交)$/ }).last();

  // `way` is the text that opens the input where the form isn't open at once. It has two
  // alternatives because the same spot reads differently once a draft is waiting.
  const forms: [route: string, params?: object, way?: RegExp][] = [
    ['Chat', { user: { id: 5, name: '阿飞' } }],
    ['Report', { reportable_id: 5, reportable_type: 'USER' }],
    ['WriteFeedback'],
    ['FeedbackDetails', { feedback_id: 12 }, /说说你的意见|草稿待发送/],
  ];
  for (const [route, params, way] of forms) {
    await openRoute(page, route, params);
    if (way) await page.getByText(way).tap();
    if (route === 'WriteFeedback') await page.getByRole('radio', { name: '功能建议' }).tap();
    await field.fill('我想说的话');
    await endSession();
    // Sending with an ended session leads to the sign-in. The text must survive both the refused
    // press and the signing in.
    await send.tap();
    await signIn(page, '小明');
    if (way) await page.getByText(way).tap();
    await expect(field).toHaveValue('我想说的话');
  }
  await expect(field).toBeFocused();
  await page.mouse.click(180, 80);

  const write = async () => {
    await page.getByRole('button', { name: /^评论 \d+$/ }).tap();
    await page.getByText('写评论...').tap();
  };
  await openRoute(page, 'Question', { question: { id: 1 } });
  await write();
  await field.fill('我想说的话');
  await endSession();
  // With the session over, this attempt to write ends in the sign-in, which is why `write` is
  // called once more afterwards.
  await write();
  await signIn(page, '小明');
  await write();
  await expect(field).toHaveValue('我想说的话');

  await endSession();
  await write();
  // Another user on the same device opens the same question: the field must be empty, so a draft
  // belongs to its writer and not just to the question.
  await signIn(page, '阿飞');
  await openRoute(page, 'Question', { question: { id: 1 } });
  await write();
  await expect(field).toHaveValue('');
});
