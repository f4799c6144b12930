/*
 * Gathers screen measurements, platform flags and the brand into one object. Sizes and insets are
 * read once at import, while the UUID, orientation and status bar height are getters worked out at
 * each read.
 */
import { StatusBar } from 'react-native';
import { device as system } from '#/platform/device';
import { windowSize } from '#/platform/window';

const { width, height, topInset, bottomInset, leftInset, rightInset, navBarHeight, OS, PixelRatio } = Device;
const isIOS = OS === 'ios';
/**
 * A top inset of 47 gives 34, one of exactly 20 gives 20.
 */
const uprightBar = topInset > 20 ? 34 : 20;

export const device = {
  width,
  height,
  topInset,
  bottomInset,
  leftInset,
  rightInset,
  navBarHeight,
  tabBarHeight: 56,
  OS,
  isIOS,
  isAndroid: !isIOS,
  isFullScreenDevice: height / width >= 2,
  minimumPixel: 1 / PixelRatio,
  Brand: system.brand,
  /** Empty until the system has told it. */
  get UUID() {
    return Device.UUID;
  },
  get isLandscape() {
    const window = windowSize();
    return window.width > window.height;
  },
  get statusBarHeight() {
    if (!isIOS) return StatusBar.currentHeight ?? 0;
    return this.isLandscape ? 0 : uprightBar;
  },
};
