import { specialCode } from '../../sandbox/catalogue/specialProducts';
import { expectAlert } from '../support/alerts';
import { listingOn, openListing } from '../support/listing';
import { openScreen } from '../support/openScreen';
import { openShop } from '../support/openShop';
import { appEvents, pressBack } from '../support/phone';
import { startOnProduct } from '../support/productPage';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { shownById, shownText } from '../support/shown';

test.use({ settings: { CONCEPT: 'quillon', REGION: 'gcc' } });

test('a promotion leads to its products, and the page asks anew when the shopper is back', async ({
  page,
  sandbox,
}) => {
  const code = specialCode('quillon', 'promotion');
  await startOnProduct(page, sandbox.origin, code);
  await page.getByTestId('txtBrowse').click();
  await screenInFront(page).toBe('HomeProductSearch');
  await pressBack(page);
  await expect.poll(() => sandbox.requests(`v2/.*/products/${code}$`)).toHaveLength(2);
  const views = (await appEvents(page)).filter(({ type }) => type === 'product-view');
  expect(new Set(views.map(({ payload }) => payload?.previousScreenName))).toEqual(new Set(['Test']));
});

test('Back from the offer and the notes leads to where they were tapped, whatever lies beneath', async ({
  page,
  sandbox,
}) => {
  const code = specialCode('quillon', 'plain');
  await openShop(page, sandbox.origin);
  await openScreen(page, 'Offers');
  for (const [host, words, target] of [
    ['SearchProductDetails', 'Shop the sale', 'Offers'],
    ['BasketProductDetails', 'Shop the sale', 'Offers'],
    ['SearchProductDetails', 'Find out more', 'SearchcommonWebView'],
    ['SearchPreCheckout', 'Find out more', 'SearchcommonWebView'],
  ]) {
    await openScreen(page, host, { code, productId: code, baseProduct: code });
    await screenInFront(page).toBe(host);
    await page.getByText(words).filter({ visible: true }).click();
    await screenInFront(page).toBe(target);
    await pressBack(page);
    await screenInFront(page).toBe(host);
  }
});

test('who goes from a listing by a product’s offers to another listing comes back by each of them', async ({
  page,
  sandbox,
}) => {
  await openShop(page, sandbox.origin);
  await openListing(page, { query: specialCode('quillon', 'plain') }, 'ProductSearch');
  await listingOn(page).pictures.first().click();
  await screenInFront(page).toBe('SearchProductDetails');
  await shownText(page, 'Shop the sale').click();
  await screenInFront(page).toBe('Offers');
  // A touch on a page that still moves is no tap.
  await shownById(page, 'bOffer0').getByRole('button').first().press('Enter');
  for (const beneath of ['ProductSearch', 'Offers', 'SearchProductDetails', 'ProductSearch', 'shopScreen']) {
    await screenInFront(page).toBe(beneath);
    await pressBack(page);
  }
});

test('in Saudi Arabia the collection of a large item opens only once a city is known', async ({
  page,
  sandbox,
}) => {
  await sandbox.experiments({ ModularPDP: 'off' });
  await startOnProduct(page, sandbox.origin, specialCode('quillon', 'large'), { country: 'sa' });
  const viewAll = page.getByText(/^view all$/i).filter({ visible: true });
  await viewAll.click();
  await expectAlert(page, /city/i);
  await screenInFront(page).toBe('HomeProductDetails');

  await page.getByTestId('dpnCitySelection').getByRole('combobox').selectOption({ label: 'Riyadh' });
  await viewAll.click();
  await screenInFront(page).toBe('HomePreCheckOut');
});
