/*
 * Drives the video pages by touch and checks what plays, what pays and what is sent. Gestures go
 * out through `finger` and `swipe`; `shown` reads from the video elements what came of them, and
 * `nextVideo` joins the two into the step that many tests repeat. As `shown` also asserts the
 * limits on players and sounds, a poll through it checks them along the way. Answers are bent by
 * `intercept`, which must be in place before the app asks. The list it returns fills up with the
 * variables of the requests while the test runs.
 */
import type { Page } from '@playwright/test';
import type { RecommendPostsQuery } from '../src/api/types';
import { Keys } from '../src/stores/keys';
import { openCategory } from './answering';
import { expect, openRoute, signIn, test } from './harness';

/** One finger on the screen: answers how to say what it does. */
async function finger(page: Page) {
  // Raw touches go through the DevTools protocol, which Playwright offers for Chromium alone: its
  // own touchscreen can tap, but neither hold nor drag.
  const session = await page.context().newCDPSession(page);
  // Places are heights on the screen: touch('touchMove', 530) sends one point. An end names none,
  // since the protocol wants an empty list for it.
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: number[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: places.map((y) => ({ x: 200, y })) });
}

/** Up the screen, or down. All is said at once, as a finger that pauses on its way asks for the menu. */
async function swipe(page: Page, start = 620, step = -90) {
  const touch = await finger(page);
  // By default 530, 440 and so on up to 80; for `swipeBack` 240 down to 690. Both stay on the
  // screen.
  const moves = [1, 2, 3, 4, 5, 6].map((count) => start + count * step);
  // The calls are made in the order of the array, so start, moves and end leave in that order
  // though none waits for an answer.
  await Promise.all([
    touch('touchStart', start),
    ...moves.map((place) => touch('touchMove', place)),
    touch('touchEnd'),
  ]);
}
/** To the video before. */
const swipeBack = (page: Page) => swipe(page, 150, 90);

/** The video that rests in view: its file, and whether it moves. There are never more than two, nor two sounds. */
async function shown(page: Page) {
  const { players, sounds, ...video } = await page.evaluate(async () => {
    const all = [...document.querySelectorAll('video')];
    // An element that isn't laid out has its top at 0 as well, so the height has to rule it out.
    // While no video passes, the file is undefined and `moves` is false.
    const shown = all.find((it) => Math.abs(it.getBoundingClientRect().top) < 1 && it.offsetHeight);
    // A player can be unpaused and still stand, while it loads. So its position is compared over
    // 60 ms, and a jump back to the start counts as movement too.
    const before = shown?.currentTime;
    await new Promise((done) => setTimeout(done, 60));
    return {
      file: shown?.src.split('/').at(-1),
      moves: !!shown && !shown.paused && shown.currentTime !== before,
      players: all.length,
      sounds: all.filter((it) => !it.paused).length,
    };
  });
  // By a sound is meant an element that isn't paused; muting and volume aren't looked at.
  expect(players).toBeLessThanOrEqual(2);
  expect(sounds).toBeLessThanOrEqual(1);
  return { ...video, isSilent: sounds === 0 };
}
const isMoving = (page: Page) => expect.poll(async () => (await shown(page)).moves).toBe(true);
const isSilent = (page: Page) => expect.poll(async () => (await shown(page)).isSilent).toBe(true);

/** From a video at rest, with the next one waiting below it, to that one. Answers its file. */
async function nextVideo(page: Page) {
  await expect(page.locator('video')).toHaveCount(2);
  let before: string | undefined;
  let now: string | undefined;
  await expect
    .poll(async () => {
      // Right after an earlier swipe nothing may rest yet. Starting from undefined, the old video
      // itself would later pass as a new one.
      before = (await shown(page)).file;
      return before;
    })
    .toBeTruthy();
  await swipe(page);
  await expect
    .poll(async () => {
      // With 'a.mp4' before: between two videos the file is undefined, which differs, but `moves`
      // is false; 'b.mp4' still paused fails as well; 'b.mp4' in motion ends the poll. Two posts
      // in a row with one file would not pass.
      const { file, moves } = await shown(page);
      now = file;
      return moves && file !== before;
    })
    .toBe(true);
  return now;
}

