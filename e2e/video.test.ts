import { openCategory } from './answering';
import { expect, test } from './harness';

test('a question’s video fills the screen and goes on where it was', async ({ open, page, intercept }) => {
  await intercept('QuestionListQuery', {
    answer: ({ questions }) => ({
      questions: questions?.filter(({ video, image }) => video && !image) ?? null,
    }),
  });
  await open({ as: '小明' });
  await openCategory(page, { id: 7, name: '天文宇宙' });
  const video = page.locator('video');
  const time = () => video.evaluate((it: HTMLVideoElement) => it.currentTime);
  await expect.poll(time).toBeGreaterThan(2);
  await page.getByTestId('video-player').tap({ position: { x: 20, y: 20 } });
  await page.getByLabel('全屏').tap();
  await expect(page.getByLabel('退出全屏')).toBeVisible();
  await expect.poll(time).toBeGreaterThan(2);
  expect((await video.boundingBox())?.height).toBe(812);
  await page.getByLabel('返回').last().tap();
  await expect.poll(time).toBeGreaterThan(3);
  expect((await video.boundingBox())?.height).toBeLessThan(300);
});

test('look', async ({ open, page }) => {
  await open({ as: '小明' });
  await page.getByTestId('tab-Video').tap();
  await page.waitForTimeout(2500);
  await page.screenshot({ path: '/tmp/v1.png' });
  const box = { x: 180, y: 400 };
  await page.touchscreen.tap(box.x, box.y);
  await page.waitForTimeout(2500);
  await page.screenshot({ path: '/tmp/v2.png' });
  const list = page.getByTestId('video-feed');
  await list.evaluate(() => {
    const scroller = [...document.querySelectorAll('[data-testid=video-feed] *')].find(
      (it) => it.scrollHeight > it.clientHeight + 500 && getComputedStyle(it).overflowY !== 'visible',
    );
    scroller?.scrollBy({ top: 812, behavior: 'smooth' });
  });
  await page.waitForTimeout(5500);
  await page.screenshot({ path: '/tmp/v3.png' });
});
