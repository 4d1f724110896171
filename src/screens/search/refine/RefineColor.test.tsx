import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { RefineColor } from './RefineColor';

test.each([
  [{ badgeColorMapReStructured: { Blue: { bgColor: '#4a7fc0', txtColor: '' } } }, '#4a7fc0'],
  // India's
  [{}, '#1EB4E1'],
])('with the settings %j, blue is %s', async (settings, backgroundColor) => {
  ConfigHelper.config = settings;
  await render(
    <RefineColor colorName="Blue" colorValue={3} isSelected={false} onColorSelected={FunctionUtils.noop} />,
  );
  expect(screen.getByTestId('ttlColorButton')).toHaveStyle({ backgroundColor });
});

test('who folds the phone still sees three colours side by side', () => {
  render(
    <RefineColor colorName="Blue" colorValue={3} isSelected={false} onColorSelected={FunctionUtils.noop} />,
  );
  const folded = { width: 360, height: 800, scale: 1, fontScale: 1 };
  act(() => Dimensions.set({ window: folded, screen: folded }));
  const { width } = StyleSheet.flatten(screen.getByTestId('ttlColorButton').props.style);
  expect(width).toBeLessThan(folded.width / 3);
});
