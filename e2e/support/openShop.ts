import type { Page } from '@playwright/test';
import { type Owner, settlePhone } from './phone';
import { screenInFront } from './screenInFront';

export interface Visit extends Owner {
  readonly platform?: 'ios' | 'android';
}

/** Starts the app on the phone of somebody who has been here before, and waits for Home. */
export async function openShop(
  page: Page,
  origin: string,
  { platform = 'android', ...owner }: Visit = {},
): Promise<void> {
  await settlePhone(page, origin, owner);
  await page.goto(`/?platform=${platform}`);
  await screenInFront(page).toBe('HomeScreen');
}
