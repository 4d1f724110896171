import { randomUUID } from './random';

// No `expo-constants` here: it would write the phones' build settings into the browser bundle.
export const deviceInfo = {
  appName: '',
  appVersion: new URLSearchParams(location.search).get('version') ?? '5.12.0',
  buildNumber: '1',
  bundleId: 'browser',
  codeBundle: '',
  systemVersion: '',
  userAgent: async (): Promise<string | undefined> => navigator.userAgent,
  deviceLocale: (): string => navigator.language,
  installerPackage: async (): Promise<string> => '',
};

const idKey = 'device_id';

export async function uniqueDeviceId(): Promise<string> {
  const id = localStorage.getItem(idKey) ?? randomUUID();
  localStorage.setItem(idKey, id);
  return id;
}
