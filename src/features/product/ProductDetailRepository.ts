import { endpoint, modelOf } from '#/api/endpoint';
import { HybrisApiNames } from '#/http/HybrisApiNames';
import { ProductDetail } from '#/models/ProductDetail';
import { Review } from '#/models/Review';
import { SizeGuide } from '#/models/SizeGuide';
import { Status } from '#/models/Status';
import { ModularProducts } from './models/ModularProducts';
import { PricePromotion } from './models/PricePromotion';
import { RecentlyViewed } from './models/RecentlyViewed';
import { SameDayDeliveryModel } from './models/SameDayDeliveryModel';

const names = HybrisApiNames.products;
const products = '/v2/{siteId}/{language}/products';
const product = `${products}/{productId}` as const;

/** The backend's product resources. The odd spellings and the empty step in a path are its own. */
export const ProductDetailRepository = {
  getProduct: endpoint('GET', product, names.getProduct, modelOf(ProductDetail)),
  getVariantDetails: endpoint(
    'GET',
    `${product}/variantDetail`,
    names.getVariantDetails,
    modelOf(ProductDetail),
  ),
  getPricePromotionData: endpoint(
    'GET',
    `${product}/pricePromotionData`,
    names.getPricePromotionData,
    modelOf(PricePromotion),
  ),
  getSameDayDeliveryMessage: endpoint(
    'GET',
    `${products}//{productId}/samedayDeliveryMessage`,
    names.getSameDayDeliveryMessage,
    modelOf(SameDayDeliveryModel),
  ),
  getRecentlyViewedProducts: endpoint(
    'GET',
    `${products}/recentlyViewedProducts`,
    names.getRecentlyViewedProducts,
    modelOf(RecentlyViewed),
  ),
  getModularProducts: endpoint(
    'GET',
    '/v3/{siteId}/{language}/products/{productId}',
    names.getModularProducts,
    modelOf(ModularProducts),
  ),
  getSizeGuide: endpoint(
    'GET',
    `${products}/sizeGuide/{sizeGuideCode}`,
    names.getSizeGuide,
    modelOf(SizeGuide),
  ),
  setOutOfStockNotify: endpoint(
    'POST form',
    `${products}/outofstockNotifyEmail/{productId}`,
    names.setOutOfStockNotify,
    modelOf(Status),
  ),
  addProductReview: endpoint('POST form', `${product}/reviews`, names.addProductReview, modelOf(Review)),
  updateProductReviewUsefulness: endpoint(
    'POST form',
    `${products}/updateReviewUsefullness`,
    names.updateProductReviewUsefulness,
  ),
};
