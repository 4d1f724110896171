import type { Locator, Page } from '@playwright/test';
import { listingOn, openListing, pagesAsked } from '../support/listing';
import { openScreen } from '../support/openScreen';
import { openShop } from '../support/openShop';
import { appEvents, pressBack } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { shownById, shownText } from '../support/shown';
import { tracked } from '../support/tracked';

test.use({ settings: { CONCEPT: 'vorn', REGION: 'gcc' } });

const black = { key: 'color.en', value: 'Black' };
const counted = (page: Page) =>
  expect(page.getByRole('progressbar').filter({ visible: true })).toHaveCount(0);
const payloads = async (page: Page) => (await appEvents(page)).map(({ payload }) => payload);

/** The number on the button that shows the products, once it is another than before. */
async function countAfter(page: Page, before: string): Promise<string> {
  const count = async () =>
    (await shownById(page, 'ttlShowTotalProductsButton').innerText()).replace(/\D/g, '');
  await expect.poll(count).toMatch(new RegExp(`^(?!${before}$)\\d+$`));
  await counted(page);
  return count();
}

async function pull(page: Page, knob: Locator, way: number) {
  await counted(page);
  await knob.hover();
  const { x, y, width, height } = (await knob.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  await page.mouse.down();
  await page.mouse.move(x + width / 2 + way, y + height / 2, { steps: 3 });
  await page.mouse.up();
}

test('colour, size and price narrow the list by the counts shown; chips take them back', async ({
  page,
  sandbox,
  byId,
}) => {
  const listing = listingOn(page);
  await openShop(page, sandbox.origin);
  // As a link asks for them: no chip shows it.
  await openListing(page, { facets: [{ key: 'allCategories', value: 'women' }] });
  const all = await listing.total();
  await listing.button('Filter').click();
  await byId('btnShowTotalProductsButton').waitFor();
  await expect(byId('btnClearAll')).toBeHidden();

  await shownText(page, 'Color').click();
  const swatch = page.getByTestId('btnColorButton').filter({ hasText: 'Black' });
  const blacks = (await swatch.getByTestId('txtColorCount').textContent())?.slice(1, -1);
  await swatch.click();
  await expect(byId('ttlShowTotalProductsButton')).toHaveText(`Show ${blacks} products`);
  await expect(swatch).toBeChecked();
  await byId('toBackArrow').click();
  await pull(page, page.getByRole('slider').last(), -100);
  const priced = await countAfter(page, String(blacks));
  await shownText(page, 'Size').click();
  await byId(/^MSizeFilterElements/).click();
  const promised = await countAfter(page, priced);
  await byId('btnShowTotalProductsButton').click();
  await expect(listing.count).toHaveText(promised);

  await listing.button(/^Price range: /).click();
  await expect(listing.button(/^Price range: /)).toBeHidden();
  await listing.button('M').first().click();
  await expect(listing.count).toHaveText(String(blacks));

  await listing.button('Filter').click();
  await byId('btnClearAll').click();
  await byId('btnCancelButton').click();
  await expect(byId('ttlShowTotalProductsButton')).toHaveText(`SHOW ${blacks} PRODUCTS`);
  await byId('btnClearAll').click();
  await byId('btnConfirmButton').click();
  await expect(listing.count).toHaveText(String(all));
  // Each search counts the taps on "Filter" anew.
  const refined = ['1', 'Black', 'M', '1'].map((label) => `Refine: ${label}`);
  await expect.poll(() => tracked(page, 'Filters')).toEqual(refined);
});

test('an order applies at once, and the chosen one does nothing; filters that leave nothing can be taken back', async ({
  page,
  sandbox,
  byId,
}) => {
  const listing = listingOn(page);
  await openShop(page, sandbox.origin);
  await openListing(page, { query: 'dress' });
  await listing.button('Sort').click();
  await sandbox.forgetRequests();
  await page.getByRole('radio', { name: 'Relevance', checked: true }).click();
  await page.getByRole('radio', { name: 'Price: High to Low' }).click();
  await expect(page.getByRole('radio')).toHaveCount(0);
  await expect(listing.count).toBeVisible();
  await expect
    .poll(() => pagesAsked(sandbox))
    .toMatchObject([{ page: 0, indexName: expect.stringMatching(/_by_desc_price$/) }]);

  await openScreen(page, 'HomeProductSearch', {
    searchCriteria: { query: 'dress', facets: [{ key: 'color.en', value: 'Plaid' }] },
  });
  await shownText(page, 'No products match these filters').waitFor();
  await listing.button('Filter').click();
  await byId('btnClearAll').click();
  await byId('btnConfirmButton').click();
  await expect(listing.count).toBeVisible();
});

test('ticks that were not applied leave no chip; the products follow a filter unticked for good', async ({
  page,
  sandbox,
  byId,
}) => {
  const listing = listingOn(page);
  await openShop(page, sandbox.origin);
  await openListing(page, { categoryId: 'women', facets: [black] });
  const blacks = await listing.total();
  const tick = async (colour: string) => {
    await listing.button('Filter').click();
    await shownText(page, 'Color').click();
    await page.getByTestId('btnColorButton').filter({ hasText: colour }).click();
    await counted(page);
    await pressBack(page);
    await screenInFront(page).toBe('HomeRefine');
  };
  await tick('Blue');
  await pressBack(page);
  await expect(listing.button('Black')).toBeVisible();
  await expect(listing.button('Blue')).toBeHidden();

  await tick('Black');
  await byId('toFilterCross').click();
  await expect.poll(listing.total).toBeGreaterThan(blacks);
  await expect(listing.button('Black')).toBeHidden();
});

test('a filter between the products applies with one tap, or shows all its options', async ({
  page,
  sandbox,
  byId,
}) => {
  const listing = listingOn(page);
  await openShop(page, sandbox.origin);
  await openListing(page, { categoryId: 'women' });
  const all = await listing.total();
  await expect(async () => {
    await listing.scrollTo(2900);
    await expect(shownText(page, 'Filter by Color')).toBeInViewport({ timeout: 500 });
  }).toPass();
  await shownText(page, 'View All').click();
  await expect(byId('txtLeftText')).toHaveText('Color');
  await byId('toBackArrow').click();
  await listing.grid.getByTestId('Black').click();
  await expect.poll(listing.total).toBeLessThan(all);
  await expect(listing.button('Black').first()).toBeVisible();
  await expect
    .poll(() => payloads(page))
    .toEqual(
      expect.arrayContaining(
        ['view all', 'Black'].map((eventLabel) => ({
          event: 'PLP Filters',
          eventAction: 'color.en',
          eventLabel,
        })),
      ),
    );
});

test('a category of the refine screen opens as a listing of its own', async ({ page, sandbox, byId }) => {
  const listing = listingOn(page);
  await openShop(page, sandbox.origin);
  await openListing(page, { categoryId: 'women', facets: [black] });
  await listing.button('Filter').click();
  await shownText(page, 'Categories').click();
  await byId('Dresses').click();
  await expect(byId('tToolbarTitle')).toHaveText('Dresses');
  await expect(listing.button('Black')).toBeVisible();
  await pressBack(page);
  await expect(byId('tToolbarTitle')).toHaveText('Women');
});

test('in Arabic the grid and the price slider run from the right', async ({ page, sandbox, byId }) => {
  const listing = listingOn(page);
  await openShop(page, sandbox.origin, { language: 'ar', platform: 'ios' });
  await openListing(page, { categoryId: 'women' });
  const all = await listing.total();
  const leftOf = async (found: Locator) => (await found.boundingBox())?.x ?? Number.NaN;
  expect(await leftOf(listing.pictures.nth(0))).toBeGreaterThan(await leftOf(listing.pictures.nth(1)));

  await listing.button('تصفية').click();
  const [low, high] = [page.getByRole('slider').first(), page.getByRole('slider').last()];
  await pull(page, low, -340);
  expect(await leftOf(low)).toBeGreaterThan(await leftOf(high));
  const highest = Number(await high.getAttribute('aria-valuenow'));
  await expect(low).toHaveAttribute('aria-valuenow', String(highest - 1));
  await counted(page);
  await byId('btnShowTotalProductsButton').click();
  await expect.poll(listing.total).toBeLessThan(all);
});
