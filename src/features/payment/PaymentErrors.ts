import { RouteNames } from '#/navigation/RouteNames';

const codes = {
  PaymentGeneralError: 'checkout.error.authorization.failed',
  PaymentTryAgainError: 'checkout.card.technical.tryagain.error',
  PaymentTechnicalDiffError: 'checkout.card.technical.use.different.error',
  PaymentDeclineBankError: 'checkout.card.declined.by.bank.error',
  PaymentInternetIssueError: 'checkout.card.internet.issue.error',
  Payment3dSecureError: 'checkout.card.3d.secure.error',
  PaymentInsufficientFundError: 'checkout.card.insufficient.funds.error',
  PaymentExceededWithdrawLimitError: 'checkout.card.exceeded.withdrawl.limit.error',
  PaymentCardExpiredError: 'checkout.card.expired.error',
  PaymentCardInvalidError: 'checkout.card.invalid.details.error',
  PaymentLoyaltyPartnerUnreachable: 'loyalty.partner.unreachable',
  PaymentLoyaltyRedeemError: 'loyalty.redeem.failed',
  PaymentLoyaltyNotEnoughPoints: 'loyalty.not.enough.points',
  PaymentLoyaltyCardCannotRedeem: 'loyalty.card.is.not.ok.to.redeem',
  PaymentLoyaltyMinPoints: 'loyalty.minimum.points.to.redeem',
  PaymentPendingStatus: 'checkout.payment.pending.issue',
} as const;

const eventNames = new Map<string, string>([
  [codes.PaymentTryAgainError, 'Bank Technical Issue'],
  [codes.PaymentTechnicalDiffError, 'Bank Technical Issue'],
  [codes.PaymentDeclineBankError, 'Declined By Bank'],
  [codes.PaymentInternetIssueError, 'Internet Issue'],
  [codes.Payment3dSecureError, '3D Secure Failed'],
  [codes.PaymentInsufficientFundError, 'Insufficient Funds'],
  [codes.PaymentExceededWithdrawLimitError, 'Exceeded Withdrawl Limit'],
  [codes.PaymentCardExpiredError, 'Expired Card'],
  [codes.PaymentCardInvalidError, 'Invalid Card Details'],
  [codes.PaymentPendingStatus, 'Payment On Hold Status Check'],
]);

const aboutPoints: readonly string[] = Object.values(codes).filter((code) => code.startsWith('loyalty.'));
const aboutBasket = [
  'cart.generic.global.error',
  'cart.generic.checkout.global.error',
  'reservation.failure.code',
  'checkout.placeOrder.failed',
  'loyalty.server.shutdown.orderplace',
  'torvane.basket.validation.cart.voucher.expired',
  'login.signup.email.invalid',
];
const aboutDelivery = [
  'vprt.slot.notavailable.error.message',
  'vprt.slot.required.error.message',
  'dms.stock.enquiry.failed',
];

/** What the backend's codes for a refused order mean. */
export const PaymentErrors = {
  PaymentErrorEventCode: codes,
  getEventName: (code: string): string => eventNames.get(code) ?? 'General Error',
  isLoyaltyRedeemError: (code: string): boolean => aboutPoints.includes(code),

  /** The route on which the shopper can put it right; none where that is the payment step. */
  handlePlaceOrderErrorNavigations(code: string, isFromProduct: boolean, fromGiftCard = false) {
    if (aboutDelivery.includes(code))
      return fromGiftCard ? RouteNames.giftCardAddContactDetailsScreen : RouteNames.shipping;
    if (!aboutBasket.includes(code)) return '';
    if (fromGiftCard) return RouteNames.giftCardListScreen;
    return isFromProduct ? RouteNames.productDetails : RouteNames.basket;
  },
};
