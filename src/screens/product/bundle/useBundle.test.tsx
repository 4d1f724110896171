/*
 * Runs useBundle against the sandbox shop with the feature check answered by yes, and changes the
 * variant as a shopper does who picks another colour. The bundle has to lead with the colour on
 * show without asking the search again.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { ProductService } from '#/features/product/ProductService';
import { startShop } from '#/testing/startShop';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { findProduct } from '../../../../sandbox/catalogue/findProduct';
import { specialCode } from '../../../../sandbox/catalogue/specialProducts';
import { useBundle } from './useBundle';

jest.mock('#/components/recommendations/useFeatureCheck', () => ({ useFeatureCheck: () => true }));

test('a bundle follows the colour chosen on the page, there and back, and is searched for once', async () => {
  const { sandbox } = await startShop({ concept: 'orvella', isCustomer: false });
  // The partner product needs at least two colours, as the test switches between the first two.
  const codes = findProduct('ae', specialCode('orvella', 'bundlePartner')).product.colors.map(
    ({ code }) => code,
  );
  const [first, second] = await Promise.all(codes.map((code) => ProductService.getVariantDetail(code)));
  const page = renderHook((variant: typeof first) => useBundle(variant, FunctionUtils.noop), {
    initialProps: first,
  });
  await waitFor(() => expect(page.result.current).toBeDefined());
  // The expectation follows each rerender without waiting: the products are loaded by now, so the
  // bundle is worked out during the render itself.
  for (const variant of [first, second, first]) {
    page.rerender(variant);
    expect(page.result.current?.products[0].product.id).toBe(variant.code);
  }
  // Counted at the end, so a repeated search for any of the colours would show up.
  expect(await sandbox.requests('/queries')).toHaveLength(1);
});
