import { defineConfig } from '@playwright/test';
import { findChromium } from '../scripts/chromium';

export default defineConfig({
  testMatch: '*.test.ts',
  outputDir: '../build/e2e',
  workers: '50%',
  // A busy machine takes its time; nothing waits longer than it must.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  reporter: 'list',
  use: {
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    isMobile: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    actionTimeout: 30_000,
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findChromium(), args: ['--disable-quic'] },
  },
});
