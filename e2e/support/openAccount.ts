import type { Page } from '@playwright/test';
import { openShop } from './openShop';
import { openTab } from './openTab';
import { screenInFront } from './screenInFront';
import { shownText } from './shown';

/** The account tab of the sandbox's customer; with a row's title, that row's screen. */
export async function openAccount(page: Page, origin: string, row?: string, country = 'ae'): Promise<void> {
  await openShop(page, origin, { isCustomer: true, country });
  await openTab(page, 'account');
  await screenInFront(page).toBe('MyAccountScreen');
  if (row) await shownText(page, row).click();
}
