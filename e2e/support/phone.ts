import { expect, type Page } from '@playwright/test';
import { commerceBase } from '../../sandbox/commerce';
import { shopper } from '../../sandbox/customers';
import { applications } from '../../sandbox/settings';
import { serverOf } from '../../sandbox/tokens';

export interface Owner {
  readonly country?: string;
  readonly language?: 'en' | 'ar';
  /** Signs in the sandbox's customer; otherwise the phone is a guest's. */
  readonly isCustomer?: boolean;
}

const [, android] = applications;

async function tokensFor(
  origin: string,
  country: string,
  isCustomer: boolean,
): Promise<Record<string, string>> {
  const credentials: Record<string, string> = isCustomer
    ? { grant_type: 'password', username: shopper.email, password: shopper.password }
    : { grant_type: 'client_credentials' };
  const answer = await fetch(`${origin}${commerceBase}/${serverOf(country)}/oauth/token`, {
    method: 'POST',
    headers: {
      'content-type': 'application/x-www-form-urlencoded',
      'x-request-id': crypto.randomUUID(),
      tvg_oattr_code: '992#04',
      tvg_oattr_type: 'rn-a',
    },
    body: new URLSearchParams({
      appId: android.appId,
      client_id: android.clientId,
      client_secret: android.clientSecret,
      ...credentials,
    }),
  });
  return answer.json();
}

/** Gives the page a phone, of either kind, whose owner has been in the shop before. Call it before the page opens. */
export async function settlePhone(
  page: Page,
  origin: string,
  { country = 'ae', language = 'en', isCustomer = false }: Owner = {},
): Promise<void> {
  const { access_token, refresh_token } = await tokensFor(origin, country, isCustomer);
  const entries: Record<string, string> = {
    '@locale': JSON.stringify({ country, language }),
    '@direction': language === 'ar' ? 'rtl' : 'ltr',
    'group:group.sandbox.shops:country_opted': country,
    'group:group.sandbox.shops:selected_lang': language,
    countrySelectionScreen: 'true',
    NotifyMeScreen: 'true',
    USPWalkThroughScreen: 'true',
    '@isFeatureOnBoardingDone': 'true',
    defaultDepartmentSelected: '"/department/cross"',
    '@review_modal_shown': String(Date.now()), // the sheet that asks for ratings has been seen
    selectedDepartmentTimeStamp: String(Date.now()),
    ...(isCustomer
      ? {
          '@token': JSON.stringify({
            access_token,
            refresh_token,
            user_type: 'registered',
            username: shopper.email,
          }),
          'secure:USERACCESSTOKEN': access_token,
          'secure:REFRESHTOKEN': refresh_token,
          'secure:user_type': 'USER_TS',
          'secure:user_id': shopper.email,
        }
      : {
          'secure:ACCESSTOKEN': access_token,
          'secure:user_id': 'Guest',
        }),
  };
  await page.addInitScript((stored) => {
    if (window !== window.top) return; // an embedded page has no store to reach
    if (localStorage.length > 0) return; // a later start keeps what the app has written
    for (const [key, value] of Object.entries(stored)) localStorage.setItem(key, value);
  }, entries);
}

/** What the app has written under this key. */
export const stored = (page: Page, key: string): Promise<string | null> =>
  page.evaluate((name) => localStorage.getItem(name), key);

/** The shopper leaves the app and comes back; in between, a sibling app can write into the phone's stores. */
export const leaveAndReturn = (page: Page, written: Readonly<Record<string, string>> = {}): Promise<void> =>
  page.evaluate((entries) => {
    const turn = (value: string) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    };
    turn('hidden');
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
    turn('visible');
  }, written);

/** Android's back button. A sheet or dialog in front takes it first, as on a phone; one that slides away does not. */
export const pressBack = (page: Page): Promise<void> => page.evaluate('window.__pressBack()');

interface AppEvent {
  readonly type: string;
  readonly payload?: Readonly<Record<string, string>>;
}

/** What the app has reported since the page was loaded. */
export const appEvents = (page: Page): Promise<AppEvent[]> =>
  page.evaluate(() => (window as { __appEvents?: AppEvent[] }).__appEvents ?? []);

/** The names of the screens shown since the page was loaded, the launch screen left out. */
export const shownScreens = async (page: Page): Promise<string[]> =>
  (await appEvents(page)).flatMap(({ type, payload }) =>
    type === 'screen_view' && payload ? [payload.screen_name] : [],
  );

/** All that the app has reported or stored, as one text in which to look for secrets. */
export const writtenDown = async (page: Page): Promise<string> =>
  JSON.stringify([await appEvents(page), await page.evaluate(() => ({ ...localStorage }))]);

/** Waits for the addresses that the app has handed to other apps. */
export const outsideLinks = (page: Page) => expect.poll(() => page.evaluate('window.__outsideLinks'));
export const lastOutsideLink = (page: Page) =>
  expect.poll(() => page.evaluate('window.__outsideLinks?.at(-1)'));
