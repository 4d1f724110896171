import type { Page } from '@playwright/test';
import type { SandboxControl } from '../../sandbox/SandboxControl';
import { openTab } from './openTab';
import { settlePhone } from './phone';

export const favouriteRows = (page: Page) => page.getByTestId('viwInnerShadow').filter({ visible: true });

/** Starts the app for a customer with these favourites and a basket, and opens their tab. */
export async function startOnFavourites(
  page: Page,
  sandbox: SandboxControl,
  codes: readonly string[],
  { concept = 'orvella', country = 'ae' } = {},
): Promise<void> {
  await sandbox.call('PUT', '/wishlist', { codes, site: concept + country });
  await settlePhone(page, sandbox.origin, { isCustomer: true, country });
  const cartHeld = page.waitForResponse(/\/carts\//);
  await page.goto('/');
  await cartHeld;
  await openTab(page, 'favourites');
  await favouriteRows(page).first().waitFor();
}
