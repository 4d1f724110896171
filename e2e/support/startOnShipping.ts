import type { Page } from '@playwright/test';
import type { Line } from '../../sandbox/cart/Cart';
import type { SandboxControl } from '../../sandbox/SandboxControl';
import type { Visit } from './openShop';
import { screenInFront } from './screenInFront';
import { startOnBasket } from './startOnBasket';

/** Starts the app, fills the shopper's cart at the backend, and goes through the basket to the shipping step. */
export async function startOnShipping(
  page: Page,
  sandbox: SandboxControl,
  lines: readonly Line[],
  visit: Visit = {},
): Promise<void> {
  await startOnBasket(page, sandbox, lines, visit);
  await page.getByTestId('btnProceedToCheckoutButton').click();
  if (!visit.isCustomer) await page.getByTestId('btnCheckoutAsGuest').click();
  await screenInFront(page).toMatch(/Shipping$/);
}
