import { inBody, siteCall } from '#/api/commerceCall';
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { ANONYMOUS } from '#/api/UserTokenRecord';
import { ConfigHelper } from '#/config/ConfigHelper';
import { RecommendationsService } from '../recommendations/RecommendationsService';
import { ProductDetailRepository as Repository } from './ProductDetailRepository';

interface NewReview {
  readonly headline: string;
  readonly comment: string;
  readonly rating: string;
  readonly alias: string;
}

/** The usual request: these ids in the path, the whole record asked for. */
const about = <Ids extends object>(ids: Ids, params: object = {}) =>
  siteCall({ fields: 'FULL', ...params }, ids);

/** The backend remembers what a guest has looked at by the phone's visitor id. */
async function viewer(): Promise<{ readonly userId?: string; readonly deviceId?: string }> {
  const userId = await HybrisAuthenticationService.getUserId();
  return userId === ANONYMOUS ? { deviceId: await RecommendationsService.engine.getUserId() } : { userId };
}

/** The product requests, ready made. Nothing is cached and every failure is the caller's. */
export const ProductService = {
  async getProduct(productId: string) {
    const options = ConfigHelper.isAddOptionKeyValueInProductApi() && {
      options: 'EXTENDED_PRODUCTS_REFERENCES',
    };
    return Repository.getProduct(await about({ productId }, { ...(await viewer()), ...options }));
  },
  /** Without the extended references, which only the product page shows. */
  getProductAlone: async (productId: string) =>
    Repository.getProduct(await about({ productId }, await viewer())),
  async getVariantDetail(productId: string) {
    const variant = await Repository.getVariantDetails(await about({ productId }));
    // It would pass for a colour that is sold out.
    if (!variant.code) throw new Error('The answer holds no variant');
    return variant;
  },
  getPricePromotionData: async (productId: string) =>
    Repository.getPricePromotionData(await about({ productId })),
  getSameDayDeliveryMessage: async (productId: string) =>
    Repository.getSameDayDeliveryMessage(await about({ productId })),
  getModularProducts: async (productId: string) =>
    Repository.getModularProducts(
      await about({ productId }, { isBasicReq: true, options: 'PRODUCT_REFERENCES' }),
    ),
  getSizeGuide: async (sizeGuideCode: string) => Repository.getSizeGuide(await about({ sizeGuideCode })),
  async getRecentlyViewedProducts() {
    const { userId, deviceId } = await viewer();
    return Repository.getRecentlyViewedProducts(
      await about({}, { fields: 'DEFAULT', id: userId ?? deviceId }),
    );
  },

  async setOutOfStockNotify({ productId, notifyEmail }: Record<'productId' | 'notifyEmail', string>) {
    return Repository.setOutOfStockNotify(inBody(await about({ productId }, { notifyEmail })));
  },
  addProductReview: async (productId: string, review: NewReview) =>
    Repository.addProductReview({ ...(await about({ productId }, { fields: 'DEFAULT' })), data: review }),
  updateReviewUsefulness: async (reviewId: string, isUseful: boolean) =>
    Repository.updateProductReviewUsefulness(inBody(await siteCall({ reviewId, useful: String(isUseful) }))),
};
