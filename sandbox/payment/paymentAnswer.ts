import type { Bill } from '../cart/billOf';
import type { Cart } from '../cart/Cart';
import { textOf } from '../data/countries';
import type { Language } from '../storefront';
import { modeAnswer } from './modes';
import { nothingToPay, partnerCard } from './Payment';

const dirhamsPerDollar = 3.6725;
const discountText = textOf(
  `${partnerCard.percent}% off with this card|خصم ${partnerCard.percent}% بهذه البطاقة`,
);

/** What a cart tells of its payment, once that step is reached. */
export function paymentAnswer(cart: Cart, bill: Bill, language: Language) {
  if (!cart.payment) return {};
  const { money, total, credit } = bill;
  const dollars = Number((total / money.ofDirhams(1) / dirhamsPerDollar).toFixed(2));
  return {
    paymentMode: modeAnswer(total === 0 ? nothingToPay : cart.payment.mode, cart, bill, language),
    paymentCost: money.price(bill.paymentCost),
    cardDiscount: money.price(bill.cardDiscount),
    cardPromotionMessage: bill.cardDiscount > 0 ? discountText[language] : '',
    availableWalletFundAmount: money.price(credit.balance),
    walletMaxRedeemableAmount: money.price(credit.most),
    totalWalletRedeemAmount: money.price(credit.taken),
    totalPriceInUSD: {
      currencyIso: 'USD',
      value: dollars,
      formattedValue: `USD ${dollars}`,
      priceType: 'BUY',
    },
  };
}
