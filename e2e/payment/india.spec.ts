import { testCards } from '../../sandbox/payment/testCards';
import { alertsOf, answerDialog, expectAlert } from '../support/alerts';
import { paymentStep } from '../support/paymentStep';
import { pressBack } from '../support/phone';
import { plainLines } from '../support/plainLines';
import { shippingStep } from '../support/shippingStep';
import { expect, test } from '../support/shop';
import { startOnShipping } from '../support/startOnShipping';

test.use({ settings: { CONCEPT: 'orvella', REGION: 'in' } });

test('net banking asks for a bank; back from its page, a new card pays in instalments', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true, country: 'in' });
  await step.choose('toPaymentMode_NET_BANKING');
  await step.placeOrder.click();
  await expectAlert(page, 'Choose your bank');
  await step.pick('MONSOON');
  await step.placeOrder.click();
  await expect(step.bankPage.getByText('Monsoon Bank')).toBeVisible();
  await pressBack(page);
  await expect(byId('toPaymentMode_NET_BANKING')).toBeVisible();
  await expect(byId('viwPaymentError')).toBeHidden();

  const chooseInstalments = async () => {
    await step.choose('toPaymentMode_EMI');
    await step.pick('BANYAN');
    await step.pick('BANYAN-6');
    await expect(step.text(/To be paid in 6 installments/)).toBeVisible();
  };
  await chooseInstalments();
  await step.choose('toSavedCard_9002');
  await expect(step.text(/To be paid in 6 installments/)).toBeHidden();
  await chooseInstalments();
  await step.typeCard(testCards.approved);
  const { cart } = await step.pay();
  expect(cart.payment).toMatchObject({ mode: 'EMI', plan: { installmentPlanId: 'BANYAN-6' } });
});

test('a wallet is kept after a no, and then pays', async ({ page, sandbox, byId }) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true, country: 'in' });
  await step.choose('toPaymentMode_WALLET');
  await step.pick('mobikwik');
  await step.placeOrder.click();
  await step.answerBank('decline');
  await expect(byId('viwPaymentError')).toBeVisible();
  const order = await step.payAtBank();
  expect(order.provider).toBe('mobikwik');
});

test('a new debit card pays', async ({ page, sandbox, byId }) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true, country: 'in' });
  await byId('btnAddNewCard').click();
  await step.text('Debit Card').click();
  await step.addCard('4000000000000036');
  const { cart } = await step.pay();
  expect(cart.payment?.mode).toBe('DEBIT_CARD');
});

test("a guest's new card waits for the pincode of its address; of one that is not known, only that is told", async ({
  page,
  sandbox,
  byId,
}) => {
  const shipping = shippingStep(page, sandbox);
  const step = paymentStep(page, sandbox);
  await startOnShipping(page, sandbox, plainLines(4, 5, 'in'), { country: 'in' });
  await step.text('Home Delivery').click();
  await shipping.fillIndianAddress();
  await shipping.proceed.click();
  await step.placeOrder.waitFor();
  await step.atRest();

  await step.text('Credit Card').click();
  await step.typeCard(testCards.approved);
  await byId('inpFullname').fill('Asha Rao');
  await byId('inpAddressline1').fill('Lotus Court');
  // Instalments have a form of their own, which is not the one that pays.
  await step.choose('toPaymentMode_EMI');
  await step.text('Pay by Card').click();
  await byId('inpCvv').fill('737');
  await byId('inpPostalcode').fill('999999');
  await answerDialog(page, 'OK');
  alertsOf(page).length = 0;
  await step.placeOrder.click();
  await answerDialog(page, 'OK');
  await step.atRest();
  expect(alertsOf(page)).toEqual([expect.stringContaining('pincode')]);

  await sandbox.answer({ path: '/pincode/', delay: 1000 });
  await byId('inpPostalcode').fill('411001');
  await step.pay();
  expect(alertsOf(page)).toHaveLength(1);
});
