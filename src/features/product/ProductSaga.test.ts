import { CommonActions } from '#/events/CommonActions';
import { I18nService } from '#/i18n/I18nService';
import { holdNext } from '#/testing/connectPhone';
import { startShop } from '#/testing/startShop';
import { type Role, specialCode } from '../../../sandbox/catalogue/specialProducts';
import { shopper } from '../../../sandbox/customers';
import { ask } from '../ask';
import { ownProductStore } from './ownProductStore';
import { ProductActions as A } from './ProductActions';
import { ProductSelector as S } from './ProductSelector';
import { ProductService } from './ProductService';

const codeOf = (role: Role) => specialCode('orvella', role);
const secondColour = (role: Role) => codeOf(role).replace(/01$/, '02');

async function openShop(who: Parameters<typeof startShop>[0] = {}) {
  const shop = await startShop({ concept: 'orvella', ...who });
  const { dispatch, getState } = shop.store;
  /** "stored", a failure's message, or nothing when the request was dropped. */
  const outcome = (request: (callbacks: object) => { type: string }) =>
    ask<string>(dispatch, (tell) => request({ onCallback: () => tell('stored'), onFailure: tell }));
  return {
    ...shop,
    open: (code: string, owner?: string) =>
      outcome((told) => A.getProductDetailData({ code, owner, ...told })),
    chooseColour: (productCode: string) => outcome((told) => A.getVariantDetails({ productCode, ...told })),
    askForGuide: (sizeGuideCode: string) => outcome((told) => A.getSizeGuide({ sizeGuideCode, ...told })),
    stockCounted: () => shop.until((state) => !S.getSviLoading(state)),
    product: () => S.getProductData(getState()),
    variant: () => S.getSelectedVariant(getState()),
  };
}

describe('opening a product', () => {
  test.each([
    ['a guest', { isCustomer: false }, { deviceId: expect.stringMatching(/^SBS_/) }, 1],
    ['a customer', {}, { userId: shopper.email }, 1],
    [
      'Vorn in Kuwait',
      { concept: 'vorn', country: 'kw' },
      { userId: shopper.email, options: 'EXTENDED_PRODUCTS_REFERENCES' },
      0,
    ],
  ])('what is asked for %s', async (_, who, query, sameDayCalls) => {
    const { open, sandbox, until } = await openShop(who);
    await open(codeOf('plain'));
    await until(({ product }) => product.sameDayDelivery || sameDayCalls === 0);
    const viewed = await ProductService.getRecentlyViewedProducts();

    const [request] = await sandbox.requests(`products/${codeOf('plain')}$`);
    expect(request.query).toEqual({ appId: expect.any(String), fields: 'FULL', ...query });
    expect(await sandbox.requests('products//\\d+/sameday')).toHaveLength(sameDayCalls);
    expect(await sandbox.requests('/stock/')).toEqual([]);
    expect(viewed.products.map(({ productCode }) => productCode)).toEqual([codeOf('plain')]);
  });

  test('it comes in the colour that was asked for, with that colour’s sizes and none of them chosen', async () => {
    const { open, product, variant } = await openShop();
    await open(secondColour('colorsAndSizes'));
    expect(product()?.productCode).toBe(secondColour('colorsAndSizes'));
    expect(variant()).toMatchObject({ hasSizeVariants: true, sizeCode: '' });
    expect(variant()?.variants[0].code).toBe(`${secondColour('colorsAndSizes')}01`);
  });

  test('a size’s code keeps the sizes of a product without colours, and gives way to one chosen later', async () => {
    const { open, sandbox, store, variant } = await openShop();
    const variants = [{ code: '7-S' }, { code: '7-M', isSelected: true }];
    await sandbox.answer({
      path: 'products/7-M',
      body: { code: '7', variantType: 'TVGSizeVariantProduct', variants },
    });
    await open('7-M');
    expect(variant()?.sizeCode).toBe('7-M');
    store.dispatch(A.updateSize('7-S'));
    expect(S.getCodesOnShow(store.getState())).toEqual({ code: '7', size: '7-S' });
  });

  test('an unknown code, a garbled one and an answer without a product all fail with a text', async () => {
    const { open, sandbox, store } = await openShop();
    await sandbox.answer({ path: 'products/empty', body: {} });
    for (const code of [
      '999',
      '',
      '..',
      `${codeOf('plain')}/variantDetail`,
      `${codeOf('plain')}?x=#`,
      'empty',
    ]) {
      const told = await open(code);
      expect(store.getState().product).toMatchObject({
        product: null,
        loaders: { product: false },
        error: { product: told },
      });
      expect(told).toBeTruthy();
    }
    expect(S.getProductError(store.getState())).toBe(I18nService.t('common:genericError'));
  });
});

