import { useEffect } from 'react';
import type { Sound } from '#/platform/sound';
import { playSound } from '#/services/playSound';

let music: Sound | undefined;
let pages = 0;

function stopUnlessTaken() {
  if (pages) return;
  music?.stop();
  music = undefined;
}

/** The battle's music plays on from page to page, and ends with the last one. */
export function useMusic(): void {
  useEffect(() => {
    pages++;
    music ??= playSound('competition_bg.mp3', true);
    return () => {
      pages--;
      setTimeout(stopUnlessTaken, 300);
    };
  }, []);
}
