import { buildApp, buildKit } from './build';
import { installChromium } from './chromium';
import { exportPhones, generateNativeProjects } from './phones';
import { command, progress } from './progress';

type Result = { passed: number; failed: number };

/** The last figure before or after a word: where test runners sum up. */
const figure = (output: string, word: RegExp) =>
  Number([...output.matchAll(word)].at(-1)?.slice(1).find(Boolean) ?? 0);

/** One step of the proof. Without tests of its own it counts as one. */
async function step(name: string, work: Promise<unknown>): Promise<Result> {
  try {
    const output = String(await progress(name, work));
    return { passed: figure(output, /(\d+) passed|pass (\d+)/g) || 1, failed: 0 };
  } catch (error) {
    const output = error instanceof Error ? error.message : String(error);
    console.log(`\n${output}\n`);
    return {
      passed: figure(output, /(\d+) passed|pass (\d+)/g),
      failed: figure(output, /(\d+) failed|fail (\d+)/g) || 1,
    };
  }
}

async function codeSteps() {
  return [
    await step('Types and lint', command('npm run -s check')),
    await step('Unit tests', command('jest')),
    await step('Server tests', command('npm run -s test:server')),
  ];
}

/** `npm test`: everything that shows whether Velquo works; with `--phones` also whether it builds for them. */
export async function run(options: string[]) {
  await installChromium();
  const [code, build] = await Promise.all([
    codeSteps(),
    step('Web build', buildApp({ small: true }).then(buildKit)),
  ]);
  const results = [...code, build];
  // Without a build there is nothing to open in a browser.
  if (!build.failed)
    results.push(await step('Browser tests', command('playwright test -c e2e --reporter=dot')));
  if (options.includes('--phones')) {
    results.push(await step('Android and iOS packages', exportPhones()));
    results.push(await step('Native projects', generateNativeProjects()));
  }

  const sum = (key: keyof Result) => results.reduce((total, result) => total + result[key], 0);
  if (sum('failed')) process.exitCode = 1;
  console.log(`\n${sum('passed')} passed, ${sum('failed')} failed`);
}
