import type { Page } from '@playwright/test';
import type { SandboxControl } from '../../sandbox/SandboxControl';
import { openShop } from './openShop';
import { openTab } from './openTab';

export const favouriteRows = (page: Page) => page.getByTestId('viwInnerShadow').filter({ visible: true });

/** Starts the app for a customer with these favourites and a basket, and opens their tab. */
export async function startOnFavourites(
  page: Page,
  sandbox: SandboxControl,
  codes: readonly string[],
  { concept = 'orvella', country = 'ae' } = {},
): Promise<void> {
  await sandbox.call('PUT', '/wishlist', { codes, site: concept + country });
  await Promise.all([
    page.waitForResponse(/\/carts\//),
    openShop(page, sandbox.origin, { isCustomer: true, country }),
  ]);
  await openTab(page, 'favourites');
  await favouriteRows(page).first().waitFor();
}
