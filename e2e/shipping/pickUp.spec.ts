import type { BrowserContext, Page } from '@playwright/test';
import { expectAlert } from '../support/alerts';
import { holdCalls } from '../support/holdCalls';
import { openScreen } from '../support/openScreen';
import { paymentStep } from '../support/paymentStep';
import { outsideLinks, pressBack } from '../support/phone';
import { plainLines } from '../support/plainLines';
import { pull } from '../support/pull';
import { screenInFront } from '../support/screenInFront';
import { shippingStep } from '../support/shippingStep';
import { expect, test } from '../support/shop';
import { overlay } from '../support/shown';
import { startOnShipping } from '../support/startOnShipping';

const lines = plainLines(1);
const rowsOf = (page: Page) => page.getByTestId('toPickUpRow');
const partner = 'collectionpoint/list';

async function allowPosition(context: BrowserContext): Promise<void> {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 24.46, longitude: 54.4 });
}

test.beforeEach(({ sandbox }) => sandbox.changeConfiguration({ isFodelEnabled: true }));

test('iOS, as a guest who allows the position after all: a station near the phone is confirmed, at the second try, and billed', async ({
  page,
  context,
  sandbox,
  byId,
}) => {
  const step = shippingStep(page, sandbox);
  await sandbox.experiments({ fodel_ui_variant_2: 'off' });
  await sandbox.answer({
    path: 'setpickuppoint',
    status: 400,
    times: 1,
    body: { errors: [{ type: 'PointError', message: 'Not just now' }] },
  });
  await startOnShipping(page, sandbox, lines, { platform: 'ios' });
  await expect(page.getByText(/Now collect from more than/)).toBeVisible();
  await step.text('Show stores near me').click();
  await step.text('Allow location access').waitFor();
  await allowPosition(context);
  await step.text('Allow location access').click();
  await step.text('Search this area').waitFor();
  await expect
    .poll(() => sandbox.requests(partner))
    .toMatchObject([{ query: { lat: '24.46', lon: '54.4' } }]);

  await page.getByRole('checkbox').filter({ hasText: 'Stores' }).click();
  await expect(rowsOf(page).filter({ hasText: 'Orvella' })).toHaveCount(0);
  await expect(rowsOf(page).first()).toContainText('+AED 10');
  await rowsOf(page).first().click();
  await step.text('Confirm pickup point').click();
  await expectAlert(page, 'Not just now');
  await step.text('Confirm pickup point').dblclick();
  await expect(step.text('Your Pick Up Point')).toBeVisible();
  const confirmations = await sandbox.requests('setpickuppoint');
  expect(confirmations).toHaveLength(2);
  const point = confirmations[1].body as { stationId: string };
  expect(point).toMatchObject({ serviceProvider: 'FODEL', region: 'Abu Dhabi', avl_limit: 40 });

  await byId('inpFullname').fill('Omar Nasser');
  await byId('inpEmail').fill('omar@example.com');
  await page
    .locator('input[inputmode="tel"], input[inputmode="numeric"], input[type="tel"]')
    .filter({ visible: true })
    .fill('509712345');
  expect(await step.pay()).toMatchObject({ charge: 10 });
  expect((await sandbox.requests('addClickCollect'))[0].body).toMatchObject({
    storeCode: point.stationId,
    collectionSelected: true,
    defaultPOS: false,
  });
});

test('Android: without the permission it is asked for, and a store can be confirmed all the same', async ({
  page,
  sandbox,
}) => {
  const step = shippingStep(page, sandbox);
  await sandbox.experiments({ fodel_ui_variant_2: 'off' });
  await startOnShipping(page, sandbox, lines, { isCustomer: true });
  await step.radio('Click & Collect').click();
  await step.text('Allow location access').click();
  await outsideLinks(page).toEqual(['app-settings:']);
  expect(await sandbox.requests(partner)).toEqual([]);

  // Measured from Dubai's middle.
  await expect(rowsOf(page).first()).toContainText(/Dubai\D.*\D\dkm/);
  await rowsOf(page).first().click();
  const choice = await holdCalls(page, /setpickuppoint/);
  await step.text('Confirm pickup point').click();
  await overlay(page).waitFor();
  await pressBack(page); // leads nowhere yet
  await choice.letThrough();
  await screenInFront(page).toMatch(/Shipping$/);
  expect((await sandbox.requests('setpickuppoint'))[0].body ?? {}).toEqual({});
  await step.proceed.click();
  await screenInFront(page).toMatch(/PaymentScreen$/);
  expect((await sandbox.requests('addClickCollect'))[0].body).toMatchObject({ collectionSelected: false });
});

