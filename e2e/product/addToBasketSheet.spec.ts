import type { Page } from '@playwright/test';
import { findProduct } from '../../sandbox/catalogue/findProduct';
import { type Role, specialCode } from '../../sandbox/catalogue/specialProducts';
import { additions } from '../support/additions';
import { expectAlert } from '../support/alerts';
import { dirhams } from '../support/dirhams';
import { glimpse } from '../support/glimpse';
import { holdCalls } from '../support/holdCalls';
import { openListing } from '../support/listing';
import { openShop } from '../support/openShop';
import { openTab } from '../support/openTab';
import { pressBack } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { overlay } from '../support/shown';

const codeOf = (role: Role) => specialCode('orvella', role);
const sheet = (page: Page) => page.getByRole('dialog');
const addInSheet = (page: Page) => sheet(page).getByTestId('btnAddToBasketButton').click();
const pressTile = (page: Page) =>
  page.getByTestId('lstProducts').getByTestId('btnAddToBasketButton').first().click();

async function startOnTile(page: Page, origin: string, role: Role) {
  await openShop(page, origin);
  await openListing(page, { query: codeOf(role) });
}

test('the sheet asks for the size, comes back after the guide, tells a refusal and adds what was chosen', async ({
  page,
  sandbox,
}) => {
  const { colors } = findProduct('ae', codeOf('colorsAndSizes')).product;
  const [first, size] = colors[2].sizes;
  await startOnTile(page, sandbox.origin, 'colorsAndSizes');
  await pressTile(page);
  await addInSheet(page);
  await expect(sheet(page).getByRole('alert')).toHaveText('Please select a size');

  await sheet(page).getByRole('radio', { name: colors[2].color.name.en }).click();
  await expect(overlay(page)).toHaveCount(0);
  await sheet(page).getByTestId(`btnSizeVariant_${first.size}`).click();
  await expect(sheet(page).getByTestId('txtSelectedSize')).toHaveText(first.size);
  await sheet(page).getByTestId('txtCheckSize').click();
  await expect(page.frameLocator('iframe >> visible=true').last().getByRole('table').first()).toBeVisible();
  await expect(sheet(page)).toHaveCount(0);
  await pressBack(page);
  await expect(sheet(page).getByTestId('txtSelectedSize')).toHaveText(first.size);

  await sheet(page).getByTestId(`btnSizeVariant_${size.size}`).click();
  await expect(sheet(page).getByTestId('txtSelectedSize')).toHaveText(size.size);
  await sandbox.answer({
    path: '/entries',
    status: 400,
    body: { errors: [{ type: 'InsufficientStockError' }] },
    times: 1,
  });
  await addInSheet(page);
  await expect(sheet(page).getByRole('alert')).toContainText(/stock/i);
  await addInSheet(page);
  await expectAlert(page, 'Added to your basket');
  expect(await additions(sandbox)).toMatchObject([{ code: size.code }, { code: size.code, qty: '1' }]);
});

test('what leaves no choice is added at once, though the shopper goes elsewhere; one that failed to load can be tried again', async ({
  page,
  sandbox,
}) => {
  const code = codeOf('plain');
  await startOnTile(page, sandbox.origin, 'plain');
  await sandbox.answer({ path: `v2/.*/products/${code}\\?`, status: 500, times: 1 });
  await pressTile(page);
  await expectAlert(page, /\w/);
  await expect(overlay(page)).toHaveCount(0);

  const slow = await holdCalls(page, new RegExp(`products/${code}\\?`));
  await pressTile(page);
  await slow.asked;
  await openTab(page, 'account');
  await screenInFront(page).toMatch(/Account/);
  await slow.letThrough();
  await expectAlert(page, 'Added to your basket');
  expect(await additions(sandbox)).toMatchObject([{ code, qty: '1' }]);
});

test('the sheet tells the price of the chosen size', async ({ page, sandbox }) => {
  const [, dearer] = findProduct('ae', codeOf('pricedBySize')).product.colors[0].sizes;
  await startOnTile(page, sandbox.origin, 'pricedBySize');
  await pressTile(page);
  await sheet(page).getByTestId(`btnSizeVariant_${dearer.size}`).click();
  await expect(sheet(page).getByTestId('txtPrice')).toHaveText(dirhams(dearer.price ?? 0));
});

test('what is only sold piece by piece opens its page in place of the sheet', async ({ page, sandbox }) => {
  await startOnTile(page, sandbox.origin, 'composite');
  await pressTile(page);
  await screenInFront(page).toBe('HomeProductDetails');
  await expect(overlay(page)).toHaveCount(0);
  expect(await additions(sandbox)).toEqual([]);
});

test('a grouped size opens the sheet anew for that product', async ({ page, sandbox }) => {
  await startOnTile(page, sandbox.origin, 'groupedSizes');
  await pressTile(page);
  await sheet(page).getByText('Small', { exact: true }).click();
  await page.getByRole('radio', { name: 'Large' }).click();
  await expect(sheet(page).getByRole('button', { name: 'Large' })).toBeVisible();
  await addInSheet(page);
  await expect.poll(() => additions(sandbox)).toMatchObject([{ code: codeOf('groupedLarge') }]);
});

test('what only the warehouse knows of is sold from a tile: the sheet waits for its word, and stays for another colour’s', async ({
  page,
  sandbox,
}) => {
  const [, { color, sizes }] = findProduct('ae', codeOf('liveSizes')).product.colors;
  await startOnTile(page, sandbox.origin, 'liveSizes');
  const first = await holdCalls(page, /\/stock\//);
  await pressTile(page);
  await first.asked;
  await expect(overlay(page)).toHaveCount(1);
  await expect(sheet(page)).toHaveCount(0);
  await first.letThrough();

  const second = await holdCalls(page, /\/stock\//);
  await sheet(page).getByRole('radio', { name: color.name.en }).click();
  await second.asked;
  await expect(sheet(page).getByRole('radio', { name: color.name.en })).toBeChecked();
  await expect(overlay(page)).toHaveCount(1);
  await second.letThrough();
  await expect(overlay(page)).toHaveCount(0);
  await sheet(page).getByTestId(`btnSizeVariant_${sizes[0].size}`).click();
  await addInSheet(page);
  await expect.poll(() => additions(sandbox)).toMatchObject([{ code: sizes[0].code }]);
});

test('for what was sold meanwhile the sheet takes an address, and confirms it for a moment', async ({
  page,
  sandbox,
  byId,
}) => {
  const code = codeOf('plain');
  await startOnTile(page, sandbox.origin, 'plain');
  await sandbox.call('POST', '/stock', { code });
  const address = sheet(page).getByPlaceholder('Enter your email address');
  const slow = await holdCalls(page, /outofstockNotifyEmail/);
  await pressTile(page);
  await address.fill('sam@example.com');
  await byId('btnIsSubmitButton').click();
  await slow.asked;
  await sheet(page).getByRole('button', { name: 'Close' }).first().click();
  await expect(sheet(page)).toHaveCount(0);

  // The late word leaves the next sheet as it is.
  await pressTile(page);
  await address.waitFor();
  await slow.letThrough();
  await address.fill('sam@example.com');
  await Promise.all([glimpse(page, 'sam@example.com'), byId('btnIsSubmitButton').click()]);
  await expect(sheet(page)).toHaveCount(0);
});