/** Opens the tab. The first video and the next are there, and wait for the user. */
async function openFeed(page: Page) {
  await page.getByTestId('tab-Video').tap();
  await expect(page.locator('video')).toHaveCount(2);
}

const inView = (page: Page) => page.getByTestId('video-in-view');
/** Taps a button of the video in view: its neighbours have the same, and one swipe may pass two of them. */
async function tapTool(page: Page, name: string) {
  const buttons = page.getByLabel(name, { exact: true });
  // Tops of -300, 512 and 1324 give the index 1. One of the buttons has to be on the screen, and
  // the list must not move between measuring and tapping.
  const tops = await buttons.evaluateAll((all) => all.map((it) => it.getBoundingClientRect().top));
  await buttons.nth(tops.findIndex((top) => top > 0 && top < 812)).tap();
}

type Feed = NonNullable<RecommendPostsQuery['recommendPosts']>;
/** The feed without ads, and with nothing liked yet. */
const newFilms = ({ recommendPosts }: RecommendPostsQuery) => ({
  recommendPosts: (recommendPosts ?? [])
    .filter((post) => !post.is_ad)
    .map((post) => ({ ...post, liked: false })),
});

test('thirty videos follow the finger, one sound at a time', async ({ open, page, intercept }) => {
  test.slow();
  await intercept('RecommendPostsQuery', { answer: newFilms });
  await open({ as: '新手' });
  await expect(page.locator('video')).toHaveCount(0);
  await openFeed(page);
  const files = new Set<string | undefined>();
  // Each step already proves a change of video. The set merges repeats, so up to ten of the thirty
  // may be files seen before.
  for (let i = 0; i < 30; i++) files.add(await nextVideo(page));
  // Posts come again once all have been seen.
  expect(files.size).toBeGreaterThanOrEqual(20);
});

test('a tap pauses, a long one asks for more, another tab silences, two taps like once', async ({
  open,
  page,
  intercept,
}) => {
  const likes = await intercept('ToggleLikeMutation');
  await intercept('RecommendPostsQuery', { answer: newFilms });
  await open({ as: '小明' });
  await openFeed(page);
  // Nothing sounds before the user has done something.
  await isSilent(page);
  await nextVideo(page);
  const touch = await finger(page);
  await touch('touchStart', 200);
  await expect(page.getByText('请选择你要进行的操作')).toBeVisible();
  await touch('touchEnd');
  await page
    .getByLabel('关闭', { exact: true })
    .last()
    .tap({ position: { x: 100, y: 700 } });
  await expect(page.getByText('请选择你要进行的操作')).toBeHidden();
  await inView(page).tap();
  await expect(page.getByTestId('video-paused')).toBeVisible();
  await page.getByTestId('tab-Home').tap();
  await page.getByTestId('tab-Video').tap();
  // The tap above had paused the video. A visit to another tab does away with that pause, so it
  // moves again untouched.
  await isMoving(page);
  await page.getByTestId('tab-Profile').tap();
  await isSilent(page);
  await page.getByTestId('tab-Video').tap();

  // Both clicks happen within one call in the page, so no round trip can stretch the gap between
  // them.
  const tapTwice = () =>
    inView(page).evaluate((it: HTMLElement) => {
      it.click();
      it.click();
    });
  await tapTwice();
  await expect(page.locator('[aria-label=点赞][aria-selected=true]')).toBeVisible();
  await tapTwice();
  // That something isn't sent can't be polled for. A second like, or one taken back, gets this
  // time to show up in the list.
  await page.waitForTimeout(600);
  expect(likes).toEqual([{ id: expect.any(Number), type: 'posts' }]);
  await isMoving(page);
});

