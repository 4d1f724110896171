import type { Page } from '@playwright/test';
import { findProduct } from '../../sandbox/catalogue/findProduct';
import { specialCode } from '../../sandbox/catalogue/specialProducts';
import { additions } from '../support/additions';
import { answerDialog, expectAlert } from '../support/alerts';
import { dirhams } from '../support/dirhams';
import { holdCalls } from '../support/holdCalls';
import { listingOn, openListing } from '../support/listing';
import { openScreen } from '../support/openScreen';
import { openShop } from '../support/openShop';
import { openTab } from '../support/openTab';
import { appEvents, pressBack } from '../support/phone';
import { nameOf, startOnProduct } from '../support/productPage';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { overlay } from '../support/shown';
import { signIn } from '../support/signIn';
import { tapTwice } from '../support/tapTwice';

const sized = specialCode('orvella', 'colorsAndSizes');
const bySize = specialCode('orvella', 'pricedBySize');
const coloursOf = (code: string) => findProduct('ae', code).product.colors;
const cell = (size: { size: string }) => `btnSizeVariant_${size.size}`;
const onTop = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();

test('the colour, size and quantity on show go into the basket, once for a double tap', async ({
  page,
  sandbox,
  byId,
}) => {
  const [first, second] = coloursOf(sized);
  await startOnProduct(page, sandbox.origin, sized);
  await byId(cell(first.sizes[0])).click();
  await expect(byId('txtSelectedSize')).toHaveText(first.sizes[0].size);
  await byId('imgSelectedColor').waitFor();
  await page.getByTestId('imgSelectedColor').nth(1).click();
  await expect(page.getByTestId('txtSelectedSize')).toHaveCount(0);
  await expect(overlay(page)).toHaveCount(0);

  await byId('btnIncreaseButton').click();
  await page.getByRole('button', { name: 'OK' }).click();
  await byId(cell(second.sizes[1])).click();
  await expect(byId('txtQuantityMessage')).toContainText('Only 4 left');
  await byId('btnIncreaseButton').click();
  await expect(byId('txtQuantity')).toHaveText('02');

  await tapTwice(byId('btnAddToBasketButton'), /\/entries/);
  await screenInFront(page).toMatch(/PreCheckout/i);
  expect(await additions(sandbox)).toMatchObject([{ code: second.sizes[1].code, qty: '2' }]);
  expect(JSON.stringify(await appEvents(page))).toContain('Color Select');

  await pressBack(page);
  await expect(byId('txtProductTitle')).toHaveText(nameOf(sized));
  await expect(overlay(page)).toHaveCount(0);
  await expect(page.getByRole('radio', { name: second.color.name.en, checked: true })).toBeVisible();
  await expect(byId('txtQuantity')).toHaveText('01');
  await byId('btnAddToBasketButton').click();
  await expect(byId('txtPleaseSelectSize')).toBeVisible();
});

for (const platform of ['android', 'ios'] as const)
  test(`${platform}: the size sheet asks for a size, comes back after the guide and finishes the purchase`, async ({
    page,
    sandbox,
    byId,
  }) => {
    const size = coloursOf(sized)[0].sizes[2];
    await startOnProduct(page, sandbox.origin, sized, { platform, isCustomer: true });
    await byId('btnBuyNow').click();
    await byId('btnBuy Now').or(byId('btnBuy now')).click();
    await expect(byId('txtSizeErrorMessage')).toBeVisible();

    await byId('txtCheckSize').click();
    await expect(page.frameLocator('iframe >> visible=true').last().getByRole('table').first()).toBeVisible();
    await expect(page.getByTestId('txtPleaseSelectSize')).toHaveCount(0);
    await onTop(page, 'Close').click();
    await expect(byId('txtPleaseSelectSize')).toBeVisible();

    await byId(cell(size)).click();
    await byId('btnBuy Now').or(byId('btnBuy now')).click();
    await screenInFront(page).toMatch(/Shipping/);
    expect(await additions(sandbox)).toEqual([]);
  });

