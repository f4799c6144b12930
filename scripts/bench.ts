/*
 * Builds the small web app, serves it and prints how large it is and how quickly it opens,
 * scrolls, answers and plays in Chromium. The build comes first, because the plain text page used
 * as a yardstick is made from its `index.html`. The measurements share one server and one browser
 * and run one after another, so that they don't compete for the processor. Their finished lines
 * are gathered and printed together at the end.
 */
import { readFileSync, statSync, writeFileSync } from 'node:fs';
import { type Browser, chromium } from '@playwright/test';
import { start } from '../server/main';
import { measureAnswering } from './benchAnswering';
import { measureList } from './benchList';
import { measureVideos } from './benchVideos';
import { buildApp, compress, smallBuild } from './build';
import { findChromium, installChromium } from './chromium';
import { command, progress } from './progress';

/** Opens a page for the first time, on a processor as slow as a plain phone's. Answers when each element came. */
async function open(browser: Browser, address: string, elements: string[]) {
  // A page made directly from the browser gets a context of its own, so no cache or storage from
  // an earlier run speeds it up.
  const page = await browser.newPage({
    viewport: { width: 375, height: 812 },
    isMobile: true,
    hasTouch: true,
  });
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const scripts: string[] = [];
  page.on('request', (request) => {
    if (request.resourceType() === 'script') scripts.push(new URL(request.url()).pathname);
  });
  await page.addInitScript(() => localStorage.setItem('agreeUserAgreement', 'true'));
  // Waiting only for the commit lets the search for the elements begin before the page has loaded.
  await page.goto(address, { waitUntil: 'commit' });
  const times: number[] = [];
  for (const element of elements) {
    // The page reads its own clock, which starts with the navigation, so the way back to this
    // process isn't counted.
    const find = (selector: string) => document.querySelector(selector) && performance.now();
    const found = await page.waitForFunction(find, element, { polling: 'raf' });
    times.push(Number(await found.jsonValue()));
  }
  await page.close();
  return { times, scripts };
}

/** Puts the page with one text beside the app, so that it is served in the same way. */
async function addTextPage() {
  await command(
    'expo export:embed --platform web --dev false --entry-file scripts/textPage.js --bundle-output dist/text.js',
    smallBuild,
  );
  const page = readFileSync('dist/index.html', 'utf8');
  // The `s` flag lets the greedy match run over line breaks, from the first script to the last
  // closing tag.
  writeFileSync(
    'dist/text.html',
    page.replace(/<script.*<\/script>/s, '<script src="/text.js" defer></script>'),
  );
  await compress('dist/text.js');
  await compress('dist/text.html');
}

/** What is measured, a line each. Times are multiples of what the page with one text takes beside them. */
async function measure(browser: Browser, address: string): Promise<string[]> {
  const text: number[] = [];
  const tabs: number[] = [];
  const category: number[] = [];
  let scripts: string[] = [];
  for (let run = 0; run < 7; run++) {
    text.push((await open(browser, `${address}/text.html`, ['[data-testid="text"]'])).times[0]);
    const app = await open(browser, address, ['[data-testid="tab-Home"]', '[data-testid^="category-"]']);
    tabs.push(app.times[0]);
    category.push(app.times[1]);
    scripts = app.scripts;
  }
  // Index 3 is the middle of seven sorted runs, so it has to change together with the number of
  // runs.
  const median = (times: number[]) => times.sort((a, b) => a - b)[3];
  const against = (times: number[]) =>
    `${(median(times) / median(text)).toFixed(1)} × a page with one text (${Math.round(median(times))} ms)`;
  // The paths start with a slash: `/text.js` would be looked up as `dist/text.js.gz`.
  const size = scripts.reduce((sum, path) => sum + statSync(`dist${path}.gz`).size, 0);

  return [
    `JavaScript of the first screen: ${Math.round(size / 1000)} KB gzipped; goal: 450`,
    `Opening until the tabs are there: ${against(tabs)}`,
    `Opening until a category can be tapped: ${against(category)}; goal: 2.5`,
  ];
}

/** `npm run bench`: how small and how fast the app is. It fails nothing. */
export async function run() {
  await installChromium();
  await progress('Building the app', buildApp({ small: true }).then(addTextPage));
  const { url, stop } = await start({ port: 0 });
  const browser = await chromium.launch({ executablePath: findChromium() });
  const lines = await progress('Measuring', measure(browser, url));
  lines.push(...(await progress('Scrolling a long list', measureList(browser, url))));
  lines.push(...(await progress('Answering questions', measureAnswering(browser, url))));
  lines.push(...(await progress('Watching videos', measureVideos(browser, url))));
  console.log(`\n${lines.join('\n')}`);
  await browser.close();
  stop();
}
