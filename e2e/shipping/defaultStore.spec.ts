import type { Page } from '@playwright/test';
import { pressBack } from '../support/phone';
import { plainLines } from '../support/plainLines';
import { screenInFront } from '../support/screenInFront';
import { shippingStep } from '../support/shippingStep';
import { expect, test } from '../support/shop';
import { startOnShipping } from '../support/startOnShipping';

const makeDefault = (page: Page, place: number) =>
  page.route(/shippingDetails/, async (route) => {
    const json = await (await route.fetch()).json();
    json.clickCollectData.posList[place].isDefault = true;
    await route.fulfill({ json });
  });

test.beforeEach(async ({ page, sandbox }) => {
  await sandbox.changeConfiguration({ isFodelEnabled: false });
  await makeDefault(page, 1);
});

test('Android opens on the default store; its button checks the collector, whose entries outlast a look at home delivery, also of what cannot come', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = shippingStep(page, sandbox);
  await sandbox.call('PATCH', '/areas/AE-DU-1', { missing: plainLines(1).map(({ code }) => code) });
  await startOnShipping(page, sandbox, plainLines(1), {
    isCustomer: true,
  });
  await expect(step.radio('Click & Collect')).toBeChecked();
  await expect(byId('inpEmail')).not.toBeEditable();

  await byId('inpFullname').fill('Omar');
  await step.proceed.click();
  await expect(byId('inpFullname')).toBeFocused();
  await byId('inpFullname').fill('Omar Nasser ');
  await step.radio('Home Delivery').click();
  await step.text('Change area').click();
  await step.radio('Click & Collect').click();
  await step.proceed.click();
  await screenInFront(page).toMatch(/PaymentScreen$/);
  expect((await sandbox.requests('addClickCollect'))[0].body).toMatchObject({
    customerName: 'Omar Nasser',
    mobileNumber: '+971501234567',
    storeCode: 'orvella-ae-du-2',
    collectionSelected: false,
  });
});

test('after a look at the basket, the chosen way, store, collector and address stand in place of the usual ones, until the default store is another', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = shippingStep(page, sandbox);
  const lookAtBasket = async () => {
    await pressBack(page);
    await screenInFront(page).toBe('BasketScreen');
    await byId('btnProceedToCheckoutButton').click();
    await screenInFront(page).toMatch(/Shipping$/);
  };
  const take = async (store: string) => {
    await step.text('CHANGE').click();
    await byId('toOpenSearch').click();
    await byId('tiSearchInput').fill(store);
    await byId('toStoreRow').click();
    await screenInFront(page).toMatch(/Shipping$/);
  };
  await startOnShipping(page, sandbox, plainLines(1), { isCustomer: true });
  await take('khalifa');
  await page.getByRole('checkbox').filter({ visible: true }).click();
  await byId('inpFullname').fill('Omar Nasser');
  await step.radio('Home Delivery').click();
  await step.text('SHOW ALL ADDRESSES').click();
  await step.radio('Harbour Tower').click();

  await lookAtBasket();
  await expect(step.radio('Harbour Tower')).toBeChecked();
  await step.radio('Click & Collect').click();
  await byId('inpFullname').fill('Sara Ali');
  await byId('inpFullname').fill('Omar Nasser');
  await lookAtBasket();
  await step.proceed.click();
  await screenInFront(page).toMatch(/PaymentScreen$/);
  expect((await sandbox.requests('addClickCollect'))[0].body).toMatchObject({
    customerName: 'Omar Nasser',
    storeCode: 'orvella-ae-az-2',
    defaultPOS: false,
  });

  await makeDefault(page, 2);
  await pressBack(page);
  await lookAtBasket();
  await step.proceed.click();
  await screenInFront(page).toMatch(/PaymentScreen$/);
  expect((await sandbox.requests('addClickCollect'))[1].body).toMatchObject({
    storeCode: 'orvella-ae-az-1',
    defaultPOS: true,
  });

  // On the way to the payment the first becomes the default one.
  await pressBack(page);
  await take('barsha');
  await step.proceed.click();
  await screenInFront(page).toMatch(/PaymentScreen$/);
  await pressBack(page);
  await take('khalifa');
  await lookAtBasket();
  await expect(step.text('Khalifa City Mall')).toBeVisible();
});
