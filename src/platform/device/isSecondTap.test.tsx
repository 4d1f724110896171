import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { CheckoutButton } from '#/components/checkout/CheckoutButton';
import { FavouriteListItem } from '#/components/favourites/FavouriteListItem';
import { SearchProduct } from '#/features/search/models/SearchProduct';
import { Address } from '#/models/Address';
import { PlaceRow } from '#/screens/account/places/PlaceRow';
import { ProductRow } from '#/screens/basket/entries/ProductRow';
import { ShippingAddressList } from '#/screens/shipping/address/ShippingAddressList';

jest.mock('#/navigation/AppNavigation', () => ({ useAppNavigation: () => ({}) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = jest.fn();
const row = {
  line: { isUpdateable: true },
  actions: { remove: press, saveForLater: press },
} as unknown as ComponentProps<typeof ProductRow>;
const favourite = {
  favourite: Object.assign(new SearchProduct(), { inStock: true }),
  handlers: { onRemovePress: press, onAddToBasketPress: press },
} as unknown as ComponentProps<typeof FavouriteListItem>;
const home = Object.assign(new Address(), { firstName: 'Home' });
const list = {
  addresses: { listed: [home], total: 2, choose: press, showAll: press },
} as unknown as ComponentProps<typeof ShippingAddressList>;

let time = 0;

test.each([
  ['checkout', 'Proceed', <CheckoutButton key="" title="Proceed" onPress={press} />],
  ['the picker', 'Dubai', <PlaceRow key="" name="Dubai" onPress={press} />],
  ['the basket', 'Remove', <ProductRow key="" {...row} />],
  ['the basket', 'Save for later', <ProductRow key="" {...row} />],
  ['the favourites', 'Remove', <FavouriteListItem key="" {...favourite} />],
  ['the favourites', 'Move to basket', <FavouriteListItem key="" {...favourite} />],
  ['shipping', 'SHOW ALL ADDRESSES', <ShippingAddressList key="" {...list} />],
  ['shipping', 'Home', <ShippingAddressList key="" {...list} />],
])('in %s a double tap on "%s" is one press, and any other tap another', async (_, name, control) => {
  render(control);
  await act(async () => {});
  const taps = [
    [1000, 500],
    [250, 510],
    [400, 500],
    [250, 700],
  ] as const;
  const presses = taps.map(([pause, pageY]) => {
    press.mockClear();
    time += pause;
    fireEvent.press(screen.getByText(name), { nativeEvent: { timestamp: time, pageX: 90, pageY } });
    act(() => jest.advanceTimersByTime(200));
    return press.mock.calls.length;
  });
  expect(presses).toEqual([1, 0, 1, 1]);
});
