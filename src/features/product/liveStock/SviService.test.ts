import { ProductDetail } from '#/models/ProductDetail';
import { Variant } from '#/models/Variant';
import { SviService } from './SviService';

test('items are asked for without their brand, and the answer is matched by line, not by place', () => {
  const variants = ['101_quillon', '102', '103_quillon_x'].map((code) => new Variant({ code }));
  const { productDetails } = SviService.createRequestPayload(
    new ProductDetail({ code: '100_quillon', variants }),
  );
  const { lines } = SviService.createRequestBody(productDetails);
  const has = (...levels: number[]) => levels.map((totalAvailableQuantity) => ({ totalAvailableQuantity }));

  expect(
    SviService.mapResponse(lines, [
      { lineId: '4', networkAvailabilities: has(0, 9) },
      { lineId: '3', networkAvailabilities: null },
      { lineId: '1', networkAvailabilities: has(5) },
    ]),
  ).toEqual([
    { itemId: '100', stockLevel: 5 },
    { itemId: '103', stockLevel: 0 },
  ]);
});
