/*
 * Holds the backend's answer for the payment step and derives from it what to preselect, whether
 * instalments are open, and the lists of amounts. The getters compute afresh at each read, so a
 * newly set `cart` shows at once in the mode, the credit and the rows. `storedInstalments` and
 * `judgedTotal` belong together: the second says at which total the first was decided. Most
 * amounts are formatted by the cart; this class picks and orders them.
 */
import { Address } from '#/models/Address';
import type { OrderSubTotalSummary as Row } from '#/models/OrderSubTotalSummary';
import { PaymentMode } from '#/models/PaymentMode';
import { any, flag, many, maybe, maybeMany, model, one, settable, text } from '#/utils/model';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { present } from '#/utils/present';
import { withoutZeroCents } from '#/utils/withoutZeroCents';
import { Cart } from '../../cart/models/Cart';
import { CartValidation } from '../../cart/models/CartValidation';
import { DeliveryPointOfService } from '../../cart/models/DeliveryPointOfService';
import { InstallmentEligible } from '../../cart/models/InstallmentEligible';
import type { ApplePayItem } from '../../cart/summary/applePayItems';
import { SlotCostData } from '../../shipping/models/SlotCostData';
import { SlotDeliveryCost } from '../../shipping/models/SlotDeliveryCost';
import { CardPaymentInfo } from './CardPaymentInfo';
import { CardPromo } from './CardPromo';
import { InstallmentData } from './InstallmentData';
import { KeyValueObject } from './KeyValueObject';

/**
 * Apple Pay is the one mode tied to a platform; other codes pass, the empty one included.
 */
const worksOnThisPhone = (mode: string) => mode !== 'APPLE_PAY' || PlatformUtils.isIOS();

