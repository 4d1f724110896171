import { requireOptionalNativeModule } from 'expo';
import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Localization from 'expo-localization';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { codeUpdate } from '../vendors/codeUpdate';
import { randomUUID } from './random';

/** Lies in `modules/android-facts`. */
const androidFacts = requireOptionalNativeModule<{
  installerPackage(): Promise<string>;
  webViewUserAgent(): Promise<string | null>;
}>('AndroidFacts');

export const deviceInfo = {
  appName: Application.applicationName ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  bundleId: Application.applicationId ?? '',
  /** The running code update's id, empty for the code that came with the app. */
  codeBundle: codeUpdate.runningId,
  systemVersion: String(Platform.Version),
  /** What the phone's web view calls itself. */
  userAgent: async (): Promise<string | undefined> =>
    (await androidFacts?.webViewUserAgent()) ?? (await Constants.getWebViewUserAgentAsync()) ?? undefined,
  deviceLocale: (): string => Localization.getLocales()[0]?.languageTag ?? '',
  /** The package name of the shop that installed the app; only Android knows it. */
  installerPackage: async (): Promise<string> => (await androidFacts?.installerPackage()) ?? '',
};

const idKey = 'device_id';
const idOptions = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };
let known: Promise<string> | undefined;

/** Stays the same over restarts and updates. */
export function uniqueDeviceId(): Promise<string> {
  known ??= (async () => {
    const stored = await SecureStore.getItemAsync(idKey, idOptions).catch(() => undefined);
    const id = stored ?? randomUUID();
    // One that could not be read is there all the same.
    if (stored === null) await SecureStore.setItemAsync(idKey, id, idOptions).catch(() => undefined);
    return id;
  })();
  return known;
}
