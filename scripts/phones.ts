import { cpSync, rmSync, symlinkSync } from 'node:fs';
import { resolve } from 'node:path';
import { command } from './progress';

/** The app as Android and iOS run it: bytecode and packaged files. */
export const exportPhones = () => command('expo export -p android -p ios --output-dir build/phones');

/** Generates both native projects from a copy, so that none of their files stays here. */
export async function generateNativeProjects() {
  const copy = 'build/native';
  rmSync(copy, { recursive: true, force: true });
  for (const path of ['package.json', 'app.json', 'app.config.js', 'src'])
    cpSync(path, `${copy}/${path}`, { recursive: true });
  symlinkSync(resolve('node_modules'), `${copy}/node_modules`);
  await command(`expo prebuild --no-install ${copy}`);
  rmSync(copy, { recursive: true });
}
