/*
 * Plays a sound through an audio element of the page. `stop` sets its flag before it pauses, so a
 * start that is cut short isn't reported as a failure.
 */
import { Asset } from 'expo-asset';

export type Sound = { stop(): void };

export function startSound(source: number | string, loop: boolean, onFailure: () => void): Sound {
  const audio = new Audio(typeof source === 'number' ? Asset.fromModule(source).uri : source);
  let stopped = false;
  audio.loop = loop;
  // Stopped before it has begun, it fails too.
  audio.play().catch(() => stopped || onFailure());
  return {
    stop() {
      stopped = true;
      audio.pause();
      audio.removeAttribute('src');
    },
  };
}
