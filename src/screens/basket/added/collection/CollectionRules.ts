import type { SoldUnit } from '#/features/preCheckout/PreCheckoutActions';
import type { ProductDetail } from '#/models/ProductDetail';
import { totalOf } from '#/utils/totalOf';

/** One of the products that complete the collection. */
export interface Reference {
  readonly productDetails: ProductDetail;
  /** The chosen colour; its variants are the sizes. */
  readonly selectedVariant: ProductDetail;
  readonly isAddedToBasket: boolean;
}

export type Obstacle = 'notReady' | 'sizesMissing';

const offersSizes = ({ selectedVariant }: Reference) => selectedVariant.variants.length > 0;

/** What is in the basket holds nothing up, even if it was the last piece. */
function isReady(reference: Reference): boolean {
  const { productDetails, selectedVariant, isAddedToBasket } = reference;
  if (isAddedToBasket) return true;
  if (offersSizes(reference)) return !!selectedVariant.selectedSize && selectedVariant.hasStock;
  return productDetails.variants.length === 0 || productDetails.hasStock;
}

const unitOf = ({ productDetails, selectedVariant }: Reference): SoldUnit => ({
  referenceProductId: productDetails.baseProduct,
  variantCode: selectedVariant.sizeCode || selectedVariant.colorVariantCode || selectedVariant.code,
  hasSizeVariant: selectedVariant.hasSizeVariants,
});

/** In the chosen colour, whatever the size. */
const isSoldOut = ({ productDetails, selectedVariant: { variants } }: Reference) =>
  variants.length > 0 ? variants.every(({ stock }) => stock.stockLevel < 1) : !productDetails.hasStock;

const stillToBuy = (references: readonly Reference[]) =>
  references.filter((one) => !one.isAddedToBasket && !isSoldOut(one));

export const CollectionRules = {
  /** The piece that goes into the basket for it. */
  unitOf,
  lacksSize: (reference: Reference): boolean =>
    reference.selectedVariant.hasSizeVariants &&
    !reference.selectedVariant.selectedSize &&
    !isSoldOut(reference),
  hasStock: ({ productDetails, selectedVariant }: Reference): boolean =>
    (selectedVariant.hasSizeVariants ? selectedVariant : productDetails).hasStock,

  /** Without it, "add all" is not offered. */
  isAnythingLeft: (references: readonly Reference[]): boolean => stillToBuy(references).length > 0,
  /** What "add all" would cost, in the colours and sizes on show; nothing when a price is missing. */
  remainingTotal: (references: readonly Reference[]): number | undefined =>
    totalOf(stillToBuy(references).map(({ selectedVariant }) => ({ price: selectedVariant.price.known }))),

  /** What is sold out is left out without a word, and the collection is not complete. */
  addAll(
    references: readonly Reference[],
  ): { obstacle: Obstacle } | { units: SoldUnit[]; isComplete: boolean } {
    const isComplete = references.every(isReady);
    if (!isComplete && references.length === 1) return { obstacle: 'notReady' };
    const goods = stillToBuy(references);
    if (!goods.every(isReady)) return { obstacle: 'sizesMissing' };
    return { units: goods.map(unitOf), isComplete };
  },
};
