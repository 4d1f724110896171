import type { Page } from '@playwright/test';
import { openScreen } from '../support/openScreen';
import { openShop } from '../support/openShop';

export async function openLocator(page: Page, origin: string, country = 'ae') {
  await openShop(page, origin, { country });
  await openScreen(page, 'StoreLocation');
  return { markers: page.getByTestId('mapMarker'), pickers: page.getByTestId('picker') };
}
