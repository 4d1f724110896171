import { specialCode } from '../../sandbox/catalogue/specialProducts';
import { expectAlert } from '../support/alerts';
import { appEvents, pressBack } from '../support/phone';
import { startOnProduct } from '../support/productPage';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';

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

test('the strip above the pictures follows its link', async ({ page, sandbox, byId }) => {
  await startOnProduct(page, sandbox.origin, specialCode('quillon', 'plain'));
  await byId('txtProductTitle').waitFor();
  await page.getByText('Shop the sale').filter({ visible: true }).click();
  await screenInFront(page).toMatch(/Offers/);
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
