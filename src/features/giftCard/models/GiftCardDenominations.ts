import type { DropdownOption } from '#/models/DropdownOption';
import { Price } from '#/models/Price';
import { many, model, one, required, text } from '#/utils/model';

/** An amount that a gift card may hold. Each is a product of its own. */
export class Denominations extends model('Denominations', {
  getDenomination: one(() => Price, 'denomination', Price.empty),
  getProductCode: text('productCode'),
}) {
  get toDropdownOption(): DropdownOption {
    return { value: this.getProductCode, label: this.getDenomination.formattedValue };
  }
}

export class GiftCardDenominations extends model('GiftCardDenominations', {
  getDenominationList: required(many(() => Denominations, 'denominations')),
}) {}
