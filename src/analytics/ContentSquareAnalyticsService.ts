import { sdks } from '#/platform/vendors/sdks';
import { tracker } from './tracker';

const { experience } = sdks;

/** Experience analytics: screens, purchases, and the variants that the shopper was given. */
export const ContentSquareAnalyticsService = tracker({
  failure: 'Failed to track Content Square event',
  events: {
    OpenScreen: ({ cs }) => cs && experience.screen(cs),
    purchase: ({ order: { totalPrice, orderId } }) =>
      experience.transaction(totalPrice.value, totalPrice.currencyIso, orderId),
    track_user_language: ({ value }) => experience.dynamicVariable('language', value),
    track_user_country: ({ value }) => experience.dynamicVariable('country', value),
    track_event: ({ event, eventAction, eventLabel }) =>
      event === 'Monetate' && experience.dynamicVariable(`AB_Mon_${eventAction}`, eventLabel ?? ''),
  },
});
