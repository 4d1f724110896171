/*
 * Follows past orders from the history through details, cancellation, return, confirmation by code
 * and courier tracking, mostly under failures or changes that happen meanwhile. The tests steer
 * the sandbox from two sides: prepared answers make a request fail, and calls to its own interface
 * move an order on behind the app's back. What the app did is then read from the page, from the
 * requests that the sandbox received and from the events that the app reported. Where a moment in
 * between matters, a request is held until the test lets it through.
 */
import type { Page } from '@playwright/test';
import { oneTimeCodes } from '../../sandbox/oneTimeCodes';
import { exampleOrder } from '../../sandbox/orders/pastOrders';
import { answerDialog, expectAlert } from '../support/alerts';
import { holdCalls } from '../support/holdCalls';
import { openAccount } from '../support/openAccount';
import { openScreen } from '../support/openScreen';
import { openTab } from '../support/openTab';
import { paymentStep } from '../support/paymentStep';
import { appEvents, lastOutsideLink, pressBack } from '../support/phone';
import { plainLines } from '../support/plainLines';
import { shippingStep } from '../support/shippingStep';
import { expect, test } from '../support/shop';
import { shownText } from '../support/shown';
import { openOrder, pick } from './openOrder';

/**
 * Events without a ga value come out as undefined, so the checks look for names within the list
 * and do not compare it whole.
 */
const screenNames = async (page: Page) => (await appEvents(page)).map(({ payload }) => payload?.ga);

test('the history keeps its period through a failure, and draws only what is in sight of 500 orders', async ({
  page,
  sandbox,
}) => {
  // A locator is looked up anew at each use, so it can be defined before the history is open.
  const period = page.getByRole('combobox').filter({ visible: true }).last();
  await sandbox.call('PUT', '/order-history', { count: 500 });
  await openAccount(page, sandbox.origin);
  await openScreen(page, 'orderHistory');
  await expect(shownText(page, 'Verifying payment')).toBeVisible();
  // Refused once: the history opens with code 1, "All orders" asks with 240 and fails, and Retry
  // sends 240 again. A period lost in the failure would show up as a different third code.
  await sandbox.answer({ path: 'refineOrders', status: 400, times: 1 });
  await pick(page, 'All orders');
  await shownText(page, 'Retry').click();
  // The orders from before are on show until the new ones come.
  await expect
    .poll(() => sandbox.requests('refineOrders'))
    .toMatchObject(['1', '240', '240'].map((orderRefineCode) => ({ query: { orderRefineCode } })));
  await expect(period).toBeEnabled();
  await expect(shownText(page, 'Verifying payment')).toBeVisible();
  // This counts the rows in the document, whether visible or not. With 500 orders, fewer than 40
  // means that rows out of sight are not drawn at all.
  expect(await page.getByText(/^Order #/).count()).toBeLessThan(40);
  await expect
    .poll(() => screenNames(page))
    .toEqual(expect.arrayContaining(['MyAccount > Orders', 'Checking orders']));

  // Updates that fail leave what is there.
  await sandbox.answer({ path: 'refineOrders', status: 400 });
  // Without a number of times the refusal holds for both visits. Each wait is set up before the
  // tab opens, because the response could otherwise arrive before anyone listens for it.
  for (let visit = 0; visit < 2; visit++) {
    await openTab(page, 'home');
    const refused = page.waitForResponse(/refineOrders/);
    await openTab(page, 'account');
    await (await refused).finished();
    await expect(period).toBeEnabled();
    await expect(shownText(page, 'Verifying payment')).toBeVisible();
  }
});

test('history and credit that waited in their tab show the order placed meanwhile', async ({
  page,
  sandbox,
  byId,
}) => {
  // History and credit are opened on top of each other before the order is placed, so what they
  // show at the end has to come from an update and not from a first load.
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true }, plainLines(1));
  await openScreen(page, 'orderHistory');
  await expect(shownText(page, 'Verifying payment')).toBeVisible();
  await openScreen(page, 'myCredit');
  const balance = byId('ttlCreditBalance');
  await expect(balance).toHaveText('AED 200');
  await openTab(page, 'basket');
  // Holds the order on its way out: asked resolves once the app has sent it, and nothing is
  // answered until letThrough.
  const placing = await holdCalls(page, /placeorder/);
  const { code } = await step.expectOrder(async () => {
    await step.placeOrder.click();
    await placing.asked;
    // Nothing has been spent yet.
    const look = page.waitForResponse(/getWalletTransactionDetails/);
    await openScreen(page, 'myCredit');
    // This look at the credit ends while the order is still held, so it can bring nothing but the
    // old balance. The new amount further down therefore needs another fetch after the order.
    await look;
    await placing.letThrough();
  });
  await byId('btnNpsClose').click();
  await byId('txtOrderNumber').click();
  await expect(byId('btnCancelItems')).toBeVisible();
  await pressBack(page);
  // Going back uncovers the two waiting screens in turn, first the credit with the new order and a
  // changed balance, then the history.
  await expect(shownText(page, `#${code}`)).toBeVisible();
  await expect(balance).not.toHaveText('AED 200');
  await pressBack(page);
  await expect(shownText(page, `Order #${code}`)).toBeVisible();
  // The event from the first load is the only one allowed, so the later update has to happen
  // without reporting the loading screen again.
  expect((await screenNames(page)).filter((name) => name === 'Checking orders')).toHaveLength(1);
});

