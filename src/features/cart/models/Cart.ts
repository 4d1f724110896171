/*
 * Holds the basket's amounts, lines, vouchers and delivery data as typed fields and derives from
 * them the rows that summaries show. Lines come from the inherited entries and are flattened,
 * grouped or copied before they are handed out. Several amounts go through rowOf, which gives no
 * row for a missing price or one that is not above 0, and then to a builder in CartUtils; lists
 * are assembled with gaps that present takes out. A parallel set of getters builds Apple Pay items
 * from the same fields. The getters here store no results and set no fields, so they can be read
 * in any order.
 */
import { Address } from '#/models/Address';
import type { OrderSubTotalSummary as Row } from '#/models/OrderSubTotalSummary';
import { PaymentMode } from '#/models/PaymentMode';
import { Price } from '#/models/Price';
import { priceField } from '#/models/priceField';
import { decimalsOf } from '#/utils/decimalsOf';
import { flag, many, maybe, model, number, one, text, texts, unset } from '#/utils/model';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { present } from '#/utils/present';
import { StringUtils } from '#/utils/StringUtils';
import { sumOfAmounts } from '#/utils/sumOfAmounts';
import type { SlotCostData } from '../../shipping/models/SlotCostData';
import { SlotDeliveryCost } from '../../shipping/models/SlotDeliveryCost';
import { CartUtils } from '../CartUtils';
import type { ApplePayItem } from '../summary/applePayItems';
import { AppliedGiftCard } from './AppliedGiftCard';
import { AppliedProductPromotion } from './AppliedProductPromotion';
import { CartValidation } from './CartValidation';
import { DeliveryMode } from './DeliveryMode';
import type { Entries } from './Entries';
import { EntriesSectionList } from './EntriesSectionList';
import { InstallmentEligible } from './InstallmentEligible';
import { LoyaltyInfo } from './LoyaltyInfo';
import { OrderPromotion } from './OrderPromotion';
import { Voucher } from './Voucher';
import { WithEntries } from './WithEntries';

/**
 * Each key is the property on the basket and the quoted name is the backend's. The two differ for
 * storedDeliveryEstimate, because the class has a getter called deliveryEstimate, and for
 * sameDayDeliveryOrder, which the backend spells with a small d. Fields made with maybe can be
 * undefined and need a guard before use.
 */
const fields = {
  /** Names a guest's basket to the backend; `code` names a customer's. */
  guid: text('guid'),
  code: text('code'),
  baseProductPkList: text('baseProductPkList'),
  totalUnitCount: number('totalUnitCount'),
  cartValidationResponse: maybe(() => CartValidation, 'cartValidationResponse'),

  subTotal: maybe(() => Price, 'subTotal'),
  totalPrice: priceField('totalPrice'),
  totalPriceInUSD: priceField('totalPriceInUSD'),
  totalPriceWithTax: priceField('totalPriceWithTax'),
  productDiscounts: priceField('productDiscounts'),
  totalDiscounts: priceField('totalDiscounts'),
  donationAmount: priceField('donationAmount'),

  appliedProductPromotions: many(() => AppliedProductPromotion, 'appliedProductPromotions'),
  appliedOrderPromotions: many(() => AppliedProductPromotion, 'appliedOrderPromotions'),
  potentialOrderPromotions: many(() => OrderPromotion, 'potentialOrderPromotions'),
  appliedVouchersInfo: many(() => Voucher, 'appliedVouchersInfo'),
  appliedVoucherCodes: texts('appliedVoucherCodes'),
  maxAllowedVouchers: number('maxAllowedVouchers'),

  storedDeliveryEstimate: text('deliveryEstimate'),
  deliveryAddress: maybe(() => Address, 'deliveryAddress'),
  deliveryMode: maybe(() => DeliveryMode, 'deliveryMode'),
  deliveryCost: priceField('deliveryCost'),
  conceptSpecificCalculatedDeliveryCost: many(
    () => SlotDeliveryCost,
    'conceptSpecificCalculatedDeliveryCost',
  ),
  sameDayDeliveryOrder: flag('samedayDeliveryOrder'),
  shippingCostInfo: text('shippingCostInfo'),
  /** The subtotal from which delivery is free. */
  freeShippingAmount: number('freeShippingAmount'),

  paymentMode: maybe(() => PaymentMode, 'paymentMode'),
  /** The charge for cash on delivery. */
  paymentCost: maybe(() => Price, 'paymentCost'),
  installmentEligibleData: one(() => InstallmentEligible, 'installmentEligibleData'),
  cardPromotionMessage: text('cardPromotionMessage'),
  cardDiscount: priceField('cardDiscount'),
  isAmountAvailableForGiftCardRedemption: unset(flag('isAmountAvailableForGiftCardRedemption')),
  appliedGiftCards: maybe(() => AppliedGiftCard, 'appliedGiftCards'),
  totalWalletRedeemAmount: priceField('totalWalletRedeemAmount'),
  availableWalletFundAmount: priceField('availableWalletFundAmount'),
  walletMaxRedeemableAmount: priceField('walletMaxRedeemableAmount'),

  loyaltyInfo: one(() => LoyaltyInfo, 'loyaltyInfo'),
  loyaltyRedeemedPoints: number('loyaltyRedeemedPoints'),
  loyaltyDiscount: priceField('loyaltyDiscount'),
  /** The points that the order earns. */
  totalLoyaltyPoints: number('totalLoyaltyPoints'),
};

