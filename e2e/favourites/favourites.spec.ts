import type { Page } from '@playwright/test';
import { catalogueOf } from '../../sandbox/catalogue/catalogueOf';
import { examplesOf } from '../../sandbox/catalogue/examplesOf';
import { findProduct } from '../../sandbox/catalogue/findProduct';
import { specialCode } from '../../sandbox/catalogue/specialProducts';
import { shopper } from '../../sandbox/customers';
import { expectAlert } from '../support/alerts';
import { dirhams } from '../support/dirhams';
import { holdCalls } from '../support/holdCalls';
import { openTab } from '../support/openTab';
import { settlePhone } from '../support/phone';
import { nameOf } from '../support/productPage';
import { expect, test } from '../support/shop';
import { shownText } from '../support/shown';
import { signIn } from '../support/signIn';
import { heldLines, startOnBasket } from '../support/startOnBasket';
import { favouriteRows as rows, startOnFavourites } from '../support/startOnFavourites';

const [plain, soldOut, bySize] = (['plain', 'soldOut', 'pricedBySize'] as const).map((role) =>
  specialCode('orvella', role),
);
const many = (count: number) => examplesOf('list', shopper.email, 'orvellaae', count);
const rowOf = (page: Page, code: string) => rows(page).filter({ hasText: nameOf(code) });
const moveLink = (page: Page, code: string) => rowOf(page, code).getByTestId('btnAddToBasket');

test('a guest who signs in here sees the favourites, however late their codes come, and after a failure', async ({
  page,
  sandbox,
  byId,
}) => {
  await settlePhone(page, sandbox.origin);
  await page.goto('/');
  await openTab(page, 'favourites');
  await sandbox.answer({ path: 'getProductCodes', delay: 1500 });
  const search = /\/indexes\//;
  await page.route(search, (route) => route.fulfill({ status: 400, json: { message: 'Refused' } }));
  await byId('btnSignIn').click();
  await signIn(byId);
  const retry = shownText(page, /^Retry$/);
  await retry.waitFor();
  await page.unroute(search);
  await retry.click();
  await expect(rows(page)).toHaveCount(5);
});

test('a favourite moves into the basket in the chosen size, at that size’s price', async ({
  page,
  sandbox,
}) => {
  const [{ code: sized, sizes }] = catalogueOf({ concept: 'orvella', country: 'ae' })
    .flatMap(({ colors }) => colors)
    .filter((colour) => colour.stock > 0 && colour.sizes.some(({ stock }) => stock === 0));
  const [gone] = sizes.filter(({ stock }) => stock === 0);
  await startOnFavourites(page, sandbox, [bySize, sized, soldOut]);
  await expect(rowOf(page, soldOut)).toContainText('Out of stock');
  await expect(moveLink(page, soldOut)).toHaveCount(0);
  await rowOf(page, sized).getByRole('combobox').selectOption(gone.code);
  await expect(moveLink(page, sized)).toHaveCount(0);

  await moveLink(page, bySize).click();
  await expect(rowOf(page, bySize).getByTestId('txtSuccessMessage')).toBeVisible();
  const size = findProduct('ae', bySize).variant.sizes[1];
  await sandbox.answer({ path: 'pricePromotionData', status: 500, times: 1 });
  await rowOf(page, bySize).getByRole('combobox').selectOption(size.code);
  await expectAlert(page, 'Something went wrong');
  await expect(rowOf(page, bySize).getByRole('combobox')).not.toHaveValue(size.code);
  await rowOf(page, bySize).getByRole('combobox').selectOption(size.code);
  await expect(rowOf(page, bySize).getByTestId('txtPrice')).toHaveText(dirhams(size.price));
  await moveLink(page, bySize).click();
  await expect(rows(page)).toHaveCount(2);
  expect(await heldLines(sandbox)).toEqual([{ code: size.code, quantity: 1 }]);
});

test('what could not be moved or removed stays, and no spinner does', async ({ page, sandbox, byId }) => {
  await startOnFavourites(page, sandbox, [plain]);
  await sandbox.answer({ path: '/entries|removeProduct', status: 500, times: 2 });
  await moveLink(page, plain).click();
  await expectAlert(page, 'couldn’t add');
  expect(await sandbox.requests('removeProduct')).toEqual([]);
  await byId('btnRemove').click();
  await expectAlert(page, 'Something went wrong');
  await byId('btnRemove').click();
  await expect(byId('bStartShopping')).toBeVisible();
});

test('a long list comes as it is scrolled, past discontinued ones, and is emptied at its end', async ({
  page,
  sandbox,
  byId,
}) => {
  const codes = many(25);
  const discontinued = codes.slice(0, 10).map((code) => `9${code}`);
  await startOnFavourites(page, sandbox, [...discontinued, ...codes]);
  await expect(rows(page)).toHaveCount(10);
  // A removal must not shift the eleventh into the chunk that has come already.
  await rows(page).first().getByTestId('btnRemove').click();
  await expect(rows(page).first()).toContainText(nameOf(codes[1]));
  await expect(async () => {
    await rows(page).last().scrollIntoViewIfNeeded();
    await expect(rows(page)).toHaveCount(24, { timeout: 500 });
  }).toPass();
  await byId('btnAddAddress').click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(byId('bStartShopping')).toBeVisible();
});

test('the basket offers those in stock under a tab, five at a time, and skips none after a failure', async ({
  page,
  sandbox,
  byId,
}) => {
  await sandbox.call('PUT', '/wishlist', { codes: [plain, soldOut, ...many(6)] });
  const held = { code: specialCode('orvella', 'video'), quantity: 1 };
  await startOnBasket(page, sandbox, [held], { isCustomer: true });
  await page.getByText(/^saved favourites$/i).click();
  const offered = page.getByTestId('btnAddToBasket');
  await expect(offered).toHaveCount(4);

  await page.route(/\/indexes\//, (route) => route.fulfill({ status: 400, json: { message: 'Refused' } }), {
    times: 1,
  });
  const refused = page.waitForResponse(/\/indexes\//);
  await byId('btnLoadMoreProducts').click();
  await (await refused).finished();
  await byId('btnLoadMoreProducts').click({ delay: 150 });
  await expect(offered).toHaveCount(7);
  await expect(page.getByTestId('btnLoadMoreProducts')).toHaveCount(0);

  const removal = await holdCalls(page, /removeProduct/);
  await offered.first().click();
  await expect(page.getByText(`${nameOf(plain)} has moved to your basket`)).toBeVisible();
  await removal.letThrough();
  await expect(page.getByText('has moved to your basket')).toHaveCount(0);
  await expect(offered).toHaveCount(6);
  expect(await heldLines(sandbox)).toEqual([held, { code: plain, quantity: 1 }]);
});
