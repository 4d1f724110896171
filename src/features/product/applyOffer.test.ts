import { ProductDetail } from '#/models/ProductDetail';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { applyOffer } from './applyOffer';
import { PricePromotion } from './models/PricePromotion';

const payment = (value: number) => ({ eligible: true, priceData: { value } });
const shown = {
  price: { value: 200 },
  potentialPromotions: [{ code: 'old', savedAmount: 137 }],
  emiData: payment(50),
};

test.each([
  ['at the same price', { price: { value: 200 } }, 50],
  ['at another price', { price: { value: 240 } }, undefined],
  ['with instalments of its own', { price: { value: 240 }, emiData: payment(60) }, 60],
])('a size that is not reduced, %s, keeps no old saving and no old instalment', (_, offer, instalment) => {
  const product = applyOffer(
    ObjectMapper.deserialize(ProductDetail, shown),
    ObjectMapper.deserialize(PricePromotion, { loyaltyPoints: 2, ...offer }),
  );
  expect(product).toMatchObject({ ...offer, loyaltyPoints: 2, potentialPromotions: undefined });
  expect(product.emiData.priceData?.value).toBe(instalment);
});
