import type { ProductDetail } from '#/models/ProductDetail';
import type { PricePromotion } from './models/PricePromotion';

/** Gives the product what its chosen colour or size costs, saves and earns. */
export function applyOffer(product: ProductDetail, offer: PricePromotion): ProductDetail {
  const { price, basePrice, loyaltyPoints, potentialPromotions, emiData, tabbyEmiData } = offer;
  // A bank's instalment that the offer does not name is known for as long as the price stays.
  if (price.value !== product.price.value) product.emiData.priceData = undefined;
  Object.assign(product, { price, basePrice, loyaltyPoints, potentialPromotions });
  if (emiData) product.emiData = emiData;
  if (tabbyEmiData) product.tabbyEmiData = tabbyEmiData;
  return product;
}
