/*
 * Builds the actions that drive the pre-checkout record of one added product. Most carry `data`
 * and `productId`; resets and failures carry the bare id as payload. The reducer finds the record
 * by that id, and the saga answers requests for details, variants and size guides with an outcome
 * for the same id. Models in success actions are serialized here, while those about reference
 * products go in as models and are serialized by the reducer's helper.
 */
import { PreBasket } from '#/models/PreBasket';
import type { ProductDetail, ProductReference } from '#/models/ProductDetail';
import type { SizeGuide } from '#/models/SizeGuide';
import { type JsonRecord, ObjectMapper } from '#/utils/ObjectMapper';
import { type ActionCreator, prepared, withPayload } from '../actionCreators';
import type { ProductPromotionData } from '../cart/models/ProductPromotionData';
import { PreCheckoutActionTypes } from './PreCheckoutActionTypes';

const T = PreCheckoutActionTypes.PRE_CHECKOUT_BASKET_DETAILS;

/** The added product whose record an action changes, and with what. */
export interface ForProduct<D> {
  readonly data: D;
  /**
   * The key of the record in the state, not the code of a reference product inside it.
   */
  readonly productId: string;
}

/**
 * For example, `updateSize(choice, 'coat')` has the payload `{ data: choice, productId: 'coat' }`.
 */
const dataFor = <D>(type: string) =>
  prepared(type, (data: D, productId: string): ForProduct<D> => ({ data, productId }));

/**
 * The model becomes a record when the action is made, so the reducer can store `data` as it comes.
 */
const modelFor = <M extends object>(type: string) =>
  prepared(
    type,
    (model: M, productId: string): ForProduct<JsonRecord> => ({
      data: ObjectMapper.serialize(model),
      productId,
    }),
  );

/**
 * The payload is the id itself; the reducer tells this form from the others by its being a string.
 */
const productOnly = (type: string) => prepared(type, (productId: string) => productId);

/** Unlike other failures, these have a payload too: the product. */
const failureFor = (type: string): ActionCreator<string, [message: string, productId: string]> =>
  Object.assign((error: string, payload: string) => ({ type, payload, error }), { type });

export interface DetailsRequest {
  readonly baseProduct: string;
  /** The code of the very variant that was added. */
  readonly addedProduct?: string;
  readonly cartId: string;
  readonly guid: string;
}
interface SizeGuideRequest {
  readonly sizeGuideCode: string;
  /**
   * Called on iOS only, after the success action for the guide.
   */
  readonly onCallback: () => void;
}
interface PromotionsRequest {
  /** The code of the added product, which names no record here. */
  readonly productId: string;
  readonly cartId: string;
  readonly guid: string;
  /**
   * Called only when there is at least one potential promotion; a failure is logged and not
   * reported here.
   */
  readonly callback?: (promotions: ProductPromotionData) => void;
}
export interface SizeChoice {
  readonly sizeCode: string;
  /**
   * The base code of the reference product, under which its entry is kept.
   */
  readonly referenceProductId: string;
}
export interface ReferenceUpdate {
  readonly productCode: string;
  readonly productDetail: ProductDetail;
  /**
   * Replaces the entry's chosen colour, as `productDetail` replaces its product; the mark for
   * being in the basket stays.
   */
  readonly selectedVariant: ProductDetail;
}
export interface SoldUnit {
  readonly referenceProductId: string;
  readonly variantCode: string;
  /**
   * True looks for the variant among the chosen colour's sizes, false among the product's own
   * variants.
   */
  readonly hasSizeVariant: boolean;
}

/**
 * An outcome must be given the `productId` of its request, or it lands in the record of another
 * product.
 */
export const PreCheckoutActions = {
  getPreCheckoutBasketDetailData: dataFor<DetailsRequest>(T.FETCH_PRE_CHECKOUT_BASKET),
  getPreCheckoutBasketDetailSuccess: modelFor<PreBasket>(T.FETCH_PRE_CHECKOUT_BASKET_SUCCESS),
  /** Stands in for the request where nothing is to be fetched: the details are there, and empty. */
  getPreCheckoutBasketDetailDataWithoutApiCall: prepared(
    T.FETCH_PRE_CHECKOUT_BASKET_SUCCESS,
    (_request: DetailsRequest, productId: string): ForProduct<JsonRecord> => ({
      data: ObjectMapper.serialize(new PreBasket()),
      productId,
    }),
  ),
  getPreCheckoutBasketDetailFailure: failureFor(T.FETCH_PRE_CHECKOUT_BASKET_FAILURE),
  fetchPreCheckoutPromotionsRequest: withPayload<PromotionsRequest>(
    T.FETCH_PRE_CHECKOUT_BASKET_PROMOTION_REQUEST,
  ),

  setReferenceProductDetail: dataFor<readonly ProductReference[]>(T.SET_REFERENCE_PRODUCT_DETAILS),
  resetProductReferences: productOnly(T.RESET_REFERENCE_PRODUCT_DETAILS),
  updateReferenceProduct: dataFor<ReferenceUpdate>(T.UPDATE_REFERENCE_PRODUCT),
  updateSize: dataFor<SizeChoice>(T.UPDATE_SIZE),
  /** Takes the code of the colour. */
  getVariantDetails: dataFor<string>(T.FETCH_VARIANT_DETAILS),
  getVariantDetailsSuccess: modelFor<ProductDetail>(T.FETCH_VARIANT_DETAILS_SUCCESS),
  getVariantDetailsFailure: failureFor(T.FETCH_VARIANT_DETAILS_FAILURE),

  getSizeGuide: dataFor<SizeGuideRequest>(T.FETCH_SIZE_GUIDE),
  getSizeGuideSuccess: modelFor<SizeGuide>(T.FETCH_SIZE_GUIDE_SUCCESS),
  getSizeGuideFailure: failureFor(T.FETCH_SIZE_GUIDE_FAILURE),

  /** Takes base product codes. */
  setIsAddToBasket: dataFor<readonly string[]>(T.SET_IS_ADDED_TO_BASKET),
  resetIsAddToBasket: productOnly(T.RESET_IS_ADDED_TO_BASKET),
  decreaseStockCount: dataFor<readonly SoldUnit[]>(T.DECREASE_STOCK_COUNT),
};
