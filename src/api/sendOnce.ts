import type { ErrorLike } from '@apollo/client';
import { isLost } from './errors';

type Answer<Data> = { data?: Data; error?: ErrorLike };

/** Writes that the server may have taken, though its answers never came, with the ways to find them. */
const lost = new Map<string, () => Promise<unknown>>();

/** Sends a write. After a lost answer the same one is looked for first, and sent again only if it isn't there. */
export async function sendOnce<Data>(
  write: string,
  find: () => Promise<Data | undefined>,
  send: () => Promise<Answer<Data>>,
): Promise<Answer<Data>> {
  const look = lost.get(write) as typeof find | undefined;
  if (look) {
    try {
      const data = await look();
      lost.delete(write);
      if (data) return { data };
    } catch (error) {
      // Nobody can tell yet.
      return { error: error as ErrorLike };
    }
  }
  const answer = await send();
  if (isLost(answer.error)) lost.set(write, find);
  return answer;
}
