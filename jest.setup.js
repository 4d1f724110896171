// The phones' key-value store has no native side in unit tests.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// Nor has the video player.
jest.mock('expo-video', () => ({
  useVideoPlayer: () => ({ play() {}, pause() {}, addListener: () => ({ remove() {} }) }),
  VideoView: 'VideoView',
}));

// Gestures and springs run without their own thread.
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
