import type { ProductDetail } from '#/models/ProductDetail';
import type { Variant } from '#/models/Variant';
import { type Delivery, StockRules } from './StockRules';

export type Obstacle = 'city' | 'size' | 'soldOut';

/** A product without colours lists its sizes in their place. */
const coloursOf = (product: ProductDetail): readonly Variant[] =>
  product.hasSizeVariants ? [] : product.variants;

/** Its other sizes are products of their own. */
const isGrouped = (product: ProductDetail): boolean =>
  product.extendedProductReference[0]?.referenceType === 'VARIANTS';

/** What there is to choose of a product; `variant` is the product in the chosen colour. */
export const ChoiceRules = {
  coloursOf,
  isGrouped,
  codeToSend: (variant: ProductDetail): string => variant.sizeCode || variant.code,

  /** The first thing that stands between the choice and the basket. */
  obstacle(variant: ProductDetail, delivery: Delivery): Obstacle | undefined {
    if (delivery.isKSAVprt && !delivery.selectedCity) return 'city';
    if (variant.hasSizeVariants && !variant.selectedSize) return 'size';
    return StockRules.sellable(variant.currentStockLevel, delivery) > 0 ? undefined : 'soldOut';
  },

  /** In all colours and sizes. Where a warehouse tells the stock live, the backend's word may be out of date. */
  isSoldOut: (product: ProductDetail, variant: ProductDetail): boolean =>
    product.atpEnable
      ? [variant, ...product.variants, ...variant.variants].every(({ stock }) => stock.stockLevel < 1)
      : product.isOutOfStock,

  /** Of a product that is running low the shopper is told first. */
  hasNothingToChoose: (product: ProductDetail, variant: ProductDetail, hasCities: boolean): boolean =>
    product.variants.length <= 1 &&
    variant.variants.length === 0 &&
    product.stock.stockLevelStatus === 'inStock' &&
    !hasCities &&
    !isGrouped(product),

  /** Which of its grouped sizes the product is. */
  selectedSizeName: ({ code, extendedProductReference }: ProductDetail): string =>
    extendedProductReference.filter(({ target }) => !!target.code && code.includes(target.code)).at(-1)
      ?.target.name ?? '',

  /** The heading of the add-to-basket sheet: the first thing that it asks for. */
  titleKey(product: ProductDetail, variant: ProductDetail, hasCities: boolean) {
    if (coloursOf(product).length > 1) return 'checkOut:selectColor';
    if (variant.variants.length > 0) return 'checkOut:selectYourSizeTitle';
    if (isGrouped(variant)) return 'common:selectSize';
    return hasCities ? 'common:pleaseSelectACity' : undefined;
  },
};
