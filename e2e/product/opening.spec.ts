/*
 * Checks how product pages open, fail, cover one another and come back. Calls are made to fail
 * with sandbox.answer or kept waiting with holdCalls, and both have to be in place before the step
 * that makes the call; after that, asked tells that a call is out and letThrough releases it.
 * viewsFrom reads the reported product views from the app's events, so the length and order of its
 * list show which openings and returns were counted.
 */
import type { Page } from '@playwright/test';
import { specialCode } from '../../sandbox/catalogue/specialProducts';
import { holdCalls } from '../support/holdCalls';
import { openScreen } from '../support/openScreen';
import { appEvents, pressBack } from '../support/phone';
import { chooseSizeAndQuantity, nameOf, startOnProduct } from '../support/productPage';
import { expect, test } from '../support/shop';
import { overlay } from '../support/shown';

const first = specialCode('orvella', 'colorsAndSizes');
const second = specialCode('orvella', 'lowStock');

/**
 * Lists the previous screen of each product view in the order of the events. Other events add an
 * empty list, which flatMap drops, while a view without a payload still counts as one undefined
 * entry.
 */
const viewsFrom = async (page: Page) =>
  (await appEvents(page)).flatMap(({ type, payload }) =>
    type === 'product-view' ? [payload?.previousScreenName] : [],
  );
/** A tile of the grid at the page's foot. */
const alsoLiked = (page: Page) =>
  page
    .getByRole('heading', { name: 'You may also like' })
    .last()
    .locator('xpath=following::*[@data-testid="txtPrice"][1]');

test('an unknown code ends on the error view, which can be tried again and left', async ({
  page,
  sandbox,
  byId,
}) => {
  // Dots, slashes and a question mark have a meaning of their own in a URL, so this code also
  // tries how the page copes with them.
  await startOnProduct(page, sandbox.origin, '../no such/thing?');
  await expect(page.getByText('Retry')).toBeVisible();
  await expect(overlay(page)).toHaveCount(0);
  await pressBack(page);
  await expect(page.getByRole('tablist')).toBeVisible();

  // The failure is spent after one call, so Retry gets the usual answer.
  await sandbox.answer({ path: `v2/.*/products/${first}\\?`, status: 500, times: 1 });
  await openScreen(page, 'HomeProductDetails', { code: first });
  await page.getByText('Retry').click();
  await expect(byId('txtProductTitle')).toHaveText(nameOf(first));
});

test('whatever else fails, the product shows and no overlay stays', async ({ page, sandbox, byId }) => {
  const code = specialCode('orvella', 'liveStock');
  // The clock has to be replaced before the page loads, or the page's timers would run on real
  // time and fastForward could not reach them.
  await page.clock.install();
  await sandbox.answer({ path: 'v3/.*/products/|sameday|recentlyViewed|/personalisation', status: 500 });
  // This call is held and never let through, so the overlay has to go without its answer.
  const stock = await holdCalls(page, /\/stock\//);
  await startOnProduct(page, sandbox.origin, code);
  await byId('txtOverviewHeading').waitFor();
  await stock.asked;
  await page.clock.fastForward(8500);
  await expect(overlay(page)).toHaveCount(0);
  // Playwright clicks only where the element itself would receive the click, so an overlay that is
  // still in the way would fail here.
  await byId('icoFavourite').click();
});

test('a covered page comes back with its own product as it was chosen, in its place, and reports the view', async ({
  page,
  sandbox,
  byId,
}) => {
  await startOnProduct(page, sandbox.origin, first);
  await chooseSizeAndQuantity(page, 1);
  const size = await byId('txtSelectedSize').innerText();
  await alsoLiked(page).click();
  await expect(byId('txtProductTitle')).not.toHaveText(nameOf(first));
  await expect(page.getByText('Recently Viewed').filter({ visible: true })).toBeVisible();

  await pressBack(page);
  // The three views are the first opening, the product tapped in the grid, and the first page
  // again on its return.
  await expect.poll(() => viewsFrom(page)).toEqual(['Test', 'ProductDetails', 'ProductDetails']);
  await expect(byId('txtProductTitle')).toHaveText(nameOf(first));
  // The title is out of view because the tile that was tapped lies at the foot of the page: the
  // page has kept its scroll position.
  await expect(byId('txtProductTitle')).not.toBeInViewport();
  await expect(overlay(page)).toHaveCount(0);
  await expect(byId('txtSelectedSize')).toHaveText(size);
  await expect(byId('txtQuantity')).toHaveText('02');
});

test('a slow product never shows on the page that the shopper has gone back to', async ({
  page,
  sandbox,
  byId,
}) => {
  await startOnProduct(page, sandbox.origin, first);
  await alsoLiked(page).waitFor();
  // From here on the sandbox counts only the calls made after the first page had loaded.
  await sandbox.forgetRequests();
  // The lookahead leaves the first product's calls alone, so only the product being opened is
  // slow.
  const slow = await holdCalls(page, new RegExp(`v2/.*/products/(?!${first})\\d+\\?`));
  await alsoLiked(page).click();
  const calls = () => sandbox.requests('v2/.*/products/\\d+$');
  await slow.asked;
  await pressBack(page);
  // The held call has not reached the sandbox yet; the one that is counted belongs to the page the
  // shopper came back to.
  await expect.poll(calls).toHaveLength(1);
  await slow.letThrough();
  await expect.poll(async () => (await calls()).map(({ status }) => status)).toEqual([200, 200]);
  await expect(byId('txtProductTitle')).toHaveText(nameOf(first));
  // One view for the opening and one for the return: the product that came too late reports none.
  expect(await viewsFrom(page)).toHaveLength(2);
});

test('pages in two tabs each ask again for their own, and a link gives an open page another', async ({
  page,
  sandbox,
  byId,
}) => {
  await startOnProduct(page, sandbox.origin, first);
  await expect(byId('txtProductTitle')).toHaveText(nameOf(first));
  await openScreen(page, 'BasketProductDetails', { code: second });
  await expect(byId('txtProductTitle')).toHaveText(nameOf(second));

  // The first tab's page is still open with this very product, and coming to it again still has to
  // report a third view.
  await openScreen(page, 'HomeProductDetails', { code: first, fromScreen: 'Test' });
  await expect.poll(() => viewsFrom(page)).toEqual(['Test', '', 'Test']);
  await expect(byId('txtProductTitle')).toHaveText(nameOf(first));

  // The same screen of the same tab gets another code, so the open page has to change its product.
  await openScreen(page, 'HomeProductDetails', { code: second });
  await expect(byId('txtProductTitle')).toHaveText(nameOf(second));
});
