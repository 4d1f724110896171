import type { Page } from '@playwright/test';
import { plainGoods } from '../../sandbox/cart/plainGoods';
import { shopper } from '../../sandbox/customers';
import { expectAlert } from '../support/alerts';
import { holdCalls } from '../support/holdCalls';
import { openScreen } from '../support/openScreen';
import { openTab } from '../support/openTab';
import { paymentStep } from '../support/paymentStep';
import { appEvents, pressBack } from '../support/phone';
import { nameOf } from '../support/productPage';
import { screenInFront } from '../support/screenInFront';
import { shippingStep } from '../support/shippingStep';
import { expect, test } from '../support/shop';
import { signIn } from '../support/signIn';
import { heldLines } from '../support/startOnBasket';
import { startOnShipping } from '../support/startOnShipping';
import { vendorCalls } from '../support/vendorCalls';

const [first, second] = plainGoods('orvellaae', 2);
const lines = [first, second].map((code) => ({ code, quantity: 5 }));

/** What the marketing service was told last of a delivery. */
const marketed = async (page: Page) =>
  (await vendorCalls(page, 'marketing', 'track')).filter(([name]) => name === 'EVENT_SHIPPING').at(-1)?.[1];
const toPalmResidence = { general: { Add_address: expect.stringContaining('Palm Residence') } };

test('same-day delivery is billed as shown, and does not follow to another address; a refusal can be tried again', async ({
  page,
  sandbox,
}) => {
  const step = shippingStep(page, sandbox);
  await sandbox.call('PATCH', '/areas/AE-DU-2', { isNextDay: false });
  await sandbox.call('PATCH', '/same-day', { cutOff: 24 * 60 });
  await startOnShipping(page, sandbox, lines, { isCustomer: true });
  await step.text('Home Delivery').click();
  await expect(step.radio('Palm Residence')).toBeChecked();
  await expect(step.radio('Standard Delivery')).toContainText('Next business day');
  const standard = await step.amount();
  await step.radio('Same Day Delivery').click();
  await step.expectAmount(standard + 25);

  await step.text('SHOW ALL ADDRESSES').click();
  await step.radio('Garden Business Centre').click();
  await expect(step.radio('Same Day Delivery')).toBeHidden();
  await step.expectAmount(standard);
  await step.radio('Harbour Tower').click();
  await expect(step.radio('Standard Delivery')).toBeChecked();
  await expect(step.radio('Standard Delivery')).toContainText('2-3 business days');
  await step.radio('Same Day Delivery').click();

  const errors = [{ type: 'CartAddressError', message: 'Try once more' }];
  await sandbox.answer({ path: 'billingDetails', status: 400, body: { errors }, times: 1 });
  await step.proceed.click();
  await expectAlert(page, 'Try once more');
  await sandbox.forgetRequests();
  expect(await step.pay(() => step.proceed.dblclick())).toMatchObject({
    address: { line1: 'Harbour Tower' },
    isSameDay: true,
  });
  expect((await sandbox.requests('billingDetails')).length).toBe(1);
  const reported = JSON.stringify(await appEvents(page));
  for (const words of ['Shipping/Landing page', '"option":"Home Delivery"'])
    expect(reported).toContain(words);

  // The answers about a donation carry the billed cart, with its same-day charge.
  const payment = paymentStep(page, sandbox);
  await payment.atRest();
  await payment.choose('toDonation_5');
  await pressBack(page);
  await screenInFront(page).toMatch(/Shipping$/);
  await step.expectAmount(standard + 25);
  await step.radio('Standard Delivery').click();
  await step.expectAmount(standard);
  expect(await step.pay()).toMatchObject({ isSameDay: false });
});

test('a guest keeps what was typed while the products that cannot come are removed, once, although the answer is lost', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = shippingStep(page, sandbox);
  await sandbox.call('PATCH', '/areas/AE-DU-3', { missing: [second] });
  await startOnShipping(page, sandbox, lines, { platform: 'ios' });
  await step.text('Home Delivery').click();
  await step.fillAddress('Dubai', 'Deira');
  await step.text('Change area').click();
  await step.proceed.click();

  // Not at the sandbox: a browser repeats by itself what a cut connection leaves unanswered.
  await page.route(/removeentries/, (route) => route.fetch().then(() => route.abort()), { times: 1 });
  await step.text('Remove items').click();
  await expect.poll(() => sandbox.requests('getDeliveryEstimate')).toHaveLength(2);
  await expect(byId('inpFullname')).toHaveValue('Omar Nasser');
  await expect(step.text('Remove items')).toBeHidden();
  expect(await heldLines(sandbox)).toEqual(lines.slice(0, 1));
  expect(await sandbox.requests('billingDetails')).toEqual([]);

  expect(await step.pay()).toMatchObject({
    address: { area: 'AE-DU-3', email: 'omar@example.com', latitude: expect.stringMatching(/^25\./) },
  });
});

