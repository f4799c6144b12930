import type { Page } from '@playwright/test';
import { expect, type Server, test } from './harness';

const MING = 2;

const openCenter = async (page: Page) => {
  await page.getByRole('tab', { name: '我的' }).tap();
  await page.getByText('消息通知').tap();
};
const back = (page: Page) => page.getByTestId('back').last().tap();

/** Banners reach whom the real-time service knows. */
const connected = (page: Page, server: Server) =>
  expect(async () => {
    const event = '.Morvane\\Tandor\\Events\\NewAudit';
    await server.event(`App.User.${MING}`, event, { title: '连接', content: '已连上' });
    await expect(page.getByText('已连上').first()).toBeVisible({ timeout: 1000 });
  }).toPass();

test('what others do shows as banner, counter and row, until it was read', async ({ open, server }) => {
  const page = await open({ as: '小明' });
  await page.getByRole('tab', { name: '我的' }).tap();
  const total = page.getByText('消息通知').locator('..');
  await expect(total).toHaveText('消息通知29');
  await connected(page, server);

  const { me } = await server.send('MySubmitQuestionHistoryQuery', {}, '小明');
  const id = me?.questions.data.find(({ status }) => status === 1)?.id ?? 0;
  // It doesn't stay for long, and may come before the answer.
  const banner = page.getByText('新手赞了你的题目').waitFor();
  await server.send('ToggleLikeMutation', { id, type: 'questions' }, '新手');
  await banner;
  await server.send('CreateCommentMutation', { id, type: 'questions', content: '出得妙' }, '新手');
  await server.send('FollowToggbleMutation', { id: MING, type: 'users' }, '小编');
  await expect(total).toHaveText('消息通知32');

  await page.getByText('消息通知').tap();
  const lists = [
    ['CommentNotification', '评论', '出得妙'],
    ['FansNotification', '粉丝', '小编'],
    ['LikeNotification', '赞', '新手'],
  ];
  for (const [list, label, text] of lists) {
    const row = page.getByTestId(list);
    await expect(row).toHaveText(new RegExp(`^${label}\\d+$`));
    await row.tap();
    await expect(page.getByText(text, { exact: true }).last()).toBeVisible();
    await back(page);
    await expect(row).toHaveText(label);
  }
  await back(page);
  await expect(total).toHaveText('消息通知11');
});

test('system news shows whatever came with it, and leads where it says', async ({ open, intercept }) => {
  await intercept('NotificationsQuery', {
    answer: ({ notifications }) => {
      const [row] = notifications?.data ?? [];
      const bare = { ...row, question: null, curation: null, medal: null, report: null, user_reward: null };
      const rows = [
        { ...bare, id: 901, type: 'QUESTION_AUDIT', data: '{broken', data_title: '坏数据' },
        { ...bare, id: 902, type: 'LEVEL_UP', user: null, data_type: null, data_title: '升级' },
        { ...bare, id: 903, type: '未知', data: 'null', data_type: 'withdraws', data_title: '提现' },
      ];
      return { notifications: notifications && { ...notifications, data: rows } };
    },
  });
  const page = await open({ as: '小明' });
  await openCenter(page);
  await page.getByTestId('SystemNotification').tap();
  await expect(page.getByText('出题任务')).toBeVisible();
  await expect(page.getByText('恭喜你升级了！')).toBeVisible();
  await expect(page.getByText('查看详情')).toHaveCount(2);
  await expect(page.getByText(/undefined|null|NaN/)).toHaveCount(0);
  await page.getByText('查看详情').last().tap();
  await expect(page.getByText('坏数据')).toBeHidden();
});

test('a list that failed can be asked for again, at its start and in its middle', async ({
  open,
  intercept,
  server,
}) => {
  let broken = true;
  await intercept('NotificationsQuery', { when: () => broken, offline: true });
  const page = await open({ as: '小明' });
  await openCenter(page);
  await page.getByTestId('LikeNotification').tap();
  await expect(page.getByText('重新加载')).toBeVisible();
  broken = false;
  await page.getByText('重新加载').tap();
  await expect(page.getByText(/赞了我的/).first()).toBeVisible();

  broken = true;
  const footer = page.getByTestId('list-footer').last();
  await footer.scrollIntoViewIfNeeded();
  await expect(footer).toHaveText('加载失败，点击重试');
  broken = false;
  await footer.tap();
  await expect(async () => {
    await footer.scrollIntoViewIfNeeded();
    await expect(footer).toHaveText('没有更多了哦', { timeout: 500 });
  }).toPass();
  await expect(page.getByText(/赞了我的/)).toHaveCount(30);
  expect((await server.send('UserUnreadQuery', {}, '小明')).me?.unread_like_notifications_count).toBe(0);
});

test('behind pages of likes that this version doesn’t know come those that it does', async ({
  open,
  intercept,
}) => {
  await intercept('NotificationsQuery', {
    when: ({ page }) => page !== 3,
    answer({ notifications }) {
      for (const row of notifications?.data ?? []) row.data_type = 'articles';
      return { notifications };
    },
  });
  const page = await open({ as: '小明' });
  await openCenter(page);
  await page.getByTestId('LikeNotification').tap();
  await expect(page.getByText(/赞了我的/).first()).toBeVisible();
});

test('a post that is gone opens nothing, and says so', async ({ open, intercept }) => {
  const page = await open({ as: '小明' });
  await openCenter(page);
  await page.getByTestId('CommentNotification').tap();
  await intercept('PostQuery', { answer: () => ({ post: null }) });
  const row = page.getByTestId('notification').filter({ hasText: '评论了你的动态' }).first();
  await row.tap({ position: { x: 300, y: 60 } });
  await expect(page.getByText('内容不存在或已删除')).toBeVisible();
  await expect(row).toBeVisible();
});

