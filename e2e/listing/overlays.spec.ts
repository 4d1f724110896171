import { listingOn, openListing, pagesAsked } from '../support/listing';
import { openShop } from '../support/openShop';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';

test.beforeEach(async ({ page, sandbox }) => {
  await openShop(page, sandbox.origin);
  await openListing(page, { categoryId: 'beauty' });
});

test('the pill orders by best sellers, and comes back with another order', async ({ page, sandbox }) => {
  const listing = listingOn(page);
  const pill = listing.button('Sort by best sellers');
  await pill.click();
  await expect.poll(async () => (await pagesAsked(sandbox)).at(-1)?.indexName).toMatch(/_by_asc_BSR$/);
  await listing.button('Sort').click();
  await expect(page.getByRole('radio', { name: 'Best Seller' })).toBeChecked();
  await expect(page.getByText('Sort by best sellers')).toHaveCount(0);
  await page.getByRole('radio', { name: 'New Arrivals' }).click();
  await expect(pill).toBeVisible();
});

test('the header makes way for the products, and a little way back brings it', async ({ page }) => {
  const listing = listingOn(page);
  await listing.scrollTo(1200);
  await expect(listing.count).toHaveCount(0);
  await expect(async () => {
    await listing.scrollTo((await listing.offset()) - 20);
    await expect(listing.count).toBeVisible({ timeout: 500 });
  }).toPass();
  await expect(page.getByText('Shop the sale').filter({ visible: true })).toHaveCount(0);
});

test('the chat with customer care opens from the listing', async ({ page }) => {
  await listingOn(page).button('Contact us').click();
  await screenInFront(page).toMatch(/commonWebView$/i);
});

test('the products under a long description can be reached by it', async ({ page }) => {
  await page.route(/\/objects/, async (route) => {
    const answer = await (await route.fetch()).json();
    answer.results[0].desc = { en: 'Find all that your home needs. '.repeat(55) };
    await route.fulfill({ json: answer });
  });
  await openListing(page, { categoryId: 'home' });
  await page.getByTestId('txtCategoryDesc').filter({ visible: true }).hover();
  await page.mouse.wheel(0, 600);
  await expect(listingOn(page).pictures.first()).toBeInViewport();
});

test('two badges at the foot of a picture share a line, or stand on two, each at its own end', async ({
  page,
  sandbox,
}) => {
  await sandbox.experiments({ newPLP: 'off' });
  const titles = [
    ['New', '25% off'],
    ['Buy 2 get 1 free today', 'Online exclusive'],
  ];
  await page.route(/\/queries/, async (route) => {
    const answer = await (await route.fetch()).json();
    for (const [place, hit] of answer.results[0].hits.entries())
      hit.badge = titles[place % 2].map((en, corner) => ({
        title: { en },
        position: String(3 + corner),
        visibility: true,
      }));
    await route.fulfill({ json: answer });
  });
  await openListing(page, { categoryId: 'home' });
  /** The edges of its badges. */
  async function badgesIn(place: number) {
    const picture = listingOn(page).pictures.nth(place);
    const label = picture.getByTestId('lblBadge');
    const boxes = [picture, ...[0, 1].map((at) => label.nth(at).locator('..'))].map(async (element) => {
      const { x, y, width, height } = (await element.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
      return { start: x, end: x + width, top: y, foot: y + height };
    });
    const [{ start, end }, first, second] = await Promise.all(boxes);
    expect([first.start, second.end]).toEqual([start, end]);
    return [first, second];
  }
  const [[left, right], [upper, lower]] = [await badgesIn(0), await badgesIn(1)];
  expect(left.top).toBe(right.top);
  expect(left.end).toBeLessThan(right.start);
  expect(upper.foot).toBeLessThan(lower.top);
});

test('a phone that is folded shows both columns', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 844 });
  await expect(listingOn(page).pictures.nth(1)).toBeInViewport({ ratio: 0.9 });
});

test('who went back to the top in a split screen has the header there afterwards', async ({ page }) => {
  const listing = listingOn(page);
  await listing.scrollTo(1200);
  await expect(listing.count).toHaveCount(0);
  await page.setViewportSize({ width: 390, height: 360 });
  await expect(listing.count).toHaveCount(1);
  await listing.scrollTo(0);
  await expect(listing.count).toBeInViewport();
  // In a browser the list tells a tenth of a second later once more where it stands.
  await page.waitForTimeout(200);
  await page.setViewportSize({ width: 390, height: 844 });
  await expect(listing.grid.getByTestId('txtProductCount')).toHaveCount(0);
  await expect(listing.count).toBeInViewport();
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test('the products can be scrolled by the header, which leaves little else to touch', async ({ page }) => {
    const listing = listingOn(page);
    await listing.count.hover();
    await page.mouse.wheel(0, 200);
    await expect.poll(listing.offset).toBeGreaterThan(0);
  });
});
