import type { Browser, Page } from '@playwright/test';

/** Lets the page's time run ten times as fast. */
function hurry() {
  const { setTimeout: wait, requestAnimationFrame: frame } = window;
  const now = performance.now.bind(performance);
  const start = Date.now();
  performance.now = () => 10 * now();
  Date.now = () => start + 10 * now();
  window.setTimeout = ((act: TimerHandler, ms = 0) => wait(act, ms / 10)) as typeof wait;
  window.requestAnimationFrame = (act) => frame(() => act(performance.now()));
}

/** Opens the first question bank for somebody who is signed in. */
async function openQuestions(browser: Browser, address: string, prepare?: () => void) {
  const page = await browser.newPage({
    viewport: { width: 375, height: 812 },
    isMobile: true,
    hasTouch: true,
  });
  const ask = async (query: string, token = '') => {
    const answer = await page.request.post(`${address}/gql`, { data: { query }, headers: { token } });
    return (await answer.json()).data;
  };
  const { signIn: me } = await ask(
    'mutation { signIn(account: "13800000001", password: "123456") { id token name } }',
  );
  // Else the app does it, and covers itself with the reward.
  await ask('mutation { createSignIn { id } }', me.token);
  await page.addInitScript((entries) => Object.assign(localStorage, entries), {
    agreeUserAgreement: 'true',
    'secret.me': JSON.stringify(me),
  });
  // The compiler marks functions with their names, also those that go into the page.
  await page.addInitScript('globalThis.__name = (it) => it');
  // In this store's build one may leave each round's summary without a video.
  await page.addInitScript(() => Object.assign(globalThis, { testDevice: { store: 'huawei' } }));
  if (prepare) await page.addInitScript(prepare);
  await page.goto(address);
  await page.getByText('知识答题').first().tap();
  await page.getByTestId('option-A-open').waitFor();
  return { page, phone: await page.context().newCDPSession(page) };
}

/**
 * Answers so many questions. Gives two times for each: from the last tap on an option to the frame with the
 * result, and from "下一题" to the next question with its picture.
 */
const answerQuestions = (page: Page, count: number) =>
  page.evaluate(async (count) => {
    const find = (id: string) => document.querySelector<HTMLElement>(`[data-testid${id}]`);
    const frameWith = async (holds: () => unknown) => {
      do await new Promise(requestAnimationFrame);
      while (!holds());
    };
    const pictures = () => [...document.querySelectorAll<HTMLImageElement>('[aria-label="查看大图"] img')];
    const times: { result: number; next: number }[] = [];
    for (let i = 1; i <= count; i++) {
      // A tap within the first half second counts as a double tap.
      await new Promise((done) => setTimeout(done, 600));
      let start = 0;
      for (let option = find('$="-open"'); option && !find('$="-right"'); option = find('$="-open"')) {
        start = performance.now();
        const { testid } = option.dataset;
        option.click();
        await frameWith(() => option?.dataset.testid !== testid);
      }
      const result = performance.now() - start;
      await frameWith(() => find('="answer-result"'));
      await frameWith(() => !find('="answer-result"'));
      if (i % 5 === 0) {
        await frameWith(() => find('="dialog-card"'));
        [...document.querySelectorAll<HTMLElement>('[data-testid="dialog-card"] [role="button"]')]
          .at(-1)
          ?.click();
        await frameWith(() => !find('="dialog-card"'));
      }
      start = performance.now();
      find('="next-question"')?.click();
      await frameWith(() => find('="option-A-open"') && pictures().every(({ complete }) => complete));
      times.push({ result, next: performance.now() - start });
    }
    return times;
  }, count);

const median = (times: number[]) => Math.round(times.sort((a, b) => a - b)[Math.floor(times.length / 2)]);

/** How quickly one answers, on a processor as slow as a plain phone's, and what that leaves in memory. */
export async function measureAnswering(browser: Browser, address: string): Promise<string[]> {
  const slow = await openQuestions(browser, address);
  await slow.phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const times = await answerQuestions(slow.page, 9);
  await slow.page.close();

  const fast = await openQuestions(browser, address, hurry);
  const memoryAfter = async (count: number) => {
    await answerQuestions(fast.page, count);
    await fast.phone.send('HeapProfiler.collectGarbage');
    const { usedSize } = await fast.phone.send('Runtime.getHeapUsage');
    return (usedSize / 1e6).toFixed(1);
  };
  const before = await memoryAfter(20);
  const after = await memoryAfter(180);
  await fast.page.close();

  return [
    `From a tap on an option to its result: ${median(times.map(({ result }) => result))} ms`,
    `From "下一题" to the next question: ${median(times.map(({ next }) => next))} ms`,
    `Memory after 200 answered questions: ${after} MB; after 20: ${before} MB`,
  ];
}
