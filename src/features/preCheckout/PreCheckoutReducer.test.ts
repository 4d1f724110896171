/*
 * Plays lists of actions through the reducer and compares what the selectors return, so reducer,
 * helper and selectors are tested together. The added product is 'coat', with two reference
 * products: a dress with colours that have sizes, and shoes with sizes alone. The table starts
 * with both stored; the last two tests start from the initial state and follow the basket details.
 */
import { CommonActions } from '#/events/CommonActions';
import { ProductDetail, ProductReference } from '#/models/ProductDetail';
import { ProductVariants } from '#/models/ProductVariants';
import { ObjectMapper } from '#/utils/ObjectMapper';
import type { Action } from '../actionCreators';
import { PreCheckoutActions as A } from './PreCheckoutActions';
import { PreCheckoutBasketDetailsSelector as Selector } from './PreCheckoutBasketDetailsSelector';
import { preCheckoutReducer } from './PreCheckoutReducer';
import { initialPreBasketRecord, initialPreCheckoutState, type PreCheckoutState } from './PreCheckoutState';

/**
 * Without actions this is the initial state itself.
 */
const after = (...actions: readonly Action[]): PreCheckoutState =>
  actions.reduce<PreCheckoutState>(
    (state, action) => preCheckoutReducer(state, action),
    initialPreCheckoutState,
  );

const size = (code: string, stockLevel: number) => ({ code, stock: { stockLevel } });
/**
 * A colour is a variant with a stock of 1 whose own variants are its sizes; without sizes, as for
 * 9-blue, that list is empty.
 */
const colour = (code: string, ...variants: readonly object[]) => ({
  ...size(code, 1),
  variantType: ProductVariants.SIZE,
  variants,
});
/**
 * Made into a model, because the helper reads properties such as `hasSizeVariants` from the
 * target.
 */
const reference = (target: object) =>
  ObjectMapper.deserialize(ProductReference, { referenceType: 'COLLECTION', target });
/**
 * No colour is marked, so the first, 9-red, comes out as the chosen one. Its size M has no stock
 * and is listed all the same.
 */
const dress = reference({
  baseProduct: '9',
  variantType: ProductVariants.COLOR,
  variants: [colour('9-red', size('9-red-S', 1), size('9-red-M', 0)), colour('9-blue')],
});
/**
 * The sizes hang on the product itself, and 10-42 comes already chosen.
 */
const shoes = reference({
  baseProduct: '10',
  variantType: ProductVariants.SIZE,
  variants: [size('10-41', 5), { ...size('10-42', 5), isSelected: true }],
});
const withReferences = [A.setReferenceProductDetail([dress, shoes], 'coat')];

/** What the screen would show: chosen colour, sizes with stock, chosen size, whether it was added. */
const shown = (...actions: readonly Action[]) =>
  Selector.getReferenceProducts({ preCheckoutDetails: after(...withReferences, ...actions) }, 'coat').map(
    ({ productDetails, selectedVariant, isAddedToBasket }) => [
      productDetails.variants
        .filter((variant) => variant.isSelected)
        .map(({ code }) => code)
        .join(),
      selectedVariant.variants.map(({ code, stock }) => `${code}:${stock.stockLevel}`).join(),
      selectedVariant.sizeCode,
      isAddedToBasket,
    ],
  );

/**
 * The columns follow `shown`; the empty third one means that no size is chosen yet.
 */
const dressShown = ['9-red', '9-red-S:1,9-red-M:0', '', false];
/**
 * Without colours both halves of the entry hold the same variants, so the chosen size is in the
 * first column too.
 */
const shoesShown = ['10-42', '10-41:5,10-42:5', '10-42', false];
/**
 * `baseProduct` finds the entry of the dress, and `colorVariantCode` tells which of its colours to
 * mark.
 */
const blue = ObjectMapper.deserialize(ProductDetail, {
  baseProduct: '9',
  colorVariantCode: '9-blue',
  variantType: ProductVariants.SIZE,
  variants: [size('9-blue-L', 3)],
});
/**
 * With `hasSizeVariant` false the code is looked up among the colours, as for 9-red in the stock
 * case.
 */
