import type { ProductDetail } from '#/models/ProductDetail';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { StringUtils } from '#/utils/StringUtils';
import type { StockLevel, StockRequest } from '../ProductActions';
import type { AvailabilityLine } from './StockAvailability';
import { StockDetailsModel } from './StockDetailsModel';

type Line = Pick<StockDetailsModel, 'lineId' | 'itemId'>;

/** Shipped, sound goods, counted by the piece. */
const API_VALUES = { deliveryMethod: 'SHP', productClass: 'GOOD', unitOfMeasure: 'EA' };

const initializeStockDetailsModel = (productId: string, distributionGroupId: string, lineNumber: number) =>
  ObjectMapper.serialize(
    new StockDetailsModel({
      ...API_VALUES,
      distributionGroupId,
      itemId: StringUtils.removeBrandNameFromId(productId),
      lineId: String(lineNumber),
    }),
  ) as Line;

/** Between products and the service that knows their warehouses' stock. */
export const SviService = {
  /** For the product, its colours, and last the sizes of the colour that shows; or for a colour and its sizes. */
  createRequestPayload: (product: ProductDetail): StockRequest => ({
    accessToken: product.sviAccessToken.accessToken,
    url: product.atpEndPointURL,
    productDetails: [product, ...product.variants, ...(product.selectedVariant?.variants ?? [])].map(
      ({ code }) => ({ productId: code, distributionGroupId: product.distributionGroup }),
    ),
  }),

  createRequestBody: (productDetails: StockRequest['productDetails']) => ({
    lines: productDetails.map(({ productId, distributionGroupId }, index) =>
      initializeStockDetailsModel(productId, distributionGroupId, index + 1),
    ),
  }),

  /** A line without a quantity leaves the backend's own level in force. */
  mapResponse: (asked: readonly Line[], answered: readonly AvailabilityLine[]): StockLevel[] =>
    asked.flatMap(({ lineId, itemId }) => {
      const line = answered.find((candidate) => candidate.lineId === lineId);
      const stockLevel = line?.networkAvailabilities?.[0]?.totalAvailableQuantity;
      return typeof stockLevel === 'number' ? { itemId, stockLevel } : [];
    }),
};