test('the question of a video takes one answer and pays', async ({ open, page, server, intercept, hold }) => {
  let lost = true;
  // The option `lost` takes the value true here and keeps it, while `when` reads the variable
  // again. Setting it to false below therefore ends the losing, though `sent` goes on recording.
  const sent = await intercept('QuestionAnswerMutation', { lost, when: () => lost });
  // Asks until one answer holds at least two posts with a question, as the test answers one and
  // then swipes back to the other. With fewer on the server it would not end.
  const asks = async (): Promise<Feed> => {
    const { recommendPosts } = await server.send('RecommendPostsQuery', {});
    const posts = recommendPosts?.filter(({ video }) => video?.question) ?? [];
    return posts.length > 1 ? posts : asks();
  };
  const recommendPosts = await asks();
  await intercept('RecommendPostsQuery', { answer: () => ({ recommendPosts }) });
  await open({ as: '小明' });
  await openFeed(page);
  const question = page.getByTestId('video-question');
  await expect(question).toHaveCount(0);
  await nextVideo(page);
  // Playwright takes an element of opacity 0 for visible, so the style itself is compared.
  await expect(question).toHaveCSS('opacity', '1');
  await tapTool(page, '出题');
  await expect(page.getByText('该视频已有题目了哦，试试其他视频吧')).toBeVisible();
  await question.getByRole('button').first().tap();
  // It leaves though nobody knows whether its answer has come.
  await expect(question).toHaveCSS('opacity', '0');
  lost = false;
  const release = await hold('QuestionAnswerMutation');
  await swipeBack(page);
  await expect(question).toHaveCSS('opacity', '1');
  await question.getByRole('button').first().tap();
  // The answer A is still held. This tap on another one must send nothing, which leaves one entry
  // for each of the two questions.
  await question.getByRole('button').last().tap();
  release();
  await expect(question).toBeHidden();
  expect(sent).toMatchObject([{ answer: 'A' }, { answer: 'A' }]);
});

test('half a minute of watching pays', async ({ open, page, intercept }) => {
  const claims = await intercept('RewardMutation');
  await intercept('RecommendPostsQuery', { answer: newFilms });
  await open({ as: '小明' });
  await openFeed(page);
  while (claims.length === 0) {
    await nextVideo(page);
    // Many times as fast, and still watched.
    await page.evaluate(() => {
      for (const video of document.querySelectorAll('video')) video.playbackRate = 8;
    });
    // 1.8 s at eightfold speed is up to 14.4 s of film. The speed is set anew each round, as a
    // player made since starts at the normal one.
    await page.waitForTimeout(1800);
  }
  await expect(page.getByTestId('watch-reward')).toContainText(/\+\d+智慧点/);
  expect(claims).toMatchObject([{ reason: 'VIDEO_PLAY_REWARD' }]);
});

test('an unwanted author leaves the feed, and the comments are those of the video', async ({
  open,
  page,
  intercept,
}) => {
  const disliked = await intercept('NotLikeMutation');
  await intercept('RecommendPostsQuery', { answer: newFilms });
  await open({ as: '小明' });
  await openFeed(page);
  await nextVideo(page);
  const { file } = await shown(page);
  await tapTool(page, '评论');
  await page.getByPlaceholder('写评论...').or(page.getByText('写评论...')).first().waitFor();
  await page.getByLabel('关闭评论').tap({ position: { x: 100, y: 50 } });
  await tapTool(page, '更多');
  await page.getByLabel('不感兴趣').tap();
  // While the list moves no video rests and the file is undefined. That counts as unchanged, so
  // the poll waits for another video instead of passing on the gap.
  await expect.poll(async () => (await shown(page)).file ?? file).not.toBe(file);
  await isMoving(page);
  expect(disliked).toEqual([{ notlike_id: expect.any(Number), notlike_type: 'posts' }]);
});

test('a feed that didn’t come is asked for again; a visitor watches and signs in to like', async ({
  open,
  page,
  intercept,
}) => {
  await intercept('RecommendPostsQuery', { offline: true });
  await open();
  await page.getByTestId('tab-Video').tap();
  await expect(page.getByText('视频没有加载出来')).toBeVisible();
  // A later interception goes before an earlier one, so the feed comes although the first was not
  // taken away.
  await intercept('RecommendPostsQuery', { answer: newFilms });
  await page.getByText('重新加载').tap();
  await expect(page.locator('video')).toHaveCount(2);
  const file = await nextVideo(page);
  await tapTool(page, '点赞');
  await expect(page.getByText('一键登录', { exact: true })).toBeVisible();
  await isSilent(page);
  await signIn(page, '小明');
  await page.getByText('放弃领取').tap();
  await isMoving(page);
  expect((await shown(page)).file).toBe(file);
  await nextVideo(page);
});

