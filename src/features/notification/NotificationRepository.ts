/*
 * Asks the vendor's library for the inbox, keeps the entries that lead to this storefront and maps
 * them to models.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import { asText, own } from '#/config/configValues';
import { sdks } from '#/platform/vendors/sdks';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { StringUtils } from '#/utils/StringUtils';
import { Notifications } from './models/Notifications';

/** The marketing messages that lead into this storefront, in this language. */
export const NotificationRepository = {
  async getNotifications(): Promise<Notifications[]> {
    const answer = await sdks.inbox.list();
    // The answer may be JSON text or a ready list; whatever ends up as no array gives an empty
    // inbox.
    const entries: unknown =
      typeof answer === 'string' && StringUtils.isValidJSON(answer) ? JSON.parse(answer) : answer;
    const prefix = ConfigHelper.getNotificationCenterDeepLinkUrlPrefix();
    const leadsHere = (entry: unknown) => {
      const link = asText(own(entry, 'deepLinkUrl'));
      return link !== '' && link.includes(prefix);
    };
    return Array.isArray(entries)
      ? ObjectMapper.deserializeArray(Notifications, entries.filter(leadsHere))
      : [];
  },
  // Counts the filtered models, so the number agrees with the list.
  getNotificationsUnReadCount: async (): Promise<number> =>
    (await NotificationRepository.getNotifications()).filter(({ read }) => !read).length,
};
