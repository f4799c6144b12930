/*
 * Plays films in the app and checks resuming, moving on, gestures, full screen, failures, comments
 * and search. Helpers read the state straight from the video element, so a test compares file
 * name, time and rate. Each test opens the app, waits for the home tab and only then goes to a
 * movie. Lists returned by intercept fill up as the page sends requests, so an intercept has to be
 * set before the action it is to record.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, openRoute, signIn, test } from './harness';

type Movie = { id: number; name?: string };
/** As the card of a video and every other way in do it. */
const openMovie = (page: Page, movie: Movie) => openRoute(page, 'Movie', { movie });

/** Films take ten times as long, so that none ends while a busy machine thinks. The app doesn't notice. */
test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    const media = HTMLMediaElement.prototype;
    const { get, set } = Object.getOwnPropertyDescriptor(media, 'playbackRate') ?? {};
    // Setter and getter have to mirror each other: the app sets 2, the element really runs at 0.2,
    // and reading gives 10 * 0.2 = 2 again. An element whose rate nobody has set runs at 1 and
    // reads as 10.
    Object.defineProperty(media, 'playbackRate', {
      get() {
        return 10 * get?.call(this);
      },
      set(rate) {
        set?.call(this, rate / 10);
      },
    });
  }),
);

const video = (page: Page) => page.locator('video');
/**
 * A paused film gives -1, so one number tells both whether it runs and where it is.
 */
const time = (page: Page) =>
  video(page).evaluate((it: HTMLVideoElement) => (it.paused ? -1 : it.currentTime));
const rate = (page: Page) => video(page).evaluate((it: HTMLVideoElement) => it.playbackRate);
const file = (page: Page) => video(page).evaluate((it: HTMLVideoElement) => it.src.split('/').at(-1));
const isPlaying = (page: Page) => expect.poll(() => time(page)).toBeGreaterThan(0);
const jump = (page: Page, seconds: number) =>
  video(page).evaluate((it: HTMLVideoElement, to) => {
    it.currentTime = to;
  }, seconds);
/** For what soon goes again: looks at every frame. */
const flashes = (page: Page, text: string) =>
  page.waitForFunction((it) => document.body.textContent.includes(it), text, { polling: 'raf' });

/** One finger over the picture, until it does what it shall: a busy page may take it for one that rests. */
async function drag(page: Page, from: [number, number], by: [number, number], shown: Locator) {
  // Raw touch events go through Chromium's DevTools protocol, because Playwright's touchscreen can
  // tap but not drag.
  const finger = await page.context().newCDPSession(page);
  // The protocol wants the list of touch points empty when the finger is lifted.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x = 0, y = 0) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchEnd' ? [] : [{ x, y }] });
  await expect(async () => {
    await touch('touchStart', ...from);
    // Five even steps: from 180 by -60 gives x = 168, 156, 144, 132, 120. With a distance of 0 the
    // finger is just held where it is.
    for (let step = 1; step <= 5; step++)
      await touch('touchMove', from[0] + (by[0] * step) / 5, from[1] + (by[1] * step) / 5);
    // Looked for while the finger is still down, since a hint may go with it. Whatever comes of it
    // the finger is lifted, or the next attempt would start with one already on the screen.
    try {
      await expect(shown).toBeVisible({ timeout: 3000 });
    } finally {
      await touch('touchEnd');
    }
  }).toPass();
  await finger.detach();
}

/** Taps a control, which may have hidden itself, until something is there, or no longer. */
const press = (page: Page, name: string, changes: Locator, count = 1) =>
  expect(async () => {
    // A tap may have worked although the check after it ran out of time. Looking first keeps the
    // next attempt from tapping again, which could undo it.
    if ((await changes.count()) === count) return;
    const button = page.getByRole('button', { name, exact: true });
    // Controls that have hidden are called back by a tap on the picture or the lock, whichever
    // comes last in the page.
    if (!(await button.isVisible()))
      await page
        .getByTestId(/^movie-(picture|lock)$/)
        .last()
        .tap();
    // Shorter than the usual 30 seconds, so that a control that vanishes under the tap costs one
    // attempt and not the test.
    await button.tap({ timeout: 2000 });
    await expect(changes).toHaveCount(count, { timeout: 2000 });
  }).toPass();

