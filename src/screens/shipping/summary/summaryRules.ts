import { CartUtils } from '#/features/cart/CartUtils';
import type { Cart } from '#/features/cart/models/Cart';
import { chargeRow } from '#/features/cart/summary/summaryRow';
import { deliverySpeed } from '#/features/shipping/models/deliverySpeed';
import { I18nService } from '#/i18n/I18nService';
import type { OrderSubTotalSummary as Row } from '#/models/OrderSubTotalSummary';
import { Price } from '#/models/Price';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { present } from '#/utils/present';
import { sumOfAmounts } from '#/utils/sumOfAmounts';
import { type CollectionPlace, isBrandStore } from '../mode/CollectionPlace';
import { stationCharge } from '../pickUp/stationCharge';
import { pageOf, type ShippingRecord } from '../record/ShippingRecord';
import { pickedSlot, type SlotPick } from '../slots/slotRules';

export interface Summary {
  readonly rows: readonly Row[];
  readonly total: number;
}

/** A copy that tells of same-day delivery while that is chosen. The stored record always keeps the standard. */
export function atChosenSpeed(record: ShippingRecord, sameDayCost?: Price): ShippingRecord {
  if (!sameDayCost) return record;
  const copy = ObjectMapper.copy(record);
  const page = pageOf(copy);
  page.selectedDeliverySpeed = deliverySpeed.SDD;
  page.sameDayDeliveryCost = sameDayCost;
  if (page.cart?.deliveryMode) {
    page.cart.deliveryMode.code = 'sameday-shipping';
    page.cart.deliveryMode.deliveryCost = sameDayCost;
  }
  return copy;
}

/** The donation, less what promo codes take off and what credit, points and gift cards pay. */
const besidesGoods = (cart: Cart): number =>
  sumOfAmounts([
    cart.donationAmount.value,
    -cart.totalWalletRedeemAmount.value,
    -cart.loyaltyDiscount.value,
    ...cart.appliedVouchersInfo.map(({ appliedValue }) => -Math.max(appliedValue.value, 0)),
    ...(cart.appliedGiftCards?.giftCards ?? []).map(({ amount }) => -(amount?.value ?? 0)),
  ]);

/** A promo code that makes standard delivery free may have come or gone on the payment step. */
function renewCharges(cart: Cart, paidCart: Cart): void {
  const { conceptSpecificCalculatedDeliveryCost: charges, deliveryCost } = paidCart;
  const isStandard = !paidCart.sameDayDeliveryOrder && paidCart.deliveryMode?.code !== 'pickup';
  if (paidCart.hasFreeDeliveryCode)
    for (const charged of [cart, ...cart.conceptSpecificCalculatedDeliveryCost])
      Object.assign(charged, { deliveryCost: new Price(charged.deliveryCost.currencyIso, '', '', 0) });
  else if (cart.hasFreeDeliveryCode && isStandard)
    Object.assign(cart, { conceptSpecificCalculatedDeliveryCost: charges, deliveryCost });
}

/** Promo codes, donation, points and gift cards as the payment step has left them. Its credit is asked for anew with each bill. */
export function withPaymentChoices(record: ShippingRecord, paidCart?: Cart): ShippingRecord {
  if (!paidCart) return record;
  const copy = ObjectMapper.copy(record);
  const { cart } = copy;
  if (!cart) return record;
  const before = sumOfAmounts([besidesGoods(cart), cart.deliveryCost.value]);
  renewCharges(cart, paidCart);
  const { appliedVouchersInfo, donationAmount, loyaltyDiscount, appliedGiftCards } = paidCart;
  Object.assign(cart, { appliedVouchersInfo, donationAmount, loyaltyDiscount, appliedGiftCards });
  Object.assign(cart.totalPrice, {
    value: sumOfAmounts([cart.totalPrice.value, -before, besidesGoods(cart), cart.deliveryCost.value]),
  });
  return copy;
}

const summaryOf = (cart: Cart, rows: readonly Row[], amounts: readonly number[]): Summary => ({
  rows: present([...rows, cart.charityDonation]),
  total: Math.max(sumOfAmounts(amounts), 0),
});

/** What the cart comes to before any charge for delivering or collecting it. */
const beforeDelivery = (cart: Cart): number =>
  sumOfAmounts(
    cart.subTotal
      ? [cart.subTotal.value, besidesGoods(cart)]
      : [cart.totalPrice.value, -cart.deliveryCost.value],
  );

export function collectionSummary(record: ShippingRecord, place?: CollectionPlace): Summary | undefined {
  const page = pageOf(record);
  const { cart } = page;
  if (!cart) return undefined;
  const rows = page.orderSubTotalSummaryShipping(false, '', true);
  const atStation = !!place && !isBrandStore(place);
  const charge = atStation ? stationCharge(page) : undefined;
  if (atStation) rows.push(chargeRow(I18nService.t('fodel:pickUpCharge'), charge));
  return summaryOf(cart, rows, [beforeDelivery(cart), charge?.value ?? 0]);
}

interface HomeChoice {
  readonly estimate: string;
  readonly pick: SlotPick;
  readonly sameDayCost?: Price;
}

/** Worked out anew from what is chosen now, so no charge outlives its slot or speed. */
export function homeSummary(
  record: ShippingRecord,
  { estimate, pick, sameDayCost }: HomeChoice,
): Summary | undefined {
  const page = ObjectMapper.copy(pageOf(atChosenSpeed(record, sameDayCost)));
  const { cart } = page;
  if (!cart) return undefined;
  const plain = [cart.totalPrice.value, sameDayCost?.value ?? 0];
  if (!record.needsSlot) return summaryOf(cart, page.orderSubTotalSummaryShipping(true, estimate), plain);

  // "Buy now" keeps the answer about slots beside its page.
  page.homeDeliveryData = record.homeDeliveryData;
  page.tvgVPRTDeliveryData = record.tvgVPRTDeliveryData;
  const delivery = page.tvgDeliveryData;
  const rows = page.orderSubTotalSummaryShipping(true, estimate);
  const { day, window } = pickedSlot(delivery.days, pick);
  if (day && window && !delivery.needsNoSlot)
    rows.push(
      ...CartUtils.orderSummeryForSelectedSlot(
        Object.assign(ObjectMapper.copy(day), { slot: window }),
        delivery,
      ),
    );
  const charges = [page.homeDeliveryCost()?.value ?? 0, ...rows.map(({ costValue }) => costValue)];
  return summaryOf(cart, rows, [beforeDelivery(cart), ...charges]);
}
