import type { Page } from '@playwright/test';
import type { Cart, Line } from '../../sandbox/cart/Cart';
import type { SandboxControl } from '../../sandbox/SandboxControl';
import { openTab } from './openTab';
import { settlePhone } from './phone';

/** Starts the app, fills the shopper's cart at the backend, and opens the basket's tab. */
export async function startOnBasket(
  page: Page,
  sandbox: SandboxControl,
  lines: readonly Line[],
  owner: Parameters<typeof settlePhone>[2] = {},
): Promise<void> {
  await settlePhone(page, sandbox.origin, owner);
  const firstFetch = page.waitForResponse((answer) => answer.url().includes('/carts/'));
  await page.goto('/');
  await firstFetch;
  await sandbox.call('POST', '/carts/fill', { lines });
  await openTab(page, 'basket');
  await page.getByTestId('txtProductName').first().waitFor();
}

/** What the newest cart holds at the backend. */
export const heldLines = async (sandbox: SandboxControl): Promise<Line[] | undefined> =>
  (await sandbox.call<Cart[]>('GET', '/carts')).at(-1)?.lines;