test('a movie is found again where it was left, and its end leads to the next episode', async ({
  open,
  page,
  intercept,
}) => {
  const saved = await intercept('SaveWatchProgressMutation');
  await open({ as: '小明' });
  await page.getByTestId('tab-Home').waitFor();
  await openMovie(page, { id: 2 });
  await isPlaying(page);
  expect(await file(page)).toBe('race-animals.mp4');
  // Just before the end, so that the film runs out by itself and the second episode follows.
  await jump(page, 11.9);
  await expect.poll(() => file(page)).toBe('race-flyers.mp4');
  await isPlaying(page);
  await jump(page, 10.1);
  await expect.poll(() => time(page)).toBeGreaterThan(10.1);
  // Set up before the movie is left, or the answer could come before anyone waits for it. The test
  // goes on only when the server has answered, as the place is asked for again further down.
  const taken = page.waitForResponse((it) =>
    Boolean(it.request().postData()?.includes('SaveWatchProgressMutation')),
  );
  await openMovie(page, { id: 4 });
  await taken;
  // Changing the episode saved nothing; leaving the movie saved once. Episodes count from 0, so 1
  // is the second, and the progress is a text that begins with 10. or 11.
  expect(saved).toEqual([{ movie_id: 2, series_index: 1, progress: expect.stringMatching(/^1[01]\./) }]);

  await expect.poll(() => file(page)).toBe('moon-phases.mp4');
  await openMovie(page, { id: 2 });
  await flashes(page, '为您定位到上次观看位置');
  expect(await file(page)).toBe('race-flyers.mp4');
  await expect.poll(() => time(page)).toBeGreaterThanOrEqual(10);
});

test('a visitor who signs in goes on watching, and his place is kept', async ({ open, page, intercept }) => {
  const saved = await intercept('SaveWatchProgressMutation');
  const asked = await intercept('MovieQuery');
  await open();
  await page.getByTestId('tab-Home').waitFor();
  await openMovie(page, { id: 2 });
  await isPlaying(page);
  await jump(page, 8);
  await expect.poll(() => time(page)).toBeGreaterThan(8);
  await page.getByText('讨论', { exact: true }).tap();
  await page.getByText('发表评论...').tap();
  await signIn(page, '小明');
  // The first request came from the visitor; the second shows that the movie is read anew for the
  // user who signed in.
  await expect.poll(() => asked.length).toBe(2);
  await page.getByText('放弃领取').tap();
  await expect.poll(() => time(page)).toBeGreaterThan(8);
  expect(saved).toEqual([]);
  await page.getByTestId('back').last().tap();
  await expect.poll(() => saved).toMatchObject([{ progress: expect.stringMatching(/^[89]\./) }]);
});

