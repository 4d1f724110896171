import { waitFor } from '@testing-library/react-native';
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { ask } from '#/features/ask';
import { OneSignalManager } from '#/features/notification/OneSignalManager';
import { UserActions } from '#/features/user/UserActions';
import { localStore } from '#/platform/stores/localStore';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { holdNext } from '#/testing/connectPhone';
import { startShop } from '#/testing/startShop';
import { vendorCalls } from '#/testing/vendorCalls';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { newcomer } from '../../sandbox/customers';
import { NotificationManager } from './NotificationManager';

let shop: Awaited<ReturnType<typeof startShop>>;
const notifications = () => NotificationManager.getInstance();
const areOn = async () => (await notifications().getPermissionSubscriptionState()).notificationsEnabled;
const signOut = () => ask(shop.store.dispatch, (callback) => UserActions.logoutUser({ callback }));
const permit = (state: string) => localStore.setItem('device:pushPermission', state);

beforeAll(async () => {
  shop = await startShop({ isCustomer: false });
});

describe('a phone that gets a customer’s pushes', () => {
  beforeEach(async () => {
    await LocalStorage.remove(LocalStorageKeys.PUSH_OWNER);
    await permit('allowed');
    await shop.signIn();
    await notifications().addNotificationIdToServer();
  });

  test('turns them away when the sign-in runs out, until that customer is back', async () => {
    await shop.sandbox.refuseRefresh();
    await HybrisAuthenticationService.refreshTokens();
    await shop.sandbox.refuseRefresh(false);
    await ask(shop.store.dispatch, (callback) => UserActions.loginGuest({ callback }));
    await waitFor(async () => expect(await areOn()).toBe(false));
    await waitFor(() => expect(vendorCalls('marketing')).toContainEqual(['logout']));

    await shop.signIn(newcomer);
    await notifications().registerDevice();
    expect(await areOn()).toBe(false);

    await signOut();
    await shop.signIn();
    await waitFor(async () => expect(await areOn()).toBe(true));
  });

  test('stays open to other pushes once the backend has taken it off the list', async () => {
    await notifications().removeNotificationIdFromServer();
    await signOut();
    await OneSignalManager.getInstance().followShopper();
    expect(await areOn()).toBe(true);
  });

  test('turns them away also when its customer leaves before the backend has added it', async () => {
    await notifications().removeNotificationIdFromServer();
    const addition = holdNext('call', /addNotifDevice/);
    const adding = notifications().addNotificationIdToServer();
    await signOut();
    await addition.letThrough();
    await adding;
    await waitFor(async () => expect(await areOn()).toBe(false));
  });

  test('is on the list when pushes are allowed again while its removal is late', async () => {
    const removal = holdNext('call', /removeNotifDevice/);
    const ends: string[] = [];
    const both = Promise.all([
      notifications()
        .removeNotificationIdFromServer()
        .then(() => ends.push('removed')),
      notifications()
        .addNotificationIdToServer()
        .then(() => ends.push('added')),
    ]);
    await removal.letThrough();
    await both;
    expect(ends).toEqual(['removed', 'added']);
  });

  test('leaves the last word to whoever holds it', async () => {
    await signOut();
    await waitFor(async () => expect(await areOn()).toBe(false));
    await OneSignalManager.getInstance().setSubscription(true);
    await OneSignalManager.getInstance().followShopper();
    expect(await areOn()).toBe(true);
  });
});

test('Android asks for pushes once, and tells the marketing service', async () => {
  jest.spyOn(PlatformUtils, 'isIOS').mockReturnValue(false);
  await permit('unasked');
  await notifications().promptForPushNotification();
  await waitFor(() => expect(vendorCalls('inbox')).toEqual([['updateNotificationStatus', true]]));

  await permit('denied');
  await notifications().promptForPushNotification();
  expect(await areOn()).toBe(false);
  expect(vendorCalls('push').filter(([call]) => call === 'prompt')).toHaveLength(1);
});