/** The row of an amount that is there and above 0. */
const rowOf = (price: Price | undefined, build: (amount: string) => Row): Row | undefined =>
  price && price.value > 0 ? build(price.formattedNumberValue) : undefined;

/** The basket as the backend keeps it, with the rows from which every summary is put together. */
export class Cart extends model('Cart', fields, WithEntries) {
  /** A bundle belongs to the brand of its first item. */
  get entriesByConcept(): EntriesSectionList[] {
    // A line without items falls back to its own product. The sections hold copies, because group
    // copies the lines before it sorts them.
    return EntriesSectionList.group(this.entries, (entry) => (entry.entries[0] ?? entry).product.concept);
  }
  /** A short answer may count the pieces without naming the lines. */
  get isWhole(): boolean {
    // With no lines, a count of 3 means that the lines are still to be fetched, while a count of 0
    // means that the basket is really empty.
    return this.hasEntries || this.totalUnitCount === 0;
  }
  get cartEntries(): Entries[] {
    // A bundle is replaced by its items and its heading is left out, so quantities added up over
    // this list do not count a bundle twice.
    return this.entries.flatMap((entry) => entry.items);
  }
  /** Over all cards and bundles. Gifts do not count: one may be a piece of a product that is paid for. */
  chosenPieces(code: string): number {
    // Filters after flattening, so a product bought alone and again inside a bundle is found in
    // both places: quantities 2 and 1 give 3. Without a match the sum runs over an empty list.
    const chosen = this.cartEntries.filter((entry) => entry.updateable && entry.productCode === code);
    return sumOfAmounts(chosen.map(({ quantity }) => quantity));
  }
  get getVprtProduct(): Entries[] {
    // The lines are copied anew on each read, so two reads do not give the same objects. Keep the
    // result if you mean to change or compare its lines.
    return this.scheduledEntries.map(ObjectMapper.copy);
  }
  get isHaveVprtProduct(): boolean {
    return this.getVprtProductLength > 0;
  }

  get deliveryEstimate(): string {
    // The same result as deliveryEstimateWith without an argument; both go through
    // estimateInForce, so change them together.
    return CartUtils.estimateInForce(this.storedDeliveryEstimate);
  }
  /** The estimate for the chosen address, where there is one, is better than the basket's own. */
  deliveryEstimateWith(addressEstimate?: string): string {
    // Uses || and not ??, so that an empty address estimate also gives way to the basket's own.
    return CartUtils.estimateInForce(addressEstimate || this.storedDeliveryEstimate);
  }

