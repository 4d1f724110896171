import { appIdentity } from '../src/platform/settings/appIdentity';

export type GivenSettings = Readonly<Record<string, string | undefined>>;

/** The application ids and client credentials that the sandbox accepts, one of each per platform. */
export const applications = [
  { appId: 'sandbox-app-iphone', clientId: 'sandbox-client-iphone', clientSecret: 'sandbox-secret-iphone' },
  {
    appId: 'sandbox-app-android',
    clientId: 'sandbox-client-android',
    clientSecret: 'sandbox-secret-android',
  },
] as const;

/** Every build-time setting of an app that uses the sandbox at this origin; a given one wins, an empty one is left out. */
export function completeSettings(given: GivenSettings, origin: string): Record<string, string> {
  const [iphone, android] = applications;
  const identity = appIdentity(given);
  const settings: GivenSettings = {
    APP_ID_IPHONE: iphone.appId,
    APP_ID_ANDROID: android.appId,
    CLIENT_ID_IPHONE: iphone.clientId,
    CLIENT_ID_ANDROID: android.clientId,
    CLIENT_SECRET_IPHONE: iphone.clientSecret,
    CLIENT_SECRET_ANDROID: android.clientSecret,
    API_BASE_URL: origin,
    VERSION_BASE_URL_UAT: origin,
    APP_STORE_URL: `${origin}/store/ios/${identity.CONCEPT}`,
    PLAY_STORE_URL: `${origin}/store/android/${identity.CONCEPT}`,
    APPLE_APP_ID: '1000000001',
    APP_GROUPS: 'group.sandbox.shops',
    ...Object.fromEntries(Object.entries(given).filter(([, value]) => value !== undefined)),
    ...identity,
  };
  return Object.fromEntries(
    Object.entries(settings).flatMap(([name, value]) => (value ? [[name, value]] : [])),
  );
}
