import { createAudioPlayer } from 'expo-audio';

export type Sound = { stop(): void };

/** Plays a packaged sound, or one at an address, at once: from its start to its end, or again and again. */
export function startSound(source: number | string, loop: boolean, onFailure: () => void): Sound {
  const player = createAudioPlayer(source);
  let stopped = false;
  const stop = () => {
    if (stopped) return;
    stopped = true;
    player.remove();
  };
  player.loop = loop;
  player.addListener('playbackStatusUpdate', ({ error, didJustFinish }) => {
    if (error && !stopped) onFailure();
    if (error || (didJustFinish && !loop)) stop();
  });
  player.play();
  return { stop };
}
