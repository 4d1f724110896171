/*
 * Keeps one record for each added product and applies an action to the record that its payload
 * names. The outer reducer finds the id and the record, the inner one changes that record, and the
 * result goes back under the same id. Fetched data is stored as it comes, while changes to
 * reference products are worked out by the helper.
 */
import type { Action } from '../actionCreators';
import { slice } from '../slice';
import { PreCheckoutActions as A, type ForProduct } from './PreCheckoutActions';
import { PreCheckoutHelper as H } from './PreCheckoutHelper';
import {
  initialPreBasketRecord,
  initialPreCheckoutState,
  type PreBasketRecord,
  type PreCheckoutState,
  type ReferenceEntries,
} from './PreCheckoutState';

const { empties, on, operation, reducer } = slice(initialPreBasketRecord);

const storesData =
  (field: 'preCheckoutBasketDetails' | 'selectedVariant' | 'sizeGuide') =>
  (record: PreBasketRecord, { data }: ForProduct<PreBasketRecord[typeof field]>): PreBasketRecord => ({
    ...record,
    [field]: data,
  });

/**
 * Turns a helper that gives new entries into a handler that gives a whole record.
 */
const changesReferences =
  <D>(change: (record: PreBasketRecord, data: D) => ReferenceEntries) =>
  (record: PreBasketRecord, { data }: ForProduct<D>): PreBasketRecord => ({
    ...record,
    referenceProductsById: change(record, data),
  });

/**
 * The functions after the failure creator take the data of a success: a fetched colour is both
 * kept as `selectedVariant` and written into its reference entry. New references are merged over
 * the old ones, so an entry with the same code is replaced, its basket mark included. The reset of
 * the marks has a handler of its own, as its payload is a bare id without `data`.
 */
const byProductIdReducer = reducer([
  operation(
    'preCheckoutBasketDetails',
    A.getPreCheckoutBasketDetailData,
    A.getPreCheckoutBasketDetailSuccess,
    A.getPreCheckoutBasketDetailFailure,
    storesData('preCheckoutBasketDetails'),
  ),
  on(
    A.setReferenceProductDetail,
    changesReferences((record, references) =>
      Object.assign({}, record.referenceProductsById, ...references.map(H.getByIdProducts)),
    ),
  ),
  on(A.resetProductReferences, empties('referenceProductsById')),
  on(A.updateReferenceProduct, changesReferences(H.updateReferenceProductDetails)),
  on(A.updateSize, changesReferences(H.updateSelectedVariant)),
  operation(
    'selectedVariant',
    A.getVariantDetails,
    A.getVariantDetailsSuccess,
    A.getVariantDetailsFailure,
    storesData('selectedVariant'),
    changesReferences(H.updateReferenceProduct),
  ),
  operation(
    'sizeGuide',
    A.getSizeGuide,
    A.getSizeGuideSuccess,
    A.getSizeGuideFailure,
    storesData('sizeGuide'),
  ),
  on(A.setIsAddToBasket, changesReferences(H.setIsAddedToBasket)),
  on(A.resetIsAddToBasket, (record) => ({
    ...record,
    referenceProductsById: H.resetIsAddedToBasket(record),
  })),
  on(A.decreaseStockCount, changesReferences(H.decreaseStockCount)),
]);

/** Each action changes the record of one added product. The records outlive a sign-out. */
export function preCheckoutReducer(
  state: PreCheckoutState = initialPreCheckoutState,
  action: Action,
): PreCheckoutState {
  const payload = action.payload as string | Partial<ForProduct<unknown>> | undefined;
  // Resets and failures give the id as a text, the others within an object; both forms of 'coat'
  // lead to the same record.
  const productId = typeof payload === 'string' ? payload : payload?.productId;
  // An action that names no product, such as a sign-out, leaves the state as it is.
  if (!productId) return state;
  const record = state.byProductId[productId] ?? initialPreBasketRecord;
  const next = byProductIdReducer(record, action);
  // An action of another slice may also carry a text or a `productId`. Keeping the old state when
  // the record is the same object avoids an entry for such an id.
  return next === record ? state : { byProductId: { ...state.byProductId, [productId]: next } };
}
