import { I18nService } from '#/i18n/I18nService';
import type { OrderSubTotalSummary as Row } from '#/models/OrderSubTotalSummary';
import type { Price } from '#/models/Price';
import type { Delivery, DeliveryCost } from '../../shipping/models/Delivery';
import type { DeliverySlot } from '../../shipping/models/DeliverySlot';
import type { ReservedSlot } from '../../shipping/models/ReservedSlot';
import { SlotCostData } from '../../shipping/models/SlotCostData';
import type { SlotDeliveryCost } from '../../shipping/models/SlotDeliveryCost';
import type { DeliveryMode } from '../models/DeliveryMode';
import { deliveryTexts, isSameDayType } from './deliveryTexts';
import { chargeRow, summaryRow } from './summaryRow';
import { summaryRows } from './summaryRows';

const { t } = I18nService;

const scheduledTitle = (isExpress = false) =>
  t(isExpress ? 'checkOut:vprtShippingExpress' : 'checkOut:vprtShipping');

/** The shipping step replaces such a row by its brand, and adds up `costValue`. */
const brandRow = (title: string, charge: Price | undefined, concept: string, description = '') =>
  chargeRow(title, charge, {
    description,
    concept,
    costValue: Math.max(charge?.value ?? 0, 0),
    isVprt: true,
  });

const chargesOf = (costs: readonly DeliveryCost[], concept: string) =>
  costs.filter(({ key }) => key === concept).map(({ value }) => value);

const timeOf = (day?: DeliverySlot) =>
  `${day?.formattedDate ?? ''} ${t('checkOut:between')} ${day?.slot?.getFormattedStartEndTime ?? ''}`;

/** A charge without a type is the free kind; same-day delivery, once chosen, overrules any other. */
function chargeInForce({ deliveryType, deliveryCost }: SlotDeliveryCost, mode?: DeliveryMode) {
  if (!deliveryType) return { type: 'torvane-ae-free', price: deliveryCost };
  if (mode && isSameDayType(mode.code)) return { type: mode.code, price: mode.deliveryCost ?? deliveryCost };
  return { type: deliveryType, price: deliveryCost };
}

function getVprtSummary(
  { concept, deliveryCost, reservedSlot }: SlotCostData,
  mode?: DeliveryMode,
  estimate?: string,
): Row {
  const { type, price } = chargeInForce(deliveryCost, mode);
  const title = deliveryTexts.getTitleString(type, concept);
  if (reservedSlot) {
    const extras = { description: reservedSlot.message, isVprt: true };
    return chargeRow(reservedSlot.isExpress ? title : scheduledTitle(), price, extras);
  }
  const { chargedConcept } = deliveryCost;
  return chargedConcept && chargedConcept !== 'NON_RBD'
    ? chargeRow(type.includes('-express') ? title : scheduledTitle(), price, { isVprt: true })
    : chargeRow(title, price, { description: deliveryTexts.estimateNote(estimate, isSameDayType(type)) });
}

const getVprtData = (slotCosts: readonly SlotCostData[], mode?: DeliveryMode, estimate?: string) =>
  slotCosts.filter(({ concept }) => concept).map((slotCost) => getVprtSummary(slotCost, mode, estimate));

const getConceptSpecificData = (costs: readonly SlotDeliveryCost[], mode?: DeliveryMode, estimate?: string) =>
  costs
    .filter(({ chargedConcept }) => chargedConcept)
    .map((deliveryCost) => getVprtSummary(new SlotCostData({ deliveryCost }), mode, estimate));

/** The delivery rows of a summary, where large items may come in slots of their own. */
export const scheduledDeliveryRows = {
  getVprtSummary,
  getVprtData,
  getConceptSpecificData,
  getShippingCostAndVprtSlot: (
    slotCosts: readonly SlotCostData[],
    conceptCosts: readonly SlotDeliveryCost[],
    mode?: DeliveryMode,
    estimate?: string,
  ): Row[] =>
    slotCosts.length > 0
      ? getVprtData(slotCosts, mode, estimate)
      : getConceptSpecificData(conceptCosts, mode, estimate),

  getDefaultVprtBasedOnLocationSummary: () =>
    summaryRow(t('checkOut:groundShipping'), '', {
      description: t('checkOut:shippingChargeBasedOnLocation'),
      concept: 'VPRT_DEFAULT',
      isVprt: true,
    }),

  addVprtCharges(
    reservedSlots: readonly ReservedSlot[],
    expressCosts: readonly DeliveryCost[],
    cost: Price | undefined,
    isSameDay: boolean,
    hasVprtProduct: boolean,
  ): Row[] {
    const isScheduled = reservedSlots.length > 0 && (hasVprtProduct || (cost && cost.value <= 0));
    if (!isScheduled) return [summaryRows.getStandardGroundShipping(cost, isSameDay)];
    return reservedSlots.map(({ value: day }) =>
      chargeRow(scheduledTitle(day?.isExpress), day?.isExpress ? expressCosts[0]?.value : cost, {
        description: `${timeOf(day)} ${t('checkOut:hours')}`,
      }),
    );
  },

  /** For the day that the shopper has just picked. */
  orderSummeryForSelectedSlot(day: DeliverySlot, delivery: Delivery): Row[] {
    const concept = delivery.chargedBrand;
    const costs = day.isExpress ? delivery.expressDeliveryCost : delivery.normalDeliveryCost;
    const charges = day.deliveryCharges ? [day.deliveryCharges] : chargesOf(costs, concept);
    return charges.map((charge) => brandRow(scheduledTitle(day.isExpress), charge, concept, timeOf(day)));
  },

  /** Home delivery of what needs no slot. */
  orderSummeryForHD: ({ standardCost }: Delivery): Row | undefined =>
    standardCost && chargeRow(t('checkOut:groundShipping'), standardCost.value),

  vprtOrderSummeryForRescheduleOrCourier(delivery: Delivery): Row[] {
    const concept = delivery.deliverySlots[0]?.concept ?? delivery.getVprtConcept;
    return chargesOf(delivery.normalDeliveryCost, delivery.chargedBrand).map((charge) =>
      brandRow(scheduledTitle(), charge, concept),
    );
  },
};