test('after a look at the basket a guest goes on with the typed address, by one press on a slow line, but never without the chosen speed', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = shippingStep(page, sandbox);
  await sandbox.call('PATCH', '/same-day', { cutOff: 24 * 60 });
  await startOnShipping(page, sandbox, lines);
  await step.text('Home Delivery').click();
  await step.fillAddress('Dubai', 'Deira');

  const typed = { address: { area: 'AE-DU-3', email: 'omar@example.com' } };

  const lookAtBasket = async () => {
    await pressBack(page);
    await screenInFront(page).toBe('BasketScreen');
    await byId('btnProceedToCheckoutButton').click();
    const toOffer = await holdCalls(page, /region\/areas\?/);
    const cost = await holdCalls(page, /sameDayDeliveryCost/);
    await byId('btnCheckoutAsGuest').click();
    await toOffer.asked;
    await expect(step.text('Deira')).toBeVisible();
    return { toOffer, cost };
  };
  const goOnAtOnce = async ({ toOffer, cost }: Awaited<ReturnType<typeof lookAtBasket>>) => {
    const toSend = await holdCalls(page, /region\/areas\?/);
    await step.proceed.click();
    await toSend.asked;
    await toOffer.letThrough();
    await cost.asked;
    await toSend.letThrough();
  };
  const atStandard = await lookAtBasket();
  expect(await step.pay(() => goOnAtOnce(atStandard))).toMatchObject(typed);

  await atStandard.cost.letThrough();
  await pressBack(page);
  await step.radio('Same Day Delivery').click();
  const onSameDay = await lookAtBasket();
  await goOnAtOnce(onSameDay);
  await onSameDay.cost.letThrough();
  await expect(step.text('Same-day delivery')).toBeVisible();
  expect(await step.pay()).toMatchObject({ ...typed, isSameDay: true });
});

test('the list of what cannot come is kept from who collects, and closes by Back; removing all leads to the basket', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = shippingStep(page, sandbox);
  await sandbox.call('PATCH', '/areas/AE-DU-1', { missing: [first, second] });
  await startOnShipping(page, sandbox, lines, { isCustomer: true });
  const estimate = await holdCalls(page, /getDeliveryEstimate/);
  await step.text('Home Delivery').click();
  await estimate.asked;
  await step.radio('Click & Collect').click();
  await byId('btnSelectStore').click();
  await screenInFront(page).toMatch(/Shipping$/);
  await estimate.letThrough();
  await step.radio('Home Delivery').click();

  await step.text('Remove items').waitFor();
  for (const words of ['2 items', nameOf(first), nameOf(second)])
    await expect(step.text(words)).toBeInViewport();
  await pressBack(page);
  await expect(step.text('Remove items')).toBeHidden();
  await step.proceed.click();
  await step.text('Remove items').click();
  await screenInFront(page).toBe('BasketScreen');
});

test('the step counts what was added to the basket while it waited in its tab', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = shippingStep(page, sandbox);
  await startOnShipping(page, sandbox, lines, { isCustomer: true });
  await step.text('Home Delivery').click();
  const before = await step.amount();
  await openScreen(page, 'HomeProductDetails', { code: second, fromScreen: 'Test' });
  await byId('btnAddToBasketButton').click();
  await byId('btnCheckoutNow').waitFor();
  await openTab(page, 'basket');
  await expect.poll(step.amount).toBeGreaterThan(before);
  await step.pay();
});

test('"buy now" bills a cart of its own, after a failure too, and tells once why payment sent the shopper back', async ({
  page,
  sandbox,
}) => {
  const step = shippingStep(page, sandbox);
  await startOnShipping(page, sandbox, lines, { isCustomer: true });
  await sandbox.answer({ path: 'buynow-add', status: 500, times: 1 });
  await openScreen(page, 'HomeShipping', { code: first, quantity: 1 });
  await step.text('Retry').click();
  await step.text('Home Delivery').click();
  await expect(step.radio('Palm Residence')).toBeChecked();
  await step.pay();
  expect(await marketed(page)).toMatchObject(toPalmResidence);
  expect(await sandbox.call('GET', '/carts')).toEqual([
    expect.not.objectContaining({ handover: expect.anything() }),
    expect.objectContaining({ lines: [{ code: first, quantity: 1 }], handover: expect.anything() }),
  ]);

  await openScreen(page, 'HomeShipping', { errorMessageCode: 'The stock is gone' });
  await expectAlert(page, 'The stock is gone');
  expect(await sandbox.requests('buynow-add')).toHaveLength(2);
});

test('a guest who signs in while the step waits in its tab finds their own addresses there', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = shippingStep(page, sandbox);
  await startOnShipping(page, sandbox, lines);
  await step.radio('Click & Collect').click();
  await byId('btnSelectStore').click();
  await expect(byId('inpEmail')).toBeEditable();
  await step.radio('Home Delivery').click();
  await expect(byId('inpFullname')).toBeVisible();
  await openScreen(page, 'MyAccountScreen');
  await step
    .text(/^sign in$/i)
    .first()
    .click();
  await signIn(byId);
  await screenInFront(page).toBe('MyAccountScreen');
  await openTab(page, 'basket');
  await step.radio('Click & Collect').click();
  await expect(byId('inpEmail')).toHaveValue(shopper.email);
  await step.radio('Home Delivery').click();
  await expect(step.radio('Palm Residence')).toBeChecked();
  expect(await step.pay()).toMatchObject({
    kind: 'home',
    address: { line1: expect.stringContaining('Palm Residence') },
  });
  expect(await marketed(page)).toMatchObject(toPalmResidence);
});

test('the charges of shipping come after a failure too', async ({ page, sandbox }) => {
  const step = shippingStep(page, sandbox);
  await startOnShipping(page, sandbox, lines, { isCustomer: true });
  await sandbox.answer({ path: 'concepts/ORVELLA/getDeliveryInfo', status: 500, times: 1 });
  await openScreen(page, 'homeDeliveryAndReturn');
  await step.text('Retry').click();
  await expect(step.text('AED 25')).toBeVisible();
  await page
    .getByText(/view details/i)
    .filter({ visible: true })
    .last()
    .click();
  await screenInFront(page).toMatch(/WebView/i);
});
