import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { currentPosition } from '#/components/map/currentPosition';
import { regionAround } from '#/components/map/geometry';
import { StoreMap } from '#/components/map/StoreMap';
import { OutsideApps } from '#/links/OutsideApps';
import { StoreModel } from '#/models/StoreModel';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { StoreLocatorMapView } from './StoreLocatorMapView';

jest.mock('#/components/map/StoreMap', () => ({ StoreMap: jest.fn(() => null) }));
jest.mock('#/components/map/currentPosition');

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

test.each([
  ['the store that is shown by then', 1, ['24.4,54.5']],
  ['no store whose card was closed', undefined, []],
])('once the phone has found itself, the way leads to %s', async (_, next, destinations) => {
  let findPhone = () => {};
  const finding = new Promise<undefined>((found) => {
    findPhone = () => found(undefined);
  });
  jest.mocked(currentPosition).mockReset().mockReturnValue(finding);
  const open = jest.spyOn(OutsideApps, 'openExternalUrl').mockReset().mockResolvedValue();
  const stores = [store('North', north), store('South', south)];
  render(<StoreLocatorMapView stores={stores} showsOwnPosition={false} onStorePress={() => {}} />);
  const map = () => jest.mocked(StoreMap).mock.lastCall?.[0];
  act(() => map()?.markers[0].onPress?.());
  fireEvent.press(screen.getByRole('button'));
  await waitFor(() => expect(currentPosition).toHaveBeenCalled());
  act(() => (next === undefined ? map()?.onPress?.() : map()?.markers[next].onPress?.()));
  await act(async () => findPhone());
  expect(open.mock.calls.map(([url]) => url.split('destination=')[1])).toEqual(destinations);
});
