import { CommonActions } from '#/events/CommonActions';
import { Badge } from '#/models/Badge';
import { Price } from '#/models/Price';
import { ProductDetail, ProductReference } from '#/models/ProductDetail';
import { StockWarehouseDetail } from '#/models/StockWarehouseDetail';
import { SviAccessToken } from '#/models/SviAccessToken';
import { Variant } from '#/models/Variant';
import type { Action } from '../actionCreators';
import { ModularProducts } from './models/ModularProducts';
import { ProductActions as A, getSameDayDeliveryMessageFailure } from './ProductActions';
import { productDetailReducer } from './ProductReducer';
import { ProductSelector } from './ProductSelector';
import { initialProductState as initial, type ProductState } from './ProductState';

const next = (state: ProductState, ...actions: readonly Action[]): ProductState =>
  actions.reduce<ProductState>((current, action) => productDetailReducer(current, action), state);

const sizes = (...codes: readonly string[]) => codes.map((code) => new Variant({ code }));
const red = new Variant({
  code: '100_RED',
  variantType: 'SIZE',
  variants: sizes('1001_M', '100_S', '100_M'),
});
const blue = new Variant({ code: '200_BLUE' });
const dress = new ProductDetail({
  code: '100_RED',
  name: 'Dress',
  variantType: 'COLOR',
  variants: [red, blue],
  atpEnable: true,
  sviAccessToken: new SviAccessToken({ accessToken: 'key' }),
  productReferences: [
    new ProductReference({
      referenceType: 'SIMILAR',
      target: new ProductDetail({ code: '300', name: 'Belt' }),
    }),
  ],
});
const open = next(initial, A.getProductDetailSuccess(dress, dress), A.setDefaultVariant(red));

const chosen = (product?: ProductDetail) => product?.variants.filter((v) => v.isSelected).map((v) => v.code);
const stock = (product?: ProductDetail) => product?.variants.map((v) => v.stock.stockLevel);

test.each<[string, Action, Partial<ProductState>]>([
  [
    'the next product',
    A.getProductDetailData({ code: '200' }),
    { opening: { code: '200' }, loaders: { ...initial.loaders, modularProduct: false } },
  ],
  ['a reset', CommonActions.resetProductState(), {}],
])('%s clears all but the votes', (_, action, changes) => {
  const votes = [
    A.didFindProductReviewUseful('a'),
    A.didFindProductReviewUseful('b'),
    A.didFindProductReviewUseful('a'),
    A.didNotFindProductReviewUseful('b'),
  ];
  const busy = next(
    open,
    ...votes,
    A.getModularLookProductsForPDPSuccess(new ModularProducts()),
    A.updateBestSellerStatus(false),
    getSameDayDeliveryMessageFailure('no'),
  );
  expect(next(busy, action)).toEqual({
    ...initial,
    reviews: { useful: ['a'], notUseful: ['b'] },
    ...changes,
  });
});

test('a sign-out leaves the product', () => {
  expect(next(open, CommonActions.resetUserState())).toBe(open);
});

test('the default colour brings its sizes, the rest stays the product’s', () => {
  const state = next(open, A.updateSize('100_S'));
  const selected = ProductSelector.getSelectedVariant({ product: state });
  expect(selected).toMatchObject({ name: 'Dress', variantType: 'SIZE' });
  expect(chosen(selected)).toEqual(['100_S']);
  expect(ProductSelector.getProductData({ product: state })?.referencedProducts[0]?.name).toBe('Belt');
});

test('a colour is marked in the product, brings its own offer and keeps its way to live stock', () => {
  const offer = {
    price: new Price('AED', '', '', 199),
    stockWarehouseDetails: [new StockWarehouseDetail({ key: 'A', value: 2 })],
  };
  const details = new ProductDetail({ code: '200_BLUE', colorVariantCode: '200_BLUE', ...offer });
  const product = next(
    open,
    A.getVariantDetails({ productCode: '200_BLUE' }),
    A.getVariantDetailsSuccess(details),
  );
  expect(product.loaders.selectedVariant).toBe(false);
  expect(chosen(ProductSelector.getProductData({ product }))).toEqual(['200_BLUE']);
  expect(ProductSelector.getProductData({ product })).toMatchObject({ name: 'Dress', ...offer });
  expect(ProductSelector.getSelectedVariant({ product })).toMatchObject({
    code: '200_BLUE',
    atpEnable: true,
    sviAccessToken: { accessToken: 'key' },
  });
});

test('a colour brings its own badges, or none', () => {
  const badges = [
    new Badge({ code: 'sale', cssStyle: '', title: '25% off', position: '3', visibility: true }),
  ];
  const titlesIn = (...colours: readonly ProductDetail[]) => {
    const product = next(open, ...colours.map((colour) => A.getVariantDetailsSuccess(colour)));
    return ProductSelector.getProductData({ product })?.badges.map(({ title }) => title);
  };
  const reduced = new ProductDetail({ code: '100_RED', storedBadges: badges });
  expect(titlesIn(reduced)).toEqual(['25% off']);
  expect(titlesIn(reduced, new ProductDetail({ code: '200_BLUE' }))).toEqual([]);
});

test.each([
  ['100', 5, [5, 0], [0, 5, 0]], // not 1001_M, and of two sizes the first
  ['1001', 6, [0, 0], [6, 0, 0]],
  ['BLU', 7, [0, 7], [0, 0, 0]],
])('stock of the item %s', (itemId, stockLevel, colours, ofSizes) => {
  const product = next(
    open,
    A.getStockData({ accessToken: '', url: '', productDetails: [] }),
    A.getStockDataSuccess([{ itemId, stockLevel }]),
  );
  expect(product.loaders.stockData).toBe(false);
  expect(stock(ProductSelector.getProductData({ product }))).toEqual(colours);
  expect(stock(ProductSelector.getSelectedVariant({ product }))).toEqual(ofSizes);
});

test.each([
  A.getVariantDetailsSuccess(dress),
  A.getStockDataSuccess([{ itemId: '100', stockLevel: 5 }]),
  A.setDefaultVariant(red),
  A.updateSize('100_S'),
])('$type without a product changes nothing', (action) => {
  expect(next(initial, action)).toBe(initial);
});
