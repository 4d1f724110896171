import { asText } from '#/config/configValues';
import { EventType } from '#/events/EventType';
import { GA } from '#/events/GA';
import type { AnalyticsEvent } from '#/events/TrackingAction';
import type { Notifications } from '#/features/notification/models/Notifications';
import { randomUUID } from '#/platform/device/random';
import { sdks } from '#/platform/vendors/sdks';
import type { Values } from '#/platform/vendors/VendorSdks';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { CrashReporter } from '#/utils/CrashReporter';
import { logger } from '#/utils/logger';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StringUtils } from '#/utils/StringUtils';
import { loadTrackers } from './loadTrackers';
import { campaignLinkOf } from './marketing/campaignLinkOf';

/** Escapes that cannot be read stay as they are, and spoil none of the others. */
const decoded = (link: string): string =>
  link.replace(/(%[\da-f]{2})+/gi, (escapes) => {
    try {
      return decodeURIComponent(escapes);
    } catch {
      return escapes;
    }
  });

async function report(link: string, screenName: string, requireSource: boolean): Promise<void> {
  const campaign = AnalyticsUtils.getCampaignObject(
    StringUtils.queryParamsFromURL(decoded(link)),
    requireSource,
  );
  const { GoogleTagManagerService } = await loadTrackers();
  if (campaign) GoogleTagManagerService.trackEvent(campaign);
  GoogleTagManagerService.trackEvent(AnalyticsUtils.getNotificationScreenEventObject(screenName));
  try {
    if (campaign && PlatformUtils.isIOS())
      await sdks.appAnalytics.logEvent('notification_clicked_inside', { ...campaign });
  } catch (error) {
    CrashReporter.updateCrash('notification_clicked_inside_exception', String(error));
  }
}

async function readOrMakeToken(): Promise<string> {
  const stored = await LocalStorage.get<string>(LocalStorageKeys.ALGOLIA_UNIQUE_USER_ID);
  if (stored) return stored;
  const token = randomUUID();
  await LocalStorage.set(LocalStorageKeys.ALGOLIA_UNIQUE_USER_ID, token);
  return token;
}

/** Two first askers get one token. */
let tokenUnderWay: Promise<string | undefined> | undefined;

export const AnalyticsUtils = {
  getCampaignObject(parameters: Values, requireSource: boolean): AnalyticsEvent | undefined {
    const text = (name: string) => asText([parameters[name]].flat()[0]);
    if (!text('utm_medium') || !text('utm_campaign') || (requireSource && !text('utm_source')))
      return undefined;
    return {
      type: EventType.TrackCampaigns,
      payload: {
        campaignSource: text('utm_source'),
        campaignMedium: text('utm_medium'),
        campaignName: text('utm_campaign'),
        campaignContent: text('utm_content'),
        campaignTerm: text('utm_term'),
      },
    };
  },
  getNotificationScreenEventObject: (ga: string): AnalyticsEvent => ({
    type: EventType.OpenScreen,
    payload: { ga },
  }),

  /** Tells the tag manager which campaign a link belongs to. The link's opening neither waits for it nor fails of it. */
  trackCampaignURL(link: string, screenName: string, requireSource: boolean): void {
    report(link, screenName, requireSource).catch((error: unknown) =>
      logger.error('A campaign was not tracked', error),
    );
  },
  /** For a link that may carry the campaign's own link inside. */
  parseBranchURL(link: string, screenName: string, requireSource: boolean): void {
    const inner = link.includes('campaign_url')
      ? asText(StringUtils.queryParamsFromURL(link).campaign_url)
      : link;
    AnalyticsUtils.trackCampaignURL(inner, screenName, requireSource);
  },
  trackCampaign({ additionalData }: Notifications, requireSource: boolean): void {
    const link = campaignLinkOf(additionalData);
    if (link) AnalyticsUtils.trackCampaignURL(link, GA.notificationCentre, requireSource);
  },

  /** By this token the search service knows the phone, signed in or not. Nothing when it cannot be kept. */
  getUniqueUserId(): Promise<string | undefined> {
    tokenUnderWay ??= readOrMakeToken()
      .catch(() => undefined)
      .finally(() => {
        tokenUnderWay = undefined;
      });
    return tokenUnderWay;
  },
};
