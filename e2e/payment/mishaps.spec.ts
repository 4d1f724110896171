import type { Route } from '@playwright/test';
import type { Cart } from '../../sandbox/cart/Cart';
import { testCards } from '../../sandbox/payment/testCards';
import { alertsOf, expectAlert } from '../support/alerts';
import { holdCalls } from '../support/holdCalls';
import { openScreen } from '../support/openScreen';
import { paymentStep } from '../support/paymentStep';
import { pressBack } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { signIn } from '../support/signIn';

const cash = 'toPaymentMode_COD_PAYMENT_MODE';

test('while an order is under way back does nothing and no key changes it, and its confirmation finds the shopper in another tab', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true });
  await step.choose(cash);
  const placing = await holdCalls(page, /placeorder/);
  await step.expectOrder(async () => {
    await step.placeOrder.click();
    await placing.asked;
    await byId('btnApply').focus();
    await expect(byId('btnApply')).not.toBeFocused();
    await pressBack(page);
    await screenInFront(page).toMatch(/PaymentScreen$/);
    await openScreen(page, 'MyAccountScreen');
    await screenInFront(page).toBe('MyAccountScreen');
    await placing.letThrough();
  });
});

test('a guest who signs in while the step waits goes on from delivery, with their own addresses', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await step.open();
  await openScreen(page, 'signIn');
  await signIn(byId);
  await screenInFront(page).toBe('BasketShipping');
  await step.text('Home Delivery').click();
  await expect(step.text(/^Palm Residence/)).toBeVisible();
});

test('lost answers: the total follows the backend, and an order is neither sent again nor called unpaid', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true });
  const goods = await step.amount();
  const loseAnswer = (route: Route) => route.fetch().then(() => route.abort());
  await page.route(/changePayMode/, loseAnswer, { times: 1 });
  await page.route(/placeorder/, loseAnswer);
  await byId(cash).click();
  await step.text(/^ok$/i).click();
  await expect.poll(step.amount).toBeCloseTo(goods + 10);
  await step.atRest();

  await sandbox.forgetRequests();
  await step.placeOrder.click();
  await expect(byId('viwPaymentError')).toContainText('It may have gone through');
  await expect(byId('btnContinueShopping')).toBeVisible();
  // Asked for by the press. Once more would take chosen instalments out of an order in the making.
  expect(await sandbox.requests('changePayMode')).toHaveLength(1);
  await expect(step.placeOrder).toBeHidden();
  expect(await sandbox.requests('placeorder')).toHaveLength(1);
  await byId('viwPaymentError').getByText('My orders').click();
  const [order, ...more] = await step.orders();
  await expect(page.getByText(order.code).filter({ visible: true })).toBeVisible();
  expect(more).toEqual([]);
  const tabs = page.getByRole('tablist').last();
  await expect(tabs).toBeVisible();
  await expect(tabs.getByTestId('txtBadge')).toBeHidden();
});

test('a broken line: the credit’s tick stays true to the bill, and a bank’s lost yes is not called a no', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true });
  await page.route(/selectWallet/, (route) => route.abort());
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 1000);
  // The call waits for nothing: no timer runs now.
  await Promise.all([page.waitForRequest(/selectWallet/), byId('toMyCredit').click()]);
  await page.clock.resume();
  await expect(byId('toMyCredit')).toBeChecked();
  await step.atRest();

  await step.choose('toPaymentMode_PAYPAL');
  await step.placeOrder.click();
  await step.bankPage.getByRole('button').first().waitFor();
  await page.context().setOffline(true);
  await pressBack(page);
  await expect(byId('viwPaymentError')).toContainText('It may have gone through');
  await page.context().setOffline(false);

  await step.choose(cash);
  await step.choose('toPaymentMode_PAYPAL');
  await page.route(/gateway\/payments/, async (route) => {
    if (route.request().method() === 'GET') return route.continue();
    await route.fetch();
    await route.abort();
  });
  await step.placeOrder.click();
  await step.answerBank('approve');
  await expect.poll(step.orders).toHaveLength(1);
  await pressBack(page);
  await expect(byId('viwPaymentError')).toContainText('It may have gone through');
});

test('after an answer of the bank that the app does not understand, the order may have gone through', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true });
  await step.choose('toPaymentMode_PAYPAL');
  const body = `<tVGCheckout><cartValidationResponse><authorizationResult><paymentStatus>TAKEN</paymentStatus></authorizationResult></cartValidationResponse></tVGCheckout>`;
  await page.route(/processPaymentResponse/, (route) =>
    route.fulfill({ contentType: 'application/xml', body }),
  );
  await step.placeOrder.click();
  await step.answerBank('approve');
  await expect(byId('viwPaymentError')).toBeVisible();
  await step.placeOrder.click();
  await expect(byId('viwPaymentError')).toContainText('It may have gone through');
});