test('notices name the winners, and ask before they lead out of the app', async ({ open, server }) => {
  const page = await open({ as: '小明' });
  await openCenter(page);
  await page.getByTestId('OfficialNotice').tap();
  const [notice] = (await server.send('NoticesQuery', {})).notices?.data ?? [];
  await page.getByText('查看详情').first().tap();
  await expect(page.getByText(notice.content?.replaceAll(',', ' ') ?? '')).toBeVisible();
  await back(page);

  await page.getByText('新版答题规则说明').tap();
  await expect(page.getByText('是否打开浏览器跳转链接?')).toBeVisible();
  const opened = page.context().waitForEvent('page');
  await page.context().route(/velquo\.example/, (route) => route.fulfill({ body: 'rules' }));
  await page.getByText('确定').tap();
  expect((await opened).url()).toContain('velquo.example/rules');
});

test('a notice opens pages and tabs, but none that needs more than its name', async ({ open, intercept }) => {
  await intercept('LuckyUserQuery', { answer: () => ({ luckyUser: null }) });
  await intercept('NoticesQuery', {
    answer: ({ notices }) => {
      const [first] = notices?.data ?? [];
      const named = ['Movie', 'MyLikes', 'Task'].map((route, id) => ({
        ...first,
        id,
        route,
        title: `中奖${route}`,
      }));
      const paginatorInfo = { ...notices?.paginatorInfo, currentPage: 1, hasMorePages: false };
      return { notices: notices && { ...notices, paginatorInfo, data: named } };
    },
  });
  const page = await open({ as: '小明' });
  await openCenter(page);
  await page.getByTestId('OfficialNotice').tap();
  await expect(page.getByText('中奖Movie')).toBeVisible();
  await expect(page.getByText('查看详情')).toHaveCount(2);
  await page.getByText('查看详情').first().tap();
  await expect(page.getByRole('heading', { name: '我的点赞' })).toBeVisible();
  await back(page);
  await page.getByText('查看详情').last().tap();
  await expect(page.getByRole('tab', { name: '任务' })).toHaveAttribute('aria-selected', 'true');
});

test('follows and followers have their lists, and a follow shows in both', async ({ open }) => {
  const page = await open({ as: '小明' });
  await page.getByRole('tab', { name: '我的' }).tap();
  await page.getByText('关注', { exact: true }).tap();
  await expect(page.getByText('已关注').first()).toBeVisible();
  const sign = page.getByRole('button', { name: /^大山/ }).locator('svg');
  const isOnItsPicture = (it: Element) => {
    const { x, y, width, height } = it.getBoundingClientRect();
    return it.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  };
  expect(await sign.evaluate(isOnItsPicture)).toBe(true);
  await page.getByRole('tab', { name: '粉丝' }).tap();
  const row = page.getByRole('button', { name: /^阿飞/ });
  await row.getByText('+关注').tap();
  await expect(row.getByText('已关注')).toBeVisible();
  await page.getByRole('tab', { name: '关注' }).tap();
  await expect(row.first()).toBeInViewport();
});

test('without a connection, counters and chats stay as they were', async ({ open, intercept }) => {
  const page = await open({ as: '小明' });
  await openCenter(page);
  const news = page.getByTestId('LikeNotification').last();
  await expect(news).toHaveText('赞10');
  await back(page);
  const total = page.getByText('消息通知').locator('..');
  const [asked] = await Promise.all([
    intercept('UserUnreadQuery', { offline: true }),
    intercept('ChatsQuery', { offline: true }),
  ]);
  await total.tap();
  await page.getByRole('tab', { name: '私信' }).tap();
  await expect.poll(() => asked.length).toBeGreaterThan(1);
  await expect(page.getByText('小红')).toBeVisible();
  await page.getByRole('tab', { name: '提醒' }).tap();
  await expect(news).toHaveText('赞10');
  await back(page);
  await expect(total).toHaveText('消息通知29');
});

test('a notice that comes while the notices show is there after a tap on its banner', async ({
  open,
  server,
  intercept,
}) => {
  const page = await open({ as: '小明' });
  await openCenter(page);
  await connected(page, server);
  await page.getByTestId('OfficialNotice').tap();
  await expect(page.getByText('新版答题规则说明')).toBeVisible();
  await intercept('NoticesQuery', {
    answer: ({ notices }) => {
      const [first] = notices?.data ?? [];
      const latest = { ...first, id: 999, title: '春节活动', content: '快来' };
      return { notices: notices && { ...notices, data: [latest, ...notices.data] } };
    },
  });
  await server.event(`App.User.${MING}`, '.Morvane\\Tandor\\Events\\NewNotice', {
    title: '新公告',
    content: '春节活动开始了',
  });
  await page.getByText('春节活动开始了').tap();
  await expect(page.getByText('春节活动', { exact: true })).toBeVisible();
});

test('whoever has no news sees that in every list', async ({ open }) => {
  const page = await open({ as: '小编' });
  await openCenter(page);
  for (const list of ['SystemNotification', 'CommentNotification', 'FansNotification', 'LikeNotification']) {
    await page.getByTestId(list).tap();
    await expect(page.getByText('这里什么都没有哦~').last()).toBeVisible();
    await back(page);
  }
  await page.getByRole('tab', { name: '私信' }).tap();
  await expect(page.getByText('这里什么都没有哦~')).toBeVisible();
});
