import type { Page } from '@playwright/test';
import type { SearchAnswers } from '../../src/features/search/SearchAnswer';
import { expectAlert } from '../support/alerts';
import { listingOn, openListing, pagesAsked } from '../support/listing';
import { openScreen } from '../support/openScreen';
import { openShop } from '../support/openShop';
import { openTab } from '../support/openTab';
import { appEvents, leaveAndReturn, pressBack } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { shownText } from '../support/shown';
import { signIn } from '../support/signIn';

test.use({ settings: { CONCEPT: 'vorn', REGION: 'gcc' } });

test.beforeEach(({ page, sandbox }) => openShop(page, sandbox.origin));

const eventsOf = async (page: Page, type: string) =>
  (await appEvents(page)).filter((event) => event.type === type).map(({ payload }) => payload);

test('a product from deep in the list opens, and the way back leads to the very same place', async ({
  page,
  sandbox,
  byId,
}) => {
  const searches: Promise<SearchAnswers>[] = [];
  page.on('response', (response) => {
    if (response.url().includes('/queries')) searches.push(response.json());
  });
  const listing = listingOn(page);
  await openListing(page, { categoryId: 'women' });
  await expect(byId('tToolbarTitle')).toHaveText('Women');
  await listing.scrollUntil(async () => expect(await listing.offset()).toBeGreaterThan(11_000));
  await listing.scrollTo(8000);
  await expect
    .poll(async () => (await sandbox.requests('/queries')).every(({ status }) => status))
    .toBe(true);

  const pictureInView = () =>
    listing.pictures.evaluateAll((pictures) =>
      pictures.findIndex(
        (picture) => picture.getBoundingClientRect().top > 100 && picture.getBoundingClientRect().top < 560,
      ),
    );
  // The list draws further tiles out of sight whenever it has time.
  const place = async () => {
    await expect.poll(pictureInView).toBeGreaterThanOrEqual(0);
    const picture = listing.pictures.nth(await pictureInView());
    const told = await picture.locator('xpath=ancestor::button').getAttribute('aria-label');
    return { told, box: await picture.boundingBox(), offset: await listing.offset() };
  };
  const before = await place();
  await sandbox.forgetRequests();

  await listing.pictures.nth(await pictureInView()).dispatchEvent('click');
  await screenInFront(page).toBe('HomeProductDetails');
  const [click] = await eventsOf(page, 'trackProductclick');
  const { name } = Object(click?.product);
  expect(click?.fromComponentID).toBe('Women');
  expect(before.told).toContain(name);
  await expect(page.getByText(name, { exact: true }).filter({ visible: true }).first()).toBeVisible();
  expect(Number(click?.position)).toBeGreaterThan(20);
  await expect
    .poll(() => eventsOf(page, 'TrackAlgoliaClickEvent'))
    .toMatchObject([{ positions: [Number(click?.position) + 1] }]);
  // Each page of the list is a search of its own.
  const [{ queryID, objectIDs }] = (await eventsOf(page, 'TrackAlgoliaClickEvent')).map(Object);
  const found = (await Promise.all(searches)).flatMap(({ results = [] }) => results);
  const { hits = [] } = found.find((search) => search.queryID === queryID) ?? {};
  expect(hits.map(({ objectID }) => objectID)).toEqual(expect.arrayContaining(objectIDs));

  await pressBack(page);
  expect(await place()).toEqual(before);
  expect(await pagesAsked(sandbox)).toEqual([]);
});

test('paging survives a failed first and a failed later page, and ends at the first empty one', async ({
  page,
  sandbox,
}) => {
  const listing = listingOn(page);
  await sandbox.call('POST', '/search', { products: 50, firstHitWithout: ['price', '345WX345H'] });
  await sandbox.answer({ path: '/queries', status: 400, body: { message: 'The index is resting' } });
  await openScreen(page, 'HomeProductSearch', { searchCriteria: { query: '', facets: [] } });
  await expect(page.getByText('The index is resting')).toBeVisible();
  await sandbox.answerAsUsual();
  await sandbox.forgetRequests();
  await page.getByText('Retry').filter({ visible: true }).click();
  await expect(listing.count).toHaveText('50');
  await expect(listing.button('Sort')).toBeVisible();
  await expect(listing.grid).not.toContainText(/undefined|NaN/);

  await sandbox.answer({ path: '/queries', status: 400, body: { message: 'The index is resting' } });
  const failure = listing.grid.getByText('The index is resting');
  await listing.scrollUntil(() => expect(failure).toBeInViewport({ timeout: 50 }));
  await sandbox.answerAsUsual();
  await listing.grid.getByText('Retry').click();
  await expect(failure).toBeHidden();
  await listing.scrollUntil(async () =>
    expect(await eventsOf(page, 'product-list')).toContainEqual({ products: [], currentIndex: 50 }),
  );
  await listing.scrollTo(0);
  await listing.scrollUntil(async () => expect(await listing.offset()).toBeGreaterThan(7000));
  expect([...new Set((await pagesAsked(sandbox)).map((query) => query.page))]).toEqual([0, 1, 2, 3]);
});

test('a later page without its category leaves the title and the pictures as they are', async ({
  page,
  sandbox,
  byId,
}) => {
  const listing = listingOn(page);
  await openListing(page, { categoryId: 'women' });
  const height = async () => (await listing.pictures.first().boundingBox())?.height;
  const before = await height();
  await sandbox.answer({ path: '/objects', status: 400, body: { message: 'The index is resting' } });
  await listing.scrollUntil(async () =>
    expect((await eventsOf(page, 'product-list')).length).toBeGreaterThan(2),
  );
  await expect(byId('tToolbarTitle')).toHaveText('Women');
  expect(await height()).toBe(before);
});

