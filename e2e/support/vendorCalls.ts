import type { Page } from '@playwright/test';
import type { VendorCall, VendorHooks } from '../../src/platform/vendors/played/recorded';

/** The arguments of each such call to a vendor's library since the page was loaded. */
export const vendorCalls = async (page: Page, vendor: VendorCall['vendor'], call: string) =>
  (await page.evaluate(() => (window as VendorHooks).__vendorCalls ?? []))
    .filter((made) => made.vendor === vendor && made.call === call)
    .map(({ args }) => args);