test('a cancellation goes out once, for any reason, and is followed by its refund', async ({
  page,
  sandbox,
  byId,
}) => {
  await openOrder(page, sandbox.origin, 'processing');
  await byId('btnCancelItems').click();
  await shownText(page, 'Select all').click();
  await pick(page, 'My reason is not listed');
  // Two presses in quick succession, each held for 120 ms, have to end in one request and one
  // event.
  await byId('btnSendCancelReturn').dblclick({ delay: 120 });
  await expectAlert(page, 'We’ve received your cancellation request');
  await expect(page.getByText('Cancellation in progress')).toHaveCount(3);
  await expect(page.getByText('We’ve received your return request')).toBeHidden();
  await expect(page.getByText(/to your card/)).toBeVisible();
  expect(await sandbox.requests('createCancelReturn')).toHaveLength(1);
  expect((await appEvents(page)).filter(({ type }) => type === 'cancel-or-return')).toHaveLength(1);

  // Moves the order on in the sandbox, which completes the cancellation. The history row must then
  // say so, although it was loaded before.
  expect(await sandbox.call('POST', `/orders/${exampleOrder('processing')}/advance`)).toMatchObject({
    status: 'CANCELLED',
  });
  await pressBack(page);
  const row = page.getByRole('button').filter({ hasText: `Order #${exampleOrder('processing')}` });
  await expect(row).toContainText('Cancelled');
});

test('who cancels what has been shipped meanwhile sees the order as it is now', async ({
  page,
  sandbox,
  byId,
}) => {
  await openOrder(page, sandbox.origin, 'processing');
  await byId('btnCancelItems').click();
  await shownText(page, 'Select all').click();
  await pick(page, 'My reason is not listed');
  // The order moves on after the form is filled in, so the app sends a cancellation that fits a
  // state the order has already left.
  await sandbox.call('POST', `/orders/${exampleOrder('processing')}/advance`);
  await byId('btnSendCancelReturn').click();
  await answerDialog(page, 'OK');
  await expect(shownText(page, 'Track order')).toBeVisible();
  await expect(byId('btnSendCancelReturn')).toBeHidden();
});

test('a collected line is returned with a note and a new address; a refusal keeps both', async ({
  page,
  sandbox,
  byId,
}) => {
  await openOrder(page, sandbox.origin, 'collected');
  // The addresses fail once, so the form first offers Retry and shows its address choices after
  // that.
  await sandbox.answer({ path: 'addresses', status: 500, times: 1 });
  await byId('btnReturnItems').click();
  await shownText(page, 'Retry').click();
  await expect(page.getByRole('radio').first()).toBeVisible();
  await page.getByRole('checkbox').last().click();
  await pick(page, 'My reason is not listed');
  // Sent without a note on purpose: with this reason the form has to ask for comments.
  await byId('btnSendCancelReturn').click();
  await expect(page.getByText('Please enter your comments to continue').first()).toBeVisible();
  await byId('inpReasonNote').pressSequentially('It rattles');
  await shownText(page, 'Add new address').click();
  await shippingStep(page, sandbox).fillAddress('Dubai', 'Deira');
  await byId('btnIsSubmitButton').click();
  await page.getByRole('radio').filter({ hasText: 'Creek House' }).click();

  // Just one refusal is prepared, so the second press goes through with the same note and address,
  // and neither is entered again.
  await sandbox.answer({ path: 'createCancelReturn', status: 400, times: 1 });
  await byId('btnSendCancelReturn').click();
  await answerDialog(page, 'OK');
  await expect(byId('inpReasonNote')).toHaveValue('It rattles');
  // A refused return must not be reported as if it had been made.
  expect((await appEvents(page)).filter(({ type }) => type === 'cancel-or-return')).toEqual([]);
  await byId('btnSendCancelReturn').click();
  await expect(page.getByText('We’ve received your return request')).toBeInViewport();
  await expect(page.getByText('Return in progress')).toHaveCount(1);
});

