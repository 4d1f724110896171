import { specialCode } from '../../sandbox/catalogue/specialProducts';
import { additions } from '../support/additions';
import { expectAlert } from '../support/alerts';
import { stored } from '../support/phone';
import { expect, test } from '../support/shop';
import { favouriteRows as rows, startOnFavourites } from '../support/startOnFavourites';

test.use({ settings: { CONCEPT: 'quillon', REGION: 'gcc' } });

test('in Saudi Arabia a large item needs a city whose warehouse has it', async ({ page, sandbox, byId }) => {
  const sofa = specialCode('quillon', 'large');
  await page.route(/\/regions\?/, async (route) => {
    const answer = await (await route.fetch()).json();
    for (const region of answer.regions) if (region.isocode === 'SA-04') delete region.warehouseCode;
    await route.fulfill({ json: answer });
  });
  await startOnFavourites(page, sandbox, [sofa], { concept: 'quillon', country: 'sa' });
  const city = rows(page).getByRole('combobox');
  await byId('btnAddToBasket').click();
  await expectAlert(page, 'select your city');
  for (const [code, isOut] of [
    ['SA-03', true],
    ['SA-01', false],
    ['SA-04', true],
    ['SA-02', false],
  ] as const) {
    await city.selectOption(code);
    await expect(rows(page).getByText('Out of stock')).toHaveCount(isOut ? 1 : 0);
  }
  await byId('btnAddToBasket').click();
  await expect(rows(page)).toHaveCount(0);
  expect(await additions(sandbox)).toMatchObject([{ code: sofa, regionCode: 'SA-02' }]);
  await expect.poll(() => stored(page, '@selected_vprt_city')).toContain('SA-02');
});
