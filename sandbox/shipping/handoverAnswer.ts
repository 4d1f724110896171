import type { FastifyRequest } from 'fastify';
import { billOf } from '../cart/billOf';
import type { Cart } from '../cart/Cart';
import { storeAnswer } from '../services/stores';
import type { SandboxState } from '../state';
import { areaBook } from './areaBook';
import { deliveryAnswer } from './deliveryAnswer';
import { estimateOf } from './deliveryTime';
import { largeItems } from './largeItems';
import { collectionPointAnswer } from './pickUpPartner';
import { sameDay } from './sameDay';
import { reservedDayAnswer } from './slotAnswers';

/** What the later steps, and an order, tell of how the goods reach the shopper. */
export function handoverAnswer(cart: Cart, request: FastifyRequest, state: SandboxState) {
  const { handover, country } = cart;
  if (handover?.kind !== 'home')
    return {
      isClickCollect: !!handover,
      ...(handover?.shop && { collectionPoint: storeAnswer(handover.shop, request, false) }),
      ...(handover?.station && {
        collectionPoint: collectionPointAnswer(handover.station, request.call.language),
      }),
    };
  const { address, slot } = handover;
  const area = address.area ? state.part(areaBook).find(country, address.area) : undefined;
  const delivery = deliveryAnswer(cart, billOf(cart, state), request.call.language);
  const shares = delivery.conceptSpecificCalculatedDeliveryCost;
  return {
    isClickCollect: false,
    isReschedule: !!largeItems.brandOf(cart) && area?.largeItems === 'later',
    cartEligibleForSamedayDelivery: handover.isSameDay || state.part(sameDay).takes(cart),
    addressEligibleForSamedayDelivery: !!area?.isSameDay,
    deliveryEstimateMessage: estimateOf(cart, state),
    conceptSpecificCalculatedDeliveryCost: shares,
    customerReservedSlotCostData: slot
      ? shares.map((deliveryCost, place) =>
          place === 0
            ? {
                concept: largeItems.brandOf(cart),
                deliveryCost,
                reservedSlot: reservedDayAnswer(slot, country),
              }
            : { concept: deliveryCost.chargedConcept, deliveryCost },
        )
      : [],
  };
}
