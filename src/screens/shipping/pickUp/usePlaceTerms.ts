import type { ShippingDetails } from '#/features/shipping/models/ShippingDetails';
import { I18nService } from '#/i18n/I18nService';
import { useCurrency } from '#/i18n/useCurrency';
import type { CollectionPlace } from '../mode/CollectionPlace';
import { pickUpTexts } from '../mode/pickUpTexts';
import { getDistanceToDisplay } from './pickUpRules';

/** How far, how soon and at what cost, as list and details say it. */
export function usePlaceTerms(page: ShippingDetails) {
  const currency = useCurrency();
  return {
    estimate: pickUpTexts.estimate(page.cart?.deliveryEstimate ?? ''),
    cost: (place: CollectionPlace) => pickUpTexts.pointCost(place, page, currency),
    distance: ({ distance }: CollectionPlace) =>
      getDistanceToDisplay(distance, (unit) => I18nService.t(`common:${unit}`)),
  };
}
