import type { Page } from '@playwright/test';
import { exampleOrder } from '../../sandbox/orders/pastOrders';
import { openAccount } from '../support/openAccount';
import { openScreen } from '../support/openScreen';
import { shownText } from '../support/shown';

/** One of the sandbox's example orders, by way of the history. */
export async function openOrder(
  page: Page,
  origin: string,
  name: Parameters<typeof exampleOrder>[0],
): Promise<void> {
  await openAccount(page, origin);
  await openScreen(page, 'orderHistory');
  await shownText(page, `Order #${exampleOrder(name)}`).click();
}

/** In the last dropdown of Android's face. */
export const pick = (page: Page, label: string) =>
  page.getByRole('combobox').filter({ visible: true }).last().selectOption({ label });
