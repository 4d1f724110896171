import { many, model, number, required, settable, text } from '#/utils/model';
import { withoutFirst } from '../../withoutFirst';

export class ReviewProduct extends model('ReviewProduct', {
  productCode: text('productCode'),
  name: text('productName'),
  imageUrl: text('pictureUrl'),
  thumbnailUrl: text('thumbnailUrl'),
  /** The stars chosen so far. */
  rating: settable(number('rating')),
  classType: text('classType', 'ReviewProduct'),
}) {}

const milliseconds = (date: string): number | undefined => {
  const time = Date.parse(date);
  return Number.isNaN(time) ? undefined : time;
};

/** What the shopper bought last and has not rated yet. */
export class ProductsToReview extends model('ProductsToReview', {
  productToReview: required(many(() => ReviewProduct, 'productToReview')),
  storedOrderCreationDate: text('orderCreationDate'),
  storedOrderModificationDate: text('orderModificationDate'),
}) {
  get orderCreationDate(): number | undefined {
    return milliseconds(this.storedOrderCreationDate);
  }
  get orderModificationDate(): number | undefined {
    return milliseconds(this.storedOrderModificationDate);
  }
  without(productCode: string): ProductsToReview {
    return new ProductsToReview({
      ...this,
      productToReview: withoutFirst(this.productToReview, (product) => product.productCode === productCode),
    });
  }
}
