import { fling } from '../support/fling';
import { expect, test } from '../support/shop';

test.use({ hasTouch: true });

test('in Arabic a carousel begins at the right and is pulled to the right', async ({ page }) => {
  await page.goto('/?story=AutoScrollCarousel&lang=ar');
  const touch = await page.context().newCDPSession(page);
  const left = async (index: number) => (await page.getByTestId(`picture ${index}`).boundingBox())?.x;
  await expect.poll(() => left(0)).toBe(0);
  await expect.poll(() => left(1)).toBe(-390);

  // The last pull finds no further page, and the browser must not take it for its own "back".
  for (const index of [1, 2, 2]) {
    await fling(touch, page, [40, 250], [340, 250]);
    await expect.poll(() => left(index)).toBe(0);
  }
  await fling(touch, page, [340, 250], [40, 250]);
  await expect.poll(() => left(1)).toBe(0);
});

test('HTML from the backend cannot read what the shop stores', async ({ page, byId }) => {
  await page.goto('/?story=WebViewModal');
  await byId('btnSize guide').click();
  const guide = page.frameLocator('iframe').getByText('Chest');
  await expect(guide).toBeVisible();
  await expect(guide.evaluate(() => localStorage.length)).rejects.toThrow(/localStorage/);
});
