/*
 * Renders the list with a chosen piece that is folded away and has no size yet, then presses the
 * buy button. The set search and the navigation are mocked, while `useSet` and `SetRules` run for
 * real. The press has to unfold the list, scroll, show the message and add nothing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AlertHelper } from '#/alerts/AlertHelper';
import { formScrollers } from '#/components/forms/formScrollers';
import { ProductSize } from '#/features/search/models/ProductSize';
import { SearchProduct } from '#/features/search/models/SearchProduct';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { ModularLookList } from './ModularLookList';

/**
 * Bed is at index 4, past the three whole rows and past Shelf, which only peeps out. Concept
 * delivery makes it start chosen with the quantity from `members`, and its one size is left
 * unchosen.
 */
const mockPieces = ['Lamp', 'Rug', 'Mirror', 'Shelf', 'Bed'].map(
  (name) =>
    new SearchProduct({
      ...{ id: name, name, price: 10, inStock: 1, stockWarehouseDetails: [{ key: 'A', value: 3 }] },
      ...(name === 'Bed' && {
        isConceptDelivery: true,
        size: [new ProductSize({ size: 'King', code: 'K' })],
      }),
    }),
);
jest.mock('./loadSet', () => ({ loadSet: async () => mockPieces }));
jest.mock('#/navigation/AppNavigation', () => ({ useAppNavigation: () => ({ isFocused: () => true }) }));

test('who is asked for a size sees the piece that lacks it', async () => {
  const tell = jest.spyOn(AlertHelper, 'error').mockImplementation(() => {});
  const scroll = jest.spyOn(formScrollers, 'bringIntoSight').mockImplementation(() => {});
  const addAll = jest.fn();
  render(
    <ModularLookList
      title=""
      members={[{ code: 'Bed', quantity: 1 }]}
      onBusy={FunctionUtils.noop}
      onAddAll={addAll}
      onModularProductPress={FunctionUtils.noop}
      onShowMorePress={FunctionUtils.noop}
    />,
  );
  const button = await screen.findByText(/^Add 1 Item/);
  // The button counts Bed although its card is not drawn yet.
  expect(screen.queryByText('Bed')).toBeNull();
  fireEvent.press(button);
  expect(await screen.findByText('Bed')).toBeVisible();
  expect(scroll).toHaveBeenCalledWith(expect.anything(), expect.anything());
  expect(tell).toHaveBeenCalled();
  // The lines must not be handed over while a chosen piece lacks its size.
  expect(addAll).not.toHaveBeenCalled();
});
