import { makeAutoObservable } from 'mobx';
import { HomeIndicator } from 'tandor/utils/HomeIndicator';
import type { MovieQuery } from '#/api/types';
import { lockLandscape, lockPortrait } from '#/platform/screen';
import { deviceStore } from '#/stores';

export type Movie = NonNullable<MovieQuery['movie']>;
export type Episode = Movie['data'][number];
export type Opened = Pick<Movie, 'data'> & Partial<Pick<Movie, 'last_watch_series' | 'last_watch_progress'>>;

const controlsFor = 4000;
/** Earlier places aren't worth going back to, later ones are the end. In seconds. */
const worthResuming = 10;
const nearEnd = 1;

/** The one movie player of the app. The lengths and places of episodes are in seconds. */
class MoviePlayerStore {
  series: Episode[] = [];
  currentEpisodeIndex = 0;
  loaded = false;
  buffering = true;
  error = false;
  paused = false;
  /** Until the episode has loaded, where it shall go on. */
  progress = 0;
  duration = 0;
  /** The user drags the position, to `seekProgress`. */
  sliding = false;
  seekProgress = 0;
  rate = 1;
  resizeMode: 'contain' | 'cover' = 'contain';
  fullscreen = false;
  locked = false;
  controllerBarVisible = false;
  rateChooserVisible = false;
  seriesChooserVisible = false;
  /** What the banner says. */
  notice: string | null = null;

  /** Set by the player. */
  seek: (seconds: number) => void = () => {};
  reload: () => void = () => {};

  /** Something of this movie has been seen. */
  private played = false;
  private hiding?: ReturnType<typeof setTimeout>;

  constructor() {
    makeAutoObservable<this, 'played' | 'hiding'>(
      this,
      { seek: false, reload: false, played: false, hiding: false },
      { autoBind: true },
    );
  }

  get currentEpisode(): Episode | undefined {
    return this.series[this.currentEpisodeIndex];
  }
  /** The episode has no address. */
  get sourceException(): boolean {
    return !this.currentEpisode?.url;
  }
  get hasNext(): boolean {
    return this.currentEpisodeIndex < this.series.length - 1;
  }
  /** It has stopped by itself. */
  private get ended(): boolean {
    return this.duration > 0 && this.progress >= this.duration;
  }
  get shownProgress(): number {
    return this.sliding ? this.seekProgress : this.progress;
  }
  /** Where to go on the next time, if anything has been watched. After the end that is the start. */
  get report(): { index: number; progress: number } | null {
    if (!this.played) return null;
    const ended = !this.hasNext && this.duration > 0 && this.progress >= this.duration - nearEnd;
    return ended ? { index: 0, progress: 0 } : { index: this.currentEpisodeIndex, progress: this.progress };
  }

  /** Begins where the user has left the movie. */
  openMovie({ data, last_watch_series, last_watch_progress }: Opened) {
    this.series = data ?? [];
    this.currentEpisodeIndex = last_watch_series ?? 0;
    this.resetVideoState();
    this.progress = Math.floor(Number(last_watch_progress ?? 0));
  }
  closeMovie() {
    clearTimeout(this.hiding);
    if (this.fullscreen) this.toggleFullscreen(false);
    this.series = [];
    this.currentEpisodeIndex = 0;
    this.resetVideoState();
    this.rate = 1;
    this.played = false;
    this.locked = false;
    this.controllerBarVisible = false;
    this.rateChooserVisible = false;
    this.seriesChooserVisible = false;
    this.notice = null;
  }
  private resetVideoState() {
    this.loaded = false;
    this.buffering = true;
    this.error = false;
    this.paused = false;
    this.sliding = false;
    this.progress = 0;
    this.seekProgress = 0;
    this.duration = 0;
  }

