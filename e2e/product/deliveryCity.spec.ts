import { specialCode } from '../../sandbox/catalogue/specialProducts';
import { additions } from '../support/additions';
import { expectAlert } from '../support/alerts';
import { holdCalls } from '../support/holdCalls';
import { startOnProduct } from '../support/productPage';
import { expect, test } from '../support/shop';

test.use({ settings: { CONCEPT: 'quillon', REGION: 'gcc' } });

const sofa = specialCode('quillon', 'large');

test("in Saudi Arabia a sofa is sold from the city's warehouse, and the city is remembered", async ({
  page,
  sandbox,
  byId,
}) => {
  const cities = page.getByTestId('dpnCitySelection').getByRole('combobox');
  const list = await holdCalls(page, /\/regions\?/);
  await startOnProduct(page, sandbox.origin, sofa, { country: 'sa' });
  await list.asked;
  await byId('btnAddToBasketButton').press('Enter'); // reaches it in spite of the spinner
  await expectAlert(page, 'Please Wait');
  await list.letThrough();
  await cities.waitFor();
  await byId('btnAddToBasketButton').click();
  await expectAlert(page, /city/i);

  await cities.selectOption('SA-03');
  await expect(byId('txtQuantityMessage')).toHaveText('Sold out');
  await expect(page.getByTestId('btnAddToBasketButton')).toHaveCount(0);
  await cities.selectOption('SA-02');
  await expect(byId('txtQuantityMessage')).toContainText('Only 2 left');

  await startOnProduct(page, sandbox.origin, sofa, { country: 'sa' });
  await expect(cities).toHaveValue('SA-02');
  await byId('btnAddToBasketButton').click();
  await expect.poll(() => additions(sandbox)).toMatchObject([{ code: sofa, regionCode: 'SA-02' }]);
});
