/*
 * Measures how smoothly a search result of a thousand rows scrolls and how much memory that leaves
 * behind. The search's real answer is caught on its way and stretched, so the app renders its
 * usual rows, only many more. The scrolling runs inside the page and counts late frames, while
 * memory is read over a debugging session after a garbage collection.
 */
import type { Browser, Page } from '@playwright/test';

const rows = 1000;

/** Opens a search that finds very much. */
async function openLongList(browser: Browser, address: string): Promise<Page> {
  const page = await browser.newPage({
    viewport: { width: 375, height: 812 },
    isMobile: true,
    hasTouch: true,
  });
  await page.addInitScript(() => localStorage.setItem('agreeUserAgreement', 'true'));
  await page.route(/\/gql\?/, async (route) => {
    if (route.request().postDataJSON()?.operationName !== 'QuestionsSearchQuery') return route.fallback();
    const response = await route.fetch();
    const { data } = await response.json();
    const found = data.questionsSearch;
    // Without this the app could ask for further pages while it is being measured.
    found.paginatorInfo.hasMorePages = false;
    // The found rows are repeated in turn: with 20 of them, row 21 copies the first but gets the
    // id 21, so ids stay unique.
    found.data = Array.from({ length: rows }, (_, i) => ({
      ...found.data[i % found.data.length],
      id: i + 1,
    }));
    return route.fulfill({ response, json: { data } });
  });
  await page.goto(address);
  await page.getByText('搜索').first().tap();
  await page.getByRole('textbox').fill('的');
  await page.getByRole('textbox').press('Enter');
  await page.getByText('题目', { exact: true }).waitFor();
  return page;
}

/** Scrolls the list there and back by `step` points a frame, to its end or for `frames`. Gives how many frames were late. */
const scroll = (page: Page, step: number, frames = Number.MAX_SAFE_INTEGER) =>
  page.evaluate(
    async ([step, frames]) => {
      // Of the elements that may scroll, the one with the tallest content is taken as the list.
      const [list] = [...document.querySelectorAll('*')]
        .filter((element) => getComputedStyle(element).overflowY === 'auto')
        .sort((a, b) => b.scrollHeight - a.scrollHeight);
      let dropped = 0;
      let last = await new Promise(requestAnimationFrame);
      for (const by of [step, -step])
        for (let i = 0; i < frames; i++) {
          const before = list.scrollTop;
          list.scrollTop += by;
          // The browser clamps the position at either end, so an unchanged one means that the end
          // is reached.
          if (list.scrollTop === before) break;
          const now = await new Promise<number>(requestAnimationFrame);
          // At 60 frames a second, a gap of 50 ms spans three frames, so two were dropped; a gap
          // of 17 ms gives none.
          dropped += Math.max(0, Math.round((now - last) / (1000 / 60)) - 1);
          last = now;
        }
      return dropped;
    },
    [step, frames],
  );

/** How smoothly a long list scrolls, and what it leaves in memory. */
export async function measureList(browser: Browser, address: string): Promise<string[]> {
  const page = await openLongList(browser, address);
  const session = await page.context().newCDPSession(page);
  const megabytes = async () => {
    await session.send('HeapProfiler.collectGarbage');
    return ((await session.send('Runtime.getHeapUsage')).usedSize / 1e6).toFixed(1);
  };
  // 300 frames down and 300 back make the 600 in the result, and bring the list back to where it
  // began before memory is read.
  const dropped = await scroll(page, 50, 300);
  const before = await megabytes();
  for (let i = 0; i < 10; i++) await scroll(page, 2000);
  const after = await megabytes();
  await page.close();
  return [
    `Frames dropped while a list of ${rows} rows scrolls: ${dropped} of 600`,
    `Memory after scrolling it ten times: ${after} MB; before: ${before} MB`,
  ];
}
