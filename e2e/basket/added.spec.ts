import type { Page } from '@playwright/test';
import { findProduct } from '../../sandbox/catalogue/findProduct';
import { relatedTo } from '../../sandbox/catalogue/productAnswer';
import { type Role, specialCode } from '../../sandbox/catalogue/specialProducts';
import type { SandboxControl } from '../../sandbox/SandboxControl';
import { expectAlert } from '../support/alerts';
import { dirhams } from '../support/dirhams';
import { pressBack } from '../support/phone';
import { startOnProduct } from '../support/productPage';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { heldLines } from '../support/startOnBasket';

const tiles = (page: Page) => page.getByTestId('viwCollectionTile');
const heldCodes = async (sandbox: SandboxControl) => (await heldLines(sandbox))?.map(({ code }) => code);

function goodsOf(role: Role) {
  const code = specialCode('orvella', role);
  const { product } = findProduct('ae', code);
  const viewer = { storefront: { concept: 'orvella', country: 'ae' } } as Parameters<typeof relatedTo>[1];
  return { code, product, related: relatedTo(product, viewer).sort((a, b) => a.code.localeCompare(b.code)) };
}

async function add(page: Page, sandbox: SandboxControl, code: string, platform?: 'ios') {
  await startOnProduct(page, sandbox.origin, code, { platform });
  await page.getByTestId('btnAddToBasketButton').filter({ visible: true }).last().click();
  await screenInFront(page).toBe('HomePreCheckOut');
}

test('an add is confirmed with the subtotal, after a retry, and with the promotion within reach', async ({
  page,
  sandbox,
  byId,
}) => {
  const { code, product } = goodsOf('promotion');
  await sandbox.answer({ path: 'preBasketPage/product/\\d+\\?', status: 500, times: 1 });
  await add(page, sandbox, code);
  await page.getByText(/^(retry|try again)$/i).click();
  await expect(byId('txtTotalText')).toHaveText(`Basket subtotal (1 item): ${dirhams(product.price)}`);
  await expect(page.getByRole('heading', { name: 'Add one more: Buy 2 and save 25%' })).toBeVisible();
  await byId('btnBrowsePromotion').click();
  await screenInFront(page).toBe('HomeProductSearch');
  await pressBack(page);
  await byId('btnCheckoutNow').click();
  await screenInFront(page).toBe('BasketScreen');
});

test('"add all" sends what is not in the basket yet, also after a refusal', async ({
  page,
  sandbox,
  byId,
}) => {
  const { code, related } = goodsOf('video');
  const [first, ...rest] = related;
  await add(page, sandbox, code);
  const button = tiles(page).first().getByTestId('btnBktProduct');
  await button.click();
  await expect(button).toBeDisabled();
  const total = rest.reduce((sum, { price }) => sum + price, 0);
  await expect(page.getByText(`Buy them together (Total: ${dirhams(total)})`)).toBeVisible();

  await sandbox.answer({ path: 'addAllentries', status: 500, times: 1 });
  await byId('btntxtbgPreCheckout').click();
  await expectAlert(page, 'Unable to add');
  await byId('btntxtbgPreCheckout').click({ delay: 150 });
  await screenInFront(page).toBe('BasketScreen');
  expect(await heldLines(sandbox)).toEqual(
    [code, ...[first, ...rest].map(({ colors }) => colors[0].code)].map((held) => ({
      code: held,
      quantity: 1,
    })),
  );
});

test('on iOS a product of the collection goes in with the colour and size chosen on its tile', async ({
  page,
  sandbox,
}) => {
  const { code, related } = goodsOf('plain');
  const place = related.findIndex(({ colors }) => colors[1]?.sizes.some(({ stock }) => stock > 0));
  const colour = related[place].colors[1];
  const size = colour.sizes.find(({ stock }) => stock > 0);
  await add(page, sandbox, code, 'ios');
  const tile = tiles(page).nth(place);
  await tile.getByTestId('btnBktProduct').click();
  await expect(tile.getByTestId('txtSizeError')).toBeVisible();
  await tile.getByRole('radio', { name: colour.color.name.en }).click();
  await expect(tile.getByTestId('txtSelectedColor')).toHaveText(colour.color.name.en);
  await tile.getByTestId(`btnSizeVariant_${size?.size}`).click();
  await expect(tile.getByTestId('txtSelectedSize')).toBeVisible();
  await tile.getByTestId('btnBktProduct').click();
  await expect.poll(() => heldCodes(sandbox)).toEqual([code, size?.code]);
});

test('the experiment that spares the details leaves the collection’s own page whole', async ({
  page,
  sandbox,
  byId,
}) => {
  const { code, related } = goodsOf('video');
  await sandbox.experiments({ prebasket_calculation: 'variant', ModularPDP: 'off' });
  await add(page, sandbox, code);
  await expect(byId('txtSuccessText')).toBeVisible();
  await byId('btnStartShopping').click();
  await screenInFront(page).toBe('HomeProductDetails');
  expect(await sandbox.requests('preBasketPage')).toMatchObject([
    { path: expect.stringContaining('potentialPromotion') },
  ]);

  await page
    .getByText(/^view all$/i)
    .filter({ visible: true })
    .click();
  await expect(tiles(page)).toHaveCount(related.length);
  await expect(page.getByTestId('btntxtbgPreCheckout')).toHaveCount(2);
  await expect(page.getByTestId('btnCheckoutNow')).toHaveCount(0);
});
