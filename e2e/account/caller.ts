import type { Page } from '@playwright/test';
import { appProperty } from '../support/appProperty';
import { appEvents, settlePhone } from '../support/phone';
import { screenInFront } from '../support/screenInFront';

type Recording = Window & { __called?: string[] };

export async function openShop(page: Page, origin: string, query = '', owner = {}): Promise<void> {
  await settlePhone(page, origin, owner);
  await page.goto(`/${query}`);
  await screenInFront(page).toBe('HomeScreen');
}

/** Opens a screen as another one would that waits for the shopper: with callbacks, which `called` lists. */
export async function openAsCaller(page: Page, name: string, params: object = {}): Promise<void> {
  const navigation = await appProperty<{ navigate(name: string, params: object): void }>(
    page,
    'navigation',
    'stackId',
  );
  await navigation.evaluate(
    (screen, [target, given]) => {
      const calls: string[] = [];
      (window as Recording).__called = calls;
      const callbacks = [
        'onDismissCallback',
        'onCallback',
        'onBuyNowCallback',
        'onVeloraCallback',
        'addProductToFavourite',
      ];
      const recording = callbacks.map((key) => [key, () => calls.push(key)]);
      screen.navigate(target, { ...Object.fromEntries(recording), ...given });
    },
    [name, params] as const,
  );
  await screenInFront(page).toBe(name);
}

export const called = (page: Page) => page.evaluate(() => (window as Recording).__called);

/** The generic events of these categories, each as "action: label". */
export const tracked = async (page: Page, ...categories: string[]): Promise<string[]> =>
  (await appEvents(page)).flatMap(({ payload }) =>
    payload && categories.includes(payload.event) ? [`${payload.eventAction}: ${payload.eventLabel}`] : [],
  );

export const checkout = { fromBasket: true, loginOriginSource: 'BASKET', showCheckoutAsGuest: true };
