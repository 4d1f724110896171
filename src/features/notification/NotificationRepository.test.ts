/*
 * Sends three messages through the repository, with the vendor's inbox and the link prefix mocked,
 * and expects one to come out.
 */
import { CrashReporter } from '#/utils/CrashReporter';
import { NotificationRepository } from './NotificationRepository';

/**
 * The first has an object as its `heading`, where the model wants text; the third leads to
 * `/sa/ar` instead of `/ae/en`.
 */
const mockMessages = [
  { id: '1', deepLinkUrl: 'https://shop.example/ae/en/sale', heading: { en: 'Sale' } },
  { id: '2', deepLinkUrl: 'https://shop.example/ae/en/sale' },
  { id: '3', deepLinkUrl: 'https://shop.example/sa/ar/sale' },
];
jest.mock('#/platform/vendors/sdks', () => ({ sdks: { inbox: { list: async () => mockMessages } } }));
jest.mock('#/config/ConfigHelper', () => ({
  ConfigHelper: { getNotificationCenterDeepLinkUrlPrefix: () => 'shop.example/ae/en' },
}));

test('a message that cannot be read takes no other with it', async () => {
  const report = jest.spyOn(CrashReporter, 'updateCrash').mockImplementation(() => {});
  expect(await NotificationRepository.getNotifications()).toMatchObject([{ id: '2' }]);
  // The message carries no `read` mark, so it counts as unread.
  expect(await NotificationRepository.getNotificationsUnReadCount()).toBe(1);
  expect(report).toHaveBeenCalled();
});
