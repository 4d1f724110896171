import { fireEvent, render, screen } from '@testing-library/react-native';
import { PriceSlider } from './PriceSlider';

jest.mock('#/i18n/useCurrency', () => ({ useCurrency: () => 'KWD' }));

const slider = (min: number, max: number, selectedMin = min, selectedMax = max) => (
  <PriceSlider title="Price" options={{ min, max, selectedMin, selectedMax }} updatePriceRange={jest.fn()} />
);
const shown = () =>
  screen
    .getByTestId('txtPriceRange')
    .props.children.match(/[\d.]+/g)
    .map(Number);

test('the slider follows every answer; a knob stays where it was moved until then', async () => {
  const { rerender } = await render(slider(5.9, 89));
  expect(shown()).toEqual([5.9, 89]);
  const [low] = screen.getAllByRole('slider');
  await fireEvent(low, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  await rerender(slider(5.9, 89));
  expect(shown()).toEqual([10.9, 89]);
  await rerender(slider(5.9, 749));
  expect(shown()).toEqual([5.9, 749]);
});
