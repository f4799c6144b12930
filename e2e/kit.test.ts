import { answer } from './answering';
import { expect, test } from './harness';

test('a page that failed is asked for again at the next reach of the end', async ({ open, intercept }) => {
  let calls = 0;
  const asked = await intercept('CategoriesQuery', {
    when: ({ page }) => page === 3 && calls++ === 0,
    offline: true,
  });
  const page = await open({ kit: 'lists' });
  const pages = () => asked.map((variables) => variables.page ?? 1);
  await expect.poll(pages).toEqual([1, 2]);
  await page.mouse.move(180, 400);

  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    await expect(page.getByText('加载失败，点击重试')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await page.waitForTimeout(500);
  expect(pages()).toEqual([1, 2, 3]);

  await page.mouse.wheel(0, -500);
  await expect(page.getByText('加载失败，点击重试')).not.toBeInViewport();
  await page.mouse.wheel(0, 5000);
  await expect.poll(pages).toEqual([1, 2, 3, 3]);
  await expect(page.getByText('加载失败，点击重试')).toBeHidden();
});

test('of two pop-ups over one another each closes itself', async ({ open }) => {
  const page = await open({ kit: 'overlays' });
  await page.getByText('两个', { exact: true }).tap();
  await page.getByText('好的').tap();
  await expect(page.getByText('第二个')).toBeHidden();
  await page.getByText('确定', { exact: true }).tap();
  await expect(page.getByText('确定了')).toBeVisible();
  await expect(page.getByTestId(/^overlay/)).toHaveCount(0);
});

test('a choice of the first sheet opens another in its place', async ({ open }) => {
  const page = await open({ kit: 'overlays' });
  await page.getByText('选择', { exact: true }).tap();
  await page.getByText('再来一层').tap();
  await expect(page.getByTestId(/^overlay/)).toHaveCount(1);
  await page.getByText('举报').tap();
  await expect(page.getByTestId('toast')).toHaveText('举报');
  await expect(page.getByTestId(/^overlay/)).toHaveCount(0);
});

test("another app's questions end their round with its ad, and are shared with its address", async ({
  open,
  intercept,
  context,
}) => {
  await context.addInitScript(() => {
    const shared: unknown[] = [];
    const WeChat = { shareWebpage: (page: unknown) => void shared.push(page) };
    Object.assign(globalThis, { shared, ExpoDomWebView: { expoModulesProxy: { WeChat } } });
  });
  await intercept('RandomQuestionQuery', {
    answer: ({ randomQuestion }) => ({
      randomQuestion: (randomQuestion ?? []).slice(0, 1).map((it) => ({ ...it, id: 7, answer: 'A' })),
    }),
  });
  const page = await open({ kit: 'answering', as: '小明' });
  await answer(page, 'A');
  await expect(page.getByText('另一个应用的广告')).toBeVisible();
  await page.getByText('放弃领取').tap();

  await page.getByLabel('分享题目').tap();
  await page.getByText('朋友圈').tap();
  const shared = () => page.evaluate('shared');
  const webpageUrl = 'https://sibling.example/question/7?user_id=2';
  await expect
    .poll(shared)
    .toMatchObject([{ webpageUrl, thumbImageUrl: 'https://sibling.example/thumb.png', scene: 1 }]);
});
