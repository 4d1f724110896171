import { StoreModel } from '#/models/StoreModel';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { LocationUtils } from './LocationUtils';

const stores = ObjectMapper.deserializeArray(
  StoreModel,
  [
    ['MH', 'MUMBAI'],
    ['MH', ''],
    ['DL', 'NEW DELHI-WEST'],
    ['MH', 'Mumbai '],
  ].map(([isocode, town]) => ({ address: { town, region: { isocode } } })),
);

test('a city is offered once, however it is spelled, and shows all its stores', () => {
  expect(LocationUtils.getServiceList(stores, 'MH')).toEqual([{ value: 'Mumbai', label: 'MUMBAI' }]);
  expect(LocationUtils.storesListIn(stores, 'Mumbai')).toEqual([stores[0], stores[3]]);
  expect(LocationUtils.storesListIn(stores, 'New Delhi West')).toEqual([stores[2]]);
});
