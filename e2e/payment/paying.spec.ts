import { testCards } from '../../sandbox/payment/testCards';
import { answerDialog, expectAlert } from '../support/alerts';
import { holdCalls } from '../support/holdCalls';
import { openScreen } from '../support/openScreen';
import { openTab } from '../support/openTab';
import { paymentStep } from '../support/paymentStep';
import { settlePhone, writtenDown } from '../support/phone';
import { expect, test } from '../support/shop';

test('a guest pays cash: five presses place one order, for the total with its fee and a donation', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await step.open();
  const goods = await step.amount();
  await step.choose('toPaymentMode_COD_PAYMENT_MODE');
  await step.choose('toDonation_5');
  await expect.poll(step.amount).toBeCloseTo(goods + 15);

  const placing = await holdCalls(page, /placeorder/);
  const order = await step.expectOrder(async () => {
    await step.placeOrder.evaluate(async (button: HTMLElement) => {
      for (let press = 0; press < 5; press++) {
        button.click();
        await new Promise((next) => setTimeout(next, 150));
      }
    });
    await placing.letThrough();
  });
  expect(order).toMatchObject({ awaitsCode: true, email: 'omar@example.com' });
  await expect(byId('txtOrderNumber')).toContainText(order.code);
  expect((await sandbox.requests('placeorder')).map(({ body }) => body)).toMatchObject([
    { cartId: order.cart.guid, notifDeviceId: '' },
  ]);
});

test('in Arabic, the credit leaves the chosen way to pay; a card pays in instalments, also after a no, and buys once', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true, language: 'ar' });
  const withCredit = await step.amount();
  await step.choose('toPaymentMode_PAYPAL');
  await step.choose('toMyCredit', false);
  await expect.poll(step.amount).toBeCloseTo(withCredit + 200);
  await step.atRest();
  await expect(byId('toPaymentMode_PAYPAL')).toBeChecked();
  await step.choose('toSavedCard_9001');
  await expect.poll(step.amount).toBeLessThan(withCredit + 200);
  await step.choose('toInstallmentPlan_DUNES-6');
  await step.choose('toDonation_20');
  await byId('inpSavedCardCvv').fill('737');
  // Both stay with their card, also when it is tapped once more, and with the credit.
  await step.choose('toSavedCard_9001');
  await step.choose('toMyCredit');

  await step.placeOrder.click();
  await step.answerBank('decline');
  await expect(byId('viwPaymentError')).toBeVisible();
  expect(await step.orders()).toEqual([]);

  const order = await step.payAtBank();
  expect(order.cart.payment).toMatchObject({
    cardId: '9001',
    plan: { bankIdentifier: 'DUNES', tenure: 6, installmentTotalAmount: order.charged },
  });
  const bought = async () =>
    JSON.stringify(await sandbox.requests('/decide/')).match(/(?<="purchaseId":")[^"]+/g);
  await expect.poll(bought).toEqual([order.code]);
});

test('what is taken back is not ordered: a plan and its code by another way to pay, a donation by a second tap', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true });
  await step.choose('toMyCredit', false);
  await step.choose('toSavedCard_9001');
  await step.choose('toInstallmentPlan_DUNES-6');
  await step.choose('toDonation_20');
  await byId('inpSavedCardCvv').fill('737');
  const missPayPal = async (answer: object) => {
    await sandbox.answer({ path: 'changePayMode', ...answer });
    await byId('toPaymentMode_PAYPAL').click();
    await answerDialog(page, 'OK');
  };
  // The app asks a second time by itself where there was no clear answer.
  for (const answer of [
    { times: 1, body: { status: 'FAILED' } },
    { times: 2, status: 500 },
  ]) {
    await missPayPal(answer);
    await expect(byId('inpSavedCardCvv')).toHaveValue('737');
    await expect(byId('toInstallmentPlan_DUNES-6')).toBeChecked();
  }

  await missPayPal({ times: 1, status: 500 });
  await expect(byId('toPaymentMode_PAYPAL')).toBeChecked();
  await step.choose('toSavedCard_9001');
  await expect(byId('inpSavedCardCvv')).toHaveValue('');
  await expect(byId('toInstallmentPlan_DUNES-6')).not.toBeChecked();
  await step.choose('toDonation_20', false);
  await byId('inpSavedCardCvv').fill('737');
  const { cart } = await step.payAtBank();
  expect(cart).toMatchObject({ donation: 0, payment: { cardId: '9001' } });
  expect(cart.payment).not.toHaveProperty('plan');
});