test('the price follows the size, also from the sheet; a size whose price fails is not chosen, and says so', async ({
  page,
  sandbox,
  byId,
}) => {
  const [small, large] = coloursOf(bySize)[0].sizes;
  const price = page.getByTestId('txtPrice').filter({ visible: true }).first();
  await startOnProduct(page, sandbox.origin, bySize);
  await byId('btnAddToBasketButton').click();
  await byId('txtPleaseSelectSize').waitFor();
  await sandbox.answer({ path: `${large.code}/pricePromotionData`, status: 500, times: 1 });
  await byId(cell(large)).click();
  await answerDialog(page, 'OK');
  await expect(page.getByTestId('txtSelectedSize')).toHaveCount(0);
  await byId(cell(large)).click();
  await expect(price).toHaveText(dirhams(large.price));
  await expect(page.getByRole('dialog').getByTestId('txtPrice')).toHaveText(dirhams(large.price));
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('txtPleaseSelectSize')).toHaveCount(0);

  await sandbox.answer({ path: `${small.code}/pricePromotionData`, status: 500 });
  const slow = await holdCalls(page, /pricePromotionData/);
  await byId(cell(small)).click();
  await expect(overlay(page)).not.toHaveCount(0);
  await slow.letThrough();
  await answerDialog(page, 'OK');
  await expect(byId('txtSelectedSize')).toHaveText(large.size);
  await expect(price).toHaveText(dirhams(large.price));
});

test('while a size waits for its price, a key does not sell the last one; then it sells the new one', async ({
  page,
  sandbox,
  byId,
}) => {
  const [small, large] = coloursOf(bySize)[0].sizes;
  await startOnProduct(page, sandbox.origin, bySize);
  await byId(cell(small)).click();
  await expect(byId('txtSelectedSize')).toHaveText(small.size);
  const late = await holdCalls(page, /pricePromotionData/);
  await byId(cell(large)).click();
  await late.asked;
  await byId('btnAddToBasketButton').press('Enter');
  await late.letThrough();
  await expect(byId('txtSelectedSize')).toHaveText(large.size);
  // A button acts a moment after its press.
  await page.waitForTimeout(200);
  expect(await additions(sandbox)).toEqual([]);

  await byId('btnAddToBasketButton').press('Enter');
  await expect.poll(() => additions(sandbox)).toMatchObject([{ code: large.code, qty: '1' }]);
});

test('a price that comes after another product was opened leaves that one as it is; who goes on while it is added is told', async ({
  page,
  sandbox,
  byId,
}) => {
  const plain = specialCode('orvella', 'plain');
  const size = coloursOf(bySize)[0].sizes[1];
  await startOnProduct(page, sandbox.origin, bySize);
  const late = await holdCalls(page, /pricePromotionData/);
  await byId(cell(size)).click();
  await late.asked;
  await openScreen(page, 'SearchProductDetails', { code: plain });
  await expect(byId('txtProductTitle')).toHaveText(nameOf(plain));
  await late.letThrough();
  const slow = await holdCalls(page, /\/entries/);
  await byId('btnAddToBasketButton').click();
  await slow.asked;
  await pressBack(page);
  await slow.letThrough();
  await expectAlert(page, 'Added to your basket');
  expect(await additions(sandbox)).toMatchObject([{ code: plain, qty: '1' }]);
});

test('a purchase is reported under the search whose product was tapped, not under a later one', async ({
  page,
  sandbox,
  byId,
}) => {
  await openShop(page, sandbox.origin);
  await openListing(page, { query: nameOf(specialCode('orvella', 'promotion')) });
  await listingOn(page).pictures.first().click();
  await byId('txtBrowse').click();
  await screenInFront(page).toBe('HomeProductSearch');
  await expect(listingOn(page).count).toBeVisible();
  await pressBack(page);
  await screenInFront(page).toBe('HomeProductDetails');
  await byId('btnAddToBasketButton').click();
  const searchOf = async (type: string) =>
    (await appEvents(page)).filter((event) => event.type === type).map(({ payload }) => payload?.queryID);
  await expect.poll(() => searchOf('TrackConversionEvent')).toEqual([expect.stringMatching(/./)]);
  const [tapped] = await searchOf('TrackAlgoliaClickEvent');
  expect(await searchOf('TrackConversionEvent')).toEqual([tapped]);

  // The same from the tile's own button.
  await screenInFront(page).toBe('HomePreCheckOut');
  for (const below of ['HomeProductDetails', 'HomeProductSearch']) {
    await pressBack(page);
    await screenInFront(page).toBe(below);
  }
  await listingOn(page).grid.getByTestId('btnAddToBasketButton').first().click();
  await page.getByRole('dialog').getByTestId('btnAddToBasketButton').click();
  await expect.poll(() => searchOf('TrackConversionEvent')).toEqual([tapped, tapped]);
});

