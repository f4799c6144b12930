/*
 * Tests the search for question banks: what counts as a word, how the history is kept and cleared,
 * and how a failure is overcome. The first test works through one long visit whose steps build on
 * each other, so its order matters; the second breaks single requests with `intercept` and lifts
 * that again with `unroute`.
 */
import { expect, test } from './harness';

test('a word finds question banks and questions, and stays for the next time', async ({ open }) => {
  const page = await open({ as: '小明' });
  await page.getByText('搜索你感兴趣的题库').tap();
  const field = page.getByPlaceholder('搜索你感兴趣的题库');
  await expect(field).toBeFocused();
  const search = async (word: string) => {
    await field.fill(word);
    await field.press('Enter');
  };

  // Blanks alone are no search: the hot words stay. The next word has blanks around it and must be
  // found all the same.
  await search('   ');
  await expect(page.getByText('热门搜索')).toBeVisible();
  await search(' 地理 ');
  await expect(page.getByText('中国地理').first()).toBeVisible();
  // Typing leaves the results alone.
  await field.fill('');
  await expect(field).toHaveValue('');
  await expect(page.getByText('中国地理').first()).toBeVisible();
  await page.getByLabel('清空', { exact: true }).tap();
  await expect(page.getByText('热门搜索')).toBeVisible();
  // Together with 地理 these are thirteen words, one more than the history keeps, so 地理 drops out.
  // Searching 词3 once more moves it to the front instead of adding it twice.
  for (let i = 1; i <= 12; i++) await search(`词${i}`);
  await search('词3');
  await expect(page.getByText('没有找到您想看的内容哦')).toBeVisible();

  // Twelve words, the last one first and none twice.
  const words = ['词3', ...[12, 11, 10, 9, 8, 7, 6, 5, 4, 2, 1].map((i) => `词${i}`)];
  const stored = () => page.evaluate(() => JSON.parse(localStorage.getItem('searchRecord') ?? 'null'));
  expect(await stored()).toEqual(words);
  await page.getByLabel('清空', { exact: true }).tap();
  // Typed but not searched. Tapping a word of the history must replace it.
  await field.fill('别的');
  await page.getByText('词7', { exact: true }).tap();
  await expect(field).toHaveValue('词7');

  await page.getByLabel('清空', { exact: true }).tap();
  await page.getByLabel('清空搜索历史').tap();
  await expect(page.getByText('搜索历史')).toBeHidden();
  // Clearing removes the key itself; an empty list would read as [] and fail here.
  expect(await stored()).toBeNull();
});

test('a failed search says so, and hot words can be asked for again', async ({ open, intercept }) => {
  const page = await open({ as: '小明' });
  await page.getByText('搜索你感兴趣的题库').tap();
  const others = page.getByLabel('换一批', { exact: true }).last();
  await expect(page.getByText('热门搜索')).toBeVisible();
  const failed = await intercept('HotSearchQuery', { status: 500 });
  await others.tap();
  await expect.poll(() => failed.length).toBe(1);
  // The button has to be free again after the failure before it can be tapped a second time.
  await expect(others).toBeEnabled();
  await page.context().unroute(/\/gql\?/);
  const asked = await intercept('HotSearchQuery');
  await others.tap();
  await expect.poll(() => asked.length).toBe(1);

  await intercept('QuestionsSearchQuery', { offline: true });
  // A search asks for questions and for banks. Both fail here, and a single reload must bring both
  // back, which the last two lines check.
  await intercept('CategoriesQuery', { offline: true });
  const field = page.getByPlaceholder('搜索你感兴趣的题库');
  await field.fill('地理');
  await field.press('Enter');
  await expect(page.getByText('网络走丢了，请检查网络是否连接')).toBeVisible();
  await page.context().unroute(/\/gql\?/);
  await page.getByText('重新加载').tap();
  await expect(page.getByTestId(/^question-\d/).first()).toBeVisible();
  await expect(page.getByText('题库', { exact: true })).toBeVisible();
});