test("a guest's new card can be tried until one is taken, and only the gateway sees its number", async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await step.open();
  await step.placeOrder.click();
  await expect(byId('inpCardnumber')).toBeFocused();
  await byId('inpCardnumber').fill('4000000000000001');
  await step.placeOrder.click();
  await expect(byId('lblMm')).toBeInViewport();
  await step.typeCard('4000000000000001');
  await step.placeOrder.click();
  await expectAlert(page, 'Add New Billing Address');
  await expect(byId('inpFullname')).toBeFocused();
  await step.typeBillingAddress();
  await step.placeOrder.click();
  await expectAlert(page, 'Invalid card details');
  // The address has been taken. Opened anew and left empty, its form changes nothing.
  await byId('btnAddBillingAddress').click();
  await byId('inpCardnumber').fill(testCards.declined);
  await step.placeOrder.click();
  await expect(byId('viwPaymentError')).toContainText('declined by your bank');

  // Where the backend refuses that number, too, the way back to the card stays open for another one.
  await sandbox.answer({ path: 'changePayMode.*cardBinNumber', times: 1, body: { status: 'FAILED' } });
  await step.choose('toPaymentMode_COD_PAYMENT_MODE');
  await byId('toPaymentMode_CREDIT_CARD').click();
  await answerDialog(page, 'OK');
  await byId('inpCardnumber').fill(testCards.challenged.replace(/.{4}/g, '$& '));
  await expect(step.text('10% off with this card')).toBeVisible();
  await step.atRest();
  const reduced = await step.amount();
  await step.choose('toInstallmentPlan_DUNES-6');
  // A look at cash takes no more than the code.
  await step.choose('toPaymentMode_COD_PAYMENT_MODE');
  await expect(step.text(/To be paid in 6 installments/)).toBeHidden();
  await step.choose('toPaymentMode_CREDIT_CARD');
  await step.expectAmount(reduced);
  await expect(byId('toInstallmentPlan_DUNES-6')).toBeChecked();
  await expect(byId('inpCvv')).toHaveValue('');
  await byId('inpCvv').fill('737');
  const { cart } = await step.payAtBank();
  expect(cart.payment).toMatchObject({ plan: { installmentPlanId: 'DUNES-6' } });

  const told = (await sandbox.requests()).filter((it) => JSON.stringify(it).includes(testCards.challenged));
  expect(told.map(({ path }) => path)).toEqual(['/gateway/cards/gulf']);
  const kept = await writtenDown(page);
  expect(kept).not.toMatch(new RegExp(`${testCards.challenged}|"737"`));
});

test('a card that is added on its own screen joins the list and pays', async ({ page, sandbox, byId }) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true });
  await byId('btnAddNewCard').click();
  await step.addCard('4000000000000036');
  const { card } = await step.pay();
  expect(card).toMatchObject({ lastDigits: '0036', expires: ['04', expect.any(String)] });
});

test('a card without its code is led to the field; Apple Pay: a closed sheet sends nothing, and its amount is charged', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true, platform: 'ios' });
  await step.placeOrder.click();
  await expectAlert(page, 'Enter valid CVV');
  await expect(byId('inpSavedCardCvv')).toBeFocused();
  await expect(byId('inpSavedCardCvv')).toBeInViewport();
  await step.choose('toPaymentMode_APPLE_PAY');
  await step.placeOrder.click();
  await step.text('Cancel').click();
  await step.expectOrder(async () => {
    await step.placeOrder.click();
    await step.text('Pay').click();
  });
  const [{ body }, ...more] = await sandbox.requests('placeorder');
  expect(more).toEqual([]);
  expect(Object.keys(body as object)).toEqual([
    'cartId',
    'paymentData',
    'paymentMethod',
    'transactionIdentifier',
  ]);
});

test('a gift card that pays for everything leaves no way to choose', async ({ page, sandbox, byId }) => {
  const step = paymentStep(page, sandbox);
  await step.open();
  const enter = (pin: string) => step.enterGiftCard('9999988888777776666655555', pin);
  await byId('btnUseGiftCard').click();
  // Phones take a hidden field that says nothing for a password, and keep it.
  await expect(byId('inpPin')).toHaveAttribute('autocomplete', 'off');
  await enter('4321');
  await byId('btnRetryGiftCard').click();
  await enter('1234');
  await expect(byId('toPaymentMode_PAYPAL')).toBeDisabled();
  await step.atRest();
  expect(await step.pay()).toMatchObject({ charged: 0 });
});

test('a card that is added in the account is sent without a basket', async ({ page, sandbox, byId }) => {
  const step = paymentStep(page, sandbox);
  await settlePhone(page, sandbox.origin, { isCustomer: true });
  await page.goto('/');
  await openTab(page, 'account');
  await openScreen(page, 'myAccountPayment');
  await byId('btnAddNewCard').click();
  await step.typeCard('4000000000000036');
  await byId('btnIsSubmitButton').click();
  await expect(step.text(/Ending in .*0036/)).toBeVisible();
  expect(await sandbox.requests('getPaymentIdForCustomer')).toMatchObject([
    { query: { sourcePage: 'MyAccountPage' } },
  ]);
});
