import { makeAutoObservable } from 'mobx';
import { lockLandscape, lockPortrait } from '#/platform/screen';
import { deviceStore } from '#/stores';

/** What lies over the picture: nothing, or why it doesn't play. */
type Status = 'hide' | 'loading' | 'notWifi' | 'error' | 'finished';

type Record = { url?: string | null; width?: number | null; height?: number | null };
type Options = { video: Record; inScreen?: boolean; isVideoList?: boolean; onLeave?: () => void };

const controlsFor = 4000;

/** The state of one inline player. It loads nothing before the phone is on Wi-Fi or the user agrees. */
export class VideoStore {
  readonly video: Record;
  readonly orientation: 'landscape' | 'portrait';
  status: Status = 'hide';
  paused = false;
  isFullScreen = false;
  showControl = false;
  /** In seconds, as `duration`. */
  currentTime = 0;
  duration = 0;
  /** Where the slider is while it is dragged. */
  sliderValue: number | null = null;
  /** Set by the player. */
  seek: (seconds: number) => void = () => {};
  reload: () => void = () => {};

  private onLeave?: () => void;
  private hiding?: ReturnType<typeof setTimeout>;

  constructor({ video, inScreen, isVideoList, onLeave }: Options) {
    makeAutoObservable<this, 'hiding' | 'onLeave'>(
      this,
      { video: false, orientation: false, seek: false, reload: false, hiding: false, onLeave: false },
      { autoBind: true },
    );
    this.video = video;
    this.orientation = (video.width ?? 0) > (video.height ?? 0) ? 'landscape' : 'portrait';
    this.onLeave = onLeave;
    if (deviceStore.netInfoStateType !== 'wifi') this.status = 'notWifi';
    this.paused = this.status === 'notWifi' || !!isVideoList;
    if (inScreen) this.setFullScreen(true);
  }

  loadStart() {
    this.status = 'loading';
  }
  onLoaded(duration: number) {
    this.duration = duration;
    if (this.status === 'loading') this.status = 'hide';
  }
  onProgressChanged(seconds: number) {
    if (!this.paused && this.sliderValue === null) this.currentTime = seconds;
  }
  onPlayEnd() {
    this.paused = true;
    this.status = 'finished';
  }
  onPlayError() {
    this.status = 'error';
    Toast.show({ content: '播放失败，请重新尝试' });
  }

  continueToPlay() {
    this.status = 'hide';
    this.paused = false;
  }
  pause() {
    this.paused = true;
  }
  /** Its place in a list has come into view, or left it. */
  setIntoView(isIntoView: boolean) {
    if (this.status === 'hide' || this.status === 'loading') this.paused = !isIntoView;
  }
  replay() {
    if (this.status === 'error') this.reload();
    else this.seek(0);
    this.currentTime = 0;
    this.continueToPlay();
  }

  controlSwitch() {
    this.showControl = !this.showControl;
    if (this.showControl && !this.paused) this.hideControlsLater();
  }
  playButtonHandler() {
    this.paused = !this.paused;
    clearTimeout(this.hiding);
    if (!this.paused) this.hideControlsLater();
  }
  onSliderValueChanged(seconds: number) {
    this.sliderValue = seconds;
    clearTimeout(this.hiding);
  }
  onSlidingComplete(seconds: number) {
    this.sliderValue = null;
    this.currentTime = seconds;
    this.seek(seconds);
    this.hideControlsLater();
  }

  /** A player that is the whole content of its screen closes that with the full screen. */
  onFullScreen() {
    this.setFullScreen(!this.isFullScreen);
    if (!this.isFullScreen) this.onLeave?.();
  }
  end() {
    clearTimeout(this.hiding);
    if (this.isFullScreen) this.setFullScreen(false);
  }

  private setFullScreen(full: boolean) {
    this.isFullScreen = full;
    deviceStore.isFullScreen = full;
    if (this.orientation === 'landscape') (full ? lockLandscape : lockPortrait)();
  }
  private hideControlsLater() {
    clearTimeout(this.hiding);
    this.hiding = setTimeout(this.hideControls, controlsFor);
  }
  private hideControls() {
    this.showControl = false;
  }
}