/** The payment step of checkout. */
export class BillingDetails extends model('BillingDetails', {
  cart: settable(maybe(() => Cart, 'cart')),
  cartValidationResponse: maybe(() => CartValidation, 'cartValidationResponse'),
  billingAddresses: many(() => Address, 'billingAddresses'),

  storedPaymentModes: many(() => PaymentMode, 'availablePaymentModes'),
  /** The mode that the backend has selected. */
  selectedMOP: text('selectedMOP'),
  debitCardPaymentInfos: many(() => CardPaymentInfo, 'debitCardPaymentInfos'),
  creditCardPaymentInfos: many(() => CardPaymentInfo, 'creditCardPaymentInfos'),
  /** The id of the selected card. */
  selectedPaymentInfo: text('selectedPaymentInfo'),
  cardPromoMessage: maybeMany(() => CardPromo, 'cardPromoMessage'),
  storedInstalments: maybe(() => InstallmentEligible, 'installmentEligibleData'),
  /** The total by which the backend judged `storedInstalments`: the basket's own changes with each way to pay. */
  judgedTotal: settable(any<number>('judgedTotal')),
  installmentData: maybe(() => InstallmentData, 'installmentData'),
  supportedNetBanks: many(() => KeyValueObject, 'supportedNetBanks'),
  supportedWallets: many(() => KeyValueObject, 'supportedWallets'),
  storedCodPaymentCost: text('codPaymentCost'),
  isAmountAvailableForGiftCardRedemption: settable(flag('isAmountAvailableForGiftCardRedemption')),

  cartEligibleForSamedayDelivery: flag('cartEligibleForSamedayDelivery'),
  addressEligibleForSamedayDelivery: flag('addressEligibleForSamedayDelivery'),
  customerReservedSlotCostData: many(() => SlotCostData, 'customerReservedSlotCostData'),
  conceptSpecificCalculatedDeliveryCost: many(
    () => SlotDeliveryCost,
    'conceptSpecificCalculatedDeliveryCost',
  ),
  deliveryEstimateMessage: text('deliveryEstimateMessage'),
  isClickCollect: flag('isClickCollect'),
  collectionPoint: one(() => DeliveryPointOfService, 'collectionPoint'),
}) {
  get availablePaymentModes(): PaymentMode[] {
    return this.storedPaymentModes.filter(({ code }) => worksOnThisPhone(code));
  }
  /** The mode to preselect; the basket may carry one that was chosen on another phone. */
  get selectedPayMode(): string {
    // For a basket set to Apple Pay on a phone without it, with a card on offer, a credit of 5
    // gives "ZERO_COST" and a credit of 0 gives "", so nothing is preselected.
    const { cart, selectedMOP } = this;
    // The basket's mode counts once it also has a delivery mode; until then the backend's
    // selection stands.
    const mode = cart?.deliveryMode && cart.paymentMode ? cart.paymentMode.code : selectedMOP;
    if (worksOnThisPhone(mode)) return mode;
    // With no usable mode left there is nothing to choose instead, so the backend's selection is
    // returned unchecked.
    if (this.availablePaymentModes.length === 0) return selectedMOP;
    return this.myCreditValue > 0 ? 'ZERO_COST' : '';
  }
  /**
   * The basket may tell it anew with each total. What it leaves out stands in the bill's own record, in which only a no
   * to too low a total becomes a yes.
   */
  get installmentEligibleData(): InstallmentEligible | undefined {
    // A missing cart becomes an empty object, which leads to the bill's own record below.
    const { installmentEligibleData: now, totalPrice } = this.cart ?? {};
    const { storedInstalments: first, judgedTotal } = this;
    // One truthy field is enough for the basket's record to win. `emiEnabled` is still taken from
    // the first record if the basket's lacks it, so it cannot be switched off here.
    if (now?.cartEligibility || now?.emiEnabled || now?.minimumThreshold)
      return new InstallmentEligible({ ...now, emiEnabled: now.emiEnabled || !!first?.emiEnabled });
    // Without a minimum the limit is 0, and a total of 0 or more is then never too low.
    const least = first?.minimumThreshold ?? 0;
    // An unknown `judgedTotal` counts as the minimum itself, so the refusal is not put down to the
    // total. With a minimum of 500, a refusal at 450 may be lifted, but one at 600 had another
    // reason and stays.
    const wasTooLittle = first?.emiEnabled && !first.cartEligibility && (judgedTotal ?? least) < least;
    // In that example a new total of 520 turns the refusal into a yes, on a copy that leaves the
    // stored record as it was. A missing total counts as 0.
    return wasTooLittle && (totalPrice?.value ?? 0) >= least
      ? new InstallmentEligible({ ...first, cartEligibility: true })
      : first;
  }
  get myCreditValue(): number {
    return this.cart?.walletMaxRedeemableAmount.value ?? 0;
  }
  get codPaymentCost(): string {
    return withoutZeroCents(this.storedCodPaymentCost).trim();
  }

  /**
   * The reserved slots' costs come from the bill, the rest from the cart. Without a cart the
   * result is undefined, which callers must handle before spreading it.
   */
  shippingAndVprtSummary(estimate?: string): Row[] | undefined {
    return this.cart?.deliveryRows(this.customerReservedSlotCostData, estimate);
  }
  /**
   * The order of the array is the order on the page. The loyalty discount has no row of its own in
   * this list.
   */
  orderSubTotalSummaryCheckout(estimate?: string): Row[] {
    const { cart } = this;
    if (!cart) return [];
    return present([
      ...cart.goodsSummary,
      ...cart.promotionalVoucherSummary,
      ...cart.giftCardSummary,
      cart.codCharges,
      cart.myCreditSummary,
      cart.cardDiscountSummary,
      ...(this.shippingAndVprtSummary(estimate) ?? []),
      cart.charityDonation,
    ]);
  }
  /**
   * The total must stay last, as Apple Pay takes the last item for the sum to charge. Without a
   * cart the result is undefined, not an empty list as for the page.
   */
  get applePayPKPaymentSummaryItems(): ApplePayItem[] | undefined {
    const { cart } = this;
    if (!cart) return undefined;
    return present([
      cart.subTotalSummaryInApplePayFormat,
      ...cart.vouchersInApplePayFormat,
      cart.myCreditSummaryInApplePayFormat,
      ...cart.giftCardSummaryInApplePayFormat,
      cart.loyaltyDiscountInApplePayFormat,
      cart.deliveryCostInApplePayFormat,
      cart.totalPriceInApplePayFormat,
    ]);
  }
}
