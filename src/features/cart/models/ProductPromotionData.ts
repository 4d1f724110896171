import { PotentialPromotion } from '#/models/PotentialPromotion';
import { many, model, required } from '#/utils/model';

/** The offers on a product that was just added. */
export class ProductPromotionData extends model('ProductPromotionData', {
  potentialPromotions: required(many(() => PotentialPromotion, 'potentialPromotions')),
}) {}
