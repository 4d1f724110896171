import { AnalyticsActions } from '#/events/AnalyticsActions';
import { GAEvents } from '#/events/GAEvents';
import { GALabel } from '#/events/GALabel';
import type { Cart } from '#/features/cart/models/Cart';
import { PaymentUtils } from '#/features/payment/PaymentUtils';

const step = 2;
const billing = 'Billing';
const giftCardPayment = 'gift card/payment';
const pageOf = (fromGiftCard: boolean) => (fromGiftCard ? giftCardPayment : billing);

const event = (name: string, eventAction: string, eventLabel: string) =>
  AnalyticsActions.trackEvent({ event: name, eventAction, eventLabel });
const modeClick = (label: string) => event(GAEvents.checkoutPaymentMode, 'Click', label);

/** What the payment step reports. */
export const paymentEvents = {
  opened: (fromGiftCard: boolean) => AnalyticsActions.trackScreenName({ ga: pageOf(fromGiftCard) }),
  shown: (fromGiftCard: boolean) => AnalyticsActions.trackScreenName({ cs: pageOf(fromGiftCard) }),
  viewed: (fromGiftCard: boolean) =>
    event(fromGiftCard ? giftCardPayment : GAEvents.billingLandingPage, 'view', 'NA'),
  stepReached: (cart: Cart | undefined, isFromBasket: boolean) =>
    AnalyticsActions.trackCheckoutFlow({ step, entries: cart?.entries ?? [], isFromBasket }),

  modeChosen: (mode: string) => modeClick(`Switch to ${mode}`),
  cardFormOpened: () => event('CART', 'add_a_new_card_clicked', ''),
  tabbyInfoOpened: (mode: string) =>
    modeClick(
      mode === PaymentUtils.paymentModes.TABBY_INSTALLMENT ? 'Tabby Installment Info' : GALabel.tabbyPayLater,
    ),
  promoCodeOpened: () => event(billing, 'Click', 'NA'),
  giftCardOpened: () => event(billing, 'Click', 'Velora gift card cta text'),
  giftCardAnswered: (isApplied: boolean) =>
    event(billing, `Velora gift card application ${isApplied ? 'successful' : 'unsuccessful'}`, 'NA'),

  payPressed: (fromGiftCard: boolean) => event(pageOf(fromGiftCard), 'Click', GALabel.payNow),
  optionTaken: (option: string) => AnalyticsActions.trackCheckoutOption({ step, option }),
  savedCardUsed: modeClick,
  errorShown: (code: string) =>
    event(GAEvents.checkoutPaymentError, 'Impression', PaymentUtils.getEventName(code)),
  pointsRefused: (code: string) => event('velora redemption', 'error', code),
};
