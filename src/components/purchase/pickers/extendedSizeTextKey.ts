import { ProductUtils } from '#/features/product/ProductUtils';
import type { ProductDetail } from '#/models/ProductDetail';

/** How a product speaks of its twin in plus or in regular sizes; nothing when it has none. */
export function extendedSizeTextKey({ variants, extendedProductReference }: ProductDetail) {
  const type = extendedProductReference[0]?.referenceType;
  if (!ProductUtils.isExtendedSizeProduct(type)) return undefined;
  const isNumeric = !Number.isNaN(Number.parseInt(variants[0]?.variants[0]?.size ?? '', 10));
  if (type === 'PLUS_SIZE') return isNumeric ? 'discovery:extendedNumeric' : 'discovery:extendedAlpha';
  return isNumeric ? 'discovery:regularNumeric' : 'discovery:regularAlpha';
}
