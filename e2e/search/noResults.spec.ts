/*
 * Checks the page with tips that replaces a listing without results. The shop is opened anew
 * before each test, and the searches start directly on a screen instead of through the search
 * field.
 */
import { openScreen } from '../support/openScreen';
import { openShop } from '../support/openShop';
import { pressBack } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { tracked } from '../support/tracked';

test.beforeEach(({ page, sandbox }) => openShop(page, sandbox.origin));

test('in every tab a listing that finds nothing gives way to the tips, and back leads to that tab', async ({
  page,
}) => {
  // Each tab is paired with its listing screen and with the screen that one step back has to
  // reach.
  const listings = {
    shop: ['ProductSearch', 'shopScreen'],
    home: ['HomeProductSearch', 'HomeScreen'],
    basket: ['BasketProductSearch', 'BasketScreen'],
    favourites: ['FavouriteProductSearch', 'FavouriteScreen'],
    account: ['MyAccountProductSearch', 'MyAccountScreen'],
  } as const;
  for (const [tab, [listing, first]] of Object.entries(listings)) {
    // The tab's name is part of the query, so the message found below cannot be left over from a
    // tab visited earlier.
    await openScreen(page, listing, { searchCriteria: { query: `zzqq${tab}`, facets: [] } });
    await expect(page.getByText(`We found no matches for "zzqq${tab}"`)).toBeVisible();
    await pressBack(page);
    await screenInFront(page).toBe(first);
  }
});

test('a page that failed is tried again, and its links lead to help', async ({ page, sandbox }) => {
  // Either of the two paths fails, but just once, so Retry brings the page.
  await sandbox.answer({ path: 'noResultSearchpage|emptySearchPage', status: 400, times: 1 });
  await openScreen(page, 'SearchResultSuggestionScreen', { searchString: 'zzqq' });
  await page.getByText('Retry').click();
  // The filter passes over copies of the link that are in the document but hidden.
  await page
    .getByText(/^contact us$/i)
    .filter({ visible: true })
    .click();
  await screenInFront(page).toBe('HomecommonWebView');
  await expect
    .poll(() => tracked(page, 'EmptySearch'))
    .toEqual(expect.arrayContaining(['Search with no results: zzqq', 'Clicked: Contact us']));
});
