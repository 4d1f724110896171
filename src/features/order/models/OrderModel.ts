import { flag, many, model, one, text } from '#/utils/model';
import { CartValidation } from '../../cart/models/CartValidation';
import { PaymentUtils } from '../../payment/PaymentUtils';
import { type TabbyErrorCode, TabbyErrorCodes } from '../TabbyErrorCodes';
import { Order } from './Order';
import { VPRTConfirmedDeliverySlot } from './VPRTConfirmedDeliverySlot';

const isTabbyCode = (code: string): code is TabbyErrorCode =>
  Object.values<string>(TabbyErrorCodes).includes(code);

/** What the backend answers to an order. A refusal comes in it too. */
export class OrderModel extends model('OrderModel', {
  order: one(() => Order, 'order'),
  cartValidationResponse: one(() => CartValidation, 'cartValidationResponse'),
  vprtConfirmedDeliverySlot: many(() => VPRTConfirmedDeliverySlot, 'vprtConfirmedDeliverySlot'),
  deliveryEstimateMessage: text('deliveryEstimateMessage'),
  guestUser: flag('guestUser'),
  chatAllowed: flag('chatAllowed'),
  isMobileNumberVerificationRequired: flag('isMobileNumberVerificationRequired'),

  isClickCollect: flag('isClickCollect'),
  addressAreaNotValid: flag('addressAreaNotValid'),
  addressEligibleForSamedayDelivery: flag('addressEligibleForSamedayDelivery'),
  cartEligibleForSamedayDelivery: flag('cartEligibleForSamedayDelivery'),

  cardOptionAvailable: flag('cardOptionAvailable'),
  codOptionAvailable: flag('codOptionAvailable'),
  debitCardOptionAvailable: flag('debitCardOptionAvailable'),
  nbkOptionAvailable: flag('nbkOptionAvailable'),
  walletOptionAvailable: flag('walletOptionAvailable'),
  isAmountAvailableForGiftCardRedemption: flag('isAmountAvailableForGiftCardRedemption'),
  isWalletEnabled: flag('isWalletEnabled'),
  isWalletRedeemEligible: flag('isWalletRedeemEligible'),
}) {
  get slots(): readonly VPRTConfirmedDeliverySlot[] {
    const reserved = this.order.customerReservedSlot;
    return reserved.length > 0 ? reserved : this.vprtConfirmedDeliverySlot;
  }
  get isExpress(): boolean {
    return this.slots.some(({ value }) => value.isExpress);
  }
  get isVPRT(): boolean {
    return this.slots.length > 0;
  }
  /** Nothing comes without a delivery slot. The goods of an offer have theirs where the order has one. */
  get isScheduledWhole(): boolean {
    const { entries, isReschedule, isCartHaveNonVprtProductWithVprt } = this.order;
    const areAllLarge = entries.every(({ product }) => product.conceptDelivery);
    return areAllLarge || ((this.isVPRT || isReschedule) && !isCartHaveNonVprtProductWithVprt);
  }

  get isTabbyErrorMessage(): boolean {
    return isTabbyCode(this.cartValidationResponse.globalErrors[0]?.statusCode ?? '');
  }
  /** The backend's code of the first error; for a pay-later refusal its text, with the amounts. */
  get globalErrorStatusCode(): string {
    const { statusCode = '', params = [] } = this.cartValidationResponse.globalErrors[0] ?? {};
    if (!isTabbyCode(statusCode)) return statusCode;
    const text = PaymentUtils.getTabbyErrorMessageForStatusCode(statusCode);
    return params.length === 3 ? text.replace(/\{([012])\}/g, (_, place) => params[place]) : text;
  }
}
