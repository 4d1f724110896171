/*
 * Computes the new reference entries of one pre-checkout record, which the reducer then puts in
 * place. Changes to existing entries go through `changeEntry`, which copies the map and the entry
 * it touches and keeps the others as they are. Entries hold serialized products, so a change to a
 * variant goes through `editProduct`.
 */
import type { ProductDetail, ProductReference } from '#/models/ProductDetail';
import { type JsonRecord, ObjectMapper } from '#/utils/ObjectMapper';
import { chooseVariant, editProduct } from '../editProduct';
import type { ReferenceUpdate, SizeChoice, SoldUnit } from './PreCheckoutActions';
import type { PreBasketRecord, ReferenceEntries, ReferenceEntry } from './PreCheckoutState';

/**
 * Returns just the fields to replace; the others are kept.
 */
type Change = (entry: ReferenceEntry) => Partial<ReferenceEntry>;

/** A code that is not there changes nothing. */
function changeEntry(entries: ReferenceEntries, code: string, change: Change): ReferenceEntries {
  const entry = entries[code];
  return entry ? { ...entries, [code]: { ...entry, ...change(entry) } } : entries;
}

/**
 * Writes to the product it is handed, unlike the functions around it.
 */
const sellOne = (code: string) => (product: ProductDetail) => {
  const stock = product.variants.find((variant) => variant.code === code)?.stock;
  // A stock of 1 sold twice goes to 0 and stays there.
  if (stock && stock.stockLevel > 0) stock.stockLevel -= 1;
};

/** Each gives the record's new reference entries. */
export const PreCheckoutHelper = {
  getByIdProducts({ target }: ProductReference): ReferenceEntries {
    // An empty map adds nothing when the reducer merges the references.
    if (!target) return {};
    // A copy, because reading the chosen colour can mark a variant, and the target belongs to the
    // action.
    const product = ObjectMapper.copy(target);
    // Where the product's own variants are sizes there is no colour, and both halves of the entry
    // describe the same product.
    const colour = product.hasSizeVariants ? undefined : product.selectedVariant;
    // Only now: reading the colour may have marked it.
    const productDetails = ObjectMapper.serialize(product);
    const { variantType, variants } = colour ? ObjectMapper.serialize(colour) : productDetails;
    // The product's fields stay and the colour's sizes take the place of the colours: a dress in
    // red with S and M gets the variants S and M here.
    const selectedVariant = { ...productDetails, variantType, variants };
    return { [product.baseProduct]: { productDetails, selectedVariant, isAddedToBasket: false } };
  },

  // Marks the fetched colour among the product's colours and stores it whole, so its sizes replace
  // those of the former colour.
  updateReferenceProduct: ({ referenceProductsById }: PreBasketRecord, colour: JsonRecord) =>
    changeEntry(referenceProductsById, String(colour.baseProduct), ({ productDetails }) => ({
      productDetails: editProduct(productDetails, chooseVariant(colour.colorVariantCode)),
      selectedVariant: colour,
    })),

  // The product's own half is left alone, as the size belongs to the chosen colour.
  updateSelectedVariant: (
    { referenceProductsById }: PreBasketRecord,
    { sizeCode, referenceProductId }: SizeChoice,
  ) =>
    changeEntry(referenceProductsById, referenceProductId, ({ selectedVariant }) => ({
      selectedVariant: editProduct(selectedVariant, chooseVariant(sizeCode)),
    })),

  updateReferenceProductDetails: (
    { referenceProductsById }: PreBasketRecord,
    { productCode, productDetail, selectedVariant }: ReferenceUpdate,
  ) =>
    changeEntry(referenceProductsById, productCode, () => ({
      productDetails: ObjectMapper.serialize(productDetail),
      selectedVariant: ObjectMapper.serialize(selectedVariant),
    })),

  // Each step starts from the map of the step before, so several codes add up.
  setIsAddedToBasket: ({ referenceProductsById }: PreBasketRecord, codes: readonly string[]) =>
    codes.reduce(
      (entries, code) => changeEntry(entries, code, () => ({ isAddedToBasket: true })),
      referenceProductsById,
    ),

  resetIsAddedToBasket: ({ referenceProductsById }: PreBasketRecord) =>
    Object.keys(referenceProductsById).reduce(
      (entries, code) => changeEntry(entries, code, () => ({ isAddedToBasket: false })),
      referenceProductsById,
    ),

  decreaseStockCount: ({ referenceProductsById }: PreBasketRecord, sold: readonly SoldUnit[]) =>
    sold.reduce((entries, { referenceProductId, variantCode, hasSizeVariant }) => {
      // The stock of a size sits in the chosen colour, that of a variant without sizes in the
      // product.
      const holder = hasSizeVariant ? 'selectedVariant' : 'productDetails';
      // The entry is read anew for each unit, so two sales of one variant take two from its stock.
      return changeEntry(entries, referenceProductId, (entry) => ({
        [holder]: editProduct(entry[holder], sellOne(variantCode)),
      }));
    }, referenceProductsById),
};
