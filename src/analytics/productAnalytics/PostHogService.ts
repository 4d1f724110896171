/*
 * Turns the app's events into product analytics calls by way of a table that `tracker` looks up by
 * event type. Setup reads the key and host from the configuration, and until it has finished,
 * arriving events are dropped, not queued. Events with properties go through one capture helper
 * that adds the trace ID, while screens, identity and reset call the SDK directly. Failed calls
 * are first flattened by `failedCall`, which passes their contents through `safeText`. No failure
 * text is given to `tracker`, so an error in a handler passes without a log.
 */
import { TraceIDUtils } from '#/api/TraceIDUtils';
import { ConfigHelper } from '#/config/ConfigHelper';
import { backendErrors } from '#/http/backendErrors';
import { sdks } from '#/platform/vendors/sdks';
import type { Values } from '#/platform/vendors/VendorSdks';
import { DeviceUtils } from '#/storage/DeviceUtils';
import type { EventPayloads } from '../EventPayloads';
import { type EventTable, tracker } from '../tracker';
import { safeText } from './safeText';

const { productAnalytics } = sdks;

const storefront = () => ({
  conceptName: ConfigHelper.getConceptName(),
  userLanguage: ConfigHelper.getLanguage(),
  userTerritory: ConfigHelper.getCountryCode(),
});
const code = () => ({ codeBundleId: DeviceUtils.codeBundleId() });

/**
 * The trace ID is spread last, so it wins over a property of the same name. It is awaited first:
 * if it can't be had, nothing is captured.
 */
const capture = async (name: string, properties: Values) =>
  productAnalytics.capture(name, { ...properties, traceId: await TraceIDUtils.getTraceId() });

const signedIn: EventTable['sign-in'] = ({ profile, type }, event) => {
  const { customerId, displayUid, name, overview } = profile;
  // Identify comes before the capture so that the login is counted for this customer. Without a
  // customer ID the login is still captured, only not tied to one here.
  if (customerId) productAnalytics.identify(customerId, { email: displayUid, name });
  // Sign-in and sign-up share this handler and the name "Login"; `loginEventType` is what tells
  // them apart.
  return capture('Login', {
    ...storefront(),
    ...code(),
    userName: name,
    userEmail: displayUid,
    loginEventType: event.type,
    userType: type,
    isLoyaltyLinked: overview?.isVeloraLinked ?? false,
  });
};

function failedCall({ apiError, apiClientError }: EventPayloads['PostHogTrackAPIError']): Values {
  const { response, config } = apiError;
  const [first] = backendErrors(response?.data);
  // With no response, or none that yields a backend error, the error objects themselves are
  // reported. `message` is named beside the spread because an Error's own message isn't
  // enumerable, and both the spread and JSON would leave it out.
  if (!response || !first)
    return {
      apiError: safeText(apiError),
      apiClientError: safeText({ ...apiClientError, message: apiClientError.message }),
    };
  // Only the first backend error is described. A status of 0 or none becomes -1. `safeText`
  // returns JSON text, so a message such as Not found comes back in quotes, and the replace takes
  // off that outer pair.
  return {
    ...storefront(),
    apiErrorCode: response.status || -1,
    apiName: config?.options?.apiName ?? '',
    apiErrorMessage: first.message && safeText(first.message).replace(/^"|"$/g, ''),
    apiErrorType: first.type,
    data: safeText(response.data),
    headers: safeText(response.headers),
    config: safeText(response.config),
    request: safeText(config && { method: config.method, url: config.url, params: config.params }),
    ...code(),
  };
}

/**
 * A screen without a `ga` name is not reported.
 */
const screen = ({ ga }: { ga?: string }) => ga && productAnalytics.screen(ga);

/** Product analytics: who signs in, which screens they see, and every call that fails. */
export const PostHogService = tracker({
  setUp() {
    const { apiKey, apiHost } = ConfigHelper.getPostHogConfiguration();
    return productAnalytics.setup(apiKey, {
      host: apiHost,
      captureApplicationLifecycleEvents: false,
      recordScreenViews: false,
      flushInterval: 30,
      flushAt: 20,
      android: { collectDeviceId: false },
      ios: {
        captureInAppPurchases: false,
        capturePushNotifications: false,
        enableAdvertisingCapturing: false,
        maxQueueSize: 1000,
        shouldUseBluetooth: false,
        shouldUseLocationServices: false,
      },
    });
  },
  // If setup rejects, `isReady` stays false and no event gets through.
  listens: (isReady) => isReady,
  events: {
    'sign-in': signedIn,
    'sign-up': signedIn,
    'sign-out': () => productAnalytics.reset(),
    OpenScreen: screen,
    PostHogTrackScreen: screen,
    PostHogTrackAPIError: (payload) => capture('API Error', failedCall(payload)),
    trackAppStore: ({ value }) => capture('Install Source', { ...storefront(), appStore: value, ...code() }),
    TrackConfigRecovery: () => capture('Config Recovery', { ...storefront(), ...code() }),
    TrackVeloraAccountStatus: ({ type, status, userEmail, userName }) =>
      capture('Velora', { ...storefront(), type, status, userEmail, userName }),
  },
});
