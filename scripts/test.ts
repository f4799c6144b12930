import { buildApp, buildKit } from './build';
import { installChromium } from './chromium';
import { exportPhones, generateNativeProjects } from './phones';
import { command, progress } from './progress';

/** The last figure before or after a word: there test runners sum up. */
const figure = (output: string, words: RegExp) =>
  Number([...output.matchAll(words)].at(-1)?.slice(1).find(Boolean) ?? 0);

const passedIn = (output: string) => figure(output, /(\d+) passed|pass (\d+)/g);
const failedIn = (output: string) => figure(output, /(\d+) failed|fail (\d+)/g);

/** `npm test`: everything that shows whether Velquo works; with `--phones` also whether it builds for them. */
export async function run(options: string[]) {
  let passed = 0;
  let failed = 0;

  /** A step without tests of its own counts as one. */
  async function prove(name: string, work: Promise<unknown>): Promise<boolean> {
    try {
      passed += passedIn(String(await progress(name, work))) || 1;
      return true;
    } catch (error) {
      const output = error instanceof Error ? error.message : String(error);
      console.log(`\n${output}\n`);
      passed += passedIn(output);
      failed += failedIn(output) || 1;
      return false;
    }
  }

  await installChromium();
  await prove('Types and lint', command('npm run -s check'));
  await prove('Unit tests', command('jest'));
  await prove('Server tests', command('npm run -s test:server'));
  const built = await prove('Web build', buildApp({ small: true }).then(buildKit));
  // Without a build there is nothing to open in a browser.
  if (built) await prove('Browser tests', command('playwright test -c e2e --reporter=dot'));
  if (options.includes('--phones')) {
    await prove('Android and iOS packages', exportPhones());
    await prove('Native projects', generateNativeProjects());
  }

  console.log(`\n${passed} passed, ${failed} failed`);
  if (failed) process.exitCode = 1;
}
