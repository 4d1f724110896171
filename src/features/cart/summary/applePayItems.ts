import { I18nService } from '#/i18n/I18nService';
import type { Price } from '#/models/Price';
import type { GiftCard } from '../models/AppliedGiftCard';
import type { Voucher } from '../models/Voucher';
import { deliveryTexts } from './deliveryTexts';
import { voucherTitle } from './summaryTitles';

const { t } = I18nService;

/** A row of the phone's payment sheet. Savings are positive too. */
export interface ApplePayItem {
  readonly label: string;
  readonly amount: number;
}

const item = (label: string, amount = 0): ApplePayItem => ({ label, amount });
const byKey = (amount: number, key: 'checkOut:subTotal' | 'checkOut:totalApplePay') => item(t(key), amount);

export const applePayItems = {
  getSubTotalSummaryByKeyApplePay: byKey,
  getTotalSummaryByKeyApplePay: byKey,
  getPromotionalVoucherSummaryApplePay: (vouchers: readonly Voucher[] = []) =>
    vouchers.map((voucher) => item(voucherTitle(voucher), voucher.appliedValue.value)),
  getGiftCardSummaryApplePay: (giftCards: readonly GiftCard[] = []) =>
    giftCards.map(({ amount }) => item(t('myAccount:giftCard'), amount?.value)),
  loyaltyDiscountSummaryApplePay: (discount: Price) => item(t('checkOut:veloraSaving'), discount.value),
  myCreditSummaryApplePay: (amount: number) => item(t('myAccount:myCredit'), amount),
  getStandardGroundShippingApplePay: (cost: Price | undefined, isSameDay: boolean) =>
    item(deliveryTexts.getGroundShippingString(isSameDay), Math.max(cost?.value ?? 0, 0)),
};
