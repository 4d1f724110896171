/*
 * Checks that a hit which cannot become a product is left out and reported once, while its
 * neighbour survives.
 */
import { CrashReporter } from '#/utils/CrashReporter';
import { hitProducts } from './hitProducts';
import type { Hit } from './SearchAnswer';

test('a record of the index that could not be read again costs itself alone', async () => {
  const report = jest.spyOn(CrashReporter, 'updateCrash').mockImplementation(() => {});
  const hits = [
    { objectID: 'lamp', name: { en: 'Lamp' } },
    { objectID: 'odd', manufacturerName: { en: 4711 } },
  ];
  const products = hitProducts.extractSearchProducts(hits as unknown as Hit[], 'en', 'AED');
  expect(products.map(({ id }) => id)).toEqual(['lamp']);
  // Yields one microtask before counting, so that a report deferred that far is included.
  await Promise.resolve();
  expect(report).toHaveBeenCalledTimes(1);
});