  get hasPromotionApplied(): boolean {
    // Looks at vouchers alone: entries in appliedOrderPromotions or appliedProductPromotions do
    // not make this true.
    return this.appliedVouchersInfo.length > 0;
  }
  /** A promo code makes standard delivery free. */
  get hasFreeDeliveryCode(): boolean {
    return this.appliedVouchersInfo.some(({ freeShipping }) => freeShipping);
  }
  get hasGiftCardApplied(): boolean {
    // Without gift card data the length is undefined, which Boolean turns into false, as it does a
    // length of 0.
    return Boolean(this.appliedGiftCards?.giftCards.length);
  }
  get hasLoyaltyRedeemApplied(): boolean {
    return this.loyaltyRedeemedPoints > 0;
  }
  get isVoucherCardVisible(): boolean {
    return CartUtils.isVoucherCardVisible(this.totalPrice, this.appliedVoucherCodes, this.maxAllowedVouchers);
  }

  get subTotalSummary(): Row | undefined {
    // Shows the backend's own formatted text, unlike subTotalBefore, which has to format a sum of
    // its own.
    return this.subTotal && this.subTotalRow(this.subTotal.formattedValue);
  }
  /** The subtotal before the products' discounts, where there are any. */
  get newSubTotal(): Row | undefined {
    // Undefined when the discount is 0, so readers fall back with ?? to subTotalSummary.
    return this.subTotalBefore(this.productDiscounts);
  }
  /** For the steps of checkout: what the lines add up to, and what an offer takes off them all. */
  get goodsSummary(): Row[] {
    // The same offer raises the first row and fills the second, so the two cancel out to the real
    // subtotal. Without a subtotal there is no offer either, and the list is empty.
    const offer = this.subTotal && this.offerWithin(this.subTotal);
    return present([
      this.subTotalBefore(offer) ?? this.subTotalSummary,
      rowOf(offer, CartUtils.getOfferSavingSummary),
    ]);
  }
  private subTotalBefore(saving?: Price): Row | undefined {
    // Covers a missing saving as well as one of 0. Undefined tells the caller to show the plain
    // subtotal instead.
    if (!this.subTotal || !saving?.value) return undefined;
    const { currencyIso, value } = this.subTotal;
    // The backend's subtotal already has the saving taken off, so it is added back: 90 with a
    // saving of 10 is shown as 100. The currency decides the number of decimals.
    const sum = sumOfAmounts([value, saving.value]);
    const amount = StringUtils.priceValidator(StringUtils.numberWithCommas(sum, decimalsOf(currencyIso)));
    return this.subTotalRow(`${currencyIso} ${amount}`);
  }
  private subTotalRow(value: string): Row {
    // The plain and the raised subtotal both pass here, so they carry the same label and the same
    // shipping note whichever is shown.
    const note = StringUtils.removeBraces(this.shippingCostInfo);
    return CartUtils.getSubTotalSummaryByKey(value, 'checkOut:subTotal', note);
  }
  get codCharges(): Row | undefined {
    return rowOf(this.paymentCost, CartUtils.codCharges);
  }
  get myCreditSummary(): Row | undefined {
    // The sign goes in front of the formatted text: 25.00 of type BUY reads "- 25.00", and other
    // types stay bare. The check for an amount above 0 comes after this, in rowOf.
    const sign = this.totalWalletRedeemAmount.priceType === 'BUY' ? '- ' : '';
    return rowOf(this.totalWalletRedeemAmount, (amount) => CartUtils.myCreditSummary(sign + amount));
  }
  get offerSavingSummary(): Row | undefined {
    const { value, formattedNumberValue } = this.productDiscounts;
    // A discount of 0 drops this row just as it makes newSubTotal undefined, so a raised subtotal
    // does not appear without the saving that explains it.
    return value === 0 ? undefined : CartUtils.getOfferSavingSummary(formattedNumberValue);
  }
  get deliveryCostSummary(): Row | undefined {
    return rowOf(this.deliveryCost, CartUtils.getDeliveryCostSummary);
  }
  get loyaltyDiscountSummary(): Row | undefined {
    // Here rowOf only decides whether there is a row. Its formatted amount is ignored, because the
    // builder takes the whole price and the loyalty details.
    return rowOf(this.loyaltyDiscount, () =>
      CartUtils.loyaltyDiscountSummary(this.loyaltyDiscount, this.loyaltyInfo),
    );
  }
  get cardDiscountSummary(): Row | undefined {
    return rowOf(this.cardDiscount, CartUtils.getCardDiscountSummary);
  }
  get charityDonation(): Row | undefined {
    return rowOf(this.donationAmount, CartUtils.charityDonationCharge);
  }
  get standardGroundShipping(): Row {
    // Gives a row even when delivery costs 0, where deliveryCostSummary gives none.
    return CartUtils.getStandardGroundShipping(
      this.deliveryCost,
      this.sameDayDeliveryOrder,
      [],
      this.deliveryEstimate,
    );
  }
  /** A row for each reserved slot or, without any, for each brand's charge. */
  deliveryRows(reserved: readonly SlotCostData[], addressEstimate?: string): Row[] {
    const { conceptSpecificCalculatedDeliveryCost: charges, deliveryMode } = this;
    return CartUtils.getShippingCostAndVprtSlot(
      reserved,
      charges,
      deliveryMode,
      this.deliveryEstimateWith(addressEstimate),
    );
  }
  get promotionalVoucherSummary(): Row[] {
    return CartUtils.getPromotionalVoucherSummary(this.appliedVouchersInfo);
  }
  get giftCardSummary(): Row[] {
    return CartUtils.getGiftCardSummary(this.appliedGiftCards?.giftCards);
  }
  get orderSubTotalSummaryBasket(): Row[] {
    // The order of the list is the order of the rows. With a subtotal of 90, a product discount of
    // 10 and delivery at 5, it starts with 100, then the saving of 10, then delivery at 5; amounts
    // of 0 leave no gap.
    return present([
      this.newSubTotal ?? this.subTotalSummary,
      this.codCharges,
      this.myCreditSummary,
      this.offerSavingSummary,
      this.deliveryCostSummary,
      ...this.promotionalVoucherSummary,
      ...this.giftCardSummary,
      // Chosen at payment, and still in the total.
      this.cardDiscountSummary,
      this.charityDonation,
    ]);
  }

