import { act, render, screen } from '@testing-library/react-native';
import { regionAround } from '#/components/map/geometry';
import { StoreMap } from '#/components/map/StoreMap';
import { StoreModel } from '#/models/StoreModel';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { StoreLocatorMapView } from './StoreLocatorMapView';

jest.mock('#/components/map/StoreMap', () => ({ StoreMap: jest.fn(() => null) }));

const store = (formattedAddress: string, geoPoint?: object) =>
  ObjectMapper.deserialize(StoreModel, { address: { formattedAddress }, geoPoint });
const nowhere = [store('Nowhere'), store('On the equator', { longitude: 55 })];
const [north, south] = [
  { latitude: 25.3, longitude: 55.4 },
  { latitude: 24.4, longitude: 54.5 },
];

test('a store whose place is not known has no marker, and moves neither the map nor the others', () => {
  const press = jest.fn();
  const draw = (...stores: StoreModel[]) => (
    <StoreLocatorMapView stores={[...nowhere, ...stores]} showsOwnPosition={false} onStorePress={press} />
  );
  const { rerender } = render(draw());
  expect(StoreMap).not.toHaveBeenCalled();
  rerender(draw(store('North', north), store('South', south)));
  const { region, markers } = jest.mocked(StoreMap).mock.lastCall?.[0] ?? {};
  expect(region).toEqual(regionAround([north, south]));
  expect(markers).toHaveLength(2);
  act(() => markers?.[1].onPress?.());
  expect(screen.getByText('South')).toBeVisible();
});
