import { AnalyticsActions } from '#/events/AnalyticsActions';
import { GACustomDimensionKey as Key } from '#/events/GACustomDimensionKey';
import { GACustomDimensionValue as Value } from '#/events/GACustomDimensionValue';
import type { Cart } from '#/features/cart/models/Cart';

interface Checkout {
  readonly isLoggedIn: boolean;
  readonly isLoggedInFromCart?: boolean;
  readonly cart?: Pick<Cart, 'hasPromotionApplied' | 'hasGiftCardApplied'>;
  /** Told once the order is placed. */
  readonly hasPaidWithPoints?: boolean;
}

const set = (key: string, value: string) => AnalyticsActions.setCustomDimension({ key, value });
const setFlag = (key: string, isSo: boolean) => set(key, isSo ? Value.yes : Value.no);

/** Who checks out, and with what: sent before the events of the last steps. */
export const checkoutDimensions = ({ isLoggedIn, isLoggedInFromCart, cart, hasPaidWithPoints }: Checkout) => [
  set(Key.checkoutLoginStatus, isLoggedIn ? Value.loggedIn : Value.guest),
  ...(isLoggedIn ? [set(Key.signInTouchpoint, isLoggedInFromCart ? Value.checkout : Value.nonCheckout)] : []),
  ...(isLoggedIn && hasPaidWithPoints !== undefined
    ? [setFlag(Key.veloraRedemption, hasPaidWithPoints)]
    : []),
  ...(cart
    ? [
        setFlag(Key.promoApplied, cart.hasPromotionApplied),
        setFlag(Key.veloraGiftCard, cart.hasGiftCardApplied),
      ]
    : []),
];
