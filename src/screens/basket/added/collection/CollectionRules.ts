import type { SoldUnit } from '#/features/preCheckout/PreCheckoutActions';
import type { ProductDetail } from '#/models/ProductDetail';
import { sumOfAmounts } from '#/utils/sumOfAmounts';

/** One of the products that complete the collection. */
export interface Reference {
  readonly productDetails: ProductDetail;
  /** The chosen colour; its variants are the sizes. */
  readonly selectedVariant: ProductDetail;
  readonly isAddedToBasket: boolean;
}

export type Obstacle = 'notReady' | 'sizesMissing' | 'soldOut';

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
  variantCode: selectedVariant.sizeCode || selectedVariant.colorVariantCode,
  hasSizeVariant: selectedVariant.hasSizeVariants,
});

const notAdded = (references: readonly Reference[]) => references.filter((one) => !one.isAddedToBasket);

export const CollectionRules = {
  /** The piece that goes into the basket for it. */
  unitOf,
  lacksSize: ({ selectedVariant }: Reference): boolean =>
    selectedVariant.hasSizeVariants && !selectedVariant.selectedSize,
  hasStock: ({ productDetails, selectedVariant }: Reference): boolean =>
    (selectedVariant.hasSizeVariants ? selectedVariant : productDetails).hasStock,

  /** What "add all" would cost, in the colours and sizes on show. */
  remainingTotal: (references: readonly Reference[]): number =>
    sumOfAmounts(notAdded(references).map(({ selectedVariant }) => selectedVariant.price.value)),

  /** Where nothing has sizes, what is sold out is left out without a word, and the collection is not complete. */
  addAll(
    references: readonly Reference[],
  ): { obstacle: Obstacle } | { units: SoldUnit[]; isComplete: boolean } {
    const isComplete = references.every(isReady);
    const hasSizes = references.some(offersSizes);
    if (!isComplete && references.length === 1) return { obstacle: 'notReady' };
    if (!isComplete && hasSizes) return { obstacle: 'sizesMissing' };
    const units = notAdded(references)
      .filter((one) => (hasSizes ? one.selectedVariant : one.productDetails).hasStock)
      .map(unitOf);
    return units.length > 0 ? { units, isComplete } : { obstacle: 'soldOut' };
  },
};
