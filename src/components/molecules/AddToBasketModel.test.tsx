/*
 * Plays one visit to the sheet: pressing the add button with no size, then choosing a sold-out
 * size, then one in stock. The callback is checked at the end, so the first press is also shown to
 * have handed over nothing.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AddToBasketModel } from './AddToBasketModel';

const small = { size: 'S', stock: { stockLevelStatus: 'outOfStock' } };
const medium = { size: 'M', stock: { stockLevelStatus: 'inStock' } };

test('only a chosen size that is in stock goes into the basket', async () => {
  jest.useFakeTimers();
  const onBasketPress = jest.fn();
  const data = { variants: [{ variants: [small, medium] }] };
  render(
    <AddToBasketModel sizeModal data={data} onBasketPress={onBasketPress} onDisplaySizeModal={jest.fn()} />,
  );
  // Looked up again at each use, so that the checks see the button as last rendered.
  const add = () => screen.getByTestId('btnAddToBasketButton');

  fireEvent.press(add());
  await screen.findByText('Oops! you missed to select the size');

  fireEvent.press(screen.getByText('S'));
  await screen.findByText('S size is out of stock.');
  expect(add()).toBeDisabled();

  fireEvent.press(screen.getByText('M'));
  await waitFor(() => expect(screen.queryByTestId('txtErrorText')).toBeNull());
  fireEvent.press(add());
  // Exactly one call with the whole entry, not just the letter "M".
  await waitFor(() => expect(onBasketPress.mock.calls).toEqual([[medium]]));
}, 60_000); // the first run on a machine compiles the list and the modal
