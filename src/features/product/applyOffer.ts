import type { ProductDetail } from '#/models/ProductDetail';
import type { PricePromotion } from './models/PricePromotion';

/** Gives the product what its chosen colour or size costs, saves and earns. */
export function applyOffer(product: ProductDetail, offer: PricePromotion): void {
  const { price, basePrice, loyaltyPoints, potentialPromotions, emiData, tabbyEmiData } = offer;
  // Instalments that the offer does not name are known for as long as the price stays.
  if (price.value !== product.price.value)
    for (const instalments of [product.emiData, product.tabbyEmiData]) instalments.priceData = undefined;
  Object.assign(product, { price, basePrice, loyaltyPoints, potentialPromotions });
  if (emiData) product.emiData = emiData;
  if (tabbyEmiData) product.tabbyEmiData = tabbyEmiData;
}
