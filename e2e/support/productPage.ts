import type { Page } from '@playwright/test';
import { findProduct } from '../../sandbox/catalogue/findProduct';
import { openScreen } from './openScreen';
import { settlePhone } from './phone';

type Owner = NonNullable<Parameters<typeof settlePhone>[2]>;

/** Starts the app and goes straight to a product's page. */
export async function startOnProduct(
  page: Page,
  origin: string,
  code: string,
  { platform = 'android', ...owner }: Owner & { readonly platform?: 'ios' | 'android' } = {},
): Promise<void> {
  await settlePhone(page, origin, owner);
  await page.goto(`/?platform=${platform}`);
  await page.getByRole('tablist').waitFor();
  await openScreen(page, 'HomeProductDetails', { code, fromScreen: 'Test' });
}

export const nameOf = (code: string, language: 'en' | 'ar' = 'en'): string =>
  findProduct('ae', code).product.name[language];

/** Chooses the size at that place and then two pieces of it. */
export async function chooseSizeAndQuantity(page: Page, place: number): Promise<void> {
  const priced = page.waitForResponse(/pricePromotionData/);
  await page
    .getByLabel(/^btnSizeVariant_/)
    .nth(place)
    .click();
  await priced;
  await page.getByText('Please wait..').waitFor({ state: 'detached' });
  await page.getByLabel('btnIncrease', { exact: true }).click();
  await page.getByLabel('txtQuantity', { exact: true }).filter({ hasText: '02' }).waitFor();
}
