/*
 * Runs `wayOutOf` over a table of links, plain ones first and then Android intents, and compares
 * the whole answer. `toEqual` takes an undefined `page` for a missing one, so the rows need not
 * name it.
 */
import { wayOutOf } from './wayOutOf';

// The capital S matters: the row with "com.example.shop" passes only if case is ignored.
jest.mock('#/platform/device/deviceInfo', () => ({ deviceInfo: { bundleId: 'com.example.Shop' } }));

/**
 * The "#1" checks that an intent is split at "#Intent;" and not at the first "#".
 */
const upi = 'upi://pay?pa=shop@bank#1';
const web = 'https://bank.example/pay?by=web';
const intent = (address: string, ...extras: string[]) =>
  `intent:${address}#Intent;${extras.map((extra) => `${extra};`).join('')}end`;
const orElse = (page: string) => `S.browser_fallback_url=${encodeURIComponent(page)}`;

test.each([
  [upi, { app: upi }],
  ['JavaScript:pay()', {}],
  ['file:///data/shop', {}],
  ['tvorvellaae://?basket', {}],
  ['com.example.shop://basket', {}],
  ['fb123://authorize', {}],
  ['fb://profile/1', { app: 'fb://profile/1' }],
  [intent('//pay?pa=shop@bank#1', 'package=bank.app', 'scheme=upi', orElse(web)), { app: upi, page: web }],
  [intent(upi), { app: upi }],
  [intent('//pay', 'scheme=upi', orElse('http://bank.example')), { app: 'upi://pay' }],
  [intent('//pay', 'scheme=upi', orElse('https://play.google.com/store/apps')), { app: 'upi://pay' }],
  [intent('//pay', 'scheme=upi', 'S.browser_fallback_url=https://%zz'), { app: 'upi://pay' }],
  [intent('//bank.example/app', 'scheme=https'), { page: 'https://bank.example/app' }],
  [intent('//bank.example/app', 'scheme=https', orElse(web)), { page: web }],
  [intent('pay()', 'scheme=javascript', orElse(web)), {}],
  [intent('//basket', 'scheme=torvane'), {}],
])('%s leads to %j', (link, expected) => expect(wayOutOf(link)).toEqual(expected));