  get subTotalSummaryInApplePayFormat(): ApplePayItem | undefined {
    // Takes the subtotal with product discounts already off. These getters have no Apple Pay item
    // for those discounts, so adding them back, as newSubTotal does, would make the items exceed
    // the total by that amount.
    return (
      this.subTotal && CartUtils.getSubTotalSummaryByKeyApplePay(this.subTotal.value, 'checkOut:subTotal')
    );
  }
  get vouchersInApplePayFormat(): ApplePayItem[] {
    return CartUtils.getPromotionalVoucherSummaryApplePay(this.appliedVouchersInfo);
  }
  get myCreditSummaryInApplePayFormat(): ApplePayItem | undefined {
    const { value } = this.totalWalletRedeemAmount;
    // Passes the bare number and leaves priceType aside, unlike myCreditSummary, which puts a sign
    // into its text.
    return value > 0 ? CartUtils.myCreditSummaryApplePay(value) : undefined;
  }
  get giftCardSummaryInApplePayFormat(): ApplePayItem[] {
    return CartUtils.getGiftCardSummaryApplePay(this.appliedGiftCards?.giftCards);
  }
  get loyaltyDiscountInApplePayFormat(): ApplePayItem | undefined {
    return this.loyaltyDiscount.value > 0
      ? CartUtils.loyaltyDiscountSummaryApplePay(this.loyaltyDiscount)
      : undefined;
  }
  get deliveryCostInApplePayFormat(): ApplePayItem {
    // Gives an item even for a cost of 0, unlike the credit and loyalty items, which are left out
    // then.
    return CartUtils.getStandardGroundShippingApplePay(this.deliveryCost, this.sameDayDeliveryOrder);
  }
  get totalPriceInApplePayFormat(): ApplePayItem {
    return CartUtils.getTotalSummaryByKeyApplePay(this.totalPrice.value, 'checkOut:totalApplePay');
  }
}
