/*
 * Fills in the form for a new question as a user does, and checks what it refuses, what it keeps
 * as a draft and what it finally sends. The tests install the page's clock before the app starts,
 * then move it on between submits in place of waiting. intercept either records what goes to the
 * back end or makes the answer fail. The form is left and opened again in between, since its draft
 * has to outlive the screen.
 */
import type { Page } from '@playwright/test';
import { expect, openRoute, test } from './harness';

async function openForm(page: Page, params = {}) {
  await openRoute(page, 'Contribute', params);
}

/** Picks a drawing, black on the left, the rest without a ground. */
async function pickDrawing(page: Page) {
  const drawing = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 3200, height: 1600 });
    // Only the left half is painted; the right half keeps the canvas's transparent ground, which
    // look checks for later.
    canvas.getContext('2d')?.fillRect(0, 0, 1600, 1600);
    // A data address has its type before the comma and the base64 after it; only the latter is
    // wanted.
    return canvas.toDataURL().split(',')[1];
  });
  // Listening starts before the tap and is awaited after it, as the event could otherwise pass
  // unheard.
  const choosing = page.waitForEvent('filechooser');
  await page.getByText('相册', { exact: true }).tap();
  const buffer = Buffer.from(drawing, 'base64');
  await (await choosing).setFiles({ name: 'drawing.png', mimeType: 'image/png', buffer });
  await page.getByLabel('查看').waitFor();
}

/** How wide a picture is, and how opaque on the left and on the right. */
const look = (page: Page, address: string) =>
  page.evaluate(async (it) => {
    const picture = await createImageBitmap(await (await fetch(it)).blob());
    const { width, height } = picture;
    const context = Object.assign(document.createElement('canvas'), { width, height }).getContext('2d');
    context?.drawImage(picture, 0, 0);
    // A pixel is four bytes, red, green, blue and alpha, so index 3 tells how opaque it is: 255
    // fully, 0 not at all.
    const alpha = (x: number) => context?.getImageData(x, 9, 1, 1).data[3];
    return [width, alpha(9), alpha(width - 9)];
  }, address);

const submit = (page: Page) => page.getByText('提交', { exact: true }).tap();

test('a question is written from the rules to its result, and is found again in between', async ({
  open,
  page,
  intercept,
}) => {
  await page.clock.install();
  const sent = await intercept('CreateQuestionMutation');
  await open({ as: '小明' });
  await openForm(page);
  await expect(page.getByText('请先阅读规范')).toBeVisible();
  await page.getByText('同意并继续').tap();
  await expect(page.getByTestId('contribute-rules')).toHaveCount(0);

  // Submits, expects this one complaint, and lets a second pass on the page's clock before the
  // next try. The calls below follow the form's own order of checks: the text, then the options,
  // then the right answer.
  const refused = async (message: string) => {
    await submit(page);
    await expect(page.getByText(message, { exact: true })).toBeVisible();
    await page.clock.fastForward(1000);
  };
  await refused('请填写题干,不少于8个字');
  await page.getByPlaceholder(/输入题干/).fill('世界上最大的哺乳动物是什么？');
  await refused('请填写答案选项');
  await page.getByLabel('选项A').fill('大象');
  // B stays empty on purpose. What is sent closes the gap: 蓝鲸 moves from C to B, and the right
  // answer moves with it.
  await page.getByLabel('选项C').fill('蓝鲸');
  await refused('请设置正确答案');
  await page.getByLabel('C是正确答案').tap();

  await page.getByTestId('back').last().tap();
  await openForm(page);
  // The draft keeps the letters as they were typed; they are only closed up on sending.
  await expect(page.getByLabel('选项C')).toHaveValue('蓝鲸');
  await page.getByText('选择题库').tap();
  // The same words can stand on a screen underneath, so only visible matches count, and the last
  // of them is taken.
  await page.getByText('知识答题').filter({ visible: true }).last().tap();
  await page.getByText('解析', { exact: true }).tap();
  await page.getByPlaceholder('请填写题目解析').fill('蓝鲸长可达三十多米。');
  await page.getByText('确认').tap();
  await pickDrawing(page);
  await submit(page);
  await expect(page.getByText('提交成功')).toBeVisible();
  // One entry in the list also proves that the three refused submits never reached the back end.
  expect(sent).toEqual([
    {
      input: {
        category_id: 1,
        description: '世界上最大的哺乳动物是什么？',
        image: expect.stringMatching(/^data:image\/png;base64,/),
        selections: [
          { Value: 'A', Text: '大象' },
          { Value: 'B', Text: '蓝鲸' },
        ],
        answers: ['B'],
        explanation_id: expect.any(Number),
      },
    },
  ]);
  // The picture of 3200 pixels is sent at 1600, and its right side is still transparent, so
  // scaling it down didn't fill the ground.
  expect(await look(page, String(sent[0].input?.image))).toEqual([1600, 255, 0]);
  await page.getByText('继续出题').tap();
  await expect(page.getByLabel('选项C')).toHaveValue('');
});

