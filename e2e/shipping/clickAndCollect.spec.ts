import { expectAlert } from '../support/alerts';
import { fling } from '../support/fling';
import { openScreen } from '../support/openScreen';
import { openTab } from '../support/openTab';
import { settlePhone } from '../support/phone';
import { plainLines } from '../support/plainLines';
import { screenInFront } from '../support/screenInFront';
import { shippingStep } from '../support/shippingStep';
import { expect, test } from '../support/shop';
import { startOnShipping } from '../support/startOnShipping';

const lines = plainLines(1);

test('Android: a store from the map, changed in the list, is the one that is billed', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = shippingStep(page, sandbox);
  await startOnShipping(page, sandbox, lines, { isCustomer: true });
  await step.radio('Click & Collect').click();
  await byId('btnSelectStore').click();
  await screenInFront(page).toMatch(/Shipping$/);
  await expect(step.text('Al Barsha Mall')).toBeVisible();

  await step.text('CHANGE').click();
  await byId('toOpenSearch').click();
  await byId('tiSearchInput').fill('Atlantis');
  await step.text('View our full list of stores').click();
  await expect(page.getByTestId('toStoreRow')).toHaveCount(8);
  await byId('tiSearchInput').fill('khalifa');
  await byId('toStoreRow').click();
  await screenInFront(page).toMatch(/Shipping$/);
  await step.proceed.click();
  await screenInFront(page).toMatch(/PaymentScreen$/);
  expect((await sandbox.requests('addClickCollect'))[0].body).toMatchObject({
    storeCode: 'orvella-ae-az-2',
    defaultPOS: true,
  });
});

test('iOS: store and collector on one page; a new store keeps the collector and ticks the default box again', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = shippingStep(page, sandbox);
  await startOnShipping(page, sandbox, lines, { isCustomer: true, platform: 'ios' });
  const asDefault = page.getByRole('checkbox').filter({ visible: true });
  await byId('btnSelectStore').click();
  await asDefault.click();
  // An iPhone brings back a hidden map without its pins.
  await page.getByRole('tab', { name: 'Home Delivery' }).click();
  await expect(page.getByTestId('viwMap')).toHaveCount(0);
  await page.getByRole('tab', { name: 'Click & Collect' }).click();
  await expect(page.getByTestId('viwMap')).toBeVisible();
  await expect(asDefault).not.toBeChecked();
  await byId('inpFullname').fill('Omar Nasser');
  await byId('btnClearStore').click();
  await expect(byId('inpFullname')).toBeHidden();

  await byId('toOpenSearch').click();
  await page.getByTestId('toStoreRow').nth(1).click();
  await expect(asDefault).toBeChecked();
  await asDefault.click();
  await step.proceed.click();
  await screenInFront(page).toMatch(/PaymentScreen$/);
  expect((await sandbox.requests('addClickCollect'))[0].body).toMatchObject({
    customerName: 'Omar Nasser',
    storeCode: 'orvella-ae-du-2',
    defaultPOS: false,
    collectionSelected: false,
  });
  // The look at home delivery has brought an estimate for the address.
  await expect(step.text('Collect your order from')).toBeVisible();
  await expect(step.text(/next business day/i)).toBeHidden();
});

test("a brand's default store is saved in the account; load and save can both be tried again", async ({
  page,
  sandbox,
  byId,
}) => {
  const step = shippingStep(page, sandbox);
  await settlePhone(page, sandbox.origin, { isCustomer: true });
  await sandbox.answer({ path: 'getCustomerDefaultPOS', status: 500, times: 1 });
  await sandbox.answer({
    path: 'updateDefaultPOS',
    status: 400,
    times: 1,
    body: { errors: [{ type: 'StoreError', message: 'Not just now' }] },
  });
  await page.goto('/');
  await openTab(page, 'account');
  await openScreen(page, 'clickCollect');
  await step.text('Retry').click();
  const brand = byId('viwDefaultStoreNIMBRA');
  await brand.getByText('Select a default store').click();

  await byId('toOpenSearch').click();
  await page.getByTestId('toStoreRow').nth(1).click();
  await expect(byId('btnSelectStore')).toBeHidden();
  await expect(byId('inpEmail')).not.toBeEditable();
  await byId('inpFullname').fill('Omar Nasser');
  await step.proceed.click();
  await expectAlert(page, 'Not just now');
  await step.proceed.click();
  await screenInFront(page).toBe('clickCollect');
  await expect(brand).toContainText('Business Bay Mall');
  expect((await sandbox.requests('updateDefaultPOS'))[1].body).toMatchObject({
    conceptCode: 'NIMBRA',
    name: 'nimbra-ae-du-2',
    customerContact: { customerName: 'Omar Nasser', customerMobile: '+971501234567' },
  });

  await brand.getByText(/^change$/i).click();
  await byId('btnSelectStore').click();
  await expect(byId('btnSelectStore')).toBeHidden();
  await step.proceed.click();
  await screenInFront(page).toBe('clickCollect');
  expect((await sandbox.requests('updateDefaultPOS'))[2].body).toMatchObject({ name: 'nimbra-ae-du-2' });
});

test('in Arabic the cards run from the right, and map and button follow a swipe', async ({
  page,
  context,
  sandbox,
  byId,
}) => {
  await startOnShipping(page, sandbox, lines, { isCustomer: true, language: 'ar' });
  await page.getByRole('radio').filter({ visible: true }).first().click();
  await byId('btnSelectStore').hover();
  await fling(await context.newCDPSession(page), page, [80, 700], [300, 700]);
  const marker = page.getByTestId('mapMarker').filter({ hasText: '2' });
  await expect.poll(async () => (await marker.boundingBox())?.height).toBe(50);
  await byId('btnSelectStore').click();
  await screenInFront(page).toMatch(/Shipping$/);
  await expect(shippingStep(page, sandbox).text('مول الخليج التجاري')).toBeVisible();
});
