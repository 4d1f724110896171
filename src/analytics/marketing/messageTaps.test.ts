import { NavigationUtils } from '#/links/NavigationUtils';
import { crashReporter } from '#/platform/vendors/crashReporter';
import { vendorHooks } from '#/platform/vendors/played/recorded';
import type { Values } from '#/platform/vendors/VendorSdks';
import { vendorCalls } from '#/testing/vendorCalls';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { loadTrackers } from '../loadTrackers';
import { inAppNotificationBannerClicked, notificationClicked } from './messageTaps';

const campaign_url = 'https://shop.example/c?utm_source=s&utm_medium=push&utm_campaign=sale';
const onIPhone = { app_extra: { screenData: { campaign_url } } };
const open = jest.spyOn(NavigationUtils, 'onDeepLinkPress');
const isIOS = jest.spyOn(PlatformUtils, 'isIOS');
const notify = jest.fn();
crashReporter.use({ notify });
const crashes = () => notify.mock.calls.map(([error]) => error.name).sort();
const counted = () => new Promise((resolve) => setTimeout(resolve));

beforeAll(loadTrackers, 60_000);
beforeEach(() => jest.clearAllMocks());

test.each([
  [true, onIPhone, ['notification_clicked_inside', 'notification_clicked_outside']],
  [false, { campaign_url }, []],
])('a tap on a push counts its campaign and opens nothing (iPhone: %s)', async (phone, payload, logged) => {
  isIOS.mockReturnValue(phone);
  await notificationClicked({ payload });
  await counted();
  expect(vendorCalls('tagManager').map(([, record]) => record as Values)).toMatchObject([
    { campaignName: 'sale', campaignMedium: 'push' },
    { screenName: 'Notification' },
  ]);
  expect(
    vendorCalls('appAnalytics')
      .map(([, name]) => name)
      .sort(),
  ).toEqual(logged);
  expect(open).not.toHaveBeenCalled();
});

test('a tap that cannot be logged becomes a crash report, and its campaign still counts', async () => {
  isIOS.mockReturnValue(true);
  vendorHooks.__vendorFaults = { appAnalytics: 'throws' };
  await notificationClicked({ payload: onIPhone });
  await counted();
  expect(crashes()).toEqual([
    'notification_clicked_inside_exception',
    'notification_clicked_outside_exception',
  ]);
  expect(vendorCalls('tagManager')).toHaveLength(2);
});

test.each([
  [true, 'deep_linking'],
  [false, 'screen'],
])('an in-app message is left to the service (iPhone: %s, %s)', async (phone, navigationType) => {
  isIOS.mockReturnValue(phone);
  await inAppNotificationBannerClicked({ navigation: { navigationType, url: campaign_url } });
  await counted();
  expect([...open.mock.calls, ...vendorCalls('tagManager')]).toEqual([]);
});
