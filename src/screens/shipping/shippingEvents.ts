import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CS } from '#/events/CS';
import { GA } from '#/events/GA';
import { GAActions } from '#/events/GAActions';
import { GACustomDimensionKey as Key } from '#/events/GACustomDimensionKey';
import { GACustomDimensionValue as Value } from '#/events/GACustomDimensionValue';
import { GAEvents } from '#/events/GAEvents';
import { GALabel } from '#/events/GALabel';
import type { Cart } from '#/features/cart/models/Cart';
import type { Delivery } from '#/features/shipping/models/Delivery';
import { present } from '#/utils/present';
import { type CollectionPlace, isBrandStore } from './mode/CollectionPlace';
import type { ShippingRecord } from './record/ShippingRecord';

interface Visit {
  readonly isAndroid: boolean;
  readonly isUserLoggedIn: boolean;
  readonly isLoggedInFromCart: boolean;
  readonly cart?: Cart;
}

const dimension = (key: string, value: string) => AnalyticsActions.setCustomDimension({ key, value });
const event = (name: string, eventAction: string, eventLabel: string) =>
  AnalyticsActions.trackEvent({ event: name, eventAction, eventLabel });
const onSheet = (label: string) => () => event(GAEvents.checkoutErrors, GAActions.clicks, label);

function optionOf(place?: CollectionPlace): string {
  if (!place) return 'Home Delivery';
  return isBrandStore(place) ? 'Click & Collect' : 'Fodel';
}

export const shippingEvents = {
  opened: ({ isAndroid, isUserLoggedIn, isLoggedInFromCart, cart }: Visit) =>
    present([
      isAndroid ? AnalyticsActions.trackScreenName({ ga: GA.shipping }) : undefined,
      cart && dimension(Key.promoApplied, cart.hasPromotionApplied ? Value.yes : Value.no),
      dimension(Key.checkoutLoginStatus, isUserLoggedIn ? Value.loggedIn : Value.guest),
      isUserLoggedIn
        ? dimension(Key.signInTouchpoint, isLoggedInFromCart ? Value.checkout : Value.nonCheckout)
        : undefined,
      event(GAEvents.shippingLandingPage, GAActions.view, GALabel.na),
    ]),
  shown: (isHome: boolean) =>
    AnalyticsActions.trackScreenName({ cs: isHome ? CS.homeDelivery : CS.clickAndCollect }),
  noSlotOffered: ({ isReschedule }: Delivery) =>
    event(
      GAEvents.slotsFailure,
      GAActions.impression,
      isReschedule ? GALabel.noSlotsAvailable : GALabel.vprtCourierDelivery,
    ),

  sheetOpened: () => event(GAEvents.checkoutErrors, GAActions.impression, GALabel.popUpProductNotAvailable),
  sheetClosed: onSheet(GALabel.closePopUpProductNotAvailable),
  areaToBeChanged: onSheet(GALabel.changeAreaProductNotAvailable),
  productsRemoved: onSheet(GALabel.removeProductNotAvailable),

  proceeded: (place?: CollectionPlace) =>
    AnalyticsActions.trackCheckoutOption({ step: 1, option: optionOf(place) }),
  billed: (details: ShippingRecord, cart?: Cart) => AnalyticsActions.trackShipping({ details, cart }),
};
