import type { Page } from '@playwright/test';
import { appProperty } from '../support/appProperty';
import { screenInFront } from '../support/screenInFront';

type Recording = Window & { __called?: string[] };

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

export const checkout = { fromBasket: true, loginOriginSource: 'BASKET', showCheckoutAsGuest: true };
