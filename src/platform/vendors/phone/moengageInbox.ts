import type { MoEInboxMessage } from 'react-native-moengage-inbox';
import { platformOS } from '../../device/platformOS';
import { buildSettings } from '../../settings/buildSettings';
import type { Inbox } from '../VendorSdks';
import { moengageLibrary } from './moengage';

function library() {
  const inbox = (require('react-native-moengage-inbox') as typeof import('react-native-moengage-inbox'))
    .default;
  inbox.initialize(buildSettings.MOENGAGE_APP_ID ?? '');
  return inbox;
}

const messages = async (): Promise<MoEInboxMessage[]> => (await library().fetchAllMessages())?.messages ?? [];

/** iPhones do not number their messages. */
const idOf = ({ id, campaignId }: MoEInboxMessage): string => (id && id > 0 ? String(id) : campaignId);

export const moengageInbox: Inbox = {
  unreadCount: () => library().getUnClickedCount(),
  list: async () =>
    (await messages()).map((message) => ({
      id: idOf(message),
      campaignID: message.campaignId,
      date: message.receivedTime,
      deepLinkUrl: message.action?.find(({ value }) => value?.includes('://'))?.value,
      imageURL: message.media?.mediaType === 'image' ? message.media.url : '',
      read: message.isClicked,
      heading: message.text.title,
      description: message.text.message,
      additionalData: message.payload,
    })),
  async markAsRead(text) {
    const { _id } = JSON.parse(text);
    const message = (await messages()).find((one) => idOf(one) === _id);
    if (message) library().trackMessageClicked(message);
  },
  async updateNotificationStatus(isAllowed) {
    if (platformOS() === 'android') moengageLibrary().default.pushPermissionResponseAndroid(isAllowed);
  },
};
