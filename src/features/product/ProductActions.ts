/*
 * Builds the actions for a product and what is fetched around it: colours, size guide, matching
 * looks, live stock and the delivery message. A request may carry callbacks, but the outcomes
 * carry only data or an error. Products and looks are serialized as their actions are made. Unlike
 * the pre-checkout actions, the outcomes have no separate id of the product they belong to.
 */
import type { ProductDetail } from '#/models/ProductDetail';
import type { SizeGuide } from '#/models/SizeGuide';
import type { Variant } from '#/models/Variant';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { prepared, withError, withModel, withPayload } from '../actionCreators';
import type { ModularProducts } from './models/ModularProducts';
import type { SameDayDeliveryModel } from './models/SameDayDeliveryModel';
import { ProductActionTypes } from './ProductActionTypes';

const { PRODUCT, MODULAR, PRODUCT_REVIEW, SAME_DAY_DELIVERY, SIZE, SIZE_GUIDE, SVI } = ProductActionTypes;
/**
 * Taken out of its object, so it is called without `this` and must not depend on it.
 */
const { serialize } = ObjectMapper;

/**
 * The functions travel in the payload of the request, so that payload is not plain data and does
 * not belong in the store.
 */
interface WithCallback {
  /** Called once the answer is stored. */
  readonly onCallback?: () => void;
  /** Called in its place when there is no answer to store. */
  readonly onFailure?: (message: string) => void;
}
export interface ProductRequest extends WithCallback {
  /**
   * The size has a field of its own below, so this code alone chooses none.
   */
  readonly code: string;
  /** The size's code: it comes chosen, at its own price, if it is still there. */
  readonly size?: string;
  /** Where the shopper comes from. */
  readonly screenName?: string;
  /** Who asks: by this a page knows whether the slice still holds its product. */
  readonly owner?: string;
}
/**
 * Names the colour alone; a size is chosen separately, through `updateSize`.
 */
export interface ColourRequest extends WithCallback {
  readonly productCode: string;
}
/** What the live-stock service is asked, and the way in. */
export interface StockRequest {
  readonly accessToken: string;
  readonly url: string;
  /**
   * Each item needs both ids, as the type leaves neither optional.
   */
  readonly productDetails: readonly { readonly productId: string; readonly distributionGroupId: string }[];
}
/**
 * To find the level of a variant, the brand has to be left out of the variant's code before the
 * two are compared.
 */
export interface StockLevel {
  /** The item's code without its brand. */
  readonly itemId: string;
  readonly stockLevel: number;
}

/**
 * Settles the vote and leaves the id to the caller: `didFindProductReviewUseful('7')` has the
 * payload `{ id: '7', isUseful: true }`.
 */
const vote = (isUseful: boolean) =>
  prepared(PRODUCT_REVIEW.UPDATE_USEFULNESS, (id: string) => ({ id, isUseful }));

/**
 * A fetched product comes with its chosen variant in a second field, and both are serialized.
 * `updateProduct` carries the product alone, so its payload says nothing about the chosen variant.
 * The looks are wrapped in `modularProduct`, while stock levels are passed on as a bare list.
 */
export const ProductActions = {
  getProductDetailData: withPayload<ProductRequest>(PRODUCT.FETCH),
  getProductDetailSuccess: prepared(
    PRODUCT.FETCH_SUCCESS,
    (product: ProductDetail, selectedVariant: ProductDetail) => ({
      product: serialize(product),
      selectedVariant: serialize(selectedVariant),
    }),
  ),
  getProductDetailFailure: withError(PRODUCT.FETCH_FAILURE),
  updateProduct: prepared(PRODUCT.UPDATE, (product: ProductDetail) => ({ product: serialize(product) })),

  setDefaultVariant: withModel<Variant>(PRODUCT.SET_DEFAULT_VARIANT),
  getVariantDetails: withPayload<ColourRequest>(PRODUCT.FETCH_VARIANT_DETAILS),
  getVariantDetailsSuccess: withModel<ProductDetail>(PRODUCT.FETCH_VARIANT_DETAILS_SUCCESS),
  getVariantDetailsFailure: withError(PRODUCT.FETCH_VARIANT_DETAILS_FAILURE),
  updateSize: withPayload<string>(SIZE.UPDATE_SIZE),

  getSizeGuide: withPayload<WithCallback & { readonly sizeGuideCode: string }>(SIZE_GUIDE.FETCH_SIZE_GUIDE),
  getSizeGuideSuccess: withModel<SizeGuide>(SIZE_GUIDE.FETCH_SIZE_GUIDE_SUCCESS),
  getSizeGuideFailure: withError(SIZE_GUIDE.FETCH_SIZE_GUIDE_FAILURE),

  getModularLookProductsForPDP: withPayload<string>(MODULAR.FETCH),
  getModularLookProductsForPDPSuccess: prepared(MODULAR.FETCH_SUCCESS, (products: ModularProducts) => ({
    modularProduct: serialize(products),
  })),
  getModularLookProductsForPDPFailure: withError(MODULAR.FETCH_FAILURE),

  getStockData: withPayload<StockRequest>(SVI.FETCH),
  getStockDataSuccess: withPayload<readonly StockLevel[]>(SVI.FETCH_SUCCESS),
  getStockDataFailure: withError(SVI.FETCH_FAILURE),

  didFindProductReviewUseful: vote(true),
  didNotFindProductReviewUseful: vote(false),
  updateBestSellerStatus: prepared(PRODUCT.BESTSELLER_STATUS, (visible: boolean) => ({ visible })),
};

/**
 * These three stand outside `ProductActions` and are imported by their own names. The request
 * carries a bare text, not an object, so it has no room for callbacks.
 */
export const getSameDayDeliveryMessage = withPayload<string>(SAME_DAY_DELIVERY.FETCH_MESSAGE);
export const getSameDayDeliveryMessageSuccess = withModel<SameDayDeliveryModel>(
  SAME_DAY_DELIVERY.FETCH_MESSAGE_SUCCESS,
);
/**
 * Takes the place of the success when no message could be fetched, and carries no model.
 */
export const getSameDayDeliveryMessageFailure = withError(SAME_DAY_DELIVERY.FETCH_MESSAGE_FAILURE);
