// Replaces native modules, which don't exist under Jest, with the least that importing and
// rendering the app needs: component names for views, and objects whose methods do nothing.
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
jest.mock('expo-network', () => ({
  // Tests start online over Wi-Fi, and no change of network is ever reported.
  getNetworkStateAsync: async () => ({ type: 'WIFI', isConnected: true, isInternetReachable: true }),
  addNetworkStateListener: () => ({ remove() {} }),
}));
// Keeps entries in memory; a missing key gives null.
jest.mock('expo-secure-store', () => {
  const entries = new Map();
  return {
    getItemAsync: async (key) => entries.get(key) ?? null,
    setItemAsync: async (key, value) => void entries.set(key, value),
    deleteItemAsync: async (key) => void entries.delete(key),
  };
});
// Test reports are for failures.
jest.mock('#/base/log', () => ({ Log() {} }));
