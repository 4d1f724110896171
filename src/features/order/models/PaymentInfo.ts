import { Address } from '#/models/Address';
import { CardType } from '#/models/CardType';
import { flag, maybe, model, text } from '#/utils/model';

/** The card or wallet that paid for an order. */
export class PaymentInfo extends model('PaymentInfo', {
  accountHolderName: text('accountHolderName'),
  billingAddress: maybe(() => Address, 'billingAddress'),
  cardNumber: text('cardNumber'),
  cardType: maybe(() => CardType, 'cardType'),
  debitCard: flag('debitCard'),
  walletName: text('walletName'),
}) {}
