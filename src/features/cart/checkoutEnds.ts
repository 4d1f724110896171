import { giftCardSteps, NavigationService } from '#/navigation/NavigationService';
import { RouteNames } from '#/navigation/RouteNames';
import { CartActions } from './CartActions';

const stepsBefore = (isGiftCard: boolean) => (isGiftCard ? giftCardSteps : []);

/**
 * The ways in which a checkout ends. Shipping, payment and the bank's page leave every tab each time; here stands what
 * goes with them. What the store keeps of it lasts until the next checkout begins (`CartActions.beginCheckout`).
 */
export const checkoutEnds = {
  whenNewerBegins: (): void => NavigationService.closeCheckout(),

  /** Its confirmation takes their place, and that of an earlier one. */
  whenOrdered: (isGiftCard: boolean): void =>
    NavigationService.closeCheckout([RouteNames.orderConfirmation, ...stepsBefore(isGiftCard)]),

  /** The backend has the basket no more, and the steps before payment would not find it either. */
  whenBasketIsGone: (isGiftCard: boolean): void => NavigationService.closeCheckout(stepsBefore(isGiftCard)),

  /** Whoever holds the phone now gets no order, and no gift cards, of the one before. */
  whenShopperLeaves: (): void =>
    NavigationService.closeCheckout([RouteNames.orderConfirmation, ...giftCardSteps]),

  /** For the basket that has become an order: a new one takes its place. One that was "bought now" was never it. */
  giveUpPaid: CartActions.deleteCart,
};
