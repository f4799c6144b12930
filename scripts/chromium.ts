import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { command, progress } from './progress';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function isProgram(path: string) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** The browser for the tests: `CHROMIUM_PATH`, else one on the PATH; without either Playwright uses its own. */
export function findChromium(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return (
    process.env.CHROMIUM_PATH ||
    folders.flatMap((folder) => names.map((name) => join(folder, name))).find(isProgram)
  );
}

/** Installs a browser if there is none: Debian's for its administrator, else Playwright's own. */
export async function installChromium(): Promise<void> {
  if (findChromium()) return;
  const debian = process.getuid?.() === 0 && isProgram('/usr/bin/apt-get');
  const install = debian
    ? 'apt-get update && apt-get install -y --no-install-recommends chromium fonts-noto-cjk'
    : 'playwright install chromium';
  await progress('Installing Chromium', command(install, { DEBIAN_FRONTEND: 'noninteractive' }));
}
