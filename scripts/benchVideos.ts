import type { Browser, CDPSession, Page } from '@playwright/test';

async function swipe(phone: CDPSession) {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    phone.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 200, y }] });
  await touch('touchStart', 620);
  for (let step = 1; step <= 6; step++) await touch('touchMove', 620 - 90 * step);
  await touch('touchEnd');
}

/** How long it takes, from now on, until another video than this one moves; null on the page of an ad. */
const nextMoving = (page: Page, before?: string) =>
  page.evaluate(async (before) => {
    const start = performance.now();
    while (performance.now() < start + 3000) {
      await new Promise(requestAnimationFrame);
      const shown = [...document.querySelectorAll('video')].find(
        (video) => Math.abs(video.getBoundingClientRect().top) < video.offsetHeight / 2,
      );
      if (shown && shown.src !== before && !shown.paused && shown.currentTime > 0)
        return { file: shown.src, wait: performance.now() - start };
    }
    return null;
  }, before);

/** How soon the next short video moves, and what many of them leave in memory. */
export async function measureVideos(browser: Browser, address: string): Promise<string[]> {
  const page = await browser.newPage({
    viewport: { width: 375, height: 812 },
    isMobile: true,
    hasTouch: true,
  });
  // The compiler marks functions with their names, also those that go into the page.
  await page.addInitScript('globalThis.__name = (it) => it');
  await page.addInitScript(() =>
    Object.assign(localStorage, { agreeUserAgreement: 'true', BeginnerGuidance_Video: '"{}"' }),
  );
  const phone = await page.context().newCDPSession(page);
  await page.goto(address);
  await page.getByTestId('tab-Video').tap();
  let shown = await nextMoving(page);

  const waits: number[] = [];
  const memoryAfter = async (count: number) => {
    for (let i = 0; i < count; i++) {
      await swipe(phone);
      const next = await nextMoving(page, shown?.file);
      if (next) waits.push(next.wait);
      shown = next ?? shown;
      // Nobody swipes on at once.
      await page.waitForTimeout(150);
    }
    await phone.send('HeapProfiler.collectGarbage');
    const { usedSize } = await phone.send('Runtime.getHeapUsage');
    return (usedSize / 1e6).toFixed(1);
  };
  const before = await memoryAfter(10);
  const after = await memoryAfter(90);
  await page.close();

  const median = Math.round(waits.sort((a, b) => a - b)[Math.floor(waits.length / 2)]);
  return [
    `From the end of a swipe to the next moving video: ${median} ms; goal: 300`,
    `Memory after 100 videos: ${after} MB; after 10: ${before} MB`,
  ];
}
