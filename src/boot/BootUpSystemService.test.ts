import { StorageService } from '#/api/StorageService';
import { ConfigHelper } from '#/config/ConfigHelper';
import { UserSelector } from '#/features/user/UserSelector';
import { I18nService } from '#/i18n/I18nService';
import { LocaleService } from '#/i18n/LocaleService';
import { KeychainStorage } from '#/storage/KeychainStorage';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { SharedStorage } from '#/storage/SharedStorage';
import { SharedStorageKeys } from '#/storage/SharedStorageKeys';
import { startShop } from '#/testing/startShop';
import { vendorCalls } from '#/testing/vendorCalls';
import { BootUpSystemService } from './BootUpSystemService';

const { keys } = KeychainStorage;

test('of a sibling’s changes the sign-out is taken over at once, the country once it can be had', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  const { store, sandbox, until, basketAtRest } = await startShop();
  await LocalStorage.set(LocalStorageKeys.RECENT_SEARCHES, ['dress']);
  for (const key of [keys.accessToken, keys.refreshToken, keys.userType, keys.userId])
    await KeychainStorage.delete(key);
  await StorageService.setSharedCountryCode('kw');
  await KeychainStorage.set(keys.appStateChanged, 'dastrel');
  await sandbox.answer({ path: '/ver/', status: 503 });

  await BootUpSystemService.checkStatus();
  await until((state) => UserSelector.getToken(state)?.user_type === 'guest');
  await basketAtRest();
  expect(await LocalStorage.get(LocalStorageKeys.RECENT_SEARCHES)).toBeUndefined();
  expect(ConfigHelper.getSiteId()).toBe('orvellaae');
  expect(vendorCalls('marketing')).toContainEqual(['logout']);

  await sandbox.forgetRequests();
  await BootUpSystemService.checkStatus();
  expect(UserSelector.getToken(store.getState())?.user_type).toBe('guest');
  expect((await sandbox.requests()).map(({ path }) => path)).toEqual(['/mobile/rn/ver/kw/orvella.json']);

  await sandbox.answerAsUsual();
  await BootUpSystemService.checkStatus();
  expect(ConfigHelper.getSiteId()).toBe('orvellakw');
  await until(UserSelector.getToken);
  await basketAtRest();
});

test('whoever shops in Oman stays there though its version file takes it off the list', async () => {
  const { sandbox } = await startShop({ concept: 'dastrel', country: 'om', isCustomer: false });
  await StorageService.setSharedCountryCode('om');
  await sandbox.changeVersion({ isOmanSupported: false });
  for (const start of ['first', 'second']) {
    await BootUpSystemService.reBoot();
    const { country } = await LocaleService.getLocale();
    expect([start, ConfigHelper.getSiteId(), country]).toEqual([start, 'dastrelom', 'om']);
  }
});

test('a new text is plain in India, which has one language', async () => {
  await startShop({ country: 'in', isCustomer: false });
  expect(I18nService.t('checkOut:tabbyInfoLink')).toMatch(/\/in\/en\/pay-later$/);
});

test('India’s app does not restart into the Arabic of a sibling', async () => {
  await startShop({ country: 'in', isCustomer: false });
  await SharedStorage.set(SharedStorageKeys.USER_SELECTED_LANGUAGE, 'ar');
  expect(await BootUpSystemService.updateLanguageChange()).toBe(false);
});
