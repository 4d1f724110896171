import type { Page } from '@playwright/test';

/** From the page's start to the first frame that holds such an element. */
export async function timeUntil(page: Page, selector: string): Promise<number> {
  const time = await page.waitForFunction(
    (wanted) => document.querySelector(wanted) && performance.now(),
    selector,
    { polling: 'raf', timeout: 120_000 },
  );
  return Number(await time.jsonValue());
}
