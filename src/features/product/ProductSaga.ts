import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CommonActionTypes } from '#/events/CommonActions';
import { ApiClientError } from '#/http/ApiClientError';
import { isBackendsNo } from '#/http/isBackendsNo';
import { I18nService } from '#/i18n/I18nService';
import { LocaleService } from '#/i18n/LocaleService';
import type { ProductDetail } from '#/models/ProductDetail';
import { logger } from '#/utils/logger';
import { Pages } from '../recommendations/Pages';
import { RecommendationActions } from '../recommendations/RecommendationActions';
import { every, latestUntil, read, request, run, tell, type Work, wait, watcher } from '../workflow';
import { applyOffer } from './applyOffer';
import { applyReviewVotes } from './applyReviewVotes';
import { SviRepository } from './liveStock/SviRepository';
import { SviService } from './liveStock/SviService';
import {
  ProductActions as A,
  type ColourRequest,
  getSameDayDeliveryMessage,
  getSameDayDeliveryMessageFailure,
  getSameDayDeliveryMessageSuccess,
  type ProductRequest,
  type StockRequest,
} from './ProductActions';
import { ProductSelector } from './ProductSelector';
import { ProductService } from './ProductService';

/** What is on its way for one product is dropped as soon as the slice is emptied for another. */
const latest = latestUntil(A.getProductDetailData.type, CommonActionTypes.RESET_PRODUCT_STATE);

/** Only the backend words its failures for shoppers. */
const messageOf = (error: unknown): string =>
  (error instanceof ApiClientError && error.message) || I18nService.t('common:genericError');

const liveStockOf = (product: ProductDetail | undefined) =>
  product?.atpEnable ? [A.getStockData(SviService.createRequestPayload(product))] : [];

/** Nothing for a size that the backend sells no more. */
const offerOf = (size: string) =>
  ProductService.getPricePromotionData(size).catch((error) => {
    if (!isBackendsNo(error)) throw error;
  });

function* getProductDetails({ code, size, screenName, onCallback, onFailure }: ProductRequest): Work {
  try {
    const { country } = yield* wait(LocaleService.getLocaleHelper());
    const [product, offer] = yield* wait(
      Promise.all([ProductService.getProduct(code), size ? offerOf(size) : undefined]),
    );
    if (!product.code) throw new Error('The answer holds no product');
    applyReviewVotes(product, yield* read(ProductSelector.getReviews), false);
    // Of a product without colours the chosen variant is a size.
    const colour = !product.hasSizeVariants && product.selectedVariant;
    const kept = offer && (colour || product).variants.find((variant) => variant.code === size);
    if (kept) applyOffer(product, offer);
    yield* run([
      A.getProductDetailSuccess(product, product),
      AnalyticsActions.trackProductView({ previousScreenName: screenName, product }),
      RecommendationActions.fetchRecommendationsForPDP(product),
      RecommendationActions.getHybridPDPABTestingData({ pageType: Pages.PDP }),
      ...(colour ? [A.setDefaultVariant(colour)] : []),
      ...(kept ? [A.updateSize(kept.code)] : []),
      tell(onCallback),
      ...(country === 'ae' ? [getSameDayDeliveryMessage(code)] : []),
      ...liveStockOf(product),
    ]);
  } catch (error) {
    yield* run([A.getProductDetailFailure(messageOf(error)), tell(onFailure, messageOf(error))]);
  }
}

function* getVariantDetails({ productCode, onCallback, onFailure }: ColourRequest): Work {
  try {
    yield* run([A.getVariantDetailsSuccess(yield* wait(ProductService.getVariantDetail(productCode)))]);
    // The stored colour has taken over the product's way to the stock service.
    const colour = yield* read(ProductSelector.getSelectedVariant);
    if (!colour) throw new Error('There is no product to change the colour of');
    yield* run([...liveStockOf(colour), tell(onCallback)]);
  } catch (error) {
    yield* run([A.getVariantDetailsFailure(messageOf(error)), tell(onFailure, messageOf(error))]);
  }
}

async function askForStock({ productDetails, accessToken, url }: StockRequest) {
  const data = SviService.createRequestBody(productDetails);
  const { lines } = await SviRepository.getStockData({ data, accessToken, url });
  const levels = SviService.mapResponse(data.lines, lines);
  if (levels.length === 0) throw new Error('No Stock Data received from SVI API');
  return levels;
}

/** The vote shows at once, and stays even when the backend does not take it. */
function* updateReviewUsefulness(payload: { readonly id: string; readonly isUseful: boolean }): Work {
  const { id, isUseful } = payload;
  const product = yield* read(ProductSelector.getProductData);
  if (!product) return;
  const vote = isUseful ? { useful: [id], notUseful: [] } : { useful: [], notUseful: [id] };
  try {
    yield* run([A.updateProduct(applyReviewVotes(product, vote))]);
    yield* wait(ProductService.updateReviewUsefulness(id, isUseful));
  } catch (error) {
    logger.error('Failed to update Product Review usefulness', { payload, error });
  }
}

export const watchGetProductData = watcher(
  latest(A.getProductDetailData, getProductDetails),
  latest(
    A.getModularLookProductsForPDP,
    request(
      ProductService.getModularProducts,
      (set) => [A.getModularLookProductsForPDPSuccess(set)],
      ({ message }) => [A.getModularLookProductsForPDPFailure(message)],
    ),
  ),
  latest(A.getVariantDetails, getVariantDetails),
  latest(
    getSameDayDeliveryMessage,
    request(
      ProductService.getSameDayDeliveryMessage,
      (message) => [getSameDayDeliveryMessageSuccess(message)],
      ({ message }) => [getSameDayDeliveryMessageFailure(message)],
    ),
  ),
  latest(
    A.getSizeGuide,
    request(
      ({ sizeGuideCode }) => ProductService.getSizeGuide(sizeGuideCode),
      (guide, { onCallback }) => [A.getSizeGuideSuccess(guide), tell(onCallback)],
      (error, { onFailure }) => [A.getSizeGuideFailure(messageOf(error)), tell(onFailure, messageOf(error))],
    ),
  ),
  latest(
    A.getStockData,
    request(
      askForStock,
      (levels) => [A.getStockDataSuccess(levels)],
      ({ message }) => [A.getStockDataFailure(message)],
    ),
  ),
  // Votes for and against are of one type.
  every(A.didFindProductReviewUseful, updateReviewUsefulness),
);