test('a question over a video has a form and a draft of its own', async ({ open, page, intercept }) => {
  await page.clock.install();
  await intercept('CreateVideoQuestionMutation', { answer: (data) => data, error: '该视频已经有题目了' });
  // Marks the rules as read, so that they don't cover the form.
  await open({ as: '小明', stored: { contributeRuleRead: true } });
  await openForm(page);
  await page.getByPlaceholder(/输入题干/).fill('这是一道还没有写完的题目');
  await page.getByTestId('back').last().tap();
  await openForm(page, { isVideoQuestion: true, video: { id: 1 } });
  await expect(page.getByText('选择题库')).toHaveCount(0);
  await page.getByPlaceholder(/不多于20个字/).fill('视频里说的是哪种动物？');
  // Marks both letters as right, which a question over a video doesn't allow.
  for (const letter of 'AB') {
    await page.getByLabel(`选项${letter}`).fill(`动物${letter}`);
    await page.getByLabel(`${letter}是正确答案`).tap();
  }
  await submit(page);
  await expect(page.getByText('只能选择一个答案')).toBeVisible();
  // A second tap on A takes the mark back and leaves B as the only answer.
  await page.getByLabel('A是正确答案').tap();
  await page.clock.fastForward(1000);
  await submit(page);
  await expect(page.getByText('该视频已经有题目了')).toBeVisible();
  await page.getByTestId('back').last().tap();
  await openForm(page);
  // The video's form was filled in and left in between, and must not have written over this draft.
  await expect(page.getByPlaceholder(/输入题干/)).toHaveValue('这是一道还没有写完的题目');
});

test('a question is written once, though its answer got lost and the session has ended', async ({
  open,
  page,
  server,
  intercept,
}) => {
  await page.clock.install();
  let lost = true;
  // when is asked at each call, so setting lost to false later lets calls through without another
  // intercept. Until then the server stores the question and only its answer is lost.
  await intercept('CreateQuestionMutation', { when: () => lost, lost: true });
  await open({ as: '小明', stored: { contributeRuleRead: true } });
  await openForm(page, {});
  const text = page.getByPlaceholder(/输入题干/);
  await text.fill('世界上最大的哺乳动物是什么？');
  await page.getByLabel('选项A').fill('大象');
  await page.getByLabel('选项B').fill('蓝鲸');
  await page.getByLabel('B是正确答案').tap();
  await page.getByText('选择题库').tap();
  await page.getByText('知识答题').filter({ visible: true }).last().tap();
  await submit(page);
  await expect(page.getByText(/题目可能已经提交/)).toBeVisible();
  await page.goBack();
  lost = false;
  await page.clock.fastForward(2000);
  // This time the server is heard, and it refuses the question because it stored the first one.
  await submit(page);
  await expect(page.getByText(/您已经出过这道题了/)).toBeVisible();

  const change = { old_password: '123456', new_password: '654321' };
  // Ends the session that the page holds. server.send signs in with the old password, so it can't
  // act as 小明 again in this test after this.
  await server.send('UpdateUserPasswordMutation', change, '小明');
  await page.clock.fastForward(2000);
  await submit(page);
  await expect(page.getByText(/您的身份信息已过期/)).toBeVisible();
  // What was typed has to survive the end of the session.
  await expect(text).toHaveValue('世界上最大的哺乳动物是什么？');
});
