import type { JsonRecord } from '#/utils/ObjectMapper';

/** One of the products that complete the collection. */
export interface ReferenceEntry {
  /** Its variants are its colours. */
  readonly productDetails: JsonRecord;
  /** The chosen colour; its variants are the sizes. */
  readonly selectedVariant: JsonRecord;
  readonly isAddedToBasket: boolean;
}

/** By base product code. */
export type ReferenceEntries = Readonly<Record<string, ReferenceEntry>>;

interface Operations<T> {
  readonly preCheckoutBasketDetails: T;
  readonly selectedVariant: T;
  readonly sizeGuide: T;
}

/** What the screen after an addition knows of one added product. */
export interface PreBasketRecord {
  readonly preCheckoutBasketDetails: JsonRecord | null;
  /** The colour fetched last, of whichever product. */
  readonly selectedVariant: JsonRecord | null;
  readonly referenceProductsById: ReferenceEntries;
  readonly sizeGuide: JsonRecord | null;
  readonly loaders: Operations<boolean>;
  readonly error: Operations<string>;
}

export const initialPreBasketRecord: PreBasketRecord = {
  preCheckoutBasketDetails: null,
  selectedVariant: null,
  referenceProductsById: {},
  sizeGuide: null,
  loaders: { preCheckoutBasketDetails: true, selectedVariant: false, sizeGuide: false },
  error: { preCheckoutBasketDetails: '', selectedVariant: '', sizeGuide: '' },
};

export interface PreCheckoutState {
  /** By the base code of the added product; shared by the screen's copies in the tabs. */
  readonly byProductId: Readonly<Record<string, PreBasketRecord>>;
}

export const initialPreCheckoutState: PreCheckoutState = { byProductId: {} };
