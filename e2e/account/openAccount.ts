import type { Page } from '@playwright/test';
import { openTab } from '../support/openTab';
import { screenInFront } from '../support/screenInFront';
import { openShop } from './caller';

/** The account tab of the sandbox's customer; with a row's title, that row's screen. */
export async function openAccount(page: Page, origin: string, row?: string, country = 'ae'): Promise<void> {
  await openShop(page, origin, '', { isCustomer: true, country });
  await openTab(page, 'account');
  await screenInFront(page).toBe('MyAccountScreen');
  if (row) await shownText(page, row).click();
}

/** That text on the screen in front. */
export const shownText = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last();

export const answerDialog = (page: Page, button: string): Promise<void> =>
  page.getByRole('alertdialog').getByText(button, { exact: true }).click();
