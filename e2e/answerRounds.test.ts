/*
 * Answers questions in rounds of five and checks the dialog that closes a round, the video it
 * offers and the reward that follows. `answerAll` plays a round, `take` accepts the offer, and
 * then `ad-finish` stands for a video watched to its end and `ad-close` for one left early.
 * Batches longer than five leave questions for the time after the first round.
 */
import type { Page } from '@playwright/test';
import { answer, expect, next, test } from './answering';

/** Five questions that are right with A, B, B, B and B. */
const five = [1, 2, 3, 11, 12];

/**
 * Moves on before each letter but the first, so it ends on the last answered question, where the
 * round's dialog opens. Whoever plays another round has to call `next` first.
 */
async function answerAll(page: Page, letters: string) {
  for (const [i, letter] of [...letters].entries()) {
    if (i) await next(page);
    await answer(page, letter);
  }
}

async function take(page: Page, offer: string) {
  // The offer breathes and never stands still; what is below it does once the dialog has opened.
  await page.getByText('放弃领取').tap({ trial: true });
  await page.getByText(offer).tap({ force: true });
}

test('a good round offers to double it, and a watched video does so once', async ({ asked, intercept }) => {
  const rewards = await intercept('RewardMutation');
  const page = await asked([[...five, 4]]);
  // 8 + 10 + 5 points, two wrong.
  await answerAll(page, 'ABBAA');
  const summary = page.getByTestId('dialog-card');
  // ABBAA is right for questions 1, 2 and 3 and wrong for 11 and 12.
  await expect(summary).toContainText('本轮共获得 23 智慧点正确：3错误：2');
  await take(page, '看视频奖励翻倍');
  await page.getByTestId('ad-finish').tap();
  await expect(page.getByText('恭喜获得')).toBeVisible();
  await page.getByText('继续答题').tap();
  // 6000 at the start, 23 earned and the same 23 again for the video make 6046.
  await expect(page.getByTestId('points-bar').filter({ visible: true })).toContainText('智慧点 6046');
  expect(rewards).toEqual([{ reason: 'SUCCESS_ANSWER_VIDEO_REWARD' }]);

  // A new round has begun.
  await next(page);
  await answer(page, 'C');
  await expect(summary).toBeHidden();
});

test('a poor round offers comfort; a video left early brings nothing', async ({ asked, intercept }) => {
  const rewards = await intercept('RewardMutation');
  // Elsewhere nothing but the video ends a poor round.
  const page = await asked([five], { as: '小明', store: 'huawei' });
  // Wrong for questions 1, 2 and 3, right for 11 and 12: two of five make a poor round.
  await answerAll(page, 'BAABB');
  await take(page, '看视频领安慰奖励');
  await page.getByTestId('ad-close').tap();
  await expect(page.getByText('没看完视频，或其他异常...')).toBeVisible();
  expect(rewards).toEqual([]);
});

test('a refused reward says why; declining costs nothing', async ({ asked, intercept }) => {
  await intercept('RewardMutation', { error: '再答几题才能领取哦' });
  // Ten questions make two rounds: the first one's reward is refused, the second one's is
  // declined.
  const page = await asked([[...five, ...five]]);
  await answerAll(page, 'ABBBB');
  await take(page, '看视频奖励翻倍');
  await page.getByTestId('ad-finish').tap();
  await expect(page.getByText('再答几题才能领取哦')).toBeVisible();
  await next(page);
  await answerAll(page, 'ABBBB');
  await page.getByText('放弃领取').tap();
  await expect(page.getByTestId('dialog-card')).toHaveCount(0);
  await expect(page.getByTestId('ad-finish')).toBeHidden();
});

test('a reward whose answer got lost is there: it isn’t claimed twice', async ({ asked, intercept }) => {
  let isFirst = true;
  // `when` is asked at each request. The first claim reaches the server but its answer doesn't
  // come back; the second gets the server's own answer.
  await intercept('RewardMutation', { when: () => isFirst, lost: true });
  const page = await asked([[...five, 4]]);
  await answerAll(page, 'ABBAA');
  await take(page, '看视频奖励翻倍');
  await page.getByTestId('ad-finish').tap();
  // The flag may change only after the first claim has visibly failed.
  await page.getByText('重新领取', { exact: true }).waitFor();
  isFirst = false;
  await page.getByText('重新领取', { exact: true }).tap();
  await expect(page.getByText('奖励可能已经到账，请查看智慧点')).toBeVisible();
  // 6000 + 23 + 23: the bonus was paid by the claim whose answer got lost, and not again by the
  // second, which would give 6069.
  await expect(page.getByTestId('points-bar').filter({ visible: true })).toContainText('智慧点 6046');
});

test('after the last video of the day there is none until midnight', async ({ asked, page }) => {
  // The time has to fit the day in `shown`, or the stored count would belong to another day. It is
  // also the last day of a month, so the next day changes the month too.
  await page.clock.install({ time: new Date('2026-03-31T10:00:00+08:00') });
  const shown = { count: 25, date: '31', day: 'Tue Mar 31 2026' };
  await asked([[...five, ...five]], {
    as: '新手',
    stored: { todayShowTTRewardVideoAdCount: JSON.stringify(shown) },
  });
  await answerAll(page, 'ABBBB');
  await take(page, '看视频奖励翻倍');
  await expect(page.getByText('今日通过看激励视频获取奖励已达上限，请尝试其他方式获取奖励')).toBeVisible();

  // Leads to 10:00 on 1 April. The stored day no longer matches, so the video plays again.
  await page.clock.fastForward('24:00:00');
  await next(page);
  await answerAll(page, 'ABBBB');
  await take(page, '看视频奖励翻倍');
  await expect(page.getByTestId('ad-finish')).toBeVisible();
});
