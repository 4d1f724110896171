/*
 * Translates the app's events into records for the tag manager's data layer. `tracker` picks the
 * row for an event, the row builds a record, with product items shaped by `GtmUtils`, and a small
 * helper pushes it with the flag that separates actions from descriptions. Some rows first ask the
 * configuration whether the event is disallowed, and some give iOS and Android different records.
 * No `listens` is given, so events are handled even before setup has finished, and errors in a row
 * pass without a log.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import { EventConstants as Names } from '#/events/EventConstants';
import type { AnalyticsEvent } from '#/events/TrackingAction';
import { sdks } from '#/platform/vendors/sdks';
import type { Values } from '#/platform/vendors/VendorSdks';
import { PlatformUtils } from '#/utils/PlatformUtils';
import type { EventPayloads } from '../EventPayloads';
import { tracker } from '../tracker';
import { GtmUtils } from './GtmUtils';

const { tagManager } = sdks;

/** Something that the shopper did. */
const pushEvent = (record: Values) => tagManager.pushEvent(record, true);
const pushCommerce = (event: string, ecommerce: Values) => pushEvent({ event, ecommerce });
/** Something about the screen or the shopper. */
const describe = (fields: Values) => tagManager.pushEvent({ event: Names.OpenScreen, ...fields }, false);

/** The two phones' containers listen to different records. */
const byPhone = <T>(ios: T, android: T): T => (PlatformUtils.isIOS() ? ios : android);

/**
 * Wraps a row so that the configuration can silence it. The check runs at each event, so a changed
 * configuration takes effect at once. Rows without this wrapper can't be silenced here.
 */
const unlessDisallowed =
  <P>(handle: (payload: P) => unknown) =>
  (payload: P, event: AnalyticsEvent) =>
    ConfigHelper.isEventDisAllowed(event) || handle(payload);

/**
 * Within a GTM session the ID travels in an OpenScreen record; outside one it is set as a bare
 * key. An empty string takes the same route, which is how the sign-out clears it.
 */
const setUserId = (userID: string) =>
  ConfigHelper.isInGTMSession() ? describe({ userID }) : tagManager.push('userID', userID);

/**
 * A profile without a customer ID pushes nothing, so the ID set earlier stays in place.
 */
const signedIn = ({ profile }: EventPayloads['sign-in']) =>
  profile.customerId && setUserId(profile.customerId);

/**
 * On iOS the record carries an event name; on Android it has no `event` key at all. Two rows use
 * this: `product-list` can be disallowed, `trackProductImpression` can't.
 */
const impressions = (shown: EventPayloads['product-list']) =>
  pushEvent({
    ecommerce: { impressions: GtmUtils.impressionItems(shown) },
    ...byPhone<Values>({ event: Names.ProductListViews }, {}),
  });

/**
 * `revenue` is the full total with delivery, while `Absolutevalue` is the goods alone with the
 * currency in front. With a total of 259.9 and delivery of 15 they are 259.9 and "AED244.9".
 * Without vouchers, `coupon` is an empty string rather than an empty list.
 */
const purchase = ({ order, appliedVouchers }: EventPayloads['purchase']) =>
  pushEvent({
    event: byPhone<string>(Names.TransactionCompleted, Names.Transaction),
    screenName: 'Thank You',
    dimension6: GtmUtils.getOrderTypeForPurchaseEvent(order),
    ecommerce: {
      purchase: {
        actionField: {
          customerPurchase: order.newCustomerForSite,
          customerPurchaseG: order.newCustomerOverall,
          id: order.orderId,
          affiliation: 'Online Store',
          revenue: order.totalPrice.value,
          tax: order.totalTax.value,
          shipping: order.deliveryCost.value,
          coupon: appliedVouchers?.length ? appliedVouchers : '',
          Absolutevalue: GtmUtils.absoluteValue(order),
        },
        products: GtmUtils.getOrderItemsForEvent(order.entries),
      },
    },
  });

