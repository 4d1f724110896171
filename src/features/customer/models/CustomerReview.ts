import { DateFormats, DateUtil } from '#/i18n/DateUtil';
import { Concept } from '#/models/Concept';
import { Product } from '#/models/Product';
import { dispensable, number, one, required, text } from '#/utils/model';

/** A review that the customer wrote. */
export class CustomerReview extends dispensable('CustomerReview', {
  approvalStatus: text('approvalStatus'),
  approvalStatusName: text('approvalStatusName'),
  comment: required(text('comment')),
  date: required(text('date')),
  headline: required(text('headline')),
  rating: number('rating'),
  id: text('id'),
  product: one(() => Product, 'productData'),
  concept: one(() => Concept, 'concept', Concept.empty),
}) {
  get formattedDate(): string {
    return DateUtil.convertDate(this.date, DateFormats.DDMMMYYYY);
  }
  get productName(): string {
    return this.product.name;
  }
  get productThumbnail(): string {
    return this.product.thumbnail;
  }
  get conceptLogo(): string {
    return this.product.concept.imageUrl ?? '';
  }
}
