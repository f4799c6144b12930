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
