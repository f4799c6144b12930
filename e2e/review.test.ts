/*
 * Drives question review in a browser: voting, applying for the right to vote, and the exam that
 * grants it. Each test opens the app as a named user, reaches the review tab through `openReview`
 * and bends single server operations with `intercept`, whose returned array lists the variables of
 * the requests it saw. Flags such as `asked`, `lost` and `isFirst` are read again at each request,
 * so a test changes the server's behaviour midway by assigning them. Where the page clock is
 * installed, that happens before `open`, and the waits between votes are then skipped with
 * `fastForward`.
 */
import type { Page } from '@playwright/test';
import type { AuditTestQuestionQuery } from '../src/api/types';
import { expect, inPlace, openRoute, test } from './harness';

const category = { id: 2, name: '趣味百科', can_audit: true };

/**
 * Ends on either the apply button or the first vote button, so it serves users with and without
 * the right to review. The caller checks which of the two it got.
 */
async function openReview(page: Page) {
  await openRoute(page, 'Answer', { category });
  await page.getByRole('tab', { name: '审题' }).tap();
  await inPlace(page.getByText(/^(立即申请|题不错)$/));
}

test('votes go with score or reason, a careless one brings a tip, until nothing is left', async ({
  open,
  page,
  intercept,
}) => {
  await page.clock.install();
  let asked = false;
  await intercept('AuditQuestionsQuery', {
    // Two open ones, and one that should have been accepted.
    answer: ({ auditQuestions }) => {
      // The first request gets questions and later ones an empty list, which is how the client
      // learns that nothing is left. Resetting `asked` further down fills the list again.
      if (asked) return { auditQuestions: [] };
      asked = true;
      const questions = auditQuestions ?? [];
      const isOpen = questions.filter(({ status }) => status === 0).slice(0, 2);
      // Yields the fifth question, or undefined when there are fewer than five; the spread below
      // then adds nothing.
      const [check] = questions.slice(4, 5);
      return { auditQuestions: [...isOpen, ...(check ? [{ ...check, status: 1 }] : [])] };
    },
  });
  await open({ as: '小明' });
  await openReview(page);
  const good = page.getByText('题不错');
  const poor = page.getByText('太水了');
  const submit = page.getByText('提交', { exact: true });
  const sheetIsGone = async () => {
    await expect(page.getByTestId('overlay-pull')).toHaveCount(0);
    // Too early a vote was meant for the question before.
    await page.clock.fastForward(700);
  };

  await expect(good).toBeVisible();
  await page.clock.fastForward(600);
  await good.tap();
  // Without a score the sheet must stay open and say what is missing, so the stars can still be
  // tapped below.
  await submit.tap();
  await expect(page.getByText('请选择评分')).toBeVisible();
  await page.getByText('四星').tap();
  // A vote that doesn't arrive stays with its question.
  let lost = true;
  const votes = await intercept('AuditMutation', { error: '系统繁忙，请稍后再试', when: () => lost });
  await submit.tap();
  await expect(page.getByText('系统繁忙，请稍后再试')).toBeVisible();
  lost = false;
  // Sends the four stars picked before the failure; they aren't tapped again, yet the vote must
  // carry score 4.
  await submit.tap();
  await sheetIsGone();
  await poor.tap();
  await page.getByText('分类错误').tap();
  // Who looks at the question once more finds his reason again.
  await page.goBack();
  await sheetIsGone();
  await poor.tap();
  await submit.tap();
  await sheetIsGone();
  // Third question, whose status was set to 1 above: turning it down brings the tip instead of a
  // vote.
  await poor.tap();
  await expect(page.getByTestId('audit-tip')).toBeVisible();
  await page.getByText('本官知道了，退下吧').tap();
  await expect(page.getByTestId('audit-tip')).toHaveCount(0);
  await page.getByText('跳过').tap();
  await expect(page.getByText('题目审完啦，干的漂亮！')).toBeVisible();
  // Others have written more meanwhile.
  asked = false;
  await page.getByRole('tab', { name: '答题' }).tap();
  await page.getByRole('tab', { name: '审题' }).tap();
  await expect(good).toBeVisible();
  // The first entry is the vote that failed. Exactly two may follow it, which also shows that the
  // careless vote on the third question was never sent.
  expect(votes.slice(1)).toEqual([
    { question_id: expect.any(Number), status: true, score: 4 },
    { question_id: expect.any(Number), status: false, reason: '分类错误' },
  ]);
});

test('each missing condition is named', async ({ open }) => {
  const page = await open({ as: '新手' });
  await openReview(page);
  await page.getByText('立即申请').tap();
  await expect(page.getByText('请先升级到2级再申请哦~')).toBeVisible();
});

test('a reviewer whose record couldn’t be read at first gets his questions, not the exam', async ({
  open,
  intercept,
}) => {
  // Only what his tap asks for gets through.
  await intercept('MeMetaQuery', { when: ({ refetch }) => !refetch, offline: true });
  const page = await open({ as: '小明' });
  await openReview(page);
  // The button shows although this user may review, because the first reading of his record
  // failed. The tap reads it again with `refetch` set, which the condition above lets through.
  await page.getByText('立即申请').tap();
  await expect(page.getByText('题不错')).toBeVisible();
});

