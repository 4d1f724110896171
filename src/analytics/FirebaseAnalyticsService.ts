import { FirebaseEventConstants } from '#/events/FirebaseEventConstants';
import { sdks } from '#/platform/vendors/sdks';
import { tracker } from './tracker';

const { appAnalytics } = sdks;

/** App analytics: calls that failed, and how long calls took. */
export const FirebaseAnalyticsService = tracker({
  failure: 'Failed to track firebase  event',
  events: {
    'api-error': (error) =>
      appAnalytics.logEvent(FirebaseEventConstants.APIErrorsRN, {
        ...error,
        APIName_HTTPCode: `${error.endPoint ?? ''}_${error.errorCode}_${error.traceId}`,
      }),
    'product-out-of-stock': ({ eventName, productCode }) =>
      appAnalytics.logEvent(eventName, { product_code: productCode }),
    TrackAPIResponseDuration: ({ endPoint, duration }) =>
      appAnalytics.logEvent(FirebaseEventConstants.APIResponseTimeRN, {
        endPoint,
        duration,
        endPoint_duration: `${endPoint}_${duration}`,
      }),
  },
});