test('whoever is signed in while the feed loads gets one of his own', async ({ open, page, intercept }) => {
  // The promise runs its function at once, so `ask` is the real resolver before the app opens.
  // Then the feed is asked for, which lets the renewed session arrive while the feed itself is
  // still held back for a second.
  let ask = () => {};
  const asked = new Promise<void>((done) => {
    ask = done;
  });
  // An update of the app has its session renewed.
  await intercept('SignWithTokenMutation', { until: asked });
  await intercept('RecommendPostsQuery', {
    delay: 1000,
    when() {
      ask();
      return true;
    },
  });
  await open({ as: '小明', stored: { [Keys.lastLoginVersion]: '0' } });
  await openFeed(page);
});

test('who signs in over a post sees whether he has liked it', async ({ open, page, server }) => {
  const likedPost = async (): Promise<Feed[number]> => {
    const { recommendPosts } = await server.send('RecommendPostsQuery', {}, '小明');
    return recommendPosts?.find(({ liked }) => liked) ?? likedPost();
  };
  // The page is handed the post as unliked, as a visitor knows it, though the server holds a like
  // by the user who signs in. The heart has to catch up with that.
  const medium = [{ ...(await likedPost()), __typename: 'Post', liked: false }];
  await open();
  await openRoute(page, 'VideoPost', { medium, isPost: true });
  const heart = page.getByLabel('点赞');
  await expect(heart).toHaveAttribute('aria-selected', 'false');
  await heart.tap();
  await signIn(page, '小明');
  await page.getByText('放弃领取').tap();
  await expect(heart).toHaveAttribute('aria-selected', 'true');
});

test('a heart says the same in the feed and on its author’s page', async ({ open, page, intercept }) => {
  const likes = await intercept('ToggleLikeMutation');
  let film = '';
  await intercept('RecommendPostsQuery', {
    answer({ recommendPosts }) {
      const posts = (recommendPosts ?? []).filter((post) => !post.is_ad && !post.liked);
      // Keeps the text of the first post of the first feed: `||=` leaves it alone when later feeds
      // are answered, unless it is still empty.
      film ||= posts[0].description ?? '';
      return { recommendPosts: posts };
    },
  });
  await open({ as: '新手' });
  await openFeed(page);
  const heart = page.getByTestId('video-feed').getByLabel('点赞').first();
  // The first button is the film itself, the next its author.
  await page.getByTestId('video-feed').getByRole('button').nth(1).tap();
  await page.getByText('动态', { exact: true }).tap();
  await page
    .getByRole('button')
    .filter({ hasText: film })
    .getByLabel(/^点赞 \d/)
    .tap();
  await page.getByTestId('back').last().tap();
  await expect(heart).toHaveAttribute('aria-selected', 'true');
  await heart.tap();
  await expect(heart).toHaveAttribute('aria-selected', 'false');
  await expect.poll(() => likes.length).toBe(2);
});

test('whoever waits at the end of the feed stays there when more comes', async ({
  open,
  page,
  intercept,
}) => {
  let last: string | undefined;
  await intercept('RecommendPostsQuery', {
    answer: (feed) => {
      const recommendPosts = newFilms(feed).recommendPosts.slice(0, 2);
      last = recommendPosts[1].video?.url?.split('/').at(-1);
      return { recommendPosts };
    },
  });
  await open({ as: '新手' });
  await openFeed(page);
  await intercept('RecommendPostsQuery', { offline: true });
  const retry = page.getByText('加载失败，点击重试');
  await expect(async () => {
    await swipe(page);
    await expect(retry).toBeInViewport({ timeout: 1000 });
  }).toPass();
  await intercept('RecommendPostsQuery', { answer: newFilms });
  await expect(async () => {
    // The notice may vanish between the look and the tap; the limit of a second ends such a round,
    // and the next finds it hidden.
    if (await retry.isVisible()) await retry.tap({ timeout: 1000 });
    await expect(retry).toBeHidden({ timeout: 1000 });
  }).toPass();
  await expect(page.locator('video')).toHaveCount(2);
  await isMoving(page);
  expect((await shown(page)).file).toBe(last);
  await nextVideo(page);
});

