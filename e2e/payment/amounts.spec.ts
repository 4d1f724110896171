/*
 * Checks that the total on the payment step keeps up with what happens around it: a lost answer,
 * goods added elsewhere, a second purchase and a refused order. Each test opens the step for a
 * customer, notes an amount where it needs one, disturbs the step and compares. Three of them then
 * pay, which shows that the step still works.
 */
import { plainGoods } from '../../sandbox/cart/plainGoods';
import { openScreen } from '../support/openScreen';
import { openTab } from '../support/openTab';
import { paymentStep } from '../support/paymentStep';
import { screenInFront } from '../support/screenInFront';
import { shippingStep } from '../support/shippingStep';
import { expect, test } from '../support/shop';

const [product] = plainGoods('orvellaae', 1);

test('a card whose answer was lost is asked for again, and pays what the screen then says', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true });
  const full = await step.amount();
  // The sandbox carries out the change, but the app receives an empty object. Server and screen
  // now disagree about the card until the app asks again.
  await page.route(/changePayMode/, (route) => route.fetch().then(() => route.fulfill({ json: {} })), {
    times: 1,
  });
  await byId('toSavedCard_9001').click();
  await step.text(/^ok$/i).click();
  await expect(byId('toSavedCard_9001')).toBeChecked();
  // Choosing this card lowers the price, so a smaller amount shows that the second request was
  // understood.
  await expect.poll(step.amount).toBeLessThan(full);
  await step.atRest();
  await byId('inpSavedCardCvv').fill('737');
  await step.payAtBank();
});

test('what is added to the basket while the step is covered shows in its total', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true });
  await step.choose('toPaymentMode_COD_PAYMENT_MODE');
  const before = await step.amount();
  await openScreen(page, 'HomeProductDetails', { code: product });
  await byId('btnAddToBasketButton').click();
  await byId('btnCheckoutNow').waitFor();
  await openTab(page, 'basket');
  // The step was open all the while in the basket's tab, so it has to fetch the new total itself
  // when it comes back into view.
  await expect.poll(step.amount).toBeGreaterThan(before);
  await step.pay();
});

test('"buy now" with the credit taken off leaves the basket alone, and closes the step it has overtaken', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true });
  await openScreen(page, 'HomeProductDetails', { code: product });
  await byId('btnBuyNow').click();
  await step.text('Home Delivery').click();
  await shippingStep(page, sandbox).proceed.click();
  await screenInFront(page).toBe('HomePaymentScreen');
  await step.atRest();
  await step.choose('toMyCredit', false);
  await openScreen(page, 'MyAccountScreen');
  await openTab(page, 'basket');
  // The basket's own payment step was left open in this tab. After "buy now" the tab must show the
  // basket instead.
  await screenInFront(page).toBe('BasketScreen');
  // Positions count from zero, so at least two products have to be visible.
  await expect(page.getByTestId('txtProductName').filter({ visible: true }).nth(1)).toBeVisible();
});

test('after a refusal that refreshes the step, card and code are still there', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true });
  await step.choose('toSavedCard_9001');
  const discounted = await step.amount();
  await byId('inpSavedCardCvv').fill('737');
  const globalErrors = [{ statusCode: 'invalid.concept.entry.found' }];
  await sandbox.answer({ path: 'placeorder', body: { cartValidationResponse: { globalErrors } }, times: 1 });
  // The wait is set up before the press, so the refresh that the refusal causes cannot slip by.
  await Promise.all([page.waitForResponse(/billingDetails/), step.placeOrder.click()]);
  await step.atRest();
  // The same reduced amount means that the card is still chosen. The payment after it relies on
  // the 737 typed before the refusal.
  await step.expectAmount(discounted);
  await step.payAtBank();
});