describe('what is on its way for one product', () => {
  test('never reaches the next one, and leaves no flag on', async () => {
    const { open, chooseColour, askForGuide, store, variant } = await openShop();
    const answers = [/variantDetail/, /sizeGuide/, /\/stock\//].map((call) => holdNext('answer', call));
    await open(codeOf('liveStock'));
    const late = [chooseColour(secondColour('liveStock')), askForGuide('bed'), open(codeOf('video'))];
    expect(await Promise.all([...late, open(codeOf('plain'))])).toEqual([
      undefined,
      undefined,
      undefined,
      'stored',
    ]);
    expect(store.getState().product.loaders).toMatchObject({
      selectedVariant: false,
      sizeGuide: false,
      stockData: false,
    });

    for (const answer of answers) await answer.letThrough();
    // By the time of a later answer these have been read.
    await ProductService.getSizeGuide('bed');
    expect(variant()?.code).toBe(codeOf('plain'));
    expect(store.getState().product).toMatchObject({
      sizeGuide: null,
      error: { selectedVariant: '', stockData: '' },
    });
  });

  test('is dropped by a reset', async () => {
    const { open, store } = await openShop();
    const outcome = open(codeOf('plain'));
    store.dispatch(CommonActions.resetProductState());
    expect(await outcome).toBeUndefined();
  });
});

test('a page neither reads nor changes the product of another', async () => {
  const { open, store, product } = await openShop();
  const page = ownProductStore(store, 'first');
  await open(codeOf('plain'), 'before');
  expect(S.getProductData(page.getState())).toBeUndefined();

  await open(codeOf('colorsAndSizes'), 'first');
  const own = S.getProductData(page.getState());
  if (!own) throw new Error('The page has no product');
  await open(codeOf('video'), 'second');
  // As a price that comes late would.
  page.dispatch(A.getProductDetailSuccess(own, own));
  expect(
    await ask(page.dispatch, (onCallback) =>
      A.getSizeGuide({ sizeGuideCode: 'bed', onCallback: () => onCallback({ status: true, message: '' }) }),
    ),
  ).toBeUndefined();

  expect(S.getProductData(page.getState())?.code).toBe(codeOf('colorsAndSizes'));
  expect(product()?.code).toBe(codeOf('video'));
  expect(page.getState().cart).toBe(store.getState().cart);
});

test.each([
  ['fails', { drop: true }],
  ['comes empty', { body: {} }],
])(
  'a colour that %s, or a failing size guide, says so and leaves the product as it was',
  async (_, answer) => {
    const { open, chooseColour, askForGuide, sandbox, store, variant } = await openShop();
    await open(codeOf('colorsAndSizes'));
    await sandbox.answer({ path: 'variantDetail', ...answer });
    await sandbox.answer({ path: 'sizeGuide', body: { sizeGuideText: 'spelt right, and so wrong' } });
    const told = await Promise.all([chooseColour(secondColour('colorsAndSizes')), askForGuide('bed')]);
    expect(told).not.toContain('stored');
    expect(variant()?.code).toBe(codeOf('colorsAndSizes'));
    expect(store.getState().product).toMatchObject({
      loaders: { selectedVariant: false, sizeGuide: false },
      error: { product: '', selectedVariant: told[0], sizeGuide: told[1] },
    });
  },
);

describe('live stock', () => {
  test('replaces the backend’s numbers, for every colour, and is asked with the product’s token alone', async () => {
    const { open, chooseColour, stockCounted, sandbox, product, variant } = await openShop();
    await open(codeOf('liveStock'));
    await stockCounted();
    expect(product()?.variants.map(({ stock }) => stock.stockLevel)).toEqual([3, 0]);

    await sandbox.call('POST', '/stock', { code: secondColour('liveStock'), level: 7 });
    await chooseColour(secondColour('liveStock'));
    await stockCounted();
    expect(variant()?.currentStockLevel).toBe(7);
    const [{ headers }] = await sandbox.requests('/stock/');
    expect(headers).not.toHaveProperty('access_token');
  });

  test('is asked for the sizes of the colour that shows, too', async () => {
    const { open, stockCounted, variant } = await openShop();
    await open(codeOf('liveSizes'));
    expect(variant()?.variants.map(({ stock }) => stock.stockLevel)).toEqual([0, 0, 0, 0]);
    await stockCounted();
    expect(variant()?.variants.map(({ stock }) => stock.stockLevel)).toEqual([5, 0, 12, 12]);
  });

  test('of one size alone says that its colour is there', async () => {
    const { open, stockCounted, sandbox, product, variant } = await openShop();
    const lines = [{ lineId: '4', networkAvailabilities: [{ totalAvailableQuantity: 2 }] }];
    await sandbox.answer({ path: '/stock/', body: { lines } });
    await open(codeOf('liveSizes'));
    await stockCounted();
    expect(variant()?.currentStockLevel).toBe(2);
    expect(product()?.variants.map(({ stock }) => stock.stockLevel)).toEqual([2, 0]);
  });

  test.each([
    ['a refused token', { status: 401 }, expect.any(String)],
    [
      'lines that say nothing',
      { body: { lines: [{ lineId: '1', networkAvailabilities: [] }, { lineId: '9' }] } },
      'No Stock Data received from SVI API',
    ],
  ])('%s leaves them in force', async (_, rule, message) => {
    const { open, stockCounted, sandbox, store, variant } = await openShop();
    await sandbox.answer({ path: '/stock/', ...rule });
    await open(codeOf('liveStock'));
    await stockCounted();
    expect(S.getSviError(store.getState())).toEqual(message);
    expect(variant()?.currentStockLevel).toBe(40);
    expect(await sandbox.requests('/stock/')).toHaveLength(1);
  });
});

test('a vote shows at once, and is counted once when the product comes again', async () => {
  const { open, sandbox, store, product } = await openShop();
  await open(codeOf('colorsAndSizes'));
  const { id = '', reviewUsefulCount = 0 } = product()?.reviews[1] ?? {};
  const voted = { id, didFindUseful: true, reviewUsefulCount: reviewUsefulCount + 1 };

  store.dispatch(A.didFindProductReviewUseful(id));
  expect(product()?.reviews[1]).toMatchObject(voted);
  while ((await sandbox.requests('Usefullness'))[0]?.status === undefined);
  await open(codeOf('colorsAndSizes'));
  expect(product()?.reviews[1]).toMatchObject(voted);
});

test('the backend takes the price question, the notice and a review as the service words them', async () => {
  const { sandbox } = await openShop();
  const priceOf = async (size: string) =>
    (await ProductService.getPricePromotionData(codeOf('pricedBySize') + size)).price.value;
  expect((await priceOf('02')) - (await priceOf('01'))).toBe(20);

  const notifyEmail = 'a+b@shop.example';
  expect(
    await ProductService.setOutOfStockNotify({ productId: codeOf('soldOut'), notifyEmail }),
  ).toMatchObject({ status: 'SUCCESS' });
  expect(await sandbox.requests('NotifyEmail')).toMatchObject([{ body: { notifyEmail, fields: 'FULL' } }]);

  const review = { headline: 'Soft & warm', comment: '100%', rating: '5', alias: 'Lina' };
  expect(await ProductService.addProductReview(codeOf('plain'), review)).toMatchObject({
    ...review,
    rating: 5,
  });
});
