let brightness = 1;
let volume = 1;

const apply = (media: EventTarget | null) => {
  if (media instanceof HTMLMediaElement) media.volume = volume;
};
// What begins later sounds as loud.
document.addEventListener('play', ({ target }) => volume < 1 && apply(target), true);

const setAppBrightness = (level: number): void => {
  brightness = level;
  document.documentElement.style.filter = level < 1 ? `brightness(${0.2 + 0.8 * level})` : '';
};

/** Browsers have neither: the page itself gets darker, and what plays in it quieter. */
export const SystemSetting = {
  getBrightness: async (): Promise<number> => brightness,
  setAppBrightness,
  restoreBrightness: setAppBrightness,
  getVolume: async (): Promise<number> => volume,
  setVolume(level: number): void {
    volume = level;
    document.querySelectorAll('video, audio').forEach(apply);
  },
};