test('a refused add is told and can be tried again; a guest who buys now signs in and goes on', async ({
  page,
  sandbox,
  byId,
}) => {
  await startOnProduct(page, sandbox.origin, specialCode('orvella', 'plain'));
  const errors = [{ type: 'CommerceCartModificationError', message: 'too many' }];
  await sandbox.answer({ path: '/entries', status: 400, body: { errors }, times: 1 });
  await byId('btnAddToBasketButton').click();
  await expectAlert(page, /\d/);
  await expect(overlay(page)).toHaveCount(0);
  await byId('btnBuyNow').click();
  await screenInFront(page).toMatch(/signIn/i);
  // Well before it would have gone by itself.
  await expect(page.getByRole('alert')).toHaveCount(0, { timeout: 1000 });
  await signIn(byId);
  await screenInFront(page).toBe('HomeShipping');
  await pressBack(page);

  // A purchase that is given up does not cover the basket until its call ends, after a minute.
  const purchase = await holdCalls(page, /buynow-add/);
  await byId('btnBuyNow').click();
  await screenInFront(page).toBe('HomeShipping');
  await purchase.asked;
  for (const screen of ['HomeProductDetails', 'HomeScreen']) {
    await pressBack(page);
    await screenInFront(page).toBe(screen);
  }
  await openTab(page, 'basket');
  await byId('btnStartShoppingButton').click({ timeout: 20_000 });
});

test('a colour that is sold out has no buttons, and takes an address even after a refusal', async ({
  page,
  sandbox,
  byId,
}) => {
  const product = specialCode('orvella', 'liveStock');
  const { code } = coloursOf(product)[1];
  await startOnProduct(page, sandbox.origin, product);
  await page.getByTestId('imgSelectedColor').nth(1).click();
  await expect(byId('txtQuantity')).toHaveText('00');
  await expect(page.getByTestId('btnAddToBasketButton')).toHaveCount(0);

  await sandbox.answer({
    path: '/outofstockNotifyEmail',
    status: 200,
    body: { code, status: 'FAILED' },
    times: 1,
  });
  await expect(byId('inpNotifyemail')).toHaveAttribute('autocomplete', 'email');
  await byId('inpNotifyemail').fill('sam@example.com');
  await byId('btnIsSubmitButton').click();
  await expectAlert(page, /went wrong/i);
  await byId('btnIsSubmitButton').click();
  await expect(byId('txtNotifyEmail')).toHaveText('sam@example.com');
  expect((await sandbox.requests('outofstockNotifyEmail')).map(({ path }) => path.split('/').at(-1))).toEqual(
    [code, code],
  );
});

test('a change of size or quantity redraws neither the gallery nor anything below the overview', async ({
  page,
  sandbox,
  byId,
}) => {
  await startOnProduct(page, sandbox.origin, sized);
  await page.getByRole('heading', { name: 'You may also like' }).last().waitFor();
  await page.waitForLoadState('networkidle');
  // React gives an element new props whenever its component has drawn.
  const watch = await byId('txtOverviewHeading').evaluateHandle((overview) => {
    const propsOf = (element: Element) =>
      Object.entries(element).find(([key]) => key.startsWith('__reactProps'))?.[1];
    const watched = [...document.querySelectorAll<HTMLElement>('[data-testid]')]
      .filter(
        (element) =>
          /^(imgProduct|txtQuantity)$/.test(element.dataset.testid ?? '') ||
          (overview.compareDocumentPosition(element) & Node.DOCUMENT_POSITION_FOLLOWING &&
            /^txt(?!BuyNow)/.test(element.dataset.testid ?? '')),
      )
      .map((element) => ({ element, props: propsOf(element) }));
    return () =>
      watched
        .filter(({ element, props }) => propsOf(element) !== props || !element.isConnected)
        .map(({ element }) => element.dataset.testid);
  });
  await byId(cell(coloursOf(sized)[0].sizes[0])).dispatchEvent('click');
  await expect(byId('txtSelectedSize')).toBeVisible();
  await expect(overlay(page)).toHaveCount(0);
  await byId('btnIncreaseButton').dispatchEvent('click');
  await expect(byId('txtQuantity')).toHaveText('02');
  expect(await watch.evaluate((redrawn) => redrawn())).toEqual(['txtQuantity']);
});
