import { CartService } from '#/features/cart/CartService';
import { CartValidation } from '#/features/cart/models/CartValidation';
import { modelFromXml } from '#/features/payment/gateway/modelFromXml';
import { type XmlRecord, xmlAt, xmlText } from '#/features/payment/gateway/readXml';
import { BillingDetails } from '#/features/payment/models/BillingDetails';
import { CardPaymentInfo } from '#/features/payment/models/CardPaymentInfo';
import { paymentModes } from '#/features/payment/paymentModes';
import { I18nService } from '#/i18n/I18nService';

/** Throws the shopper's text where the backend found fault with the basket, or names no card. */
function idOf(result: XmlRecord): string {
  CartService.handleAddClickCollectErrors(modelFromXml(CartValidation, result.cartValidationResponse));
  const id = xmlText(result, 'id') || xmlText(result, 'cart', 'paymentInfo', 'id');
  if (!id) throw new Error(I18nService.t('checkOut:paymentFailed'));
  return id;
}

/** Reads the backend's page about a card that was registered at checkout. */
export const registeredCard = {
  idOf,
  /** The card, and the billing details with it in its list. */
  join(billing: BillingDetails, result: XmlRecord) {
    idOf(result);
    const card = modelFromXml(CardPaymentInfo, xmlAt(result, 'cart', 'paymentInfo'));
    const isCredit = xmlText(result, 'cart', 'paymentMode', 'code') === paymentModes.CREDIT_CARD;
    const list = isCredit ? 'creditCardPaymentInfos' : 'debitCardPaymentInfos';
    const cards = [...billing[list].filter(({ id }) => id !== card.id), card];
    return {
      card,
      mode: isCredit ? paymentModes.CREDIT_CARD : paymentModes.DEBIT_CARD,
      joined: new BillingDetails({ ...billing, [list]: cards }),
    };
  },
};
