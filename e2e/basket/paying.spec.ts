import { plainGoods } from '../../sandbox/cart/plainGoods';
import { expectAlert } from '../support/alerts';
import { holdCalls } from '../support/holdCalls';
import { openScreen } from '../support/openScreen';
import { openTab } from '../support/openTab';
import { appEvents } from '../support/phone';
import { plainLines } from '../support/plainLines';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { signIn } from '../support/signIn';
import { heldLines, startOnBasket } from '../support/startOnBasket';

const lines = plainLines(2);
const customer = { isCustomer: true };

test('a promo code is asked for, refused, applied and removed', async ({ page, sandbox, byId }) => {
  await startOnBasket(page, sandbox, lines);
  const total = await byId('txtTotal').innerText();
  const field = byId('viwPromoForm').locator('input');
  await byId('btnApply').click();
  await byId('btnIsSubmitButton').click();
  await expect(page.getByText('Enter your promo code')).toBeVisible();

  await field.fill('../?#%');
  await byId('btnIsSubmitButton').click();
  await byId('txtRetry').click();
  await expect(field).toHaveValue('');

  await field.fill('24/7');
  await field.press('Enter');
  await expect(byId('txtCode')).toHaveText('24/7');
  await expect(byId('txtGotPromoCode')).toHaveText('Got another Promo/Voucher code?');
  await expect(byId('txtTotal')).not.toHaveText(total);

  await byId('btnApply').click();
  await field.fill('LASTYEAR');
  const refusal = await holdCalls(page, /vouchers/);
  await field.press('Enter');
  await refusal.asked;

  // The next visit is reported with what the basket costs now.
  const told = async () => (await appEvents(page)).filter(({ type }) => type === 'basket-Viewed');
  const visits = (await told()).length;
  await openTab(page, 'home');
  await refusal.letThrough();
  await openTab(page, 'basket');
  await expect.poll(async () => (await told()).length).toBe(visits + 1);
  const value = Number((await byId('txtTotal').innerText()).replace(/[^\d.]/g, ''));
  expect((await told()).at(-1)).toMatchObject({ payload: { cart: { totalPrice: { value } } } });

  // A refusal is told once, also when it came while the shopper was elsewhere.
  await expect(byId('txtErrorMsg')).toBeVisible();
  await openTab(page, 'home');
  await openTab(page, 'basket');
  await expect(byId('txtErrorMsg')).toBeHidden();
  await byId('btnRemove').click();
  await expect(byId('txtTotal')).toHaveText(total);
});

test('points are spent and taken back, a refusal is told, and the sheet follows the basket', async ({
  page,
  sandbox,
  byId,
}) => {
  await startOnBasket(page, sandbox, lines.slice(0, 1), customer);
  await byId('btnChangeAmount').click();
  const most = await byId('txtBurnPointValue').inputValue();
  await byId('txtBurnPointValue').fill('999999');
  await expect(byId('txtErrorMsg')).toBeVisible();
  await byId('txtBurnPointValue').fill('5');
  await byId('btnApply').click();
  await expectAlert(page, /^Please use at least \d+ Veloras$/);
  await expect(byId('toCheckbox')).not.toBeChecked();

  await byId('picker').selectOption('2');
  await expect(byId('txtYouWillUsing')).not.toContainText(most);
  await byId('btnChangeAmount').click();
  expect(Number(await byId('txtBurnPointValue').inputValue())).toBeGreaterThan(Number(most));
  await byId('txtBurnValue').fill('10');
  await byId('btnApply').click();
  await expect(byId('txtDiscountValue')).toHaveText('-AED 10');
  await expect(byId('toCheckbox')).toBeChecked();
  await byId('toCheckbox').click();
  await expect(byId('toCheckbox')).not.toBeChecked();
});

test('a guest signs in on the way to shipping, which gets the merged basket', async ({
  page,
  sandbox,
  byId,
}) => {
  await startOnBasket(page, sandbox, lines);
  await byId('btnProceedToCheckoutButton').click();
  await signIn(byId);
  await screenInFront(page).toMatch(/Shipping/);
  expect(await heldLines(sandbox)).toEqual(lines);
  expect(await sandbox.requests('shippingDetails')).toHaveLength(1);
});

test('who signs in at checkout and looks at another tab meanwhile is left there', async ({
  page,
  sandbox,
  byId,
}) => {
  await startOnBasket(page, sandbox, lines);
  const details = await holdCalls(page, /shippingDetails/);
  await byId('btnProceedToCheckoutButton').click();
  await signIn(byId);
  await details.asked;
  await openTab(page, 'home');
  await details.letThrough();
  await screenInFront(page).toBe('HomeScreen');
  await openTab(page, 'basket');
  await screenInFront(page).toBe('BasketScreen');
});

test('a product that has sold out stops checkout and is marked', async ({ page, sandbox, byId }) => {
  await startOnBasket(page, sandbox, lines, customer);
  await sandbox.call('POST', '/stock', { code: lines[0].code, level: 0 });
  await byId('btnProceedToCheckoutButton').click();
  await expect(page.getByTestId('dpnQuantity')).toHaveCount(1);
  await expect(page.getByTestId('toProductDetail').first()).toBeDisabled();
  await screenInFront(page).toBe('BasketScreen');
});

test('checkout that is refused for want of pieces leaves no more of them on offer', async ({
  page,
  sandbox,
  byId,
}) => {
  const [{ code }] = lines;
  await startOnBasket(page, sandbox, [{ code, quantity: 4 }], customer);
  const more = byId('dpnQuantity').getByText('5', { exact: true });
  await expect(more).toHaveCount(1);
  await sandbox.call('POST', '/stock', { code, level: 1 });
  await byId('btnProceedToCheckoutButton').click();
  await expect(more).toHaveCount(0);
});

test('a link to checkout leads on only for the basket that it names', async ({ page, sandbox, byId }) => {
  await startOnBasket(page, sandbox, lines, customer);
  await openScreen(page, 'BasketScreen', { from: 'deepLink', cartId: 'another' });
  await expect(byId('btnProceedToCheckoutButton')).toBeEnabled();
  expect(await sandbox.requests('shippingDetails')).toEqual([]);
  const [{ code }] = (await sandbox.call<{ code: string }[]>('GET', '/carts')).slice(-1);
  await openScreen(page, 'BasketScreen', { from: 'deepLink', cartId: code });
  await screenInFront(page).toMatch(/Shipping/);
});

test('a recommended product with sizes opens the sheet over the basket', async ({ page, sandbox, byId }) => {
  // A size's code is longer than a colour's; what is recommended comes from the same department.
  const [code] = plainGoods('orvellaae', 40).sort((a, b) => b.length - a.length);
  await startOnBasket(page, sandbox, [{ code, quantity: 1 }]);
  await byId('slBasketItems')
    .getByText(/^add to basket$/i)
    .first()
    .click();
  await expect(page.getByRole('dialog')).toBeVisible();
});
