import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { createSandbox } from '../../sandbox/server';
import { completeSettings } from '../../sandbox/settings';

// What has no native side in unit tests. Everything else is as on a phone.
let mockSettings = {};
jest.mock('#/platform/settings/readBuildSettings', () => ({ readBuildSettings: () => mockSettings }));
jest.mock('#/platform/device/random', () => require('node:crypto'));
jest.mock('#/platform/stores/secureItems', () => {
  const items = new Map<string, string>();
  return {
    secureItems: {
      get: async (key: string) => items.get(key) ?? null,
      set: async (key: string, value: string) => void items.set(key, value),
      delete: async (key: string) => void items.delete(key),
    },
  };
});
jest.mock('expo-application', () => ({ nativeApplicationVersion: '5.12.0', nativeBuildVersion: '1' }));
jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('react-native-restart', () => ({ restart: jest.fn() }));
jest.mock('@react-native-picker/picker', () => ({ Picker: () => null }));
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

test('a phone goes from its launch to the shop', async () => {
  // Libraries complain here of each other and of the missing phone.
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  const sandbox = createSandbox({ settings: {}, webRoot: '.' });
  mockSettings = completeSettings({}, await sandbox.listen({ port: 0, host: '127.0.0.1' }));
  // Calls go out by Node: React Native's own way needs a phone.
  globalThis.fetch = (globalThis as unknown as { originalfetch: typeof fetch }).originalfetch;
  Image.getSize = async () => ({ width: 320, height: 240 });
  const { AppRoot } = require('./AppRoot') as typeof import('./AppRoot');
  const { unmount } = render(<AppRoot />);
  const press = async (text: string) =>
    fireEvent.press(await screen.findByText(text, {}, { timeout: 20_000 }));

  await press('Continue');
  await press('Not Now');
  await press('Shop all departments');
  await screen.findByText('My account', {}, { timeout: 20_000 });

  unmount();
  await sandbox.close();
}, 120_000); // the first run on a machine compiles the whole app