/** The tag manager's data layer. */
export const GoogleTagManagerService = tracker({
  setUp: () => tagManager.initialize(ConfigHelper.getGtmContainerId()),
  events: {
    OpenScreen: ({ ga }) => ga && describe({ screenName: ga }),
    // The payload of this event is the screen name itself, not an object.
    search: (screenName) => pushEvent({ event: Names.OpenScreen, screenName }),
    track_event: unlessDisallowed(({ event, eventLabel, eventAction }) =>
      pushEvent(
        byPhone<Values>({ event, eventLabel, eventAction }, { event, type: eventLabel, value: eventAction }),
      ),
    ),
    // The rest pattern makes a shallow copy, so the SDK gets an object of its own instead of the
    // event's payload. No event name is added: the record is just what the campaign holds.
    trackCampaigns: ({ ...campaign }) => tagManager.pushEvent(campaign, false),

    'sign-in': signedIn,
    'sign-up': signedIn,
    async 'sign-out'() {
      // Awaited so that the user ID is cleared before the loyalty ID; if clearing it fails, the
      // second record is not pushed.
      await setUserId('');
      describe({ loyaltyID: '' });
    },
    // Unlike the sign-in row, this one passes an empty value on, which clears the ID.
    track_user_id: ({ value }) => setUserId(value),
    track_loyalty_id: ({ value }) => describe({ loyaltyID: value }),
    track_user_language: ({ value }) => describe({ language: value }),
    track_user_country: ({ value }) => describe({ country: value }),
    trackAppStore: ({ value }) => describe({ appstore: value }),
    // The key is chosen by the sender. `describe` spreads the fields after its own event name, so
    // a key of "event" would replace OpenScreen.
    setCustomDimension: ({ key, value }) => describe({ [key]: value }),

    'banner-viewed': unlessDisallowed((promotion) =>
      pushCommerce(byPhone<string>(Names.PromoViews, Names.PromoView), {
        promoView: { promotions: [promotion] },
      }),
    ),
    'banner-clicked': (promotion) =>
      pushCommerce(Names.PromotionClick, { promoClick: { promotions: [promotion] } }),
    'product-list': unlessDisallowed(impressions),
    trackProductImpression: impressions,
    // Neither this row nor `banner-clicked` asks whether the event is disallowed, though viewed
    // banners and product lists do.
    trackProductclick: ({ product, position, fromComponentID }) =>
      pushCommerce(Names.ProductClick, {
        click: { actionField: { list: fromComponentID }, products: [GtmUtils.clickItem(product, position)] },
      }),
    'product-view': ({ product, previousScreenName }) =>
      pushEvent({
        event: Names.OpenScreen,
        screenName: 'Product',
        ecommerce: {
          detail: { actionField: { list: previousScreenName }, products: [GtmUtils.detailItem(product)] },
        },
      }),
    'add-to-wishlist'(payload) {
      // The screen's label serves as the event name, and is empty on a route that matches none of
      // the known screens. Only in the basket does the action read "Save for later".
      const event = GtmUtils.getScreenNameForFavTracker();
      const eventAction = event === 'Cart' ? 'Save for later' : 'added to favorites';
      pushEvent({ event, eventAction, eventLabel1: payload?.productCode ?? '' });
    },
    'remove-from-wishlist': (payload) =>
      pushEvent({
        event: GtmUtils.getScreenNameForFavTracker(),
        eventAction: 'removed from favorites',
        eventLabel1: payload?.productCode ?? '',
      }),

    'add-to-cart': ({ product, quantity }) =>
      pushCommerce(Names.AddToCart, {
        currencyCode: product.basePrice.currencyIso,
        add: { products: [GtmUtils.cartItem(product, quantity)] },
      }),
    'remove-from-cart': ({ entry }) =>
      pushCommerce(Names.RemoveFromCart, {
        currencyCode: entry.basePrice.currencyIso,
        remove: { products: [GtmUtils.removalItem(entry)] },
      }),
    'checkout-flow': ({ step, entries, isFromBasket }) =>
      pushEvent({
        dimension7: isFromBasket ? 'Normal Checkout' : 'Buy Now',
        event: Names.Checkout,
        ecommerce: { checkout: { actionField: { step }, products: GtmUtils.getOrderItemsForEvent(entries) } },
      }),
    'checkout-option': ({ step, option }) =>
      pushCommerce(Names.CheckoutOption, { checkout_option: { actionField: { step, option } } }),
    purchase,
    'cancel-or-return': ({ orderId, products }) =>
      pushCommerce(Names.Refund, {
        refund: {
          products: GtmUtils.getProductsForCancelReturnEvent(products),
          actionField: { id: orderId },
        },
      }),
  },
});
