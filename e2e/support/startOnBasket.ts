import type { Page } from '@playwright/test';
import type { Cart, Line } from '../../sandbox/cart/Cart';
import type { SandboxControl } from '../../sandbox/SandboxControl';
import { openShop, type Visit } from './openShop';
import { openTab } from './openTab';

/** Starts the app, fills the shopper's cart at the backend, and opens the basket's tab. */
export async function startOnBasket(
  page: Page,
  sandbox: SandboxControl,
  lines: readonly Line[],
  visit: Visit = {},
): Promise<void> {
  await Promise.all([page.waitForResponse(/\/carts\//), openShop(page, sandbox.origin, visit)]);
  await sandbox.call('POST', '/carts/fill', { lines });
  await openTab(page, 'basket');
  await page.getByTestId('txtProductName').first().waitFor();
}

/** What the newest cart holds at the backend. */
export const heldLines = async (sandbox: SandboxControl): Promise<Line[] | undefined> =>
  (await sandbox.call<Cart[]>('GET', '/carts')).at(-1)?.lines;
