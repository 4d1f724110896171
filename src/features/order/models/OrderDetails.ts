import { ConfigHelper } from '#/config/ConfigHelper';
import { DateFormats, DateUtil } from '#/i18n/DateUtil';
import { I18nService } from '#/i18n/I18nService';
import { Address } from '#/models/Address';
import { LoyaltyLink } from '#/models/LoyaltyLink';
import { OrderSubTotalSummary as Row } from '#/models/OrderSubTotalSummary';
import { PaymentMode } from '#/models/PaymentMode';
import { Price } from '#/models/Price';
import { priceField } from '#/models/priceField';
import { flag, many, maybe, maybeMany, model, one, settable, text } from '#/utils/model';
import { present } from '#/utils/present';
import { sumOfAmounts } from '#/utils/sumOfAmounts';
import { CartUtils } from '../../cart/CartUtils';
import { DeliveryPointOfService } from '../../cart/models/DeliveryPointOfService';
import { EntriesSectionList } from '../../cart/models/EntriesSectionList';
import { loyaltySavingTitle, voucherTitle } from '../../cart/summary/summaryTitles';
import { SlotCostData } from '../../shipping/models/SlotCostData';
import { CancelReturnUtils } from '../CancelReturnUtils';
import { AppliedVouchersInfo } from './AppliedVouchersInfo';
import { Consignment } from './Consignment';
import { OrderBase } from './OrderBase';
import { PaymentInfo } from './PaymentInfo';
import { type Reason, ReasonCodes } from './ReasonCodes';
import { RefundData } from './RefundData';
import { ReturnCancelResponse } from './ReturnCancelResponse';

const { t } = I18nService;

const endings = ['delivered', 'collected', 'returned', 'cancelled'];
/** "2-4", without a word of what it counts. */
const isBare = (estimate: string) => /^[\d\s-]*$/.test(estimate);

const fields = {
  code: text('code', ' '),
  status: text('status', ' '),
  progressStatus: text('progressStatus', ' '),
  consignments: many(() => Consignment, 'consignments'),

  appliedVouchersInfo: maybeMany(() => AppliedVouchersInfo, 'appliedVouchersInfo'),
  totalGiftCardDiscount: priceField('totalGiftCardDiscount'),
  loyaltyDiscount: priceField('loyaltyDiscount'),
  paymentPromotionDiscount: priceField('paymentPromotionDiscount'),
  donationAmount: priceField('donationAmount'),
  paymentMode: maybe(() => PaymentMode, 'paymentMode'),
  paymentInfo: maybe(() => PaymentInfo, 'paymentInfo'),
  loyaltyMemberData: maybe(() => LoyaltyLink, 'loyaltyMemberData'),

  deliveryAddress: maybe(() => Address, 'deliveryAddress'),
  collectionPoint: one(() => DeliveryPointOfService, 'collectionPoint'),
  customerReservedSlotCostData: settable(many(() => SlotCostData, 'customerReservedSlotCostData')),
  regionDeliveryEstimate: text('regionDeliveryEstimate', ' '),
  pincodeDeliveryEstimate: text('pincodeDeliveryEstimate', ' '),
  storedEstimateMessage: text('deliveryEstimateMessage', ' '),
  otherConceptDeliveryMessage: text('otherConceptDeliveryMessage', ' '),

  cancelEligible: flag('cancelEligible', true),
  cancelReasonCodes: maybe(() => ReasonCodes, 'cancelReasonCodes'),
  /** The reasons for a return. */
  reasonCodes: maybe(() => ReasonCodes, 'reasonCodes'),
  returnCancelResponse: maybe(() => ReturnCancelResponse, 'returnCancelResponse'),
  refundData: maybe(() => RefundData, 'refundData'),
};

/** The row of an amount above 0. Unlike the basket's, an order's savings are not coloured. */
const rowOf = (title: string, price: Price, sign = ''): Row | undefined =>
  price.value > 0 ? new Row(title, sign + price.formattedNumberValue, '') : undefined;

/** One order with all that has happened to it. */
export class OrderDetails extends model('OrderDetails', fields, OrderBase) {
  get displayDate(): string {
    return DateUtil.convertDate(this.created, DateFormats.DDMMMYYYY);
  }
  get isVerifyingPayemnt(): boolean {
    return this.status === 'ON_VALIDATION';
  }
  get isCancelled(): boolean {
    return this.status === 'CANCELLED';
  }
  /** Nothing of it is still to come. */
  get isOver(): boolean {
    return this.isCancelled || endings.includes(this.progressStatus.toLowerCase());
  }
  /** Cash on delivery waits for the shopper's code as long as anything is to be delivered. */
  get awaitsCode(): boolean {
    const isGivenUp = this.entries.every(({ statusValue }) => CancelReturnUtils.isTaken(statusValue, false));
    return this.isOtpRequiredForOrder && !this.isOver && !isGivenUp;
  }
  get entriesByConcept(): EntriesSectionList[] {
    return EntriesSectionList.group(this.entries, ({ lead }) => lead.product.concept);
  }

  get hasDeliveryAddress(): boolean {
    return this.deliveryAddress !== undefined;
  }
  get isDeliveryAddressPresent(): boolean {
    return this.hasDeliveryAddress;
  }
  get hasConsignments(): boolean {
    return this.consignments.length > 0;
  }
  get deliveryEstimateMessage(): string {
    if (this.isOver) return '';
    if (this.isReestimated) return CartUtils.getConfigDeliveryEstimate();
    return ConfigHelper.getDeliveryDateChangeEnabled() ? this.storedEstimateMessage : '';
  }

