import type { JsonRecord } from '#/utils/ObjectMapper';

const loaders = {
  // A product that nobody has asked for yet shows as loading, not as missing.
  product: true,
  modularProduct: true,
  sameDayDelivery: false,
  selectedVariant: false,
  sizeGuide: false,
  stockData: false,
};
type Operation = keyof typeof loaders;

const error: { readonly [O in Operation]: string } = {
  product: '',
  modularProduct: '',
  sameDayDelivery: '',
  selectedVariant: '',
  sizeGuide: '',
  stockData: '',
};

/** The product that is open, as JSON records. */
export interface ProductState {
  /** What the slice was last emptied for, and by whom; a new record for every request. */
  readonly opening: { readonly code: string; readonly owner?: string } | null;
  readonly product: JsonRecord | null;
  /** The product in the chosen colour: its variants are that colour's sizes. */
  readonly selectedVariant: JsonRecord | null;
  readonly sameDayDelivery: JsonRecord | null;
  readonly sizeGuide: JsonRecord | null;
  readonly modularProduct: { readonly modularProduct: JsonRecord } | null;
  readonly loaders: { readonly [O in Operation]: boolean };
  readonly error: { readonly [O in Operation]: string };
  /** The ids of the reviews that the shopper has judged in this run. */
  readonly reviews: { readonly useful: readonly string[]; readonly notUseful: readonly string[] };
  /** Whether listings offer their best sellers. */
  readonly bestSeller: { readonly visible: boolean };
}

export const initialProductState: ProductState = {
  opening: null,
  product: null,
  selectedVariant: null,
  sameDayDelivery: null,
  sizeGuide: null,
  modularProduct: null,
  loaders,
  error,
  reviews: { useful: [], notUseful: [] },
  bestSeller: { visible: true },
};
