import { createAudioPlayer } from 'expo-audio';

export type Sound = { stop(): void };

/** Plays a packaged sound, or one at an address, at once: from its start to its end, or again and again. */
export function startSound(source: number | string, loop: boolean, onFailure: () => void): Sound {
  const player = createAudioPlayer(source);
  let stopped = false;
  const stop = () => {
    if (stopped) return;
    stopped = true;
    // Only taken off the system's list, it would play on.
    player.pause();
    player.remove();
    player.release();
  };
  const fail = () => {
    stop();
    onFailure();
  };
  player.loop = loop;
  player.addListener('playbackStatusUpdate', ({ error, didJustFinish }) => {
    if (stopped) return;
    if (error) fail();
    else if (didJustFinish && !loop) stop();
  });
  try {
    player.play();
  } catch {
    // iPhones allow no sound beside a call.
    fail();
  }
  return { stop };
}
