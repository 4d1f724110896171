import { CommonActions } from '#/events/CommonActions';
import { Region } from '#/models/Region';
import { StoreModel } from '#/models/StoreModel';
import { Regions, StoreLocator } from './models/StoreLocator';
import { StoreLocatorActions as A } from './StoreLocatorActions';
import { storeLocatorReducer } from './StoreLocatorReducer';
import { StoreLocatorSelector } from './StoreLocatorSelector';
import { initialStoreLocatorState as initial } from './StoreLocatorState';
import { startCase } from './startCase';

test('shops outlive a failure and a sign-out', () => {
  const shops = new StoreLocator({
    pointOfServicess: [new StoreModel({ displayName: 'Mall' })],
    regions: new Regions({ regions: [new Region({ isoCode: 'AE-DU', name: 'DUBAI' })] }),
  });
  const storeLocator = [
    A.getLocationSuccess(shops),
    A.getLocation(),
    A.getLocationFailure('no'),
    CommonActions.resetUserState(),
  ].reduce(storeLocatorReducer, initial);
  expect(storeLocator).toMatchObject({ loaders: { location: false }, error: { location: 'no' } });
  expect(StoreLocatorSelector.getServiceList({ storeLocator })).toEqual(shops.pointOfServicess);
  expect(StoreLocatorSelector.getLocationDropdownList({ storeLocator })).toEqual([
    { value: 'AE-DU', label: 'Dubai' },
  ]);
  expect(StoreLocatorSelector.getLocationDropdownList({ storeLocator: initial })).toEqual([]);
});

test.each([
  ['NEW DELHI-WEST', 'New Delhi West'],
  [" ra's al khaimah ", "Ra's Al Khaimah"],
  ['دبي', 'دبي'],
])('%s is written %s', (name, expected) => {
  expect(startCase(name)).toBe(expected);
});
