import { dispensable, number, text, texts } from '#/utils/model';

const hiddenTypes = ['', 'Fixed price', 'Percentage discount', 'Staff Discount Promotion'];

export class PotentialPromotion extends dispensable('PotentialPromotion', {
  browseUrl: text('browseUrl'),
  code: text('code'),
  currencySymbol: text('currencySymbol'),
  description: text('description'),
  endDate: text('endDate'),
  startDate: text('startDate'),
  promotionType: text('promotionType'),
  title: text('title'),
  /** Below 0: nothing saved. */
  savedAmount: number('savedAmount', -1),
  percentageDiscount: number('percentageDiscount', -1),
  discountedPrice: number('discountedPrice', -1),
  couldFireMessages: texts('couldFireMessages'),
}) {
  get showPromotion(): boolean {
    return !hiddenTypes.includes(this.promotionType);
  }
}
