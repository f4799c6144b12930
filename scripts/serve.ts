import { start } from '../server/main';
import { PlainError } from './progress';

export const port = Number(process.env.PORT || 3000);

/** Starts the back end, which serves the web build too, to this computer or its network. Answers its address. */
export async function serve({ toNetwork = false } = {}): Promise<string> {
  try {
    return (await start({ port, toNetwork })).url;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    const again = `PORT=${port + 1} npm run ${process.env.npm_lifecycle_event ?? 'start'}`;
    throw new PlainError(`Port ${port} is taken. Stop what runs there, or choose another: ${again}`);
  }
}
