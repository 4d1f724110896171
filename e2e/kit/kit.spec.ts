import { specialCode } from '../../sandbox/catalogue/specialProducts';
import { fling } from '../support/fling';
import { startOnProduct } from '../support/productPage';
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

test('a product’s pictures come though the row has stopped under a finger', async ({ page, sandbox }) => {
  await startOnProduct(page, sandbox.origin, specialCode('orvella', 'colorsAndSizes'));
  const pictures = page.getByTestId('imgProduct');
  await expect(pictures.first()).toBeInViewport({ ratio: 0.9 });
  await pictures.first().evaluate(async (picture) => {
    const row = picture.closest('[style*="scroll-snap-type"]') as HTMLElement;
    const touch = (type: string) => {
      // Buttons are not meant.
      document.body.addEventListener(type, (event) => event.stopPropagation(), { once: true });
      row.dispatchEvent(Object.assign(new Event(type, { bubbles: true }), { touches: [] }));
    };
    touch('touchstart');
    row.scrollLeft = row.clientWidth;
    await new Promise((resolve) => row.addEventListener('scrollend', resolve, { once: true }));
    touch('touchend');
  });
  await expect(pictures.nth(2).locator('img')).toHaveAttribute('src', /pictures/);
});

test('HTML from the backend cannot read what the shop stores, and its box closes by Escape', async ({
  page,
  byId,
}) => {
  await page.goto('/?story=WebViewModal');
  await byId('btnSize guide').click();
  const guide = page.frameLocator('iframe').getByText('Chest');
  await expect(guide).toBeVisible();
  await expect(guide.evaluate(() => localStorage.length)).rejects.toThrow(/localStorage/);
  // A box hears no key before it has come to rest.
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  await expect(guide).toHaveCount(0);
});
