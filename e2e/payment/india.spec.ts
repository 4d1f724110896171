import { testCards } from '../../sandbox/payment/testCards';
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
  await expect(step.text('Choose your bank')).toBeVisible();
  await step.pick('MONSOON');
  await step.placeOrder.click();
  await expect(step.bankPage.getByText('Monsoon Bank')).toBeVisible();
  await pressBack(page);
  await expect(byId('toPaymentMode_NET_BANKING')).toBeVisible();
  await expect(byId('viwPaymentError')).toBeHidden();

  await step.choose('toPaymentMode_EMI');
  await step.pick('LOTUS');
  await step.pick('LOTUS-6');
  await expect(step.text(/To be paid in 6 installments/)).toBeVisible();
  await step.typeCard(testCards.approved);
  const { cart } = await step.expectOrder(() => step.placeOrder.click());
  expect(cart.payment).toMatchObject({ mode: 'EMI', plan: { installmentPlanId: 'LOTUS-6' } });
});

test('a wallet is kept after a no, and then pays', async ({ page, sandbox, byId }) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true, country: 'in' });
  await step.choose('toPaymentMode_WALLET');
  await step.pick('mobikwik');
  await step.placeOrder.click();
  await step.answerBank('decline');
  await expect(byId('viwPaymentError')).toBeVisible();
  const order = await step.expectOrder(async () => {
    await step.placeOrder.click();
    await step.answerBank('approve');
  });
  expect(order.provider).toBe('mobikwik');
});

test('a new debit card pays', async ({ page, sandbox, byId }) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true, country: 'in' });
  await byId('btnAddNewCard').click();
  await step.text('Debit Card').click();
  await step.typeCard('4000000000000036');
  await byId('btnIsSubmitButton').click();
  await expect(page.getByRole('radio', { checked: true }).filter({ hasText: '0036' })).toBeVisible();
  await step.atRest();
  await byId('inpSavedCardCvv').fill('737');
  const { cart } = await step.expectOrder(() => step.placeOrder.click());
  expect(cart.payment?.mode).toBe('DEBIT_CARD');
});
