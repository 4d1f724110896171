// Campaigns are built on these names as they stand, with their odd capitals.
import { ConfigHelper } from '#/config/ConfigHelper';
import type { Entries } from '#/features/cart/models/Entries';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import type { CMSProductRail } from '#/models/CMSProductRail';
import { ProductDetail } from '#/models/ProductDetail';

function offer(price?: number, wasPrice?: number) {
  const isDiscounted = price !== undefined && wasPrice !== undefined && price < wasPrice;
  return {
    mo_price: price,
    'Price status': isDiscounted ? 'discounted' : 'not discounted',
    'Stock status': 'in stock',
    'Original price': isDiscounted ? wasPrice : price,
    'Discounted price': price,
  };
}

export const getMoAnalyticsParamForProduct = (product: CMSProductRail, quantity = 1) => ({
  ...offer(product.price.value, product.basePrice?.value),
  mo_currency: product.price.currencyIso,
  mo_prod_name: product.name,
  mo_prod_id: product.productCode,
  mo_quantity: quantity,
  mo_category_type: product.categories[0]?.code ?? '',
  image: product.imageUrl,
  'brand/concept': product.concept.name,
  category: product.categories[0]?.name ?? '',
  color: product instanceof ProductDetail ? product.selectedColor : '',
  size: product instanceof ProductDetail ? product.selectedSize : '',
});

export const getMoAnalyticsParamForSearchProduct = (hit: SearchProduct, quantity = 1) => ({
  ...offer(hit.price, hit.wasPrice),
  // Among the favourites a hit carries the currency's sign, and most currencies have none.
  mo_currency: hit.currencyCode || ConfigHelper.getISOCurrencyCode(),
  mo_prod_name: hit.name,
  mo_prod_id: hit.id,
  mo_quantity: quantity,
  image: hit.imageSquare || hit.imagePortrait,
  'brand/concept': hit.concept,
});

export function trackRemoveFromCartTrackingParams(entry: Entries) {
  const { product, quantity, totalPrice } = entry;
  const isPerUnit = (entry.promotionApplied || entry.potentialPromotion) && quantity > 1;
  return {
    mo_prod_id: product.code,
    mo_price: isPerUnit ? totalPrice.value / quantity : totalPrice.value,
    mo_currency: totalPrice.currencyIso,
    mo_prod_name: product.name,
    mo_quantity: quantity,
    image: product.imageUrl,
    'Stock Status': product.stock?.isOutOfStock ? 'OutOfStock' : 'in stock',
    'Price Status': '',
    color: product.productVariantColor,
    Size: product.productVariantSize,
    'Brand/Concept': `${product.brand.name}/${product.concept.name}`,
  };
}
