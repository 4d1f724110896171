import { StoreModel } from '#/models/StoreModel';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { storeRows } from './storeListRules';

const stores = StoreModel.numbered(
  ObjectMapper.deserializeArray(StoreModel, [
    {
      rmsStoreCode: 'a',
      displayName: 'Oasis',
      address: { formattedAddress: 'Deira, Dubai' },
      isDefault: true,
    },
    { rmsStoreCode: 'b', address: { formattedAddress: 'Al Majaz, Sharjah' } },
    { rmsStoreCode: 'c', address: { formattedAddress: 'Mirdif, Dubai' } },
  ]),
);

test.each([
  ['without a selection the default store is ticked', undefined, undefined, '1✓ 2 3'],
  ['the selected store stands first, with the only tick', 'c', undefined, '3✓ 1 2'],
  ['an unknown store is no selection', 'x', undefined, '1✓ 2 3'],
  ['a search minds neither case nor blanks, and keeps order and numbers', 'c', ' dUBai ', '1 3✓'],
  ['names are not searched', undefined, 'Oasis', ''],
  ['after a reset the list is in its own order', 'c', '', '1 2 3✓'],
])('%s', (_, selected, searchKey, expected) => {
  const rows = storeRows(stores, selected, searchKey);
  expect(rows.map(({ store, isTicked }) => store.index + (isTicked ? '✓' : '')).join(' ')).toBe(expected);
});
