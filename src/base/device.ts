/*
 * Measures the device once while loading and keeps the results in one object. Sizes, insets and
 * `isLandscape` therefore stay as they were at launch, even if the phone is turned later.
 */
import { PixelRatio } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { device } from '#/platform/device';
import { screenSize, systemStatusBarHeight, upright, windowSize } from '#/platform/window';

const window = windowSize();
const ios = device.os === 'ios';
const { width, height } = upright(ios ? window : screenSize());
const insets = initialWindowMetrics?.insets ?? { top: 0, bottom: 0, left: 0, right: 0 };
const isLandscape = window.width > window.height;
/**
 * On iOS in portrait, a top inset of 20 gives a status bar of 20, and one of 47 gives 34.
 */
const notch = insets.top > 20;

export const Device = {
  width,
  height,
  topInset: insets.top,
  bottomInset: insets.bottom,
  leftInset: insets.left,
  rightInset: insets.right,
  statusBarHeight: ios ? (isLandscape ? 0 : notch ? 34 : 20) : systemStatusBarHeight(),
  navBarHeight: 44,
  OS: device.os,
  IOS: ios,
  Android: !ios,
  SystemVersion: device.system,
  PixelRatio: PixelRatio.get(),
  /** The device's unique id; empty until the user has agreed to have it read. */
  UUID: '',
  isLandscape,
};
