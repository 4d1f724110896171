import type { Viewer } from '../catalogue/productAnswer';
import { stockBook } from '../catalogue/stockBook';
import { countries } from '../data/countries';
import { eGiftCartAnswer } from '../giftCards/eGiftAnswers';
import { paymentAnswer } from '../payment/paymentAnswer';
import { collectedAt, deliveryAnswer } from '../shipping/deliveryAnswer';
import { estimateOf } from '../shipping/deliveryTime';
import type { SandboxState } from '../state';
import type { Language } from '../storefront';
import { sum } from '../sum';
import { type Bill, billOf } from './billOf';
import type { Cart } from './Cart';
import { entryAnswers } from './entryAnswers';
import { instalmentsFrom, maxAllowedVouchers, points } from './offers';
import { pointsEarned } from './pointsEarned';

const words = {
  reached: {
    en: (off: string, from: string) => `${off} off your order of ${from} or more`,
    ar: (off: string, from: string) => `خصم ${off} على طلبك بقيمة ${from} أو أكثر`,
  },
  missed: {
    en: (off: string, lacking: string) => `Add ${lacking} more to get ${off} off`,
    ar: (off: string, lacking: string) => `أضف منتجات بقيمة ${lacking} لتحصل على خصم ${off}`,
  },
};

function promotionsOf({ money, groups, goods, reached, withinReach }: Bill, language: Language) {
  const written = (coins: number) => money.inWords(coins, language);
  const titleOf = ({ amount, from }: Bill['withinReach'][number]) =>
    words.reached[language](written(amount), written(from));
  const year = new Date().getFullYear();
  return {
    appliedProductPromotions: groups
      .filter(({ isApplied }) => isApplied)
      .map(({ promotion, shares }) => ({
        description: promotion?.title[language],
        consumedEntries: shares.map(({ entryNumber, quantity, total }) => ({
          orderEntryNumber: entryNumber,
          quantity,
          adjustedUnitPrice: money.price(total / quantity).value,
        })),
      })),
    appliedOrderPromotions: reached ? [{ description: titleOf(reached), consumedEntries: [] }] : [],
    potentialOrderPromotions: withinReach.map((tier) => ({
      description: words.missed[language](written(tier.amount), written(tier.from - goods)),
      consumedEntries: [],
      promotion: {
        code: `SPEND${money.price(tier.from).value}`,
        title: titleOf(tier),
        description: titleOf(tier),
        promotionType: 'ORDER_THRESHOLD_DISCOUNT',
        startDate: `${year}-01-01T00:00:00+0000`,
        endDate: `${year}-12-31T23:59:59+0000`,
      },
    })),
  };
}

function vouchersOf({ money, vouchers }: Bill, { storefront, language }: Viewer) {
  const { isocode, name, symbol } = countries[storefront.country].currency;
  return {
    maxAllowedVouchers,
    appliedVoucherCodes: vouchers.map(({ code }) => code),
    appliedVouchersInfo: vouchers.map(({ code, offer, taken }) => {
      const amount = money.priceOfDirhams(offer.amount ?? 0);
      return {
        code,
        voucherCode: code,
        name: offer.name[language],
        description: offer.name[language],
        freeShipping: offer.freeShipping ?? false,
        value: offer.percent ?? amount.value,
        valueFormatted: offer.percent ? `${offer.percent}%` : amount.formattedValue,
        appliedValue: money.price(taken),
        currency: { active: true, isocode, name: name[language], symbol: symbol[language] },
      };
    }),
  };
}

function loyaltyOf(bill: Bill, country: string) {
  const { money, loyalty } = bill;
  const { account, perPoint, balance, most, redeemed, taken } = loyalty;
  return {
    totalLoyaltyPoints: pointsEarned(bill),
    loyaltyRedeemedPoints: redeemed,
    loyaltyDiscount: money.price(taken),
    loyaltyInfo: {
      loyaltyID: country === 'in' ? 'rewards' : 'velora',
      isEnabled: true,
      isEligibleToEarn: account.okToAccrue,
      isEligibleToBurn: account.okToRedeem && most >= points.least,
      valuePerPoint: money.price(perPoint).value,
      minRedeemablePoints: points.least,
      minPointsForSlider: points.least,
      maxRedeemablePoints: most,
      currentRedeemedPoints: redeemed,
      totalAvailablePoints: balance,
    },
  };
}

/** The whole cart, whichever level of detail was asked for. */
export function cartAnswer(cart: Cart, viewer: Viewer, state: SandboxState, bill = billOf(cart, state)) {
  const { money, total } = bill;
  const leastForInstalments = money.ofDirhams(instalmentsFrom);
  return {
    code: cart.code,
    guid: cart.guid,
    totalUnitCount: sum(cart.lines, ({ quantity }) => quantity),
    entries: entryAnswers(bill, viewer, state.part(stockBook)).map((entry) => ({
      ...entry,
      ...collectedAt(cart, viewer.language),
    })),
    subTotal: money.price(bill.subTotal),
    productDiscounts: money.price(bill.productDiscounts),
    totalDiscounts: money.price(bill.productDiscounts + sum(bill.vouchers, ({ taken }) => taken)),
    donationAmount: money.price(bill.donation),
    totalPrice: money.price(total),
    totalPriceWithTax: money.price(total),
    ...deliveryAnswer(cart, bill, viewer.language),
    deliveryEstimate: estimateOf(cart, state),
    ...paymentAnswer(cart, bill, viewer.language),
    freeShippingAmount: money.price(bill.freeFrom).value,
    isAmountAvailableForGiftCardRedemption: total > 0,
    appliedGiftCards: {
      giftCards: bill.giftCards.map(({ card: { number }, taken }) => ({
        id: number.slice(0, 8),
        cardNumber: number.slice(-4).padStart(number.length, '*'),
        amount: money.price(taken),
      })),
    },
    installmentEligibleData: {
      emiEnabled: true,
      cartEligibility: total >= leastForInstalments,
      minimumThreshold: money.price(leastForInstalments).value,
    },
    ...promotionsOf(bill, viewer.language),
    ...vouchersOf(bill, viewer),
    ...loyaltyOf(bill, cart.country),
    ...eGiftCartAnswer(cart, viewer),
  };
}
