import { AcceptedPayments } from './AcceptedPayments';
import { ApplePaySettings } from './ApplePaySettings';
import { CardRules } from './CardRules';
import { GatewayForms } from './gateway/GatewayForms';
import { GatewayResults } from './gateway/GatewayResults';
import { getPaymentModeImage } from './getPaymentModeImage';
import { LocalizedDeliveryTexts } from './LocalizedDeliveryTexts';
import { PaymentErrors } from './PaymentErrors';
import { PaymentModeTexts } from './PaymentModeTexts';
import { paymentModes } from './paymentModes';

/** The rules of the payment step. It keeps no state. */
export const PaymentUtils = {
  paymentModes,
  getPaymentModeImage,
  validatePaymentGateAddCardResponse: GatewayResults.validateAddCardResponse,
  ...PaymentModeTexts,
  ...CardRules,
  ...PaymentErrors,
  ...GatewayForms,
  ...ApplePaySettings,
  ...AcceptedPayments,
  ...LocalizedDeliveryTexts,
};
