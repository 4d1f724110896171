import type { Page } from '@playwright/test';
import { openScreen } from '../support/openScreen';
import { settlePhone } from '../support/phone';

export async function openLocator(page: Page, origin: string, country = 'ae') {
  await settlePhone(page, origin, { country });
  await page.goto('/');
  await page.getByRole('tablist').last().waitFor();
  await openScreen(page, 'StoreLocation');
  return { markers: page.getByTestId('mapMarker'), pickers: page.getByTestId('picker') };
}