test('a sub-category opens above its listing, which pages on in its own category afterwards', async ({
  page,
  sandbox,
  byId,
}) => {
  const listing = listingOn(page);
  await openListing(page, { categoryId: 'women' });
  const all = await listing.total();
  await listing.button('Dresses').click();
  await expect(byId('tToolbarTitle')).toHaveText('Dresses');
  await expect.poll(listing.total).toBeLessThan(all);
  await expect
    .poll(() => eventsOf(page, 'track_event'))
    .toContainEqual({
      event: 'Filters',
      eventAction: 'Category Filters',
      eventLabel: 'women-dresses',
    });

  await byId('toBackArrow').click();
  await expect(listing.count).toHaveText(String(all));
  await sandbox.forgetRequests();
  await listing.scrollUntil(async () => expect(await pagesAsked(sandbox)).not.toEqual([]));
  expect((await pagesAsked(sandbox))[0]).toMatchObject({
    page: 1,
    facetFilters: expect.arrayContaining(['allCategories:women']),
  });
});

test('the listings of five tabs keep their own searches', async ({ page, byId }) => {
  test.slow();
  const listing = listingOn(page);
  const tabs = [
    ['home', 'HomeProductSearch', 'women'],
    ['shop', 'ProductSearch', 'men'],
    ['account', 'MyAccountProductSearch', 'women-shoes'],
    ['favourites', 'FavouriteProductSearch', 'women-bags'],
    ['basket', 'BasketProductSearch', 'women-tops'],
  ] as const;
  const totals: number[] = [];
  for (const [, route, categoryId] of tabs) {
    await openListing(page, { categoryId }, route, { pageTitle: categoryId });
    await expect(byId('tToolbarTitle')).toHaveText(categoryId);
    const all = await listing.total();
    await listing.button('Filter').click();
    await page
      .getByText(/^Colou?r$/)
      .filter({ visible: true })
      .click();
    await page.getByTestId('btnColorButton').first().click();
    await expect(byId('ttlShowTotalProductsButton')).not.toHaveText(`Show ${all} products`);
    await byId('btnShowTotalProductsButton').click();
    await expect.poll(listing.total).toBeLessThan(all);
    totals.push(await listing.total());
  }
  for (const [index, [, route, categoryId]] of tabs.entries()) {
    await openScreen(page, route);
    await expect(byId('tToolbarTitle')).toHaveText(categoryId);
    await expect(listing.count).toHaveText(String(totals[index]));
  }
});

test('a text that finds nothing leads to the screen that says so, in any tab', async ({ page }) => {
  await openTab(page, 'favourites');
  const query = `"zzqx" & 100% 🙂 ززز ${'q'.repeat(2000)}`;
  await openScreen(page, 'FavouriteProductSearch', { searchCriteria: { query, facets: [] } });
  await screenInFront(page).toBe('SearchResultSuggestionScreen');
  await pressBack(page);
  await screenInFront(page).toBe('FavouriteScreen');
});

test('a linked listing follows a second link, and starts again in its order when the shopper returns to the app', async ({
  page,
  sandbox,
  byId,
}) => {
  await openListing(page, { categoryId: 'women' });
  await openListing(page, { categoryId: 'men' }, 'HomeProductSearch', { isResetSearchProducts: true });
  await expect(byId('tToolbarTitle')).toHaveText('Men');
  await listingOn(page).button('Sort').click();
  await page.getByRole('radio', { name: 'Price: High to Low' }).click();
  const sorted = { page: 0, indexName: expect.stringMatching(/_by_desc_price$/) };
  await expect.poll(async () => (await pagesAsked(sandbox)).at(-1)).toMatchObject(sorted);
  await expect(listingOn(page).count).toBeVisible();
  await sandbox.forgetRequests();
  await leaveAndReturn(page);
  await expect.poll(() => pagesAsked(sandbox)).toMatchObject([sorted]);
  await expect(byId('tToolbarTitle')).toHaveText('Men');
});

test('a tile with nothing to choose puts its product straight into the basket; a tap closes the word of it', async ({
  page,
  sandbox,
}) => {
  await openListing(page, { categoryId: 'women-bags' });
  const button = page.getByTestId('btnAddToBasketButton').first();
  await button.click();
  await expectAlert(page, 'Added to your basket');
  expect((await sandbox.requests('/entries')).filter(({ method }) => method === 'POST')).toHaveLength(1);
  await button.click({ force: true });
  // Before its time is up.
  await expect(page.getByText('Added to your basket')).toBeHidden({ timeout: 2000 });
});

test("a guest's heart is filled once they have signed in, and no other", async ({ page, byId }) => {
  await openListing(page, { categoryId: 'women-bags' });
  const { grid } = listingOn(page);
  await grid.getByRole('checkbox').nth(1).click();
  await signIn(byId);
  await screenInFront(page).toBe('HomeProductSearch');
  await expect(grid.getByRole('checkbox').nth(1)).toBeChecked();
  await expect(grid.getByRole('checkbox', { checked: true })).toHaveCount(1);
});

test('a category or a filter link without products says so', async ({ page }) => {
  await openScreen(page, 'HomeProductSearch', { searchCriteria: { categoryId: 'gone', facets: [] } });
  await expect(page.getByText('There are no products here at the moment')).toBeVisible();
  await openScreen(page, 'ProductSearch', {
    searchCriteria: { facets: [{ key: 'color.en', value: 'none' }] },
  });
  await expect(page.getByText('No products match these filters')).toBeVisible();
  await openScreen(page, 'FavouriteProductSearch', {
    searchCriteria: { facets: [{ key: 'concept.en', value: 'none' }] },
  });
  await expect(shownText(page, 'There are no products here at the moment')).toBeVisible();
});
