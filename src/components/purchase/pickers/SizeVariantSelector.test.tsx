import { render, screen } from '@testing-library/react-native';
import { Variant } from '#/models/Variant';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { SizeVariantSelector } from './SizeVariantSelector';

test('a screen reader is told which size is chosen, and which is sold out', () => {
  const sizes = [
    { code: 'S', size: 'S', stock: { stockLevel: 3 }, isSelected: true },
    { code: 'M', size: 'M', stock: { stockLevel: 0 } },
  ];
  render(<SizeVariantSelector sizeVariants={sizes.map((size) => ObjectMapper.deserialize(Variant, size))} />);
  expect(screen.getByRole('button', { name: 'S', selected: true })).toBeTruthy();
  expect(screen.getByRole('button', { name: 'M, Sold out', selected: false })).toBeTruthy();
});
