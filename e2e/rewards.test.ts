/*
 * Checks that ads pay points exactly when they should, by comparing what the screen shows with the
 * claims sent to the server. `intercept` collects the claims from before the app opens, so a claim
 * sent too early would show up in the list.
 */
import { expect, test } from './harness';

test('only a watched video pays, and the dialog shows the new balance', async ({ open, intercept }) => {
  const claims = await intercept('RewardMutation');
  const page = await open({ as: '小明', kit: 'rewards' });
  const bar = page.getByTestId('points-bar');
  // Waits for a balance above zero; read too early, the number would spoil the sums below.
  await expect(bar).toContainText(/智慧点 [1-9]/);
  const before = Number(/智慧点 (\d+)/.exec(await bar.innerText())?.[1]);
  const play = async () => {
    // The last video may still be fading out.
    await expect(page.getByTestId('ad-close')).toHaveCount(0);
    await page.getByText('激励视频').tap();
  };

  await play();
  await page.getByTestId('ad-close').tap();
  await expect(page.getByText('没看完视频，或其他异常...')).toBeVisible();
  await play();
  await page.getByTestId('ad-unverified').tap();
  await expect(page.getByTestId('ad-unverified')).toBeHidden();
  // Neither the video closed early nor the unverified one may have sent a claim. This has to be
  // checked before the third video adds one.
  expect(claims).toEqual([]);

  await play();
  await page.getByTestId('ad-finish').tap();
  await expect(page.getByTestId('reward')).toHaveText('恭喜获得20智慧点');
  await expect(page.getByTestId('balance')).toContainText(`当前智慧点:${before + 20}`);
  await expect(bar).toContainText(`智慧点 ${before + 20}`);
  expect(claims).toEqual([{ reason: 'VIDEO_PLAY_REWARD' }]);
});

test('the ad below a dialog pays one click, again after a refusal, and can be closed', async ({
  open,
  intercept,
}) => {
  let calls = 0;
  const claims = await intercept('RewardMutation', {
    // True for the first claim alone, so the first tap is refused and the second is paid.
    when: () => calls++ === 0,
    error: '服务器忙',
  });
  const page = await open({ as: '小明', kit: 'rewards' });
  await page.getByText('提示').tap();
  const dialog = page.getByTestId('overlay-pop');
  const ad = dialog.getByTestId('feed-ad');
  await ad.tap();
  await expect(page.getByText('服务器忙')).toBeVisible();
  await ad.tap();
  await ad.tap();
  await expect(page.getByText('请勿重复点击~')).toBeVisible();
  // Three taps, two claims: the refused one and the paid one. The third tap was stopped in the
  // app.
  expect(claims).toEqual(Array(2).fill({ reason: 'DRAW_FEED_ADVIDEO_REWARD' }));

  await dialog.getByTestId('feed-ad-close').tap();
  await expect(ad).toBeHidden();
  await expect(page.getByText('知道了')).toBeVisible();
});
