/*
 * Puts sets and bundles into the basket and checks that what is sent matches what the cards show.
 * The expected colours, sizes and codes come from the sandbox's own catalogue through productOf,
 * so they don't depend on what the page displays. The tests work the cards, make single calls fail
 * or come late, and then read the page's total or the recorded cart calls.
 */
import { findProduct } from '../../sandbox/catalogue/findProduct';
import { specialCode } from '../../sandbox/catalogue/specialProducts';
import type { SandboxControl } from '../../sandbox/SandboxControl';
import { answerDialog, expectAlert } from '../support/alerts';
import { pressBack } from '../support/phone';
import { startOnProduct } from '../support/productPage';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { overlay } from '../support/shown';
import { tapTwice } from '../support/tapTwice';

const set = specialCode('orvella', 'set');
const bundle = specialCode('orvella', 'bundle');
const productOf = (code: string) => findProduct('ae', code).product;
/**
 * Gives the body of each cart call so far. Comparing the whole list with one entry also proves
 * that a double tap sent a single call.
 */
const sent = async (sandbox: SandboxControl) =>
  (await sandbox.requests('addProductsToCart')).map(({ body }) => body);

test('a set goes into the basket as its cards show it, once for a double tap', async ({ page, sandbox }) => {
  // The set's entry names its members by code only, so the first member is looked up once more for
  // its own colours and sizes.
  const sized = productOf(productOf(set).specials?.members?.[0].code ?? '');
  await startOnProduct(page, sandbox.origin, set);
  await page.getByTestId('setTotal').waitFor();
  await expect(page.getByTestId('setTotal')).toContainText('Total for 1 Item');
  await page.getByRole('button', { name: 'Show 3 more' }).click();

  const card = page.getByTestId('setPiece').filter({ hasText: sized.name.en });
  await card.getByText('ADD', { exact: true }).click();
  await expectAlert(page, 'Please select a size');
  // The first colour is left out because the card is sent back to it later, when its call fails.
  // More than one in stock is needed because the quantity is raised to two.
  const colour = sized.colors.slice(1).filter(({ sizes }) => sizes[0].stock > 1)[0];
  await card.locator('select').first().selectOption(colour.code);
  // The sizes belong to the chosen colour, so the size is picked after it, and the card has to
  // hold the new code before ADD is tapped.
  await card.locator('select').last().selectOption(colour.sizes[0].code);
  await expect(card.locator('select').last()).toHaveValue(colour.sizes[0].code);
  await card.getByText('ADD', { exact: true }).click();
  await card.getByTestId('btnIncreaseButton').click();

  // From here the first colour's call fails, and the card has to go back to the colour it had,
  // with its quantity, as the cart call below shows.
  await sandbox.answer({ path: sized.colors[0].code, status: 500 });
  await card.locator('select').first().selectOption(sized.colors[0].code);
  await expectAlert(page, 'Something went wrong');
  await expect(card.locator('select').first()).toHaveValue(colour.code);

  // Three items are the set's own product once and the sized piece twice.
  await tapTwice(page.getByText('Add 3 Items to basket'), /addProductsToCart/);
  await screenInFront(page).toMatch(/basket/i);
  expect(await sent(sandbox)).toMatchObject([
    {
      addToCartProductData: [
        { productCode: set, quantity: 1 },
        { productCode: colour.sizes[0].code, quantity: 2 },
      ],
    },
  ]);
});

test('a set keeps its choices while the shopper looks at a piece, however late it comes again', async ({
  page,
  sandbox,
}) => {
  await startOnProduct(page, sandbox.origin, set);
  const [own, other] = [0, 1].map((place) => page.getByTestId('setPiece').nth(place));
  // Raises the first card from one to two, the choice that has to survive the visit to the other
  // piece.
  await own.getByTestId('btnIncreaseButton').click();
  await other.getByRole('link').click();
  // One call is the set's and one the piece's. Going back before the second is out would not test
  // a return from the piece's page.
  await expect.poll(() => sandbox.requests('v3/.*/products/')).toHaveLength(2);

  await sandbox.answer({ path: `v3/.*/products/${set}`, delay: 1000 });
  // The wait has to start before the step back, or an early answer could be missed. The total is
  // read only after this answer, since that is when the choices could be reset.
  const cameAgain = page.waitForResponse(new RegExp(`v3/.*/products/${set}`));
  await pressBack(page);
  await cameAgain;
  await expect(page.getByTestId('setTotal')).toContainText('Total for 2 Items');
});

