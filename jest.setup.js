jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-volume-manager', () => ({ VolumeManager: {} }));
jest.mock('expo-media-library', () => ({}));
jest.mock('expo-audio', () => ({ useAudioPlayer: () => ({ play() {}, seekTo() {} }) }));
jest.mock('expo-video', () => ({
  VideoView: 'VideoView',
  useVideoPlayer: () => ({ addListener: () => ({ remove() {} }), play() {}, pause() {} }),
}));