  get hasPaymentInfo(): boolean {
    return this.paymentInfo !== undefined;
  }
  get hasPaymentMode(): boolean {
    return this.paymentMode !== undefined;
  }
  get hasMyCreditRedeemedAmount(): boolean {
    return this.totalWalletRedeemAmount.value > 0;
  }
  get hasGiftCardRedeemedAmountForOrderPayment(): boolean {
    return this.totalGiftCardDiscount.value > 0;
  }
  /** Against its name: there is none. */
  get hasPaymentPromotionDiscount(): boolean {
    return this.paymentPromotionDiscount.value === 0;
  }

  get hasRefund(): boolean {
    return this.refundData !== undefined;
  }
  get hasMyCreditRefundAmount(): boolean {
    return (this.refundData?.myCreditAmount.value ?? 0) > 0;
  }
  get formattedRefundAmount(): string {
    return this.refundData?.totalRefundAmount.formattedValue ?? ' ';
  }
  get reasonCodesForDisplay(): readonly Reason[] {
    return this.reasonCodes?.reasonCodes ?? [];
  }
  get cancelReasonForDisplay(): readonly Reason[] {
    return this.cancelReasonCodes?.reasonCodes ?? [];
  }

  get loyaltyPointsRedeemed(): number {
    return this.loyaltyRedeemedPoints;
  }
  get loyaltyPointsEarned(): number {
    return this.totalLoyaltyPoints;
  }
  /** Against its name: points were not both spent and earned. */
  get hasLoyaltyPoints(): boolean {
    return this.loyaltyRedeemedPoints === 0 || this.totalLoyaltyPoints === 0;
  }
  get isLoyaltyLinkedToUser(): boolean {
    return this.loyaltyMemberData?.isLinkedToUser ?? false;
  }

  get total(): string {
    return this.totalPrice.formattedNumberValue;
  }
  get standardGroundShipping(): Row {
    return CartUtils.getStandardGroundShipping(this.deliveryCost, this.samedayDeliveryOrder);
  }
  private get orderOffer(): Price {
    return this.offerWithin(this.subTotal);
  }
  get subTotalSummary(): Row {
    const { currencyIso, value } = this.subTotal;
    const goods = new Price(currencyIso, '', '', sumOfAmounts([value, this.orderOffer.value]));
    const estimate = CartUtils.estimateInForce(
      CartUtils.isGCCOrder() ? this.regionDeliveryEstimate : this.pincodeDeliveryEstimate,
    );
    const note = this.isOver || isBare(estimate) ? '' : estimate;
    return new Row(t('checkOut:subTotal'), goods.formattedNumberValue, note);
  }
  get offerSavingSummary(): Row | undefined {
    return rowOf(t('checkOut:offerSaving'), this.orderOffer, '- ');
  }
  get loyaltyDiscountSummary(): Row | undefined {
    return rowOf(loyaltySavingTitle(this.loyaltyInfo), this.loyaltyDiscount, '- ');
  }
  get myCreditSummary(): Row | undefined {
    return rowOf(t('myAccount:myCredit'), this.totalWalletRedeemAmount, '- ');
  }
  get giftCardSummary(): Row | undefined {
    return rowOf(t('checkOut:giftCard'), this.totalGiftCardDiscount);
  }
  get promoDiscountSummary(): Row | undefined {
    return rowOf(t('myAccount:promoDiscount'), this.paymentPromotionDiscount);
  }
  get appliedVouchersSummary(): Row[] {
    return (this.appliedVouchersInfo ?? []).map((voucher) => {
      const { currencyIso, formattedNumberValue } = voucher.appliedValue;
      return new Row(voucherTitle(voucher), currencyIso ? `-${formattedNumberValue}` : '', '');
    });
  }
  get shippingAndVPRTSummary(): Row[] {
    return CartUtils.getShippingCostAndVprtSlot(
      this.customerReservedSlotCostData,
      this.conceptSpecificCalculatedDeliveryCost,
      this.deliveryMode,
      this.deliveryEstimateMessage,
    );
  }
  get CODCharges(): Row | undefined {
    return this.paymentMode?.code === 'COD_PAYMENT_MODE'
      ? rowOf(t('myAccount:codCharges'), this.paymentCost)
      : undefined;
  }
  get totalInUSD(): Row | undefined {
    const { value } = this.totalPriceInUSD;
    const isPaidInDollars = this.paymentMode?.code === 'PAYPAL' && value > 0;
    return isPaidInDollars ? new Row(t('myAccount:totalInUSD'), `$ ${value}`, '') : undefined;
  }
  get charityDonation(): Row | undefined {
    return rowOf(t('checkOut:charityDonationCharge'), this.donationAmount);
  }
  get orderSubTotalSummary(): Row[] {
    return present([
      this.subTotalSummary,
      this.offerSavingSummary,
      this.loyaltyDiscountSummary,
      this.myCreditSummary,
      this.giftCardSummary,
      this.promoDiscountSummary,
      ...this.appliedVouchersSummary,
      ...this.shippingAndVPRTSummary,
      this.CODCharges,
      this.totalInUSD,
      this.charityDonation,
    ]);
  }
}
