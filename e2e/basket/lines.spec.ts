import type { Page } from '@playwright/test';
import { plainGoods } from '../../sandbox/cart/plainGoods';
import { promotions } from '../../sandbox/catalogue/promotionOf';
import { shopper } from '../../sandbox/customers';
import { expectAlert } from '../support/alerts';
import { openTab } from '../support/openTab';
import { plainLines } from '../support/plainLines';
import { expect, test } from '../support/shop';
import { signIn } from '../support/signIn';
import { heldLines, startOnBasket } from '../support/startOnBasket';

const [first, second, third] = plainLines(3);
const names = (page: Page) => page.getByTestId('txtProductName');
const removeLinks = (page: Page) => page.getByRole('button', { name: 'Remove', exact: true });

test('a quantity counts the pieces in all cards of a product and leaves the rail in place; each card is removed by itself', async ({
  page,
  sandbox,
  byId,
}) => {
  const [code] = plainGoods('orvellaae', 1, promotions.pair);
  await startOnBasket(page, sandbox, [{ code, quantity: 3 }]);
  await expect(names(page)).toHaveCount(2); // a pair under the offer, and one left over
  const rail = await byId('fProductCarousel').elementHandle();
  await page.getByTestId('picker').first().selectOption('4');
  await expect(page.getByText('Basket (5 items)')).toBeVisible();
  await expect(byId('txtBadge')).toHaveText('5');
  expect(await rail?.evaluate((element) => element.isConnected)).toBe(true);
  expect(await heldLines(sandbox)).toEqual([{ code, quantity: 5 }]);

  await removeLinks(page).last().click();
  await expect(names(page)).toHaveCount(1);
  expect(await heldLines(sandbox)).toEqual([{ code, quantity: 4 }]);
  await removeLinks(page).click();
  await expect(byId('txtEmptyBasket')).toBeVisible();
  await expect(page.getByTestId('btnProceedToCheckoutButton')).toHaveCount(0);
  await expect(page.getByTestId('txtBadge')).toHaveCount(0);
});

test('an undone removal is never sent; one that still waits is sent before checkout, with what another phone had added, and leaves what was put back', async ({
  page,
  sandbox,
  byId,
}) => {
  await sandbox.changeConfiguration({ removeUndoTimer: 600_000 });
  await startOnBasket(page, sandbox, [first, second, third], { isCustomer: true });
  await removeLinks(page).first().click();
  await page.getByText('Undo', { exact: true }).click();
  await expect(removeLinks(page)).toHaveCount(3);

  await sandbox.call('POST', '/carts/fill', { lines: [second] });
  for (const left of [2, 1]) {
    // The pieces that leave are counted at the press.
    await Promise.all([page.waitForResponse(/\/carts\/\d+\?/), removeLinks(page).nth(1).click()]);
    await expect(removeLinks(page)).toHaveCount(left);
  }
  await sandbox.call('POST', '/carts/fill', { lines: [second] });
  await byId('btnProceedToCheckoutButton').click();
  await expect.poll(() => sandbox.requests('shippingDetails')).toHaveLength(1);
  expect(await heldLines(sandbox)).toEqual([first, second]);
});

test('what fails is told, and leaves the line and no spinner; a failed load can be tried again', async ({
  page,
  sandbox,
  byId,
}) => {
  await startOnBasket(page, sandbox, [first], { isCustomer: true });
  for (const [rule, control, message] of [
    [{ method: 'DELETE', path: '/entries/' }, 'btnRemoveButton', 'Not removed'],
    [{ method: 'POST', path: '[wW]ishlist' }, 'toFavourite', 'Not saved'],
  ] as const) {
    await sandbox.answer({
      ...rule,
      status: 400,
      body: { errors: [{ type: 'RefusalError', message }] },
      times: 1,
    });
    await byId(control).click();
    await expectAlert(page, message);
    await expect(byId('btnProceedToCheckoutButton')).toBeEnabled();
    expect(await heldLines(sandbox)).toEqual([first]);
  }

  await openTab(page, 'home');
  await sandbox.answer({ method: 'GET', path: '/carts/', status: 500, times: 1 });
  await openTab(page, 'basket');
  await expect(names(page)).toHaveCount(0);
  await page.getByText(/^(retry|try again)/i).click();
  await expect(names(page)).toHaveCount(1);
});

test('a guest who saves for later signs in, and the line leaves the merged basket', async ({
  page,
  sandbox,
  byId,
}) => {
  await sandbox.call('POST', '/carts/fill', { customer: shopper.email, lines: [first] });
  await startOnBasket(page, sandbox, [first, second]);
  await page.getByTestId('toFavourite').first().click();
  await signIn(byId);
  await expect(page.getByText('Basket (1 item)')).toBeVisible();
  expect(await heldLines(sandbox)).toEqual([second]);
  const saved = (await sandbox.requests()).filter(
    ({ method, path }) => method === 'POST' && /wishlist/i.test(path),
  );
  expect(saved.map(({ status }) => status)).toEqual([200]);
});
