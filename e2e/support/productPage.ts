import type { Page } from '@playwright/test';
import { findProduct } from '../../sandbox/catalogue/findProduct';
import { openScreen } from './openScreen';
import { openShop, type Visit } from './openShop';

/** Starts the app and goes straight to a product's page. */
export async function startOnProduct(
  page: Page,
  origin: string,
  code: string,
  visit: Visit = {},
): Promise<void> {
  await openShop(page, origin, visit);
  await openScreen(page, 'HomeProductDetails', { code, fromScreen: 'Test' });
}

export const nameOf = (code: string, language: 'en' | 'ar' = 'en'): string =>
  findProduct('ae', code).product.name[language];

/** Chooses the size at that place and then two pieces of it. */
export async function chooseSizeAndQuantity(page: Page, place: number): Promise<void> {
  const priced = page.waitForResponse(/pricePromotionData/);
  await page
    .getByTestId(/^btnSizeVariant_/)
    .nth(place)
    .click();
  await priced;
  await page.getByText('Please wait..').waitFor({ state: 'detached' });
  await page.getByTestId('btnIncrease').click();
  await page.getByTestId('txtQuantity').filter({ hasText: '02' }).waitFor();
}
