import { testCards } from '../../sandbox/payment/testCards';
import { openScreen } from '../support/openScreen';
import { openTab } from '../support/openTab';
import { paymentStep } from '../support/paymentStep';
import { appEvents } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';

const services = [
  ['ae', 'TABBY_INSTALLMENTS'],
  ['sa', 'SADAD'],
  ['kw', 'KNET'],
  ['bh', 'BENEFIT'],
] as const;

for (const [country, mode] of services)
  test(`${mode} is paid on the service's page`, async ({ page, sandbox }) => {
    const step = paymentStep(page, sandbox);
    await step.open({ isCustomer: true, country });
    await step.choose(`toPaymentMode_${mode}`);
    const order = await step.payAtBank();
    expect(order.provider).toBe(mode);
    expect((await appEvents(page)).map(({ payload }) => payload?.eventLabel)).toEqual(
      expect.arrayContaining([`Switch to ${mode}`, 'pay now']),
    );
  });

test('points and credit pay a part, and a card the rest; the open programme card follows', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true });
  const before = await step.amount();
  await openScreen(page, 'MyAccountScreen');
  await screenInFront(page).toBe('MyAccountScreen');
  await openScreen(page, 'loyaltyNew');
  await expect(byId('ttlPoints')).toHaveText('2,450');
  await openTab(page, 'basket');
  await byId('btnChangeAmount').click();
  await byId('txtBurnValue').fill('10');
  const left = 2450 - Number(await byId('txtBurnPointValue').inputValue());
  await byId('btnApply').click();
  await expect.poll(step.amount).toBeCloseTo(before - 10);
  await step.atRest();
  await byId('inpSavedCardCvv').fill('737');
  const { code } = await step.pay();

  const earned = Number((await page.getByText(/also earned/).innerText()).match(/\d+/));
  expect(earned).toBeGreaterThan(0);
  await openScreen(page, 'loyaltyNew');
  await expect(byId('ttlPoints')).toHaveText(left.toLocaleString('en'));
  // Three steps deliver it; the fourth must not pay again.
  for (let steps = 0; steps < 4; steps++) await sandbox.call('POST', `/orders/${code}/advance`, {});
  expect(await sandbox.call('PATCH', '/loyalty', {})).toMatchObject({ pointsAvailable: left + earned });
});

test('an order that waits for its bank is called received, and only leads out', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await step.open({ isCustomer: true });
  await byId('btnAddNewCard').click();
  await step.addCard(testCards.pending);
  await sandbox.forgetRequests();
  await step.placeOrder.click();
  await expect(byId('viwPaymentError')).toContainText('Order received');
  await expect(byId('btnContinueShopping')).toBeVisible();
  // By the press. Once more would take chosen instalments out of the order.
  expect(await sandbox.requests('changePayMode')).toHaveLength(1);
  await byId('btnContinueShopping').click();
  await screenInFront(page).toBe('BasketScreen');
  expect(await step.orders()).toHaveLength(1);
});

test("experiments word the button and ask a guest's consent, which the order carries", async ({
  page,
  sandbox,
}) => {
  await sandbox.call('PATCH', '/experiments', {
    CTA_Button_COD: 'variant',
    Email_consent_from_User: 'variant',
  });
  const step = paymentStep(page, sandbox);
  await step.open();
  await step.choose('toPaymentMode_COD_PAYMENT_MODE');
  await expect(step.placeOrder).toContainText('Order and pay on delivery');
  await step.choose('toSubscribeNewsLetter', false);
  expect(await step.pay()).toMatchObject({ wantsNewsletter: false });
});