test('the place search, closed without a choice, leads back to shipping; a chosen place and a moved map are searched', async ({
  page,
  context,
  sandbox,
  byId,
}) => {
  const step = shippingStep(page, sandbox);
  await allowPosition(context);
  await startOnShipping(page, sandbox, lines, { isCustomer: true });
  await byId('toOpenSearch').click();
  await screenInFront(page).toBe('FodelPlacesList');
  await pressBack(page);
  await screenInFront(page).toMatch(/Shipping$/);

  await byId('toOpenSearch').click();
  await screenInFront(page).toBe('FodelPlacesList');
  await byId('tiSearchInput').fill('Muw');
  await step.text('Muwaileh - Sharjah').click();
  await expect(rowsOf(page).first()).toContainText('Sharjah');

  await rowsOf(page).first().click();
  await screenInFront(page).toMatch(/FodelStoreDetails$/);
  await pressBack(page);
  await step.text('Search this area').hover();
  await pull(page, [100, 350], [300, 350]);
  await sandbox.answer({ path: partner, status: 500, times: 1 });
  await step.text('Search this area').click();
  await expectAlert(page, /went wrong/);
  await step.text('Search this area').click();
  await expect.poll(async () => (await sandbox.requests(partner)).length).toBe(3);
  const [chosen, , moved] = (await sandbox.requests(partner)).map(({ query }) =>
    Number((query as { lon: string }).lon),
  );
  expect(moved).toBeLessThan(chosen - 0.01);
});

test('a position that comes late does not take the map from the place that was searched meanwhile', async ({
  page,
  context,
  sandbox,
  byId,
}) => {
  const step = shippingStep(page, sandbox);
  await allowPosition(context);
  await page.addInitScript(`navigator.geolocation.getCurrentPosition = (give) => {
    window.__givePosition = () => give({ coords: { latitude: 24.46, longitude: 54.4 }, timestamp: Date.now() });
  }`);
  await startOnShipping(page, sandbox, lines, { isCustomer: true, platform: 'ios' });
  await step.text('Show stores near me').click();
  await expect(rowsOf(page)).toHaveCount(8);
  await byId('toOpenSearch').click();
  await screenInFront(page).toBe('FodelPlacesList');
  await byId('tiSearchInput').fill('Muw');
  await step.text('Muwaileh - Sharjah').click();
  await step.text('Search this area').waitFor();
  await page.evaluate('window.__givePosition()');
  await rowsOf(page).first().click();
  await expect(step.text(/^Street.*Sharjah$|Mall.*Sharjah$/)).toBeVisible();
  expect((await sandbox.requests(partner)).at(-1)?.query).toMatchObject({
    lat: expect.stringMatching(/^25\.[23]/),
  });
});

test('three tabs, bought right away: a station is billed as shown, also with a gift card from the payment step', async ({
  page,
  context,
  sandbox,
  byId,
}) => {
  const step = shippingStep(page, sandbox);
  await sandbox.experiments({ fodel_ui_variant_1: 'variant', fodel_ui_variant_2: 'off' });
  await allowPosition(context);
  await startOnShipping(page, sandbox, lines, { isCustomer: true });
  await Promise.all([page.waitForResponse(/buynow-add/), openScreen(page, 'HomeShipping', lines[0])]);
  await step.text('Pickup points').click();
  await step.text('Show pickup points near me').click();
  await rowsOf(page).first().click();
  await step.text('Confirm pickup point').click();
  await expect(step.text('Your Pick Up Point')).toBeVisible();
  await byId('inpFullname').fill('Omar Nasser');
  await step.text('Home Delivery').click();
  await step.text('Pickup points').click();
  const plain = await step.amount();
  expect(await step.pay()).toMatchObject({
    kind: 'collect',
    charge: 10,
    contact: { customerName: 'Omar Nasser' },
  });

  const payment = paymentStep(page, sandbox);
  await payment.atRest();
  await payment.choose('toMyCredit', false);
  await byId('btnUseGiftCard').click();
  await payment.enterGiftCard('1111122222333334444455555');
  await expect.poll(step.amount).toBeLessThan(plain);
  await payment.atRest();
  await pressBack(page);
  await screenInFront(page).toMatch(/Shipping$/);
  await step.expectAmount(Math.max(plain - 50, 0));
  await step.pay();
  expect(await sandbox.requests('buynow-add')).toHaveLength(1);

  await payment.atRest();
  await byId('btnPlaceOrder').click();
  await screenInFront(page).toMatch(/OrderConfirmationScreen$/);
  await expect(step.text('Collect From')).toBeVisible();
});
