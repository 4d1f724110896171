import { ProductDetail } from '#/models/ProductDetail';
import { type JsonRecord, ObjectMapper } from '#/utils/ObjectMapper';

/** A copy of a stored product in which `edit` has changed something. */
export function editProduct(record: JsonRecord, edit: (product: ProductDetail) => void): JsonRecord {
  const product = ObjectMapper.deserialize(ProductDetail, record);
  edit(product);
  return ObjectMapper.serialize(product);
}

/** Leaves the variant of that code as the only chosen one. */
export const chooseVariant = (code: unknown) => (product: ProductDetail) => {
  for (const variant of product.variants) variant.isSelected = variant.code === code;
};
