import { specialCode } from '../../sandbox/catalogue/specialProducts';
import { additions } from '../support/additions';
import { expectAlert } from '../support/alerts';
import { stored } from '../support/phone';
import { expect, test } from '../support/shop';
import { favouriteRows as rows, startOnFavourites } from '../support/startOnFavourites';

test.use({ settings: { CONCEPT: 'quillon', REGION: 'gcc' } });

test('in Saudi Arabia a large item needs a city whose warehouse has it', async ({ page, sandbox, byId }) => {
  const sofa = specialCode('quillon', 'large');
  await startOnFavourites(page, sandbox, [sofa], { concept: 'quillon', country: 'sa' });
  const city = rows(page).getByRole('combobox');
  await byId('btnAddToBasket').click();
  await expectAlert(page, 'select your city');
  await city.selectOption('SA-03');
  await expect(rows(page)).toContainText('Out of stock');
  await city.selectOption('SA-02');
  await byId('btnAddToBasket').click();
  await expect(rows(page)).toHaveCount(0);
  expect(await additions(sandbox)).toMatchObject([{ code: sofa, regionCode: 'SA-02' }]);
  await expect.poll(() => stored(page, '@selected_vprt_city')).toContain('SA-02');
});
