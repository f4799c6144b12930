import { isRecent } from '#/helpers/clock';

type Call<A extends unknown[]> = (...args: A) => void;

/** The first call acts; calls within `wait` ms after it do nothing, unless `cancel` ends the wait. Nothing runs late. */
export function throttle<A extends unknown[]>(call: Call<A>, wait: number): Call<A> & { cancel(): void } {
  let last = Number.NEGATIVE_INFINITY;
  const limited: Call<A> = (...args) => {
    if (isRecent(last, wait)) return;
    last = Date.now();
    call(...args);
  };
  const cancel = () => {
    last = Number.NEGATIVE_INFINITY;
  };
  return Object.assign(limited, { cancel });
}

/** Runs once, `wait` ms after the last call. */
export function debounce<A extends unknown[]>(call: Call<A>, wait: number): Call<A> & { cancel(): void } {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const later: Call<A> = (...args) => {
    clearTimeout(timer);
    timer = setTimeout(() => call(...args), wait);
  };
  return Object.assign(later, { cancel: () => clearTimeout(timer) });
}

export const find = <T>(list: readonly T[], test: (item: T) => boolean): T | undefined => list.find(test);
