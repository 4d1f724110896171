import type { Page } from '@playwright/test';

type Point = readonly [x: number, y: number];

/** Drags with the mouse from one point to another. */
export async function pull(page: Page, from: Point, to: Point): Promise<void> {
  await page.mouse.move(...from);
  await page.mouse.down();
  await page.mouse.move(...to, { steps: 10 });
  await page.mouse.up();
}
