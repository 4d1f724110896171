import type { Dispatch } from 'redux';
import { NotificationManager } from '#/analytics/NotificationManager';
import { HybrisClient } from '#/api/HybrisClient';
import { QueueItService } from '#/api/QueueItService';
import { StorageService } from '#/api/StorageService';
import type { UserTokenRecord } from '#/api/UserTokenRecord';
import { BootUpSystemService } from '#/boot/BootUpSystemService';
import { ConfigHelper, type Storefront } from '#/config/ConfigHelper';
import { changesServer } from '#/config/changesServer';
import type { VersionInfo } from '#/config/VersionInfo';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CommonActions } from '#/events/CommonActions';
import { ask } from '#/features/ask';
import type { Callback, Outcome } from '#/features/Outcome';
import { UserActions } from '#/features/user/UserActions';
import type { Locale } from '#/i18n/Locale';
import { longestSignIn } from '../enterCountry';

interface Shopper {
  readonly token: UserTokenRecord | undefined;
  readonly isLoggedIn: boolean;
}

/** A boot that stops or fails leaves the app in the old country, to which the sign-in and the basket still belong. */
async function bootIn(storefront: Storefront, locale: Locale, oldVersion?: VersionInfo): Promise<boolean> {
  const { config } = ConfigHelper;
  let hasArrived = false;
  try {
    await StorageService.saveUserCountryCode(storefront.locale.country, locale);
    await BootUpSystemService.boot(storefront);
    hasArrived = !(await BootUpSystemService.isStopped());
    return hasArrived;
  } finally {
    if (!hasArrived) {
      ConfigHelper.setCountryCode(locale.country);
      ConfigHelper.config = config;
      ConfigHelper.versionConfigData = oldVersion;
      HybrisClient.updateClient(ConfigHelper.baseUrlSecure);
      await StorageService.saveUserCountryCode(locale.country, locale);
    }
  }
}

/**
 * Takes the running app to another country. The sign-in goes along unless it would be unknown there; the basket
 * never does. Nothing comes back when a stop screen has opened on the way; without the new country's files it fails
 * before anything has changed.
 */
export async function changeCountry(
  code: string,
  locale: Locale,
  { token, isLoggedIn }: Shopper,
  dispatch: Dispatch,
): Promise<Outcome | undefined> {
  const { versionConfigData } = ConfigHelper;
  const storefront = await ConfigHelper.find({ country: code, language: locale.language });
  if (!storefront) throw new Error(`The storefront of "${code}" could not be had`);
  dispatch(AnalyticsActions.trackUserCountry({ value: code }));
  const isSignedOut = changesServer(locale.country, code);
  // While the app still talks to the server that knows the customer. Behind a stop screen they stay signed in there.
  if (isSignedOut && isLoggedIn && !(await BootUpSystemService.isStopped()))
    await NotificationManager.getInstance().unregisterDevice();
  if (!(await bootIn(storefront, locale, versionConfigData))) return undefined;
  await StorageService.setApplicationStateChangedFlag();

  if (!isSignedOut) {
    await StorageService.clearCart(isLoggedIn);
    dispatch(CommonActions.resetUserState());
  }
  const signIn = (callback: Callback) => {
    if (isSignedOut) return UserActions.logoutUser({ callback });
    return token
      ? UserActions.saveUserToken({ token, authCallback: callback })
      : UserActions.refreshTokens({ callback, initialCall: true });
  };
  const outcome = await ask(dispatch, signIn, longestSignIn).catch(() => undefined);
  // Not before: a sign-out takes the cookies of all web pages, and with them a place in the queue.
  QueueItService.tryEnqueue('country');
  return outcome ?? { status: false, message: '' };
}
