import { StorageService } from '#/api/StorageService';
import type { Notifications } from '#/features/notification/models/Notifications';
import { sdks } from '#/platform/vendors/sdks';
import { DeviceUtils } from '#/storage/DeviceUtils';
import { logger } from '#/utils/logger';
import { inAppNotificationBannerClicked, notificationClicked } from './marketing/messageTaps';

const genders: Readonly<Record<string, string>> = { women: 'FEMALE', men: 'MALE' };

/** A message's fields, in the order in which the inbox takes them. */
const messageFields = [
  'id',
  'campaignID',
  'date',
  'deepLinkURL',
  'imageURL',
  'read',
  'heading',
  'description',
  'additionalData',
] as const;

/** Screens tell these things in passing: none of them fails of it. */
function tell(call: () => void): void {
  try {
    call();
  } catch (error) {
    logger.warn('The marketing service was not told', error);
  }
}

const manager = {
  async init(): Promise<void> {
    const { marketing } = sdks;
    const last = await StorageService.lastLaunchAppVersion();
    if (last !== DeviceUtils.getAppVersionRaw()) marketing.setAppStatus(last ? 'update' : 'install');
    marketing.showInApp();
    marketing.on('pushClicked', notificationClicked);
    marketing.on('inAppCampaignClicked', inAppNotificationBannerClicked);
    marketing.on('inAppCampaignCustomAction', inAppNotificationBannerClicked);
    marketing.initialize();
  },
  registerForPush: (): void => tell(() => sdks.marketing.registerForPush()),

  notificationUnReadCount: async (): Promise<number> => sdks.inbox.unreadCount(),
  markAsReadNotifications: async (entry: Notifications): Promise<void> =>
    sdks.inbox.markAsRead(
      JSON.stringify(Object.fromEntries(messageFields.map((name) => [`_${name}`, entry[name]]))),
    ),
  updateNotificationStatus: async (isAllowed: boolean): Promise<void> =>
    sdks.inbox.updateNotificationStatus(isAllowed),

  /** Of "/department/women". */
  extractGender: (departmentLink: string): string => genders[departmentLink.split('/')[2]] ?? '',
  updateCustomGenderAtt(departmentLink: string): void {
    const gender = manager.extractGender(departmentLink);
    if (gender) tell(() => sdks.marketing.setAttribute('GENDER_DEPARTMENT', gender));
  },
  updateStandardGenderAtt(gender: string): void {
    if (gender) tell(() => sdks.marketing.setUser('gender', gender));
  },
};

let isStarted = false;

/** The marketing service, set up at its first use. Its share of the app's events is `MoengageTracker`'s. */
export const MoengageManager = {
  getInstance() {
    if (!isStarted) {
      isStarted = true;
      manager.init().catch((error: unknown) => logger.error('The marketing service did not start', error));
    }
    return manager;
  },
  get instance() {
    return MoengageManager.getInstance();
  },
};
