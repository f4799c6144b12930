/** Whether less than `ms` have passed since a time. One in the future is from before the clock was set back: long past. */
export function isRecent(time: number, ms: number): boolean {
  const passed = Date.now() - time;
  return passed >= 0 && passed < ms;
}

/**
 * Tells the ms since it was made. It goes by the clock, as timers stand still while the app is in the background;
 * setting the clock back takes no time away.
 */
export function stopwatch(): () => number {
  let passed = 0;
  let before = Date.now();
  return () => {
    const now = Date.now();
    passed += Math.max(0, now - before);
    before = now;
    return passed;
  };
}

/** An answer, or nothing when it takes longer than `ms`: other apps, the phone and the network may never give one. */
export function inTime<Answer>(answer: Answer, ms: number): Promise<Awaited<Answer> | undefined> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(resolve, ms);
    Promise.resolve(answer)
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}
