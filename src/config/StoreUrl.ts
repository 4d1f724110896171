import { appStores } from './deployment';

const brandApps = [
  'nimbra',
  'dastrel',
  'quillon',
  'karvelIn',
  'karvel',
  'orvellaIn',
  'orvella',
  'vornIn',
  'vorn',
  'elphin',
  'brasko',
  'tamsik',
] as const;

const pages = (store: string): Readonly<Record<string, string>> => ({
  ...Object.fromEntries(brandApps.map((app) => [app, `${store}/${app.toLowerCase()}`])),
  gaddro: 'Gaddro', // has no app
});

/** The pages of the brands' apps in the phones' stores. */
export const StoreUrl = { iOS: pages(appStores.ios), android: pages(appStores.android) };
