import { ConfigHelper } from '#/config/ConfigHelper';
import type { Entries } from '#/features/cart/models/Entries';
import { sdks } from '#/platform/vendors/sdks';
import { logger } from '#/utils/logger';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { required, tracker } from './tracker';

const FacebookEvents = {
  EVENT_NAME_SEARCHED: 'fb_mobile_search',
  EVENT_NAME_VIEWED_CONTENT: 'fb_mobile_content_view',
  EVENT_NAME_ADDED_TO_WISHLIST: 'fb_mobile_add_to_wishlist',
  EVENT_NAME_ADDED_TO_CART: 'fb_mobile_add_to_cart',
  EVENT_NAME_INITIATED_CHECKOUT: 'fb_mobile_initiated_checkout',
} as const;

const { appEvents } = sdks;
const fb_content_type = 'product';
const currency = () => ({ fb_currency: ConfigHelper.getISOCurrencyCode() });

const contentOf = (entries: readonly Entries[]): string =>
  JSON.stringify(
    entries.map(({ product, quantity, price }) => ({
      id: product.colorVariantCode,
      quantity,
      item_price: price.price,
    })),
  );

/** App events, by which advertisements are measured. */
export const FacebookAnalyticsService = tracker({
  async setUp() {
    if (!PlatformUtils.isIOS()) return;
    const result = await appEvents.setAdvertiserTrackingEnabled(
      ConfigHelper.shouldEnableAdvertiserTrackingFb(),
    );
    logger.info(`FBSDKCoreKits setAdvertiserTrackingEnabled returns with a ${result}`);
  },
  listens: () => !ConfigHelper.shouldDisableFacebookEventTracking(),
  failure: 'Failed to track facebook event',
  events: {
    'product-search'(payload) {
      const { searchString, isSuccess } = required(payload, 'Search');
      appEvents.logEvent(FacebookEvents.EVENT_NAME_SEARCHED, undefined, {
        fb_content_type,
        fb_search_string: searchString,
        fb_success: isSuccess ? 1 : 0,
      });
    },
    'product-view'(payload) {
      const { priceValue, productCode } = required(payload?.product, 'Product');
      appEvents.logEvent(FacebookEvents.EVENT_NAME_VIEWED_CONTENT, priceValue, {
        fb_content_type,
        fb_content_id: productCode,
        ...currency(),
      });
    },
    'add-to-wishlist': (payload) =>
      appEvents.logEvent(FacebookEvents.EVENT_NAME_ADDED_TO_WISHLIST, undefined, {
        fb_content_type,
        fb_content_id: required(payload?.productCode, 'Add To Wishlist'),
        ...currency(),
      }),
    'add-to-cart'(payload) {
      const { product, quantity } = required(payload, 'Add to Cart');
      appEvents.logEvent(FacebookEvents.EVENT_NAME_ADDED_TO_CART, product.priceValue, {
        fb_content_type,
        fb_content: JSON.stringify({ id: product.code, quantity, item_price: product.price.value }),
        ...currency(),
      });
    },
    'initiate-checkout'(payload) {
      const { totalPrice, entries, cartEntries } = required(payload?.cart, 'Initiate Checkout');
      appEvents.logEvent(FacebookEvents.EVENT_NAME_INITIATED_CHECKOUT, totalPrice.value, {
        fb_payment_info_available: payload.hasPaymentInfo ? '1' : '0',
        fb_num_items: entries.length,
        fb_content: contentOf(cartEntries),
        ...currency(),
      });
    },
    purchase(payload) {
      const { totalPrice, entries, allEntries } = required(payload?.order, 'Order');
      appEvents.logPurchase(totalPrice.value, ConfigHelper.getISOCurrencyCode(), {
        fb_content_type,
        fb_content: contentOf(allEntries),
        ...currency(),
        fb_num_items: entries.length,
      });
    },
  },
});
