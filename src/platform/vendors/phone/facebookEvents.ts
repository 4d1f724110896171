import type { AppEvents } from '../VendorSdks';

const library = () => require('react-native-fbsdk-next') as typeof import('react-native-fbsdk-next');

export const facebookEvents: AppEvents = {
  logEvent(name, valueToSum, parameters) {
    // Given a missing value, the library loses the parameters.
    if (valueToSum === undefined) library().AppEventsLogger.logEvent(name, parameters);
    else library().AppEventsLogger.logEvent(name, valueToSum, parameters);
  },
  logPurchase: (amount, currency, parameters) =>
    library().AppEventsLogger.logPurchase(amount, currency, parameters),
  // The configuration says no with the text "0".
  setAdvertiserTrackingEnabled: (value) =>
    library().Settings.setAdvertiserTrackingEnabled(['1', 'true'].includes(String(value))),
};
