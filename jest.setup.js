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

// The vendors' libraries are played and their calls written down, as in the browser.
jest.mock('#/platform/vendors/sdks', () => require('#/platform/vendors/sdks.web'));

// What else has no native side.
jest.mock('#/platform/device/random', () => require('node:crypto'));
jest.mock('#/platform/stores/secureItems', () => require('#/testing/secureItems'));
jest.mock('expo-application', () => ({ nativeApplicationVersion: '5.12.0', nativeBuildVersion: '1' }));
jest.mock('expo-speech-recognition', () => ({ ExpoSpeechRecognitionModule: {} }));
jest.mock('react-native-restart', () => ({ restart: jest.fn() }));
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);

// A busy machine takes its time: a wait for something on the screen may last nearly as long as its test.
require('@testing-library/react-native/build/config').configure({ asyncUtilTimeout: 50_000 });
