import { flag, many, model, number, one, required, text } from '#/utils/model';
import { present } from '#/utils/present';
import { sumOfAmounts } from '#/utils/sumOfAmounts';
import { Price } from './Price';
import { Product } from './Product';
import { type ProductDetail, ProductReference } from './ProductDetail';

/** What the screen after an addition tells: the product, the basket, and what goes with it. */
export class PreBasket extends model('PreBasket', {
  baseProduct: required(text('baseProductCode')),
  basketTotalItems: required(number('basketTotalItems')),
  basketSubtotal: one(() => Price, 'basketSubtotal', Price.empty),
  addedProductToBasket: one(() => Product, 'addedProductToBasket'),
  completeCollectionMessageKey: text('completeCollectionMessageKey'),
  productReferences: many(() => ProductReference, 'productReferences'),
  reEnableAddToBasket: flag('reEnableAddToBasket'),
  totalAmount: one(() => Price, 'totalAmount', Price.empty),
}) {
  get referencedProducts(): readonly ProductDetail[] {
    return present(this.productReferences.map(({ target }) => target));
  }
  get referenceProductsTotalAmount(): number {
    return sumOfAmounts(this.referencedProducts.map(({ price }) => price.value));
  }
}
