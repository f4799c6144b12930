import type { Page } from '@playwright/test';
import { expect, test } from './harness';

const returnToApp = (page: Page) =>
  page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

test('the first start waits for the question banks; later ones show them without the network', async ({
  open,
  hold,
  intercept,
}) => {
  const release = await hold('TagQuery');
  const page = await open();
  await expect(page.getByTestId('home-placeholder')).toBeVisible();
  release();
  await expect(page.getByText('知识答题')).toBeVisible();
  await page.getByText('泛娱乐').tap();
  await expect(page.getByText('谜语大会').first()).toBeVisible();

  await intercept('TagsQuery', { offline: true });
  const missed = await intercept('TagQuery', { offline: true });
  await page.reload();
  await expect(page.getByText('知识答题')).toBeVisible();
  await page.getByText('泛娱乐').tap();
  await expect(page.getByText('谜语大会').first()).toBeVisible();
  await expect.poll(() => missed.length).toBeGreaterThan(1);
});

for (const [how, failure] of Object.entries({ lost: { status: 500 }, refused: { error: '系统繁忙' } }))
  test(`question banks that were ${how} can be asked for again`, async ({ open, intercept }) => {
    await intercept('TagQuery', failure);
    const page = await open();
    const again = page.getByText('重新加载');
    await expect(again).toBeVisible();
    await page.context().unroute(/\/gql\?/);
    await again.tap();
    await expect(page.getByText('知识答题')).toBeVisible();
  });

test('a tab that the server has nothing for is empty, and the rest of the app loads', async ({
  open,
  intercept,
}) => {
  await intercept('TagQuery', { answer: () => ({ tag: null }) });
  const page = await open({ as: '新手' });
  await expect(page.getByTestId('home').getByText('这里什么都没有哦')).toBeVisible();
  await expect(page.getByTestId('new-user-task')).toBeVisible();
});

test('a stored list that cannot be drawn costs one start, not all of them', async ({
  open,
  intercept,
  allowErrors,
}) => {
  allowErrors(/TypeError|above error/);
  await intercept('TagQuery', { offline: true });
  const page = await open({ stored: { 'tagListCache.10': [{ id: 1, subTagCategories: [null] }] } });
  await expect(page.getByText('糟糕，出错了')).toBeVisible();
  await page.reload();
  await expect(page.getByText('重新加载')).toBeVisible();
});

test('whoever comes back to a question bank sees how much of it he has answered, and nobody after him', async ({
  open,
  server,
  intercept,
}) => {
  const page = await open({ as: '新手' });
  await page.getByText('泛娱乐').tap();
  const bank = page.getByRole('button', { name: '看图识国旗' });
  await expect(bank).toContainText('已答0/');
  await bank.tap();
  const { questions } = await server.send('QuestionListQuery', { category_id: 20, limit: 2 }, '新手');
  for (const { id } of questions ?? [])
    await server.send('QuestionAnswerMutation', { id, answer: 'A' }, '新手');
  await page.getByTestId('back').last().tap();
  await expect(bank).toContainText('已答2/');

  await intercept('TagQuery', { offline: true });
  await page.getByTestId('tab-Profile').tap();
  await page.getByText('设置').tap();
  await page.getByText('退出登录').tap();
  await page.getByText('确定', { exact: true }).tap();
  await page.getByTestId('tab-Home').tap();
  await expect(page.getByText('重新加载').first()).toBeVisible();
  await expect(bank).toHaveCount(0);
});

test('the tabs are the same three, whatever tags the server has', async ({ open, intercept }) => {
  await intercept('TagsQuery', { answer: () => ({ tags: { data: [{ id: 12, name: '考试' }] } }) });
  const page = await open();
  await expect(page.getByTestId('home').getByRole('tab')).toHaveText(['一起答', '冷知识', '泛娱乐']);
});

