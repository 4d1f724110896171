import type { Dispatch } from 'redux';
import { StorageService } from '#/api/StorageService';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { HomeActions } from '#/features/home/HomeActions';
import { NotificationsActions } from '#/features/notification/NotificationsActions';
import { watchAppState } from '#/platform/device/appState';
import { DeviceUtils } from '#/storage/DeviceUtils';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { ATTTrackingManager } from '#/utils/ATTTrackingManager';
import { logger } from '#/utils/logger';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { AppStoreUtils } from '../../blocking/AppStoreUtils';
import { homeEvents } from '../homeEvents';
import { storedDepartment } from '../useDepartmentTabs';
import { departmentScreenName } from './departmentScreenName';

async function nativeAppReview(): Promise<void> {
  if (!PlatformUtils.isIOS()) return;
  if (await AppStoreUtils.isReviewViewToBeDisplayed((await StorageService.getNativeReviewLaunch()) ?? 0))
    AppStoreUtils.nativeAppReview((result) => logger.info('success native app review', result));
}

async function beginAppLaunchTracking(dispatch: Dispatch): Promise<void> {
  dispatch(AnalyticsActions.trackAppLaunch());
  dispatch(homeEvents.screen(departmentScreenName(await storedDepartment())));
  const locale = await LocalStorage.get<{ country: string; language: string }>(LocalStorageKeys.LOCALE);
  if (!locale) return;
  dispatch(AnalyticsActions.trackUserCountry({ value: locale.country }));
  dispatch(AnalyticsActions.trackUserLanguage({ value: locale.language }));
}

/** An iPhone shows no question under another one, and leaves it open. It is put again when the app is next active. */
async function askForTracking(): Promise<boolean> {
  const tracking = ATTTrackingManager.getInstance();
  let unwatch = () => {};
  const isActiveAgain = new Promise<void>((resolve) => {
    unwatch = watchAppState((state) => state === 'active' && resolve());
  });
  try {
    const isAllowed = await tracking.promptForATTTrackingPermission();
    if (await tracking.hasShownATTPrompt()) return isAllowed;
    await isActiveAgain;
  } finally {
    unwatch();
  }
  return askForTracking();
}

/** The tabs may open anew while the question is still open. */
let isAsking = false;

async function requestForIDFAIfNeeded(dispatch: Dispatch): Promise<void> {
  if (isAsking || (await ATTTrackingManager.getInstance().hasShownATTPrompt())) return;
  isAsking = true;
  try {
    dispatch(homeEvents.trackingAsked());
    dispatch(homeEvents.trackingAnswered(await askForTracking()));
  } finally {
    isAsking = false;
  }
}

/** What the app does once when its tabs open. The page itself waits for none of it. */
export async function arriveAtHome(dispatch: Dispatch): Promise<void> {
  if (ConfigHelper.checkForEmptySlots()) dispatch(HomeActions.getEmptyMessages());
  await nativeAppReview();
  dispatch(NotificationsActions.getNotificationsCount());
  await beginAppLaunchTracking(dispatch);
  await LocalStorage.set(LocalStorageKeys.LAST_LAUNCH_APP_VERSION, DeviceUtils.getAppVersionRaw());
  await requestForIDFAIfNeeded(dispatch);
}
