import { Address } from '#/models/Address';
import { CardType } from '#/models/CardType';
import { flag, maybe, model, number, text } from '#/utils/model';

/** A saved card, as the payment step is told of it. */
export class CardPaymentInfo extends model('CardPaymentInfo', {
  accountHolderName: text('accountHolderName'),
  cardNumber: text('cardNumber'),
  /** The first six digits. */
  cardBinNumber: number('cardBinNumber'),
  expiryMonth: text('expiryMonth'),
  expiryYear: text('expiryYear'),
  id: text('id'),
  subscriptionId: text('subscriptionId'),
  billingAddress: maybe(() => Address, 'billingAddress'),
  cardType: maybe(() => CardType, 'cardType'),
  debitCard: flag('debitCard'),
  defaultRadoDirFlag: flag('defaultRadoDirFlag'),
  defaultPayment: flag('defaultPayment'),
  saved: flag('saved'),
}) {}
