import { I18nService } from '#/i18n/I18nService';
import type { Price } from '#/models/Price';
import { palette } from '#/theme/palette';
import type { GiftCard } from '../models/AppliedGiftCard';
import type { LoyaltyInfo } from '../models/LoyaltyInfo';
import type { Voucher } from '../models/Voucher';
import { deliveryTexts } from './deliveryTexts';
import { chargeRow, savingRow, summaryRow } from './summaryRow';
import { loyaltySavingTitle, voucherTitle } from './summaryTitles';

const { t } = I18nService;

/** The rows of an order's summary, new ones at each call. */
export const summaryRows = {
  getSubTotalSummaryByKey: (value: string, key: 'checkOut:subTotal', description = '') =>
    summaryRow(t(key), value, { description }),

  /** Anything on `freeList` makes the delivery free. */
  getStandardGroundShipping: (
    cost?: Price,
    isSameDay = false,
    freeList: readonly unknown[] = [],
    estimate = '',
  ) =>
    chargeRow(deliveryTexts.getGroundShippingString(isSameDay), freeList.length > 0 ? undefined : cost, {
      description: deliveryTexts.estimateNote(estimate, isSameDay),
    }),
  getDeliveryCostSummary: (value: string) =>
    summaryRow(t('checkOut:groundShipping'), value, { valueColor: palette.jaguar }),
  defaultShippingSummary: () => [
    summaryRow(t('checkOut:groundShipping'), '', { description: t('checkOut:defaultShippingMsg') }),
  ],
  codCharges: (value: string) => summaryRow(t('myAccount:codCharges'), value),
  charityDonationCharge: (value: string) => summaryRow(t('checkOut:charityDonationCharge'), value),

  getPromotionalVoucherSummary: (vouchers: readonly Voucher[] = []) =>
    vouchers
      .filter(({ appliedValue }) => appliedValue.value > 0)
      .map((voucher) => savingRow(voucherTitle(voucher), voucher.appliedValue.formattedNumberValue)),
  getGiftCardSummary: (giftCards: readonly GiftCard[] = []) =>
    giftCards.map(({ amount }) => savingRow(t('myAccount:giftCard'), amount?.formattedNumberValue)),
  loyaltyDiscountSummary: (discount: Price, loyaltyInfo: LoyaltyInfo) =>
    savingRow(loyaltySavingTitle(loyaltyInfo), discount.formattedNumberValue),
  myCreditSummary: (value: string) =>
    summaryRow(t('myAccount:myCredit'), value, value.includes('-') ? { valueColor: palette.green } : {}),
  getOfferSavingSummary: (value: string) => savingRow(t('checkOut:offerSaving'), value),
  getCardDiscountSummary: (value: string) => savingRow(t('checkOut:cardDiscount'), value),
};