test('who passes the exam reviews, even if its report gets lost at first', async ({
  open,
  page,
  intercept,
}) => {
  await page.clock.install();
  let questions: NonNullable<AuditTestQuestionQuery['auditTestQuestion']>['questions'] = [];
  await intercept('AuditTestQuestionQuery', {
    answer(data) {
      // Keeps the questions with their right answers, so that the loops below can pass the exam
      // whatever set the server draws.
      questions = data.auditTestQuestion?.questions ?? [];
      return data;
    },
  });
  await open({ as: '阿飞' });
  await intercept('AuditTestPassMutation', { error: '系统繁忙，请稍后再试' });
  await openReview(page);
  await page.getByText('立即申请').tap();
  await expect(page.getByText('0/20')).toBeVisible();
  // Checks the viewport, since an element scrolled out of sight still counts as visible. Of
  // several matches the last is taken.
  const isAsked = (text: string | null) => expect(page.getByText(text ?? '').last()).toBeInViewport();
  for (const { description, answer } of questions.slice(0, 10)) {
    await isAsked(description);
    // An answer may hold several letters: 'AC' taps option A, then option C.
    for (const letter of answer ?? '') {
      const option = page.getByTestId(`option-${letter}-open`).last();
      await inPlace(option);
      await option.tap();
    }
    await page.clock.fastForward(1000);
  }
  for (const { description, status } of questions.slice(10)) {
    await isAsked(description);
    // Too early a vote was meant for the question before.
    await page.clock.fastForward(600);
    await page.getByText(status === 1 ? '题不错' : '太水了').tap();
  }
  await Promise.all(
    ['恭喜您，通过考试', '系统繁忙，请稍后再试'].map((text) => expect(page.getByText(text)).toBeVisible()),
  );
  // Drops the context routes registered under this same pattern. The failing report has no `when`
  // that would ever let it through, so it has to go before the next tap.
  await page.context().unroute(/\/gql\?/);
  await page.getByText('开启审题生涯').tap();
  await expect(page.getByText('跳过')).toBeVisible();
});

test('the exam can be repeated with the same questions, and one that was passed outlasts its session', async ({
  open,
  page,
  server,
  intercept,
}) => {
  let set: AuditTestQuestionQuery | undefined;
  await intercept('AuditTestQuestionQuery', {
    answer(data) {
      const single = data.auditTestQuestion?.questions.find(({ answer }) => answer?.length === 1);
      if (!data.auditTestQuestion || !single) return data;
      const counts = { officialQuestionsCount: 1, categoryQuestionsCount: 0 };
      // Keeps the first set for the repeat. One question with a one-letter answer makes a single
      // tap decide the exam, and the counts of 1 and 0 give the total in '0/1'.
      set ??= { auditTestQuestion: { ...data.auditTestQuestion, ...counts, questions: [single] } };
      return set;
    },
  });
  await open({ as: '阿飞' });
  await openReview(page);
  await page.getByText('立即申请').tap();
  const choose = async (isRight: boolean) => {
    await expect(page.getByText('0/1', { exact: true })).toBeVisible();
    const letter = set?.auditTestQuestion?.questions[0].answer;
    // For a wrong choice any other letter will do: a right answer of 'C' taps A, a right answer of
    // 'A' taps B.
    const option = page.getByTestId(`option-${isRight ? letter : letter === 'A' ? 'B' : 'A'}-open`).last();
    await inPlace(option);
    await option.tap();
  };
  await choose(false);
  await page.getByText('我要补考').tap();
  await expect(page.getByText('0/1', { exact: true })).toBeVisible();
  const passwords = { old_password: '123456', new_password: '654321' };
  // Changing the password behind the app's back ends its session, so the report of the passed exam
  // meets an expired one.
  await server.send('UpdateUserPasswordMutation', passwords, '阿飞');
  await choose(true);
  await expect(page.getByText('您的身份信息已过期,请重新登录')).toBeVisible();
  await expect(page.getByText('恭喜您，通过考试')).toBeVisible();
  await page.getByText('开启审题生涯').tap();
  await expect(page.getByText('一键登录', { exact: true })).toBeVisible();
});

test('a vote whose answer got lost counts, and leads on', async ({ open, page, intercept, allowErrors }) => {
  allowErrors(/ERR_INTERNET_DISCONNECTED/);
  await page.clock.install();
  await intercept('AuditQuestionsQuery', {
    answer: ({ auditQuestions }) => ({
      auditQuestions: auditQuestions?.filter(({ status }) => status === 0) ?? [],
    }),
  });
  await open({ as: '小明' });
  await openReview(page);
  let isFirst = true;
  // Here the server does take the vote and just its answer goes missing, unlike the `error` case
  // in the first test.
  await intercept('AuditMutation', { when: () => isFirst, lost: true });
  await expect(page.getByText('题不错')).toBeVisible();
  await page.clock.fastForward(600);
  await page.getByText('题不错').tap();
  await page.getByText('四星').tap();
  await page.getByText('提交', { exact: true }).tap();
  await expect(page.getByText('网络走丢了，请检查网络是否连接')).toBeVisible();
  isFirst = false;
  // He thinks it over.
  await page.goBack();
  await expect(page.getByTestId('overlay-pull')).toHaveCount(0);
  await page.clock.fastForward(700);
  await page.getByText('题不错').tap();
  // The four stars are still chosen. The server refuses this vote as a repeat, and the sheet must
  // close all the same, or the user would be stuck on this question.
  await page.getByText('提交', { exact: true }).tap();
  await expect(page.getByText('您已经审核过这道题了')).toBeVisible();
  await expect(page.getByTestId('overlay-pull')).toHaveCount(0);
});
