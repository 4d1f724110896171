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