test('an order that is paid while the phone ends the app is told of at the next start, and only then', async ({
  page,
  sandbox,
}) => {
  const step = paymentStep(page, sandbox);
  const startAgain = async () => {
    await page.goto('/');
    await screenInFront(page).toBe('HomeScreen');
  };
  await step.open({ isCustomer: true });
  await step.choose(cash);
  await step.pay();
  await startAgain();
  await step.open({ isCustomer: true });
  await step.choose('toPaymentMode_PAYPAL');
  await step.placeOrder.click();
  await step.bankPage.getByRole('button').first().waitFor();
  expect(alertsOf(page)).toEqual([]);
  await sandbox.answer({ path: 'gateway/payments', method: 'POST', loseAnswer: true });
  await step.answerBank('approve');
  await expect.poll(step.orders).toHaveLength(2);
  await startAgain();
  await expectAlert(page, /It may have gone through/);
  await startAgain();
  expect(alertsOf(page)).toEqual([]);
});

test('an order that the bank takes after the next start is told of, and its goods leave the basket', async ({
  page,
  sandbox,
}) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true });
  await step.choose('toPaymentMode_PAYPAL');
  await step.placeOrder.click();
  await step.bankPage.getByRole('button').first().waitFor();
  const [{ code }] = await sandbox.call<Cart[]>('GET', '/carts');
  await sandbox.forgetRequests();
  await page.goto('/');
  // For the badge, and for the order.
  await expect.poll(async () => (await sandbox.requests(`carts/${code}`)).length).toBeGreaterThan(1);
  const badge = page.getByRole('tablist').last().getByTestId('txtBadge');
  await expect(badge).toBeVisible();
  expect(alertsOf(page)).toEqual([]);
  await sandbox.call('DELETE', '/carts');
  await expectAlert(page, /It may have gone through/);
  await expect(badge).toBeHidden();
});

test('a page that only says "SUCCESS" pays nothing; a full slot leads back to shipping, without the donation', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  const answerWith = (cartValidationResponse: object) =>
    sandbox.answer({ path: 'placeorder', body: { cartValidationResponse }, times: 1 });
  await step.open({ isCustomer: true });
  await step.choose('toPaymentMode_PAYPAL');
  await expect(step.text('Total payable in USD')).toBeVisible();
  await step.choose('toDonation_10');

  const success = `<tVGCheckout><cartValidationResponse><authorizationResult><paymentStatus>SUCCESS</paymentStatus></authorizationResult></cartValidationResponse></tVGCheckout>`;
  await page.route(/\/forged/, (route) => route.fulfill({ contentType: 'application/xml', body: success }));
  const redirectURL = `${sandbox.origin}/forged?payments/processPaymentResponse`;
  await answerWith({ authorizationResult: { paymentStatus: 'FORWARD', isRedirectURL: true, redirectURL } });
  await Promise.all([page.waitForResponse(/\/forged/), step.placeOrder.click()]);
  await screenInFront(page).toMatch(/PaymentGateway$/);
  await step.atRest();
  await pressBack(page);

  await answerWith({ globalErrors: [{ statusCode: 'vprt.slot.notavailable.error.message' }] });
  await byId('btnPlaceOrder').click();
  await screenInFront(page).toMatch(/Shipping$/);
  await expect
    .poll(() => sandbox.call('GET', '/carts'))
    .toContainEqual(expect.objectContaining({ donation: 0, payment: expect.anything() }));
});

test('the outcome of an order is shown after a link has closed its step', async ({ page, sandbox }) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true });
  await step.choose(cash);
  await page.route(/placeorder/, async (route) => {
    await openScreen(page, 'BasketScreen');
    await screenInFront(page).toBe('BasketScreen');
    await route.continue();
  });
  await step.pay();
});

test('an order goes to the address that was chosen here, or nowhere, after another phone has chosen another', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  const shipping = page.waitForResponse(/shippingDetails/);
  const billing = page.waitForRequest(/billingDetails/);
  await step.open({ isCustomer: true });
  const { shippingAddress } = await (await shipping).json();
  const mine = (await billing).postDataJSON();
  const theirs = shippingAddress.find(({ id }: { id: string }) => id !== mine.id);
  await page.request.fetch(await billing, { data: theirs });
  // Brings their address to this screen.
  await step.choose(cash);
  await step.choose('toMyCredit', false);

  await step.placeOrder.click();
  await expectAlert(page, /Another delivery address .* put yours back/);
  await step.atRest();
  expect(await step.orders()).toEqual([]);
  await expect(byId('toMyCredit')).not.toBeChecked();
  const { cart } = await step.pay();
  expect(cart.handover).toMatchObject({ address: { line1: mine.line1 } });
});

test('a same-day price, a charity and a bank that do not answer hold up a cash order for seconds only', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  await sandbox.call('PATCH', '/same-day', { cutOff: 24 * 60 });
  const step = paymentStep(page, sandbox);
  const held = await Promise.all(
    [/sameDayDeliveryCost/, /getpartnerdetails/].map((call) => holdCalls(page, call)),
  );
  const opened = step.open();
  for (const { asked } of held) {
    await asked;
    await page.clock.fastForward(9000);
  }
  await opened;
  const lookUp = await holdCalls(page, /cardPromotions/);
  await step.typeCard(testCards.challenged);
  await lookUp.asked;
  await page.clock.fastForward(9000);
  await step.choose(cash);
  const { cart } = await step.pay();
  expect(cart.payment).toMatchObject({ mode: 'COD_PAYMENT_MODE' });
});