  setCurrentEpisode(index: number) {
    const { currentEpisode, error, progress } = this;
    const goesOn = error && index === this.currentEpisodeIndex;
    this.currentEpisodeIndex = index;
    if (error || this.currentEpisode?.url !== currentEpisode?.url) {
      if (error) this.reload();
      this.resetVideoState();
      if (goesOn) this.progress = progress;
    } else {
      if (this.loaded) this.seekTo(0);
      this.paused = false;
    }
  }
  nextEpisode() {
    this.setCurrentEpisode(this.currentEpisodeIndex + 1);
  }

  // What the video tells.
  onLoading() {
    this.buffering = true;
  }
  onReady(duration: number) {
    this.buffering = false;
    if (this.loaded) return;
    this.loaded = true;
    this.duration = duration;
    this.showControls();
    const { progress } = this;
    this.progress = 0;
    if (progress < worthResuming || progress >= duration - nearEnd) return;
    this.sendNotice('为您定位到上次观看位置');
    this.seekTo(progress);
  }
  onProgress(seconds: number) {
    // It is told again and again, also while the video loads or waits for the network.
    if (!this.loaded || seconds === this.progress) return;
    this.buffering = false;
    this.played = true;
    this.progress = seconds;
  }
  onEnd() {
    if (this.hasNext) return this.nextEpisode();
    this.progress = this.duration;
    this.paused = true;
  }
  onError() {
    this.error = true;
  }

  seekTo(seconds: number) {
    this.progress = seconds;
    this.seek(seconds);
  }
  /** The finger is still on its way. An episode that loads has no places yet. */
  slide(seconds: number) {
    if (!this.loaded) return;
    clearTimeout(this.hiding);
    this.sliding = true;
    this.seekProgress = Math.max(0, Math.min(this.duration, seconds));
  }
  endSlide(seconds = this.seekProgress) {
    if (!this.sliding) return;
    this.sliding = false;
    if (this.ended) this.paused = false;
    this.seekTo(seconds);
    if (this.controllerBarVisible) this.showControls();
  }
  togglePaused(paused = !this.paused) {
    this.paused = paused;
    if (paused) this.sendNotice('视频已暂停');
    else if (this.ended) this.seekTo(0);
  }
  /** Its screen is covered by another, or shows again. What has ended rests. */
  setInFront(inFront: boolean) {
    this.paused = !inFront || this.ended;
    if (!inFront && this.fullscreen) this.toggleFullscreen(false);
  }
  setRateValue(rate: number) {
    this.rate = rate;
  }

  showControls() {
    clearTimeout(this.hiding);
    this.controllerBarVisible = true;
    this.hiding = setTimeout(this.hideControls, controlsFor);
  }
  hideControls() {
    clearTimeout(this.hiding);
    this.controllerBarVisible = false;
  }
  toggleControllerBarVisible() {
    if (this.controllerBarVisible) this.hideControls();
    else this.showControls();
  }
  toggleResizeMode() {
    this.resizeMode = this.resizeMode === 'contain' ? 'cover' : 'contain';
  }
  toggleFullscreen(full: boolean) {
    this.fullscreen = full;
    // They are made for the full screen.
    if (!full) this.rateChooserVisible = this.seriesChooserVisible = false;
    deviceStore.isFullScreen = full;
    HomeIndicator.setAutoHidden(full);
    (full ? lockLandscape : lockPortrait)();
  }
  toggleLocked(locked: boolean) {
    this.locked = locked;
    if (locked) this.hideControls();
    else this.showControls();
  }
  toggleRateChooserVisible(visible: boolean) {
    this.rateChooserVisible = visible;
    if (visible) this.hideControls();
  }
  toggleSeriesChooserVisible(visible: boolean) {
    this.seriesChooserVisible = visible;
    if (visible) this.hideControls();
  }

  /** Of two notices at a time the first is shown. */
  sendNotice(content: string) {
    this.notice ??= content;
  }
  reduceNotice() {
    this.notice = null;
  }
}

export const PlayerStore = new MoviePlayerStore();
