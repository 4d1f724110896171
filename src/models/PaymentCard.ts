import { flag, maybe, model, number, required, text } from '#/utils/model';
import { Address } from './Address';
import { CardType } from './CardType';

/** A card that the shopper saved at the payment gateway. Backends leave out what is empty. */
export class PaymentCard extends model('PaymentCard', {
  id: required(text('id')),
  accountHolderName: text('accountHolderName'),
  cardNumber: text('cardNumber'),
  expiryMonth: text('expiryMonth'),
  expiryYear: text('expiryYear'),
  isDefault: flag('defaultPayment'),
  cardType: maybe(() => CardType, 'cardType'),
  billingAddress: maybe(() => Address, 'billingAddress'),
  cardBinNumber: number('cardBinNumber'),
}) {
  get displayName(): string {
    return this.cardNumber.slice(-4);
  }
  get expires(): string {
    return this.expiryMonth && `${this.expiryMonth}/${this.expiryYear.slice(-2)}`;
  }
  get address(): string {
    return this.billingAddress?.formattedAddress ?? '';
  }
  get cardTypeCode(): string {
    return this.cardType?.code ?? '';
  }
}
