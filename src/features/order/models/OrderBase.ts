import { ConfigHelper } from '#/config/ConfigHelper';
import { priceField } from '#/models/priceField';
import { flag, many, model, number, one, settable, text } from '#/utils/model';
import { DeliveryMode } from '../../cart/models/DeliveryMode';
import { LoyaltyInfo } from '../../cart/models/LoyaltyInfo';
import { WithEntries } from '../../cart/models/WithEntries';
import { SlotDeliveryCost } from '../../shipping/models/SlotDeliveryCost';

const fields = {
  code: text('code'),
  created: text('created'),
  cartType: text('cartType'),
  /** The status in the shopper's language. */
  statusDisplay: text('statusDisplay'),
  returnsEligible: flag('returnsEligible'),
  isKarvelItem: flag('isKarvelItem'),

  subTotal: priceField('subTotal'),
  totalDiscounts: priceField('totalDiscounts'),
  totalPrice: priceField('totalPrice'),
  totalPriceInUSD: priceField('totalPriceInUSD'),
  totalPriceWithTax: priceField('totalPriceWithTax'),
  totalTax: priceField('totalTax'),
  totalWalletRedeemAmount: priceField('totalWalletRedeemAmount'),
  paymentCost: priceField('paymentCost'),
  isCod: flag('isCod'),
  /** Cash on delivery waits for the shopper's one-time code. */
  isOtpRequiredForOrder: flag('isOtpRequiredForOrder'),

  deliveryCost: priceField('deliveryCost'),
  deliveryMode: one(() => DeliveryMode, 'deliveryMode'),
  conceptSpecificCalculatedDeliveryCost: settable(
    many(() => SlotDeliveryCost, 'conceptSpecificCalculatedDeliveryCost'),
  ),
  clickCollect: flag('clickCollect'),
  storedNextDay: flag('isNextDay'),
  samedayDeliveryOrder: flag('samedayDeliveryOrder'),

  loyaltyInfo: one(() => LoyaltyInfo, 'loyaltyInfo'),
  loyaltyRedeemedPoints: number('loyaltyRedeemedPoints'),
  /** The points earned. */
  totalLoyaltyPoints: number('totalLoyaltyPoints'),
};

/** What the order just placed and an order looked up have in common. */
export class OrderBase extends model('OrderBase', fields, WithEntries) {
  get orderId(): string {
    return this.code;
  }
  /** Standard delivery, for which the configured estimate overrules what the order was told. */
  get isReestimated(): boolean {
    return (
      ConfigHelper.shouldOverrideDeliveryProposition() && !this.samedayDeliveryOrder && !this.clickCollect
    );
  }
  get isNextDay(): boolean {
    return this.storedNextDay && !this.isReestimated;
  }
  get isCartTypeGiftCard(): boolean {
    return this.cartType === 'GIFTCARD';
  }
}