test('cards turn to their other question banks, and open them for people who are signed in', async ({
  open,
}) => {
  let page = await open();
  await page.getByText('知识答题').tap();
  await expect(page.getByRole('button', { name: '一键登录' })).toBeVisible();

  page = await open({ as: '小明' });
  const card = page.getByTestId('group-常识');
  const names = () => card.getByTestId(/^category-/).allTextContents();
  const first = await names();
  await card.getByText('换一批').tap();
  await expect.poll(names).not.toEqual(first);
  await page.getByText('冷知识').tap();
  await page.getByText('驾考模拟').tap();
  await expect(page.getByText('1/20')).toBeVisible();
});

test('a new user is led from task to task', async ({ open, server, intercept }) => {
  await intercept('LuckyUserQuery', { answer: () => ({ luckyUser: null }) });
  const page = await open({ as: '新手' });
  const bar = page.getByTestId('new-user-task');
  await expect(bar).toContainText('首次提现奖励');
  await expect(bar).toContainText('新手任务1/2');

  const { questions } = await server.send('QuestionListQuery', { category_id: 1, limit: 10 }, '新手');
  for (const { id, answer } of questions ?? [])
    await server.send('QuestionAnswerMutation', { id, answer: answer ?? 'A' }, '新手');
  await page.getByTestId('tab-Task').tap();
  await page.getByTestId('tab-Home').tap();
  await expect(bar).toContainText('新手任务2/2');

  await intercept('TasksQuery', {
    answer: ({ tasks }) => ({ tasks: tasks?.map((task) => ({ ...task, assignment_status: 3 })) ?? null }),
  });
  await page.getByTestId('tab-Task').tap();
  await page.getByTestId('tab-Home').tap();
  await expect(bar).toBeHidden();
});

test('the reward of the hour is paid once, and again an hour later', async ({ open, server, page }) => {
  // Five minutes past, by the server's clock alone.
  await server.later(65 - new Date().getUTCMinutes());
  await page.clock.install();
  await open({ as: '小明' });
  const entry = page.getByTestId('hourly-reward');
  await expect(entry).toHaveText('领取');

  await entry.tap();
  const dialog = page.getByTestId('dialog-card');
  const close = async () => {
    await dialog.getByText('知道了').tap();
    await expect(dialog).toHaveCount(0);
  };
  await expect(dialog).toContainText('每个整点都记得来领奖抢提现哦');
  await expect(dialog).toContainText('30智慧点 5精力点');
  await expect(dialog.getByTestId('balance')).toContainText('6030');
  await close();
  await expect(entry).toHaveText(/^5[0-5]:\d\d$/);

  await entry.tap();
  await expect(dialog).toContainText('领取失败还没到整点哦');
  await close();

  await server.later(125 - new Date().getUTCMinutes());
  await page.clock.fastForward('01:00:00');
  await returnToApp(page);
  await expect(entry).toHaveText('领取');
  await entry.tap();
  await expect(dialog).toContainText('30智慧点');
});

test('without ads the outcome of a claim is a toast, and a lost one says so', async ({
  open,
  intercept,
  context,
  server,
}) => {
  await context.route('**/api/app-module-manage?*', (route) =>
    route.fulfill({ json: [{ name: 'ad', enable_status: 0 }] }),
  );
  let calls = 0;
  await intercept('TimeRewardMutation', { when: () => calls === 2, lost: true });
  await intercept('TimeRewardMutation', { when: () => ++calls === 1, offline: true });
  const page = await open({ as: '小明' });
  const claim = async (outcome: string) => {
    await page.getByTestId('hourly-reward').tap();
    await expect(page.getByText(outcome)).toBeVisible();
    await expect(page.getByText(outcome)).toBeHidden();
  };
  await claim('网络走丢了，请检查网络是否连接');
  await claim('网络走丢了，请检查网络是否连接');
  // The second one has paid.
  await claim('奖励可能已经到账，请查看智慧点');
  await server.later(60);
  await claim('领取成功');
  await claim('还没到整点哦');
  await expect(page.getByTestId('dialog-card')).toHaveCount(0);
});