test('a product that is told without the codes of its colour and its base heads its set, and its add is confirmed', async ({
  page,
  sandbox,
  byId,
}) => {
  // Fetches the real answer and passes it on without two of its fields; the rest stays as it was.
  // The route must be set before the page opens, since the product is asked for then.
  await page.route(new RegExp(`v2/.*/products/${set}\\?`), async (route) => {
    const { colorVariantCode, baseProduct, ...answer } = await (await route.fetch()).json();
    await route.fulfill({ json: answer });
  });
  await startOnProduct(page, sandbox.origin, set);
  await expect(page.getByTestId('setTotal')).toContainText('Total for 1 Item');
  await byId('btnAddToBasketButton').click();
  await expect(byId('txtTotalText')).toContainText('1 item');
});

test('a bundle waits for its sizes, and a colour that fails is not the one bought', async ({
  page,
  sandbox,
  byId,
}) => {
  const [first, second] = productOf(specialCode('orvella', 'bundlePartner')).colors;
  await startOnProduct(page, sandbox.origin, bundle);
  await page.getByText(/see details/i).click();
  const addAll = page.getByText('ADD ALL TO BASKET');
  // No size has been chosen yet, so this tap has to end in a message inside the dialog.
  await addAll.click();
  await expect(page.getByRole('dialog').getByRole('alert')).toBeVisible();

  await byId('btnDrpDownButton').click();
  await byId(`btnSizeVariant_${first.sizes[0].size}`).click();
  await pressBack(page);
  // Only the second colour fails. The size taken from the first colour must stay on the card, and
  // its code is the one expected in the basket below.
  await sandbox.answer({ path: second.code, status: 500 });
  await page.getByTestId('bundlePiece').last().getByText(first.color.name.en, { exact: true }).click();
  await byId('imgSelectedColor').click();
  await answerDialog(page, 'OK');
  await pressBack(page);
  await expect(byId('txtDrpDownButton')).toHaveText(first.sizes[0].size);

  // The cart call must name the bundle itself and the partner in its first colour, both once,
  // however often the button was tapped.
  await tapTwice(addAll, /addProductsToCart/);
  await screenInFront(page).toMatch(/basket/i);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await sent(sandbox)).toMatchObject([
    {
      addToCartProductData: [
        { productCode: bundle, quantity: 1 },
        { productCode: first.sizes[0].code, quantity: 1 },
      ],
    },
  ]);
});

test('a bundle that is refused stays open and says why', async ({ page, sandbox, byId }) => {
  const [{ sizes }] = productOf(specialCode('orvella', 'bundlePartner')).colors;
  await startOnProduct(page, sandbox.origin, bundle);
  await page.getByText(/see details/i).click();
  await byId('btnDrpDownButton').click();
  await byId(`btnSizeVariant_${sizes[0].size}`).click();
  await pressBack(page);
  // The stock goes only after the size has been chosen, so the page still offers it and the
  // refusal comes with the add.
  await sandbox.call('POST', '/stock', { code: sizes[0].code, level: 0 });
  await page.getByText('ADD ALL TO BASKET').click();
  await expect(page.getByRole('alertdialog')).toContainText(/stock/i);
  await page.getByRole('button', { name: 'OK' }).click();
  // Neither the alert nor a loading overlay may stay behind, and the bundle's button is still
  // there for another attempt.
  await expect(overlay(page)).toHaveCount(0);
  await expect(page.getByText('ADD ALL TO BASKET')).toBeVisible();
});

test('without the search service a set offers nothing, and the page still sells', async ({
  page,
  sandbox,
  byId,
}) => {
  // The set's total then has nothing to count and asks for a choice, yet the product's own button
  // has to go on to the checkout.
  await sandbox.answer({ path: '/queries', status: 500 });
  await startOnProduct(page, sandbox.origin, set);
  await page.getByTestId('setTotal').waitFor();
  await expect(page.getByTestId('setTotal')).toContainText('Select at least one');
  await byId('btnAddToBasketButton').click();
  await screenInFront(page).toMatch(/PreCheckout/i);
});