test('an order that failed to load is fetched again, and confirmed by its code', async ({
  page,
  sandbox,
}) => {
  // Has to be prepared before the order is opened, as opening it makes the request that fails.
  await sandbox.answer({ path: `orders/${exampleOrder('awaitingCode')}`, status: 400, times: 1 });
  await openOrder(page, sandbox.origin, 'awaitingCode');
  await shownText(page, 'Retry').click();
  await page.getByRole('textbox').filter({ visible: true }).first().pressSequentially(oneTimeCodes.right);
  // While the code is on its way, neither the back button nor a press on the open tab may leave
  // the page, or the confirmation would have nowhere to appear.
  const sending = await holdCalls(page, /\/otp/);
  await page.getByTestId('btnIsSubmitButton').click();
  await sending.asked;
  await pressBack(page); // leads nowhere yet
  await openTab(page, 'account'); // nor does the open tab
  await sending.letThrough();
  await expect(page.getByText('Your order has been confirmed')).toBeVisible();
  await expect
    .poll(() => screenNames(page))
    .toEqual(
      expect.arrayContaining([`MyAccount > Orders - ${exampleOrder('awaitingCode')}`, 'Phone Verification']),
    );
});

test('a notification shows the courier’s page over its order, also when another order is open', async ({
  page,
  sandbox,
  byId,
}) => {
  await openOrder(page, sandbox.origin, 'delivered');
  await byId('btnReturnItems').click();
  // Opens the shipped order with a tracking address while the return form of the delivered one is
  // still in front.
  await openScreen(page, 'orderDetails', {
    orderId: exampleOrder('shipped'),
    trackingUrl: `${sandbox.origin}/courier/TX1`,
  });
  await expect(page.frameLocator('iframe').last().getByText('TX1')).toBeVisible();
  // Beneath the courier's page lies the shipped order, and the form of the other order must be
  // gone.
  await byId('btnChangeAmount').click();
  await expect(shownText(page, 'You’ll receive your order in 2 deliveries')).toBeVisible();
  await expect(byId('btnSendCancelReturn')).toBeHidden();
  await shownText(page, 'Track order').click();
  await lastOutsideLink(page).toContain(`/courier/TX${exampleOrder('shipped')}`);
});

test('an order with an unknown status, no shipment and no prices is still drawn, and leads to its brand', async ({
  page,
  sandbox,
  byId,
}) => {
  // A deliberately thin answer: the status and payment mode are unknown to the app, and prices,
  // shipment and address are left out.
  const body = {
    code: '7',
    status: 'LOST',
    progressStatus: 'Lost',
    paymentMode: { code: 'BARTER', name: 'Barter', enabled: true, threshold: 0 },
    entries: [{ product: { code: '1', name: 'A lamp', url: '/lamp/p/1', concept: { code: 'karvel' } } }],
  };
  await sandbox.answer({ path: `orders/${exampleOrder('verifying')}`, status: 200, body });
  await openOrder(page, sandbox.origin, 'verifying');
  await expect(shownText(page, 'A lamp')).toBeVisible();
  await expect(byId('viwPaymentMode')).toBeHidden();
  // A missing price that was formatted anyway would show as NaN or undefined somewhere on the
  // page.
  await expect(page.getByText(/NaN|undefined/)).toHaveCount(0);
  await byId('viwOrderEntry').getByRole('link').click();
  await lastOutsideLink(page).toMatch(/karvel/i);
});

test('a gift card that was sent can be sent again', async ({ page, sandbox }) => {
  await openAccount(page, sandbox.origin);
  await openScreen(page, 'orderDetails', { orderId: exampleOrder('giftCards') });
  await shownText(page, 'RESEND').click();
  await expectAlert(page, 'We’ve sent the gift card again');
  await expect(page.getByText('Shipping address')).toBeHidden();
});