test('what didn’t load without a network plays when it returns', async ({
  open,
  page,
  context,
  intercept,
  allowErrors,
}) => {
  allowErrors(/ERR_INTERNET_DISCONNECTED/);
  await intercept('RecommendPostsQuery', { answer: newFilms });
  await open({ as: '新手' });
  await openFeed(page);
  await nextVideo(page);
  await context.setOffline(true);
  // True once each player on the page has an error. A video loaded before the line was cut can
  // play on, so the loop swipes to those that must still fetch.
  const hasFailed = () =>
    page.evaluate(() => [...document.querySelectorAll('video')].every(({ error }) => error));
  while (!(await hasFailed())) {
    await swipe(page);
    await page.waitForTimeout(1000);
  }
  await context.setOffline(false);
  await isMoving(page);
});

test('a question’s video fills the screen and goes on where it was', async ({ open, page }) => {
  await open({ as: '小明' });
  await openCategory(page, { id: 25, name: '视频答题' });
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

test('own posts are swiped through from the one that was tapped; a page that failed is asked for again', async ({
  open,
  page,
  intercept,
}) => {
  test.slow();
  await open({ as: '小明' });
  await page.getByTestId('tab-Profile').tap();
  await page.getByText('我的发布').tap();
  await page.getByText('飞得最远').or(page.getByText('用过的纸可以打成纸浆')).first().tap();
  await isMoving(page);
  const failed = await intercept('UserPostsQuery', { offline: true });
  while (failed.length === 0) await nextVideo(page);
  // The answer passes unchanged: this ends the failing and records what is asked.
  const asked = await intercept('UserPostsQuery', { answer: (data) => data });
  let file = await nextVideo(page);
  await expect.poll(() => asked).toEqual([{ user_id: 2, page: 2 }]);
  // The page that failed is asked for again and not skipped, or its posts would be missing.
  expect(failed[0]).toEqual(asked[0]);
  // His oldest post stands on the second page.
  while (file !== 'journey-sunlight.mp4') file = await nextVideo(page);
  await page.getByLabel('返回').last().tap();
  await expect(page.locator('video')).toHaveCount(0);
});

test('an author’s video has its whole text, stands in an iPhone’s ad slots too, and tells nothing of its viewer', async ({
  open,
  page,
  intercept,
}) => {
  const reports = await intercept('ReportUserPostDataMutation');
  const likes = await intercept('ToggleLikeMutation');
  const text = '纸是怎么来的，很多人都没有认真想过。'.repeat(40);
  await intercept('UserSpidersQuery', {
    answer: ({ posts }) => ({
      posts: posts && { ...posts, data: posts.data.map((post) => ({ ...post, content: text, is_ad: true })) },
    }),
  });
  await open({ as: '小明', device: { os: 'ios' } });
  await page.getByTestId('tab-Profile').tap();
  await page.getByText('我的发布').tap();
  await page.getByText('发布成功').first().tap();
  await isMoving(page);
  const ends = () =>
    page.getByText(text).evaluateAll((all) => all.map((it) => Math.round(it.getBoundingClientRect().bottom)));
  // 782: a bottom edge at this height means that the text has been scrolled to its end.
  const foot = 812 - 30;
  expect(await ends()).not.toContain(foot);
  // The finger is on the text.
  await swipe(page);
  await expect.poll(ends).toContain(foot);
  // That didn't pause the video. A tap does, on the text and on the name above it.
  await isMoving(page);
  await page.touchscreen.tap(150, 600);
  await expect(page.getByTestId('video-paused')).toBeVisible();
  await page.getByText('@小明').first().tap({ force: true });
  await isMoving(page);

  const film = inView(page);
  // It waits for no second tap.
  const next = await film.evaluate(async (it: HTMLElement) => {
    it.click();
    await new Promise(requestAnimationFrame);
    return it.ariaLabel;
  });
  expect(next).toBe('播放');
  await expect(page.getByTestId('video-paused')).toBeVisible();
  // From paused: plays, pauses, plays. Were two of the clicks taken for a double tap, a like would
  // be in the list.
  await film.evaluate((it: HTMLElement) => {
    it.click();
    it.click();
    it.click();
  });
  await isMoving(page);
  expect(likes).toEqual([]);
  await tapTool(page, '点赞');
  await tapTool(page, '小明');
  await expect(page.getByText('ta的勋章')).toBeVisible();
  expect(likes).toHaveLength(1);
  expect(reports).toEqual([]);
});
