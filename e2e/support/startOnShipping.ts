import type { Page } from '@playwright/test';
import type { Line } from '../../sandbox/cart/Cart';
import type { SandboxControl } from '../../sandbox/SandboxControl';
import { openTab } from './openTab';
import { settlePhone } from './phone';
import { screenInFront } from './screenInFront';

type Owner = NonNullable<Parameters<typeof settlePhone>[2]> & { readonly platform?: 'ios' | 'android' };

/** Starts the app, fills the shopper's cart at the backend, and goes through the basket to the shipping step. */
export async function startOnShipping(
  page: Page,
  sandbox: SandboxControl,
  lines: readonly Line[],
  { platform = 'android', ...owner }: Owner = {},
): Promise<void> {
  await settlePhone(page, sandbox.origin, owner);
  const firstFetch = page.waitForResponse((answer) => answer.url().includes('/carts/'));
  await page.goto(`/?platform=${platform}`);
  await firstFetch;
  await sandbox.call('POST', '/carts/fill', { lines });
  await openTab(page, 'basket');
  await page.getByTestId('txtProductName').first().waitFor();
  await page.getByTestId('btnProceedToCheckoutButton').click();
  if (!owner.isCustomer) await page.getByTestId('btnCheckoutAsGuest').click();
  await screenInFront(page).toMatch(/Shipping$/);
}