const sold = (variantCode: string, hasSizeVariant = true) => ({
  referenceProductId: '9',
  variantCode,
  hasSizeVariant,
});

// Each row holds a title, the actions played after the references are stored, and the expected
// products. The shoes come first because '10' sorts before '9' as a text, although an object lists
// such keys by number, 9 before 10. In the stock case 9-red-S starts at 1 and is sold twice: the
// first sale gives 0, the second changes nothing.
test.each<[string, readonly Action[], readonly unknown[]]>([
  ['the first colour is chosen; codes sort as texts', [], [shoesShown, dressShown]],
  [
    'another colour',
    [A.getVariantDetailsSuccess(blue, 'coat')],
    [shoesShown, ['9-blue', '9-blue-L:3', '', false]],
  ],
  [
    'a size',
    [A.updateSize({ sizeCode: '9-red-M', referenceProductId: '9' }, 'coat')],
    [shoesShown, ['9-red', '9-red-S:1,9-red-M:0', '9-red-M', false]],
  ],
  [
    'stock never falls below 0, and unknown codes change nothing',
    [A.decreaseStockCount([sold('9-red-S'), sold('9-red-S'), sold('x'), sold('9-red', false)], 'coat')],
    [shoesShown, ['9-red', '9-red-S:0,9-red-M:0', '', false]],
  ],
  [
    'an added product',
    [A.setIsAddToBasket(['9', 'x'], 'coat')],
    [shoesShown, ['9-red', '9-red-S:1,9-red-M:0', '', true]],
  ],
  [
    'one that is referenced anew counts as not added, others stay',
    [A.setIsAddToBasket(['9', '10'], 'coat'), A.setReferenceProductDetail([dress], 'coat')],
    [[...shoesShown.slice(0, 3), true], dressShown],
  ],
  [
    'a new round',
    [A.setIsAddToBasket(['9', '10'], 'coat'), A.resetIsAddToBasket('coat')],
    [shoesShown, dressShown],
  ],
  ['another visit', [A.resetProductReferences('coat')], []],
  [
    'what is done to another product, or by a sign-out',
    [A.resetProductReferences('hat'), CommonActions.resetUserState()],
    [shoesShown, dressShown],
  ],
])('%s', (_, actions, expected) => expect(shown(...actions)).toEqual(expected));

test('a failure belongs to its product, and the next request clears it', () => {
  // The base code appears twice: in the data for the service, and as the id of the record.
  const request = A.getPreCheckoutBasketDetailData({ baseProduct: 'coat', cartId: '1', guid: 'g' }, 'coat');
  const failed = after(request, A.getPreCheckoutBasketDetailFailure('no', 'coat'));
  // Only the named fields are compared; the rest of the record is free here.
  expect(failed.byProductId).toMatchObject({
    coat: { loaders: { preCheckoutBasketDetails: false }, error: { preCheckoutBasketDetails: 'no' } },
  });
  // The record equals the initial one again, since that has the loader for the details on and no
  // error text.
  expect(preCheckoutReducer(failed, request).byProductId).toEqual({ coat: initialPreBasketRecord });
});

test('without a request the details are there, and empty', () => {
  const request = { baseProduct: 'coat', cartId: '1', guid: 'g' };
  const state = {
    preCheckoutDetails: after(A.getPreCheckoutBasketDetailDataWithoutApiCall(request, 'coat')),
  };
  expect(Selector.getPreCheckoutBasketDetailsLoading(state, 'coat')).toBe(false);
  expect(Selector.getPreCheckoutBasketDetails(state, 'coat')).toMatchObject({
    basketTotalItems: 0,
    referenceProductsTotalAmount: 0,
    addedProductToBasket: { imageUrl: '' },
  });
  // Another product has no details at all, which reads as undefined and not as an empty basket.
  expect(Selector.getPreCheckoutBasketDetails(state, 'hat')).toBeUndefined();
});
