import type { Dispatch } from 'redux';
import { StorageService } from '#/api/StorageService';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { HomeActions } from '#/features/home/HomeActions';
import { NotificationsActions } from '#/features/notification/NotificationsActions';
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

async function requestForIDFAIfNeeded(dispatch: Dispatch): Promise<void> {
  const tracking = ATTTrackingManager.getInstance();
  if (await tracking.hasShownATTPrompt()) return;
  dispatch(homeEvents.trackingAsked());
  dispatch(homeEvents.trackingAnswered(await tracking.promptForATTTrackingPermission()));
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
