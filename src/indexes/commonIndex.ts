/** Every shared tool in one place, for callers outside the app's own code. */
export * from './commonBarrel';
export * from './hooksIndex';
export * from './utilsBarrel';
