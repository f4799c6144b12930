import { makeAutoObservable } from 'mobx';

/** What lies over the picture: nothing, or why it doesn't play. */
type Status = 'hide' | 'loading' | 'notWifi' | 'error' | 'finished';

const controlsFor = 4000;

/** The state of one question's video. It loads nothing before the user agrees or the phone is on Wi-Fi. */
export class QuestionVideoStore {
  status: Status = 'notWifi';
  paused = true;
  showControl = false;
  /** In seconds, as `duration`. */
  currentTime = 0;
  duration = 0;
  /** Where the slider is while it is dragged. */
  sliderValue: number | null = null;
  /** Set by the view that plays. */
  seek: (seconds: number) => void = () => {};

  private hiding?: ReturnType<typeof setTimeout>;

  constructor() {
    makeAutoObservable<this, 'hiding'>(this, { seek: false, hiding: false }, { autoBind: true });
  }

  loadStart() {
    this.status = 'loading';
  }
  onLoaded(duration: number) {
    this.duration = duration;
    if (this.status === 'loading') this.status = 'hide';
  }
  onProgressChanged(seconds: number) {
    if (!this.paused) this.currentTime = seconds;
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
  replay() {
    this.seek(0);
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

  end() {
    clearTimeout(this.hiding);
  }

  private hideControlsLater() {
    clearTimeout(this.hiding);
    this.hiding = setTimeout(this.hideControls, controlsFor);
  }
  private hideControls() {
    this.showControl = false;
  }
}
