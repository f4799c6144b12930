import { spawnSync } from 'node:child_process';
import { buildApp, buildKit } from './build';
import { installChromium } from './chromium';
import { progress } from './progress';

/** `npm run e2e -- home task`: the browser tests of these names, or all. Options go to Playwright. */
export async function run(options: string[]) {
  await installChromium();
  await progress('Building the app', buildApp().then(buildKit));
  const names = options.findIndex((option) => option.startsWith('-'));
  const files = options.slice(0, names < 0 ? undefined : names).map((name) => `/${name}.test.ts`);
  const rest = names < 0 ? [] : options.slice(names);
  const program = require.resolve('@playwright/test/cli');
  const { status } = spawnSync(process.execPath, [program, 'test', '-c', 'e2e', ...files, ...rest], {
    stdio: 'inherit',
  });
  process.exitCode = status ?? 1;
}
