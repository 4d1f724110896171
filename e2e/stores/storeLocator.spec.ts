import { appEvents, lastOutsideLink } from '../support/phone';
import { expect, test } from '../support/shop';
import { openLocator } from './openLocator';

test('after a failed load, a region narrows the map; a marker opens its card, which leads to directions', async ({
  page,
  context,
  sandbox,
}) => {
  await sandbox.answer({ path: 'storeLocator', status: 500, times: 1 });
  const { markers, pickers } = await openLocator(page, sandbox.origin);
  await page.getByText('Retry').click();
  await expect(markers).toHaveCount(8);
  expect((await sandbox.requests('storeLocator'))[1].query).toEqual({});

  await pickers.selectOption({ label: 'Abu Dhabi' });
  await expect(markers).toHaveCount(2);
  await page.getByLabel('Khalifa City Mall').click();
  const directions = page.getByText('Get directions');
  await directions.click();
  await lastOutsideLink(page).toMatch(/&origin=&destination=24\.\d+,54\.\d+$/);
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 25.1, longitude: 55.2 });
  await directions.click();
  await lastOutsideLink(page).toContain('&origin=25.1,55.2&destination=24.');
  const reported = JSON.stringify(await appEvents(page));
  for (const words of [
    '"ga":"StoreLocator"',
    'Store Impression',
    'Khalifa City Mall, Khalifa City Mall, Khalifa City',
  ])
    expect(reported).toContain(words);

  await page.getByTestId('viwMap').click({ position: { x: 10, y: 10 } });
  await expect(directions).toBeHidden();
  await markers.first().click();
  await pickers.selectOption({ label: 'Umm Al Quwain' });
  await expect(markers).toHaveCount(0);
  await expect(directions).toBeHidden();
});
