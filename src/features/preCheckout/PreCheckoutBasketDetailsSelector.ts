/*
 * Reads the pre-checkout slice for one added product, whose id each selector takes as its second
 * argument. Stored records come out as models, while loaders and error texts come out as they are.
 * A product without a record reads like the initial one, so a screen may ask before anything has
 * been dispatched for it.
 */
import { PreBasket } from '#/models/PreBasket';
import { ProductDetail } from '#/models/ProductDetail';
import { SizeGuide } from '#/models/SizeGuide';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { modelSelector, selectModel } from '../modelSelector';
import { initialPreBasketRecord, type PreBasketRecord, type PreCheckoutState } from './PreCheckoutState';

/**
 * Only this slice is needed, so a caller can pass an object that holds nothing else.
 */
interface WithPreCheckout {
  readonly preCheckoutDetails: PreCheckoutState;
}

/**
 * The fallback is one shared object, not a new one at each read. Its loader for the basket details
 * is true, so a product that was never asked about reads as loading.
 */
const recordOf = ({ preCheckoutDetails }: WithPreCheckout, productId: string): PreBasketRecord =>
  preCheckoutDetails.byProductId[productId] ?? initialPreBasketRecord;

/**
 * Makes a selector for one operation's flag: `loading('sizeGuide')(state, 'coat')` reads
 * `loaders.sizeGuide` in the record of 'coat'.
 */
const loading = (key: keyof PreBasketRecord['loaders']) => (state: WithPreCheckout, productId: string) =>
  recordOf(state, productId).loaders[key];
/**
 * An empty text means that there is no failure.
 */
const error = (key: keyof PreBasketRecord['error']) => (state: WithPreCheckout, productId: string) =>
  recordOf(state, productId).error[key];

/** Reads what belongs to one added product. Screens take the models through `useModel`. */
export const PreCheckoutBasketDetailsSelector = {
  getPreCheckoutBasketDetails: selectModel(
    PreBasket,
    (state: WithPreCheckout, productId: string) => recordOf(state, productId).preCheckoutBasketDetails,
  ),
  getPreCheckoutBasketDetailsLoading: loading('preCheckoutBasketDetails'),
  getPreCheckoutBasketDetailsErrorMessage: error('preCheckoutBasketDetails'),

  /** In the order of their codes as texts. */
  getReferenceProducts: modelSelector(
    (state: WithPreCheckout, productId: string) => recordOf(state, productId).referenceProductsById,
    (entries) =>
      Object.entries(entries)
        .sort(([a], [b]) => (a < b ? -1 : 1))
        .map(([, { productDetails, selectedVariant, isAddedToBasket }]) => ({
          productDetails: ObjectMapper.deserialize(ProductDetail, productDetails),
          selectedVariant: ObjectMapper.deserialize(ProductDetail, selectedVariant),
          isAddedToBasket,
        })),
  ),
  getVariantLoading: loading('selectedVariant'),
  getVariantError: error('selectedVariant'),

  getSizeGuide: selectModel(
    SizeGuide,
    (state: WithPreCheckout, productId: string) => recordOf(state, productId).sizeGuide,
  ),
  getSizeGuideLoading: loading('sizeGuide'),
  getSizeGuideError: error('sizeGuide'),
};
