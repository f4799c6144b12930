import { Animated } from 'react-native';

type Setting = {
  read: () => Promise<number>;
  write: (level: number) => void;
  /** Undoes all writing. Gets what was read at first. */
  restore: (level: number) => void;
};

/** Brightness or volume while a player has hold of it. Nothing changes before the device has told its level. */
export class Level {
  /** 0 to 100, for what draws it. */
  readonly shown = new Animated.Value(0);
  private first?: number;
  private now = 0;
  private start = 0;
  private changed = false;

  constructor(private readonly setting: Setting) {
    setting.read().then(
      (level) => {
        this.first = level;
        this.put(level);
      },
      () => null,
    );
  }

  private put(level: number) {
    this.now = Math.max(0, Math.min(1, level));
    this.shown.setValue(100 * this.now);
  }
  grab() {
    this.start = this.now;
  }
  /** By how much since it was grabbed. */
  move(by: number) {
    if (this.first === undefined) return;
    this.put(this.start + by);
    this.setting.write(this.now);
    this.changed = true;
  }
  restore() {
    if (this.first !== undefined && this.changed) this.setting.restore(this.first);
  }
}
