import { paymentStep } from '../support/paymentStep';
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
  expect(await step.amount()).toBeCloseTo(goods + 15);

  await sandbox.answer({ path: 'placeorder', delay: 600 });
  const order = await step.expectOrder(() =>
    step.placeOrder.evaluate(async (button: HTMLElement) => {
      for (let press = 0; press < 5; press++) {
        button.click();
        await new Promise((next) => setTimeout(next, 150));
      }
    }),
  );
  expect(order).toMatchObject({ awaitsCode: true, email: 'omar@example.com' });
  await expect(byId('txtOrderNumber')).toContainText(order.code);
  expect((await sandbox.requests('placeorder')).map(({ body }) => body)).toMatchObject([
    { cartId: order.cart.guid, notifDeviceId: '' },
  ]);
});

test('in Arabic, a saved card pays in instalments; the bank is asked again after a no', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true, language: 'ar' });
  const withCredit = await step.amount();
  await step.choose('toMyCredit', false);
  await expect.poll(step.amount).toBeCloseTo(withCredit + 200);
  await step.atRest();
  await step.choose('toSavedCard_9001');
  expect(await step.amount()).toBeLessThan(withCredit + 200);
  await step.choose('toInstallmentPlan_DUNES-6');
  await byId('inpSavedCardCvv').fill('737');

  await step.placeOrder.click();
  await step.answerBank('decline');
  await expect(byId('viwPaymentError')).toBeVisible();
  expect(await step.orders()).toEqual([]);

  const order = await step.expectOrder(async () => {
    await step.placeOrder.click();
    await step.answerBank('approve');
  });
  expect(order.cart.payment).toMatchObject({ cardId: '9001', plan: { bankIdentifier: 'DUNES', tenure: 6 } });
});
