import { ConfigHelper } from '#/config/ConfigHelper';
import type { OrderSubTotalSummary as Row } from '#/models/OrderSubTotalSummary';
import { Price } from '#/models/Price';
import { Region } from '#/models/Region';
import { flag, many, maybe, model, one, settable, text } from '#/utils/model';
import { present } from '#/utils/present';
import { sumOfAmounts } from '#/utils/sumOfAmounts';
import { CartUtils } from '../../cart/CartUtils';
import { Cart } from '../../cart/models/Cart';
import { CartValidation } from '../../cart/models/CartValidation';
import { ClickAndCollectCustomerData } from './ClickAndCollectCustomerData';
import { ClickCollect } from './ClickCollect';
import { CollectionPointPartnerDetails } from './CollectionPointPartnerDetails';
import { DeliveryChoices } from './DeliveryChoices';
import { deliverySpeed } from './deliverySpeed';
import { SlotCostData } from './SlotCostData';

const fields = {
  cart: maybe(() => Cart, 'cart'),
  cartValidationResponse: maybe(() => CartValidation, 'cartValidationResponse'),
  guestUser: flag('guestUser'),
  chatAllowed: flag('chatAllowed'),
  regions: many(() => Region, 'regions'),

  addressAreaNotValid: flag('addressAreaNotValid'),
  addressEligibleForSamedayDelivery: flag('addressEligibleForSamedayDelivery'),
  deliveryEstimateServiceEnabled: flag('deliveryEstimateServiceEnabled'),
  deliveryEstimateMessage: text('deliveryEstimateMessage'),
  customerReservedSlotCostData: many(() => SlotCostData, 'customerReservedSlotCostData'),
  selectedDeliveryTime: maybe(() => SlotCostData, 'selectedDeliveryTime'),
  sameDayDeliveryCost: settable(maybe(() => Price, 'sameDayDeliveryCost')),
  selectedDeliverySpeed: settable(text('selectedDeliverySpeed', deliverySpeed.STANDARD)),

  isClickCollect: flag('isClickCollect'),
  clickCollectData: maybe(() => ClickCollect, 'clickCollectData'),
  clickCollectCustomerData: one(() => ClickAndCollectCustomerData, 'clickCollectCustomerData'),
  collectionPointPartnerDetails: one(
    () => CollectionPointPartnerDetails,
    'tvgCollectionPointPartnerDetailsData',
  ),

  cardOptionAvailable: flag('cardOptionAvailable'),
  codOptionAvailable: flag('codOptionAvailable'),
  debitCardOptionAvailable: flag('debitCardOptionAvailable'),
  nbkOptionAvailable: flag('nbkOptionAvailable'),
  isFodelCODAvailable: flag('fodelCodOptionAvailable'),
  isAmountAvailableForGiftCardRedemption: flag('isAmountAvailableForGiftCardRedemption'),
  isWalletEnabled: flag('isWalletEnabled'),
  isWalletRedeemEligible: flag('isWalletRedeemEligible'),
};

/** The shipping step of checkout. What its screen sets must be a member, or the next reading loses it. */
export class ShippingDetails extends model('ShippingDetails', fields, DeliveryChoices) {
  /** Some item comes in a delivery slot. Goods of an offer do where the backend names the brand that brings them. */
  get isHaveVprt(): boolean {
    if (!this.cart) return Boolean(this.tvgDeliveryData.deliverySlots[0]?.concept);
    return this.cart.isHaveVprtProduct && (this.isSlotCertain || this.slotBrand !== '');
  }
  /** Goods of an offer go on without a slot where none is offered. */
  get needsSlot(): boolean {
    return this.isHaveVprt && (this.isSlotCertain || this.tvgDeliveryData.isSchedulable);
  }
  private get isSlotCertain(): boolean {
    return !this.cart || this.cart.entries.some(({ product }) => product.conceptDelivery);
  }
  get isFodelEnabled(): boolean {
    return this.collectionPointPartnerDetails.baseUrl !== '' && ConfigHelper.isFodelEnabled();
  }
  homeDeliveryCost(): Price | undefined {
    return this.tvgDeliveryData.standardCost?.value;
  }
  getVouchersAmount(): number {
    const vouchers = this.cart?.appliedVouchersInfo ?? [];
    return sumOfAmounts(vouchers.map(({ appliedValue }) => Math.max(appliedValue.value, 0)));
  }

  shippingAndVPRTSummary(estimate?: string): Row[] | undefined {
    return this.cart?.deliveryRows(this.customerReservedSlotCostData, estimate);
  }
  /** The delivery rows before a slot is reserved. */
  vprtSummaryInfo(estimate?: string): Row[] {
    if (!this.cart) return [];
    if (!this.needsSlot) return this.cart.deliveryRows([], estimate);
    const delivery = this.tvgDeliveryData;
    const needsNoSlot = delivery.needsNoSlot || this.tvgVPRTDeliveryData.courierDelivery;
    const standard = CartUtils.orderSummeryForHD(delivery);
    if (standard) standard.description = CartUtils.estimateNote(this.cart.deliveryEstimateWith(estimate));
    return present([
      ...(needsNoSlot ? CartUtils.vprtOrderSummeryForRescheduleOrCourier(delivery) : []),
      standard,
    ]);
  }
  orderSubTotalSummaryShipping(isVprt = false, estimate?: string, withoutShipping = false): Row[] {
    const { cart } = this;
    if (!cart) return [];
    const amounts = present([
      ...cart.goodsSummary,
      cart.myCreditSummary,
      ...cart.giftCardSummary,
      ...cart.promotionalVoucherSummary,
      cart.loyaltyDiscountSummary,
    ]);
    if (withoutShipping) return amounts;
    const shipping = isVprt ? this.vprtSummaryInfo(estimate) : (this.shippingAndVPRTSummary(estimate) ?? []);
    return present([...amounts, ...shipping, cart.codCharges]);
  }
}
