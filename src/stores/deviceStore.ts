/*
 * Keeps the network state, the screen size and the colour scheme for observing screens. The
 * constructor subscribes to network changes and reads the stored scheme, which arrives later, so
 * isDark starts as false. The two functions below build on the observed netInfo and react to a
 * change, not to a network that is already there.
 */
import { makeAutoObservable, reaction, runInAction } from 'mobx';
import { setTheme } from '#/base/theme';
import { firstNetInfo, type NetInfo, onNetInfo } from '#/platform/network';
import { Keys } from './keys';
import { Storage } from './storage';

class DeviceStore {
  netInfo: Partial<NetInfo> = firstNetInfo;
  netInfoStateType = firstNetInfo.type ?? 'none';
  screenWidth = Device.width;
  screenHeight = Device.height;
  /** Set by the players. */
  isFullScreen = false;
  isDark = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
    onNetInfo((state) =>
      runInAction(() => {
        this.netInfo = state;
        this.netInfoStateType = state.type;
      }),
    );
    Storage.getItem<boolean>(Keys.isDark).then((dark) => {
      // Applied without storing it again.
      if (dark) this.applyScheme(true);
    });
  }

  listenLayoutChange(event: { nativeEvent: { layout: { width: number; height: number } } }) {
    // A player turns the phone for itself alone.
    if (this.isFullScreen) return;
    this.screenWidth = event.nativeEvent.layout.width;
    this.screenHeight = event.nativeEvent.layout.height;
  }

  setColorScheme(isDark: boolean) {
    this.applyScheme(isDark);
    Storage.setItem(Keys.isDark, isDark);
  }

  private applyScheme(isDark: boolean) {
    this.isDark = isDark;
    setTheme(isDark);
  }
}

export const deviceStore = new DeviceStore();

/** Calls back whenever the network returns. Gives the function that ends this. */
export const onBackOnline = (run: () => void): (() => void) =>
  reaction(
    () => deviceStore.netInfo.isInternetReachable,
    (reachable) => reachable && run(),
  );

/** Calls back once, when the network returns. */
export function whenBackOnline(run: () => void): void {
  // A reaction doesn't run at once, so stop is set by the time it is called. Ending it first keeps
  // run from being called again.
  const stop = onBackOnline(() => {
    stop();
    run();
  });
}