test('fingers seek, pause, dim, quieten and speed up', async ({ open, page }) => {
  await open({ as: '新手' });
  await page.getByTestId('tab-Home').waitFor();
  await openMovie(page, { id: 1 });
  await isPlaying(page);
  await jump(page, 7);
  await expect.poll(() => time(page)).toBeGreaterThan(7);
  await drag(page, [180, 100], [-60, 0], page.getByText(/^\/00:12$/));
  await expect.poll(() => time(page)).toBeLessThan(4);

  await drag(page, [80, 60], [0, 60], page.getByTestId('movie-brightness'));
  expect(await page.evaluate(() => document.documentElement.style.filter)).toMatch(/brightness\(0\./);
  await drag(page, [300, 60], [0, 60], page.getByTestId('movie-volume'));
  expect(await video(page).evaluate((it: HTMLVideoElement) => it.volume)).toBeLessThan(0.8);

  // A finger that rests speeds the film up only until it is lifted, so the rate has to be 1 again
  // afterwards.
  await drag(page, [180, 100], [0, 0], page.getByText('快进中'));
  await expect.poll(() => rate(page)).toBe(1);

  // Two clicks sent from within the page in one go. As separate taps from the test they could be
  // too far apart to count as a double tap.
  await page.getByTestId('movie-picture').evaluate((it) => {
    const touch = (type: string) =>
      it.dispatchEvent(new MouseEvent(type, { bubbles: true, clientX: 180, clientY: 100, buttons: 1 }));
    for (const type of ['mousedown', 'mouseup', 'mousedown', 'mouseup']) touch(type);
  });
  await flashes(page, '视频已暂停');
  await expect.poll(() => time(page)).toBe(-1);

  await page.getByTestId('back').last().tap();
  await expect(video(page)).toHaveCount(0);
  // The filter sits on the root of the document, so one left behind would dim every other screen.
  expect(await page.evaluate(() => document.documentElement.style.filter)).toBe('');
});

test('the full screen has rates, episodes and a lock, and nothing of it stays for the next movie', async ({
  open,
  page,
}) => {
  await open({ as: '小明' });
  await page.getByTestId('tab-Home').waitFor();
  await openMovie(page, { id: 1 });
  await isPlaying(page);
  await press(page, '全屏', page.getByLabel('退出全屏'));
  await expect.poll(async () => (await video(page).boundingBox())?.height).toBe(812);
  const panel = page.getByTestId('movie-panel');
  await press(page, '倍速', panel);
  // The watcher starts before the tap, since the message might be gone by the time a later look
  // began.
  await Promise.all([flashes(page, '已切换2倍数播放'), page.getByText('2X', { exact: true }).tap()]);
  await expect(panel).toHaveCount(0);
  expect(await rate(page)).toBe(2);

  await press(page, '选集', panel);
  await expect(page.getByText('选集(24)')).toBeVisible();
  await page.getByText('7', { exact: true }).last().tap();
  await expect.poll(() => file(page)).toBe('journey-yangtze.mp4');
  await expect(panel).toHaveCount(0);
  await isPlaying(page);

  const lock = page.getByTestId('movie-lock');
  await press(page, '锁定', lock);
  await press(page, '解锁', lock, 0);
  await press(page, '退出全屏', page.getByLabel('全屏', { exact: true }));
  await expect.poll(async () => (await video(page).boundingBox())?.height).toBeLessThan(300);
  await jump(page, 8);
  await expect(page.getByText('00:08')).toBeAttached();

  await page.getByTestId('movie-4').tap();
  await expect.poll(() => file(page)).toBe('moon-phases.mp4');
  await isPlaying(page);
  expect(await rate(page)).toBe(1);
  await expect(page.getByText('选集', { exact: true })).toHaveCount(0);
});

test('a movie that doesn’t load says so, and so does a file', async ({
  open,
  page,
  intercept,
  allowErrors,
}) => {
  const saved = await intercept('SaveWatchProgressMutation');
  await intercept('MovieQuery', { offline: true });
  await open({ as: '小明' });
  await page.getByTestId('tab-Home').waitFor();
  await openMovie(page, { id: 1 });
  await expect(page.getByText('重新加载')).toBeVisible();
  // Said before the missing file is asked for, because the browser logs an error for it.
  allowErrors(/Failed to load resource|404/);
  await intercept('MovieQuery', {
    // Only the first episode gets an address that leads nowhere; the rest stay as they are, so the
    // second can still play.
    answer: ({ movie }) => ({
      movie: movie && { ...movie, data: [{ name: '1', url: '/media/none.mp4' }, ...movie.data.slice(1)] },
    }),
  });
  await page.getByText('重新加载').tap();
  await expect(page.getByText('播放出错')).toBeVisible();
  await page.getByLabel(/^第2集/).tap();
  await isPlaying(page);
  await jump(page, 8);
  await expect(page.getByText('00:08')).toBeAttached();
  await page.getByTestId('back').last().tap();
  await expect.poll(() => saved.length).toBe(1);
});

test('movies are talked about, kept, and found by a word', async ({ open, page, intercept }) => {
  const kept = await intercept('ToggleFavoriteMutation');
  await open({ as: '小明' });
  await page.getByTestId('tab-Home').waitFor();
  await openMovie(page, { id: 1 });
  await page.getByLabel('收藏').tap();
  await flashes(page, '收藏成功');
  expect(kept).toEqual([{ id: 1, type: 'MOVIE' }]);
  await page.getByText('讨论', { exact: true }).tap();
  await page.getByText('发表评论...').tap();
  await page.locator('textarea, input').last().fill('下一集在哪里');
  await page.getByLabel('发送').tap();
  await expect(page.getByText('下一集在哪里')).toBeAttached();

  await openRoute(page, 'MovieSearch');
  // The movie stays mounted under the search but has to pause, which reads as -1.
  await expect.poll(() => time(page)).toBe(-1);
  const field = page.getByPlaceholder('搜索你感兴趣的视频');
  await field.fill('没有这个');
  await field.press('Enter');
  await expect(page.getByText('没有找到相关内容')).toBeVisible();
  await page.getByLabel('清空', { exact: true }).tap();
  await page.getByRole('button', { name: '4 月亮的脸' }).tap();
  await page.getByText('立即播放').tap();
  await expect.poll(() => file(page)).toBe('moon-phases.mp4');
});
