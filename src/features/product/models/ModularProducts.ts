import { any, flag, many, model, number, settable, text } from '#/utils/model';

/** One member of a product set. */
export class ModularProductReference extends model('productReferences', {
  /** The product as the backend sends it. */
  target: settable(any('target', (): unknown => new ModularProducts())),
  quantity: settable(number('quantity')),
}) {
  get productRailTarget(): unknown {
    return this.target;
  }
}

/** A set of products that are shown and sold together. */
export class ModularProducts extends model('modularProducts', {
  code: text('code'),
  colorVariantCode: text('colorVariantCode'),
  displayBrand: flag('displayBrand'),
  isProductAddedToCart: settable(flag('isProductAddedToCart')),
  wishListProduct: flag('wishListProduct'),
  productReferences: many(() => ModularProductReference, 'productReferences'),
}) {
  get referencedProducts(): readonly unknown[] {
    return this.productReferences.map((reference) => reference.productRailTarget);
  }
}
