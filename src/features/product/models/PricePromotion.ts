import { PotentialPromotion } from '#/models/PotentialPromotion';
import { Price } from '#/models/Price';
import { many, model, number, one, required } from '#/utils/model';

/** What one colour or size costs and earns. */
export class PricePromotion extends model('PricePromotion', {
  loyaltyPoints: required(number('loyaltyPoints')),
  price: required(one(() => Price, 'price', Price.empty)),
  basePrice: one(() => Price, 'basePrice', Price.empty),
  storedPromotions: many(() => PotentialPromotion, 'potentialPromotions'),
}) {
  get potentialPromotions(): readonly PotentialPromotion[] | undefined {
    return this.storedPromotions.length > 0 ? this.storedPromotions : undefined;
  }
}
