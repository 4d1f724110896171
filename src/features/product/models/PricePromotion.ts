import { EmiData } from '#/models/EmiData';
import { PotentialPromotion } from '#/models/PotentialPromotion';
import { Price } from '#/models/Price';
import { TabbyEmiDetails } from '#/models/TabbyEmiDetails';
import { many, maybe, model, number, one, required } from '#/utils/model';

/** What one colour or size costs and earns. */
export class PricePromotion extends model('PricePromotion', {
  loyaltyPoints: required(number('loyaltyPoints')),
  price: required(one(() => Price, 'price', Price.empty)),
  basePrice: one(() => Price, 'basePrice', Price.empty),
  storedPromotions: many(() => PotentialPromotion, 'potentialPromotions'),
  emiData: maybe(() => EmiData, 'emiData'),
  tabbyEmiData: maybe(() => TabbyEmiDetails, 'tabbyEmiData'),
}) {
  get potentialPromotions(): readonly PotentialPromotion[] | undefined {
    return this.storedPromotions.length > 0 ? this.storedPromotions : undefined;
  }
}
