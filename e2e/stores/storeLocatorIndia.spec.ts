import { expect, test } from '../support/shop';
import { openLocator } from './openLocator';

test.use({ settings: { CONCEPT: 'orvella', REGION: 'in' } });

test('all stores show until a city is picked; another state clears the city', async ({ page, sandbox }) => {
  const { markers, pickers } = await openLocator(page, sandbox.origin, 'in');
  await expect(markers).toHaveCount(8);
  await expect(pickers.last()).toBeDisabled();
  await pickers.first().selectOption({ label: 'Maharashtra' });
  await pickers.last().selectOption({ label: 'Pune' });
  await expect(markers).toHaveCount(1);
  await pickers.first().selectOption({ label: 'Delhi' });
  await expect(markers).toHaveCount(8);
});
