// `node scripts/run.mjs start` runs scripts/start.ts. Plain JavaScript, as it works before anything is installed.
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';

/**
 * The first two entries of argv are the Node program and this file, so the script's name comes
 * third and its own options follow.
 */
const [, , script, ...options] = process.argv;
// Every relative path below, npm's working folder too, counts from the project root, wherever the
// command was typed.
process.chdir(fileURLToPath(new URL('..', import.meta.url)));
const readJson = (path) => JSON.parse(readFileSync(path, 'utf8'));

function fail(text) {
  console.error(text);
  process.exit(1);
}

function checkNode() {
  const needed = readJson('package.json').engines.node.replace('>=', '');
  const [now, least] = [process.versions.node, needed].map((version) => version.split('.').map(Number));
  // The first part that differs decides: 22.3.0 against 22.12.0 gives 0, -9, 0, so -9 counts and
  // the check fails. Equal versions find nothing and give 0.
  const difference = now.map((part, i) => part - least[i]).find((part) => part !== 0) || 0;
  if (difference < 0) fail(`Velquo needs Node ${needed} or later; this is ${process.versions.node}.`);
}

/** Compares what npm last installed with what the lock file asks for. */
function packagesAreMissing() {
  try {
    const installed = readJson('node_modules/.package-lock.json').packages;
    const wanted = Object.entries(readJson('package-lock.json').packages);
    // The empty path is the project itself and is skipped. An absent package counts as missing
    // unless it is optional, since npm leaves out those made for other systems.
    return wanted.some(
      ([path, { version, optional }]) =>
        path && (installed[path] ? installed[path].version !== version : !optional),
    );
  } catch {
    // Before the first install there is no list to read, and that failure means the same as a
    // missing package.
    return true;
  }
}

function installPackages() {
  console.log('Installing packages: this takes a minute or two.');
  // On Windows npm is a command script, which spawnSync starts only through a shell.
  const options = { stdio: 'inherit', shell: process.platform === 'win32' };
  const { status } = spawnSync('npm', ['install', '--no-audit', '--no-fund', '--loglevel=error'], options);
  if (status !== 0) fail('The packages could not be installed. Is the npm registry within reach?');
}

checkNode();
if (packagesAreMissing()) installPackages();
const require = createRequire(import.meta.url);
// Registers the loader that lets the next require read TypeScript. It is itself an installed
// package, so this has to come after the installation.
require('tsx/cjs');
const { run } = require(`./${script}.ts`);
await run(options).catch((error) => fail(error.plain ? error.message : error));
