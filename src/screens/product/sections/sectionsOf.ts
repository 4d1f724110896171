const fullLayout = [
  'title',
  'price',
  'delivery',
  'socialProofing',
  'divider',
  'variants',
  'groupedSize',
  'city',
  'quantity',
  'promotion',
  'notifyMe',
  'sameDay',
  'buyNow',
  'paymentLogos',
  'bundle',
] as const;

/** Its price stands in the footer. */
const simplifiedLayout = [
  'title',
  'delivery',
  'socialProofing',
  'divider',
  'variants',
  'quantity',
  'groupedSize',
  'promotion',
  'sameDay',
  'notifyMe',
  'city',
  'paymentLogos',
  'bundle',
] as const;

const top = ['strips', 'gallery'] as const;
const bottom = [
  'benefits',
  'suggestions',
  'overview',
  'set',
  'collection',
  'features',
  'reviews',
  'recommendations',
] as const;

export type SectionName = (typeof top | typeof fullLayout | typeof bottom)[number];

export interface PageFacts {
  readonly isSimplified: boolean;
  readonly isPurchasable: boolean;
  readonly hidesOffer: boolean;
  readonly isModularEnabled: boolean;
}

/** The page from top to bottom. A section that has nothing to show for this product draws nothing. */
export function sectionsOf({
  isSimplified,
  isPurchasable,
  hidesOffer,
  isModularEnabled,
}: PageFacts): SectionName[] {
  const isLeftOut: Partial<Record<SectionName, boolean>> = {
    price: hidesOffer,
    delivery: hidesOffer,
    benefits: hidesOffer,
    divider: !isSimplified && !isPurchasable,
    set: !isModularEnabled,
    collection: isModularEnabled,
  };
  return [...top, ...(isSimplified ? simplifiedLayout : fullLayout), ...bottom].filter(
    (name) => !isLeftOut[name],
  );
}

/** The pictures and the lower part span the screen; the rest keeps the side margins. */
export const isInset = (name: SectionName): boolean => fullLayout.some((inset) => inset === name);

export const lastStep = 2;

/** The page is drawn in steps: what the shopper came for, then what it takes to buy, then what lies below the fold. */
export function stepOf(name: SectionName): number {
  if (name === 'title' || name === 'price' || top.some((upper) => upper === name)) return 0;
  return isInset(name) ? 1 : lastStep;
}
