import type { Dispatch } from 'redux';
import { NotificationManager } from '#/analytics/NotificationManager';
import { StorageService } from '#/api/StorageService';
import { BootUpSystemService } from '#/boot/BootUpSystemService';
import { ConfigHelper } from '#/config/ConfigHelper';
import { changesServer } from '#/config/changesServer';
import type { LocaleRecord } from '#/config/language';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { HomeActions } from '#/features/home/HomeActions';
import type { Outcome } from '#/features/Outcome';
import { I18nService } from '#/i18n/I18nService';
import { LocaleService } from '#/i18n/LocaleService';
import { restartApp } from '#/platform/device/restartApp';
import { FirstRunKeys } from '#/storage/FirstRunKeys';
import { LocalStorage } from '#/storage/LocalStorage';
import { logger } from '#/utils/logger';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { withDeadline } from '#/utils/withDeadline';
import { firstRun } from './firstRun';
import { openFirstRunStep } from './openFirstRunStep';
import { readFirstRunFacts } from './readFirstRunFacts';

export const longestSignIn = 25_000;
/** A slow line brings two configuration files before it signs anybody in. */
const longestEntry = 60_000;

/** Some phones cannot get notifications. Their owners shop all the same. */
export const askForPushes = (): Promise<void> =>
  NotificationManager.getInstance()
    .promptForPushNotification()
    .catch((error: unknown) => logger.warn('No notifications on this phone', error));

async function forgetSignIn(chosen: LocaleRecord, isLoggedIn: boolean): Promise<void> {
  await LocalStorage.clear();
  await StorageService.userTokenClear();
  await StorageService.clearCart(isLoggedIn);
  await StorageService.setUserCountryLanguage(chosen); // the first line has cleared it
}

/**
 * Takes the app to the country and language that are stored by now, coming from those of the start. A new language
 * restarts the app in a moment, which then goes on from the launch screen. False when the country cannot be had, or
 * nobody could be signed in there.
 */
export async function enterCountry(
  start: Partial<LocaleRecord>,
  isLoggedIn: boolean,
  dispatch: Dispatch,
): Promise<boolean | 'restarts'> {
  const chosen = await LocaleService.getLocale();
  const storefront = await ConfigHelper.find(chosen);
  if (!storefront) return false;
  const isNewcomer = !(await LocalStorage.get(FirstRunKeys.countryChosen));
  await LocalStorage.set(FirstRunKeys.countryChosen, true);
  dispatch(AnalyticsActions.trackUserLanguage({ value: chosen.language }));
  dispatch(AnalyticsActions.trackUserCountry({ value: chosen.country }));

  if (changesServer(start.country, chosen.country)) await forgetSignIn(chosen, isLoggedIn);
  if (chosen.language !== start.language) {
    await I18nService.changeLanguage();
    I18nService.allowForceRTL(chosen.language === 'ar');
    // A restart would take the question away.
    if (isNewcomer && PlatformUtils.isAndroid()) await LocalStorage.set(FirstRunKeys.pushPromptDue, true);
    restartApp();
    return 'restarts';
  }

  const signedIn = new Promise<Outcome>((onAuthCallback, fail) => {
    // Behind a stop screen nobody is signed in, and the shop may be open again before the deadline.
    const stop = (isStopped: boolean) => void (isStopped && fail());
    BootUpSystemService.reBoot({ onAuthCallback, storefront })
      .then(BootUpSystemService.isStopped)
      .then(stop, fail);
  });
  const { status } = await withDeadline(signedIn, longestEntry).catch(() => ({ status: false }));
  if (await BootUpSystemService.isStopped()) return true;
  if (status) {
    dispatch(HomeActions.getTraceId());
    await openFirstRunStep(firstRun.afterCountry(await readFirstRunFacts()));
  }
  if (PlatformUtils.isAndroid()) await askForPushes();
  await StorageService.setApplicationStateChangedFlag();
  return status;
}
