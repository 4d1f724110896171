/*
 * Answers the pre-checkout requests: each is sent to a repository or service, and the outcome is
 * dispatched for the product that the request named. The basket details lead to further work, as
 * their success also stores the reference products and asks for two lists of recommendations. Size
 * guides and promotions can call back to the screen, and a failed promotion request is only
 * logged.
 */
import { I18nService } from '#/i18n/I18nService';
import { logger } from '#/utils/logger';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { CartRepository } from '../cart/CartRepository';
import { cartCall } from '../cart/cartCall';
import { ProductSelector } from '../product/ProductSelector';
import { ProductService } from '../product/ProductService';
import { RecommendationActions } from '../recommendations/RecommendationActions';
import { every, read, request, run, tell, waitForShopper, watcher } from '../workflow';
import { PreCheckoutActions as A, type DetailsRequest } from './PreCheckoutActions';

/** An empty message would read as no failure at all. */
const messageOf = (error: unknown): string =>
  (error as Error).message || I18nService.t('common:genericError');

/**
 * Splits the request for `cartCall`: the cart's two ids, the query, and the base product. A
 * missing `addedProduct` is sent as an empty text.
 */
const fetchDetails = async ({ baseProduct, addedProduct = '', ...ids }: DetailsRequest) =>
  CartRepository.getPreBasketProduct(await cartCall(ids, { fields: 'FULL', addedProduct }, { baseProduct }));

/**
 * The details have a generator of their own because the product is read from the store after the
 * answer has come; the others give `request` a call and the steps for each outcome. References are
 * stored only when there are some, so an answer without them leaves earlier entries in place.
 */
export const watchGetPreCheckoutBasketData = watcher(
  every(A.getPreCheckoutBasketDetailData, function* ({ data, productId }) {
    // The steps after the fetch are inside as well, so an error thrown there is also reported as a
    // failure of the details.
    try {
      const details = yield* waitForShopper(fetchDetails(data));
      const { productReferences } = details;
      const product = yield* read(ProductSelector.getProductData);
      yield* run([
        A.getPreCheckoutBasketDetailSuccess(details, productId),
        ...(productReferences.length > 0 ? [A.setReferenceProductDetail(productReferences, productId)] : []),
        RecommendationActions.getYouMayAlsoLikeProductsForPrebasket(product),
        RecommendationActions.getCustomersViewedProductsForPrebasket(product),
      ]);
    } catch (error) {
      // The id sends the message to the record of the product that was asked about, even if
      // requests for others are under way.
      yield* run([A.getPreCheckoutBasketDetailFailure(messageOf(error), productId)]);
    }
  }),
  every(
    A.getVariantDetails,
    request(
      ({ data }) => ProductService.getVariantDetail(data),
      (colour, { productId }) => [A.getVariantDetailsSuccess(colour, productId)],
      (error, { productId }) => [A.getVariantDetailsFailure(messageOf(error), productId)],
    ),
  ),
  every(
    A.getSizeGuide,
    request(
      ({ data }) => ProductService.getSizeGuide(data.sizeGuideCode),
      // Android shows the stored guide in a box; iOS is told to open a screen for it.
      (guide, { data, productId }) => [
        A.getSizeGuideSuccess(guide, productId),
        ...(PlatformUtils.isIOS() ? [tell(data.onCallback)] : []),
      ],
      (error, { productId }) => [A.getSizeGuideFailure(messageOf(error), productId)],
    ),
  ),
  every(
    A.fetchPreCheckoutPromotionsRequest,
    request(
      async ({ productId, cartId, guid }) =>
        CartRepository.getPreBasketPromotion(
          await cartCall({ cartId, guid }, { fields: 'FULL' }, { productId }),
        ),
      (offers, { callback }) => (offers.potentialPromotions.length > 0 ? [tell(callback, offers)] : []),
      (error) => [() => logger.warn('PreBasket Promotions Fetch Failed', error)],
    ),
  ),
);
