import { start } from '../server/main';
import { buildApp } from './build';
import { PlainError } from './progress';

/** `npm start`: the app and its back end on one origin. */
export async function run() {
  const port = Number(process.env.PORT || 3000);
  // The server first: a busy port shows before the build.
  const { url } = await start({ port }).catch((error) => {
    if (error.code !== 'EADDRINUSE') throw error;
    throw new PlainError(`Port ${port} is taken. Stop what runs there, or: PORT=${port + 1} npm start`);
  });
  await buildApp();
  console.log(`\nVelquo is ready: ${url}\nCtrl-C ends it.`);
}
