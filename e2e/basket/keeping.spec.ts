import type { Page } from '@playwright/test';
import { shopper } from '../../sandbox/customers';
import { expectAlert } from '../support/alerts';
import { openScreen } from '../support/openScreen';
import { openShop } from '../support/openShop';
import { openTab } from '../support/openTab';
import { paymentStep } from '../support/paymentStep';
import { plainLines } from '../support/plainLines';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { signIn } from '../support/signIn';
import { heldLines, startOnBasket } from '../support/startOnBasket';

const lines = plainLines(2);
/** Where less than everything is asked for, the backend may leave out the lines. */
const shorten = (page: Page) =>
  page.route(/\/carts.*fields=BASIC/, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), entries: undefined } });
  });
const merge = { method: 'POST', path: '/carts$' };

for (const isCustomer of [false, true])
  test(`a ${isCustomer ? 'customer' : 'guest'} finds the basket after a restart, also one on a bad line`, async ({
    page,
    sandbox,
    byId,
  }) => {
    await shorten(page);
    await startOnBasket(page, sandbox, lines, { isCustomer });
    await page.goto('/');
    await expect(byId('txtBadge')).toHaveText('2');

    await sandbox.answer({ path: '/carts', status: 500 });
    await page.goto('/');
    await openTab(page, 'basket');
    const retry = page.getByText(/^(retry|try again)/i);
    await retry.waitFor();
    await sandbox.answerAsUsual();
    const basket = page.getByText('Basket (2 items)');
    // A call that was still on its way may bring the basket before the button does.
    await retry.or(basket).first().click();
    await expect(basket).toBeVisible();
    await expect(page.getByTestId('txtProductName')).toHaveCount(2);
  });

test('checkout after a sign-in waits for a slow merge', async ({ page, sandbox, byId }) => {
  await startOnBasket(page, sandbox, lines);
  await sandbox.answer({ ...merge, delay: 2000 });
  await byId('btnProceedToCheckoutButton').click();
  await signIn(byId);
  await screenInFront(page).toMatch(/Shipping/);
  expect(await heldLines(sandbox)).toEqual(lines);
});

test("checkout does not begin without the guest's goods, which the next visit brings", async ({
  page,
  sandbox,
  byId,
}) => {
  await startOnBasket(page, sandbox, lines);
  await sandbox.call('POST', '/carts/fill', { customer: shopper.email, lines: lines.slice(0, 1) });
  await sandbox.answer({ ...merge, status: 500 });
  await byId('btnProceedToCheckoutButton').click();
  await signIn(byId);
  await expectAlert(page, /something went wrong/i);
  // Checkout has tried the merge once more.
  await screenInFront(page).toBe('BasketScreen');
  await paymentStep(page, sandbox).atRest();
  expect(await sandbox.requests('shippingDetails')).toEqual([]);

  await sandbox.answerAsUsual();
  await openTab(page, 'home');
  await openTab(page, 'basket');
  await expect(page.getByText('Basket (3 items)')).toBeVisible();
});

for (const isLate of [false, true])
  test(`who signs in at checkout sees what had lain in the account before going on${isLate ? ', also where it comes at the second press' : ''}`, async ({
    page,
    sandbox,
    byId,
  }) => {
    await startOnBasket(page, sandbox, lines);
    await sandbox.call('POST', '/carts/fill', { customer: shopper.email, lines: lines.slice(0, 1) });
    if (isLate) await sandbox.answer({ ...merge, status: 500 });
    await byId('btnProceedToCheckoutButton').click();
    await signIn(byId);
    if (isLate) {
      await expectAlert(page, /something went wrong/i);
      await paymentStep(page, sandbox).atRest();
      await sandbox.answerAsUsual();
      await byId('btnProceedToCheckoutButton').click();
    }
    await expectAlert(page, 'Your account already had products in its basket');
    await expect(page.getByText('Basket (3 items)')).toBeVisible();
    await screenInFront(page).toBe('BasketScreen');
    await byId('btnProceedToCheckoutButton').click();
    await screenInFront(page).toMatch(/Shipping/);
  });

for (const [who, chosen, isStopped] of [
  ['with an empty basket goes straight on with what lies in the account', [], false],
  ['with a basket of which only the count is known sees first what lay in the account', [lines[0]], true],
] as const)
  test(`a guest who follows a link to checkout ${who}`, async ({ page, sandbox, byId }) => {
    await shorten(page);
    await Promise.all([page.waitForResponse(/\/carts\//), openShop(page, sandbox.origin)]);
    if (chosen.length > 0) await sandbox.call('POST', '/carts/fill', { lines: chosen });
    await Promise.all([page.waitForResponse(/\/carts\//), page.goto('/')]);
    await sandbox.call('POST', '/carts/fill', { customer: shopper.email, lines: [lines[1]] });
    await openScreen(page, 'BasketScreen', { from: 'deepLink' });
    await signIn(byId);
    if (isStopped) await expectAlert(page, 'Your account already had products in its basket');
    else await screenInFront(page).toMatch(/Shipping/);
  });

test('checkout does not begin when the removal that still waited empties the basket', async ({
  page,
  sandbox,
  byId,
}) => {
  await sandbox.changeConfiguration({ removeUndoTimer: 600_000 });
  await startOnBasket(page, sandbox, lines.slice(0, 1), { isCustomer: true });
  await byId('btnRemoveButton').click();
  await byId('btnProceedToCheckoutButton').click();
  await expect(byId('txtEmptyBasket')).toBeVisible();
  await byId('btnStartShoppingButton').click();
  await screenInFront(page).toBe('HomeScreen');
  expect(await sandbox.requests('shippingDetails')).toEqual([]);
});
