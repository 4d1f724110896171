import { ConfigHelper } from '#/config/ConfigHelper';
import { NavigationUtils } from '#/links/NavigationUtils';
import { sdks } from '#/platform/vendors/sdks';
import type { InAppTap, PushTap } from '#/platform/vendors/VendorSdks';
import { CrashReporter } from '#/utils/CrashReporter';
import { logger } from '#/utils/logger';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { AnalyticsUtils } from '../AnalyticsUtils';
import { campaignLinkOf } from './campaignLinkOf';

const trackCampaignURL = (url: string): void =>
  AnalyticsUtils.trackCampaignURL(url, 'Notification', ConfigHelper.isShouldValidateTrackingObject());

/** Only counts the tap: the push's link comes in like every other link. */
export async function notificationClicked({ payload }: PushTap): Promise<void> {
  try {
    const url = campaignLinkOf(payload);
    trackCampaignURL(url);
    if (PlatformUtils.isIOS())
      await sdks.appAnalytics.logEvent('notification_clicked_outside', { params: url });
  } catch (error) {
    CrashReporter.updateCrash('notification_clicked_outside_exception', String(error));
    logger.info({ message: 'Error from Moengage', e: error });
  }
}

const extractInAppDeeplink = ({ navigation }: InAppTap): string | undefined =>
  navigation?.navigationType === 'deep_linking' && navigation.url ? String(navigation.url) : undefined;

/** On iPhones the service opens the link by itself. */
export async function inAppNotificationBannerClicked(tap: InAppTap): Promise<void> {
  try {
    const url = extractInAppDeeplink(tap);
    if (!url || PlatformUtils.isIOS()) return;
    trackCampaignURL(url);
    // In capitals it is no state of the phone's: the screen opens on top of the one in front.
    await NavigationUtils.onDeepLinkPress(url, 'ACTIVE');
  } catch (error) {
    CrashReporter.updateCrash('in_app_notification_tap_exception', String(error));
  }
}
