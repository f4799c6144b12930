import { buildApp } from './build';
import { progress } from './progress';
import { serve } from './serve';

/** `npm start`: the app and its back end on one origin. */
export async function run() {
  // The server first: a busy port shows before the build.
  const address = await serve();
  await progress('Building the app', buildApp());
  console.log(`\nVelquo is ready: ${address}\nCtrl-C ends it.\n`);
}
