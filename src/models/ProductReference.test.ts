import { ProductReference } from './ProductReference';

test('reading the other product as a model leaves the reference as it was', () => {
  const target = { code: '300', name: 'Belt' };
  const reference = new ProductReference({ referenceType: 'SIMILAR', target });
  expect(reference.productRailTarget.name).toBe('Belt');
  expect(reference.target).toBe(target);
});
