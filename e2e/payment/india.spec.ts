import { testCards } from '../../sandbox/payment/testCards';
import { expectAlert } from '../support/alerts';
import { paymentStep } from '../support/paymentStep';
import { pressBack } from '../support/phone';
import { expect, test } from '../support/shop';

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

  await step.choose('toPaymentMode_EMI');
  await step.pick('BANYAN');
  await step.pick('BANYAN-6');
  await expect(step.text(/To be paid in 6 installments/)).toBeVisible();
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
