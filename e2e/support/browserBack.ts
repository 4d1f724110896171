import { expect, type Page } from '@playwright/test';

/** Presses the browser's Back within the shop, which then returns to its entry of the history: no hand is as quick. */
export async function browserBack(page: Page): Promise<void> {
  const entry = await page.evaluate('history.state');
  await page.goBack();
  await expect.poll(() => page.evaluate('history.state')).toBe(entry);
}
