import type { Page, Route } from '@playwright/test';
import { findProduct } from '../../sandbox/catalogue/findProduct';
import { promotions } from '../../sandbox/catalogue/promotionOf';
import { specialCode } from '../../sandbox/catalogue/specialProducts';
import type { SandboxControl } from '../../sandbox/SandboxControl';
import { expectAlert } from '../support/alerts';
import { openScreen } from '../support/openScreen';
import { paymentStep } from '../support/paymentStep';
import { appEvents } from '../support/phone';
import { shippingStep } from '../support/shippingStep';
import { expect, test } from '../support/shop';
import { startOnBasket } from '../support/startOnBasket';
import { startOnShipping } from '../support/startOnShipping';

test.use({ settings: { CONCEPT: 'karvel', REGION: 'gcc' } });

const sofa = { code: specialCode('karvel', 'large'), quantity: 1 };

async function startWithSofa(page: Page, sandbox: SandboxControl) {
  const step = shippingStep(page, sandbox);
  await startOnShipping(page, sandbox, [sofa], { isCustomer: true, platform: 'ios' });
  await chooseHome(page, 'Home Delivery');
  return step;
}

/** The days are loaded once for the address and once more when the backend has taken the mode. */
async function chooseHome(page: Page, title: string | RegExp) {
  const reloaded = page
    .waitForResponse(/changeDeliveryMode/)
    .then(() => page.waitForResponse(/areas\/slots/));
  await page.getByText(title, { exact: true }).filter({ visible: true }).last().click();
  await reloaded;
}

test('a new address inherits neither slot nor charge, and a slot that has filled up is refused', async ({
  page,
  sandbox,
}) => {
  const step = await startWithSofa(page, sandbox);
  const goods = await step.amount();
  await step.day(1).click();
  await step.proceed.click();
  await expectAlert(page, 'Select Delivery Time');
  await step.radio('09:00 - 12:00').click();
  await step.expectAmount(goods + 90);

  await step.text('Add new address').click();
  await step.fillAddress('Dubai', 'Deira');
  await step.proceed.click();
  await expect(step.radio('Creek House')).toBeChecked();
  await step.expectAmount(goods);
  await step.proceed.click();
  await expectAlert(page, 'Select Delivery Date');

  await step.day(2).click();
  await step.radio('12:00 - 15:00').click();
  await sandbox.call('POST', '/slots/fill', { region: 'AE-DU', inDays: 2, slotNo: 2 });
  const refusal = page.waitForResponse(/billingDetails/);
  await step.proceed.click();
  expect((await refusal).status()).toBe(400);
  await expect(step.radio('12:00 - 15:00')).toBeHidden();
  await step.radio('15:00 - 18:00').click();
  expect(await step.pay()).toMatchObject({ slot: { area: 'AE-DU-3', slotNo: 3, isExpress: false } });

  await openScreen(page, 'BasketShipping');
  await expect(step.radio('12:00 - 15:00')).toBeHidden();
  await expect(step.radio('15:00 - 18:00')).toBeChecked();
  await step.expectAmount(goods + 40);
});

test('slots that failed can be asked for again; a delivery that is arranged later needs none', async ({
  page,
  sandbox,
}) => {
  await sandbox.call('PATCH', '/areas/AE-AZ-1', { largeItems: 'later' });
  const step = await startWithSofa(page, sandbox);
  await step.text('SHOW ALL ADDRESSES').click();
  await sandbox.answer({ path: 'areas/slots', status: 500, times: 1 });
  await step.radio('Garden Business Centre').click();
  await step.text('Retry').click();
  await expect(step.text('Furniture and large items')).toBeVisible();
  expect(await step.pay()).toMatchObject({ address: { area: 'AE-AZ-1' }, charge: 40 });
  expect(JSON.stringify(await appEvents(page))).toContain('No Slot Available');

  const payment = paymentStep(page, sandbox);
  await payment.atRest();
  await payment.choose('toPaymentMode_COD_PAYMENT_MODE');
  await payment.pay();
  await expect(page.getByText(/call you shortly to schedule/)).toBeVisible();
});

/** The brand is named, and no day. */
async function offerNoDays(route: Route) {
  const json = await (await route.fetch()).json();
  await route.fulfill({ json: { ...json, deliverySlots: [{ concept: json.deliverySlots[0].concept }] } });
}

test('two sofas that cost less together are asked a day for where one is offered, and come on it', async ({
  page,
  sandbox,
  byId,
}) => {
  const { colors } = findProduct('ae', sofa.code).product;
  const suite = colors.map(({ code }) => ({ code, quantity: 1 }));
  await startOnBasket(page, sandbox, suite, { isCustomer: true });
  await expect(page.getByText(promotions.suite.title.en)).toBeVisible();
  await byId('btnProceedToCheckoutButton').click();

  const step = shippingStep(page, sandbox);
  await page.route(/areas.slots/, offerNoDays);
  await chooseHome(page, 'Home Delivery');
  await expect(step.text(/^Schedule the delivery/)).toBeHidden();
  const goods = await step.amount();
  await page.unroute(/areas.slots/);

  await sandbox.answer({ path: 'areas/slots', status: 500, times: 1 });
  await step.text('SHOW ALL ADDRESSES').click();
  await step.radio('Harbour Tower').click();
  await step.text('Retry').click();
  await step.day(2).waitFor();
  await step.proceed.click();
  await expectAlert(page, 'Select Delivery Date');
  await step.day(2).click();
  await step.radio('12:00 - 15:00').click();
  await step.expectAmount(goods + 40);
  expect(await step.pay()).toMatchObject({ slot: { slotNo: 2, isExpress: false } });

  const payment = paymentStep(page, sandbox);
  await payment.atRest();
  await byId('inpSavedCardCvv').fill('737');
  await payment.pay();
  await expect(step.text('Scheduled Delivery')).toBeVisible();
  await expect(page.getByText('The rest of your products')).toHaveCount(0);
});

test('in Arabic, and bought right away, the slot goes to the backend in Latin digits', async ({
  page,
  sandbox,
}) => {
  const step = shippingStep(page, sandbox);
  await startOnShipping(page, sandbox, [sofa], { isCustomer: true, language: 'ar' });
  await Promise.all([page.waitForResponse(/buynow-add/), openScreen(page, 'HomeShipping', sofa)]);
  await chooseHome(page, 'التوصيل إلى المنزل');
  await step.day(1).click();
  await step.radio('18:00 - 21:00').click();
  expect(await step.pay()).toMatchObject({ slot: { slotNo: 4, isExpress: true } });
});
