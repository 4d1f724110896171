import { localStore } from '#/platform/stores/localStore';
import { RNSharedGroupPreferences } from '#/platform/stores/RNSharedGroupPreferences';
import { CartIdStorage } from './CartIdStorage';
import { LocalStorage } from './LocalStorage';
import { LocalStorageKeys } from './LocalStorageKeys';
import { SharedStorage } from './SharedStorage';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

test.each([
  ['ae', 'ae'],
  ['971', 971],
  ['true', true],
  ['12e34567', '12e34567'],
  ['00012345678901234567890', '00012345678901234567890'],
  ['9007199254740993', '9007199254740993'],
])('the shared text %s reads as %p', async (stored, read) => {
  await SharedStorage.set('key', stored);
  expect(await SharedStorage.get('key')).toBe(read);
});

test('an absent or unreadable shared entry is the empty text', async () => {
  expect(await SharedStorage.get('absent')).toBe('');
  const getItem = jest.spyOn(RNSharedGroupPreferences, 'getItem').mockRejectedValueOnce(new Error('locked'));
  expect(await SharedStorage.get('key')).toBe('');
  getItem.mockRestore();
});

test('the local store keeps JSON and takes a damaged entry for an absent one', async () => {
  await LocalStorage.set('empty', '');
  expect(await LocalStorage.get('empty')).toBe('');
  await localStore.setItem('damaged', '{"country":');
  expect(await LocalStorage.get('damaged')).toBeUndefined();
});

/** Gives what makes room again. */
function fillDisk(): () => void {
  const writes = [jest.spyOn(localStore, 'setItem'), jest.spyOn(localStore, 'removeItem')];
  for (const write of writes) write.mockRejectedValue(new Error('The disk is full'));
  return () => {
    for (const write of writes) write.mockRestore();
  };
}

test('a full disk is no hindrance where nothing changes', async () => {
  await LocalStorage.set('country', 'ae');
  const makeRoom = fillDisk();
  await LocalStorage.set('country', 'ae');
  await expect(LocalStorage.set('country', 'sa')).rejects.toThrow('full');
  makeRoom();
});

test('on a full disk baskets and removals last for the run, until the disk takes something newer', async () => {
  const searches = () => LocalStorage.get(LocalStorageKeys.RECENT_SEARCHES);
  await CartIdStorage.saveCartToLocalStorage('1', 'ordered', false);
  await LocalStorage.set(LocalStorageKeys.RECENT_SEARCHES, ['dress']);
  const makeRoom = fillDisk();
  await CartIdStorage.removeGuestCartFromLocalStorage();
  expect(await CartIdStorage.getGuestCartId()).toBeUndefined();
  await CartIdStorage.saveCartToLocalStorage('2', 'next', false);
  await LocalStorage.remove(LocalStorageKeys.RECENT_SEARCHES);
  expect([await CartIdStorage.getGuestCartId(), await searches()]).toEqual([
    { code: '2', guid: 'next' },
    undefined,
  ]);

  makeRoom();
  await LocalStorage.set(LocalStorageKeys.RECENT_SEARCHES, ['dress']);
  expect(await searches()).toEqual(['dress']);
  await LocalStorage.clear();
  expect(await CartIdStorage.getGuestCartId()).toBeUndefined();
});

test.each([
  ['another', 'sa'],
  ['none', undefined],
])('the last of several writes holds, though the entry had it before %s', async (_, between) => {
  await LocalStorage.set('country', 'ae');
  LocalStorage.set('country', between);
  LocalStorage.set('country', 'ae');
  expect(await LocalStorage.get('country')).toBe('ae');
});

test('clearing drops the signed-in keys and keeps the first-run flags', async () => {
  const kept = ['defaultDepartmentSelected', 'countrySelectionScreen', LocalStorageKeys.TRACE_ID];
  for (const key of [...kept, LocalStorageKeys.TOKEN, LocalStorageKeys.LOCALE])
    await LocalStorage.set(key, 'x');
  await LocalStorage.clear();
  expect(await Promise.all(kept.map((key) => LocalStorage.get(key)))).toEqual(['x', 'x', 'x']);
  expect(await LocalStorage.get(LocalStorageKeys.TOKEN)).toBeUndefined();
  expect(await LocalStorage.get(LocalStorageKeys.LOCALE)).toBeUndefined();
});
