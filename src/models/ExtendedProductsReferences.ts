import { any, dispensable, flag, model, required, text } from '#/utils/model';

export class ExtendedProductTarget extends model('ExtendedProductTarget', {
  code: required(text('code')),
  displayBrand: required(flag('displayBrand')),
  name: required(text('name')),
}) {}

/** The same product in another size range. */
export class ExtendedProductsReferences extends dispensable('ExtendedProductsReferences', {
  /** "PLUS_SIZE", "REGULAR_SIZE" or "VARIANTS". */
  referenceType: required(text('referenceType')),
  /** The other product as the backend sends it. */
  target: required(any<Partial<ExtendedProductTarget>>('target', () => new ExtendedProductTarget())),
}) {}
