import type { Page } from '@playwright/test';
import { findProduct } from '../../sandbox/catalogue/findProduct';
import { shopper } from '../../sandbox/customers';
import { oneTimeCodes } from '../../sandbox/oneTimeCodes';
import { openTab } from '../support/openTab';
import { type HeldOrder, paymentStep } from '../support/paymentStep';
import { pressBack, settlePhone } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { signIn } from '../support/signIn';
import { heldLines } from '../support/startOnBasket';
import { vendorCalls } from '../support/vendorCalls';

const backpack = { en: 'Water-Repellent Everyday Backpack', ar: 'حقيبة ظهر يومية بخامة طاردة للماء' };
const oneBackpack = [{ name: backpack, quantity: 1 }];

const goodsIn = (lines: HeldOrder['cart']['lines'] = []) =>
  lines.map(({ code, quantity }) => ({ name: findProduct('ae', code).product.name, quantity }));

async function fromHomeToBasket(page: Page, name: string): Promise<void> {
  await page.getByText(name).filter({ visible: true }).first().click();
  await page.getByTestId('btnAddToBasketButton').filter({ visible: true }).last().click();
  await page.getByTestId('btnCheckoutNow').click();
}

test('a shopper finds a product on Home, signs in, pays by card, and has an empty basket that works', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await settlePhone(page, sandbox.origin);
  await page.goto('/');
  await fromHomeToBasket(page, backpack.en);
  await byId('btnProceedToCheckoutButton').click();
  await signIn(byId);
  await step.text('Home Delivery').click();
  await byId('btnIsSubmitButton').click();
  await step.choose('toMyCredit', false);
  await step.choose('toSavedCard_9002');
  await byId('inpSavedCardCvv').fill('737');

  const order = await step.pay();
  expect(order).toMatchObject({ email: shopper.email, card: { lastDigits: '4444' } });
  expect(goodsIn(order.cart.lines)).toEqual(oneBackpack);
  await expect(byId('txtOrderNumber')).toHaveText(order.code);
  await expect(step.text('Thank you, Layla Haddad!')).toBeVisible();
  await expect
    .poll(() => vendorCalls(page, 'appEvents', 'logPurchase'))
    .toEqual([[order.charged, 'AED', expect.anything()]]);
  const marketed = (await vendorCalls(page, 'marketing', 'track')).map(([name]) => name);
  expect(marketed.filter((name) => name !== 'EVENT_BASKET_VIEW')).toEqual([
    'App_open',
    ...['CONTENT_VIEW', 'ADD_TO_CART', 'LOGIN', 'SHIPPING', 'BILLING', 'PAYMENT_STATUS', 'PURCHASE'].map(
      (name) => `EVENT_${name}`,
    ),
  ]);
  expect(JSON.stringify(await vendorCalls(page, 'tagManager', 'pushEvent'))).not.toMatch(/undefined|NaN/);

  await byId('btnNpsClose').click();
  await pressBack(page);
  await screenInFront(page).toBe('HomeScreen');
  const tabs = page.getByRole('tablist').last();
  await expect(tabs).toBeVisible();
  await expect(tabs.getByTestId('txtBadge')).toBeHidden();
  await openTab(page, 'basket');
  await expect(byId('txtEmptyBasket')).toBeVisible();
  await openTab(page, 'home');
  await fromHomeToBasket(page, backpack.en);
  await expect(byId('txtProductName')).toHaveText(backpack.en);
  expect(goodsIn(await heldLines(sandbox))).toEqual(oneBackpack);
  expect(await sandbox.call('GET', '/carts')).toHaveLength(1);
});

test('in Arabic, on an iPhone, a guest finds a product on Home, pays cash and confirms with the code', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = paymentStep(page, sandbox);
  await settlePhone(page, sandbox.origin, { language: 'ar' });
  await page.goto('/?platform=ios');
  await fromHomeToBasket(page, backpack.ar);
  await byId('btnProceedToCheckoutButton').click();
  await byId('btnCheckoutAsGuest').click();
  await step.text('التوصيل إلى المنزل').click();
  await byId('inpFullname').fill('عمر ناصر');
  await byId('inpEmail').fill('omar@example.com');
  await byId('inpCellphone').fill('509712345');
  await byId('inpAddressline1').fill('بيت الخور');
  await byId('inpAddressline2').fill('الطابق 3');
  for (const words of ['الإمارة', 'دبي', 'ديرة']) await step.text(words).click();
  await byId('btnIsSubmitButton').click();
  await step.choose('toPaymentMode_COD_PAYMENT_MODE');

  const order = await step.pay();
  expect(order).toMatchObject({ mobileNumber: '+971509712345', awaitsCode: true });
  expect(goodsIn(order.cart.lines)).toEqual(oneBackpack);
  await expect(byId('txtOrderNumber')).toHaveText(order.code);
  const reported = JSON.stringify(await vendorCalls(page, 'tagManager', 'pushEvent'));
  expect(reported).toContain('checkout_as_a_guest');
  expect(reported).not.toContain(order.cart.guid);

  await byId('btnNpsClose').click();
  await byId('inpOne').fill(oneTimeCodes.right);
  await step.text('تحقّق').click();
  await expect(step.text('تم تأكيد طلبك')).toBeVisible();
  expect(await step.orders()).toMatchObject([{ code: order.code, awaitsCode: false }]);

  await step.text('إغلاق').click();
  await openTab(page, 'basket');
  await expect(byId('txtEmptyBasket')).toBeVisible();
  expect(await sandbox.call('GET', '/carts')).toMatchObject([{ lines: [] }]);
});
