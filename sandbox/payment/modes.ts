import type { Bill } from '../cart/billOf';
import type { Cart } from '../cart/Cart';
import { instalmentsFrom, payInParts } from '../cart/offers';
import { banksOf } from '../data/banks';
import { textOf } from '../data/countries';
import type { Language } from '../storefront';
import { cash, nothingToPay } from './Payment';

interface Mode {
  readonly name: string;
  /** Everywhere, unless these are named. */
  readonly countries?: readonly string[];
  /** The totals that it takes, in dirhams. */
  readonly from?: number;
  readonly upTo?: number;
}

const modes: Readonly<Record<string, Mode>> = {
  APPLE_PAY: { name: 'Apple Pay|Apple Pay', countries: ['ae', 'sa', 'bh'] },
  CREDIT_CARD: { name: 'Credit Card|بطاقة ائتمان' },
  DEBIT_CARD: { name: 'Debit Card|بطاقة خصم', countries: ['in'] },
  EMI: { name: 'EMI|التقسيط', countries: ['in'], from: instalmentsFrom },
  NET_BANKING: { name: 'Net Banking|الخدمات المصرفية', countries: ['in'] },
  WALLET: { name: 'Wallet|المحفظة', countries: ['in'] },
  KNET: { name: 'KNET|كي نت', countries: ['kw'] },
  BENEFIT: { name: 'Benefit|بنفت', countries: ['bh'] },
  SADAD: { name: 'SADAD|سداد', countries: ['sa'] },
  TABBY_PAYLATER: { name: 'Pay later|ادفع لاحقاً', countries: ['ae', 'sa'], from: 100, upTo: 1500 },
  TABBY_INSTALLMENTS: { name: 'Pay in 4|قسّمها على 4', ...payInParts },
  PAYPAL: { name: 'PayPal|باي بال', countries: ['ae', 'sa', 'bh', 'kw', 'om', 'eg', 'in'] },
  [cash]: { name: 'Cash on Delivery|الدفع عند الاستلام', upTo: 5000 },
  [nothingToPay]: { name: 'Nothing to pay|لا يوجد مبلغ مستحق', countries: [] },
};

export function modeAnswer(
  code: string,
  cart: Cart,
  { money, total, paymentCost }: Bill,
  language: Language,
) {
  const { name, from = 0, upTo = 100_000 } = modes[code];
  const due = total - paymentCost;
  const isWithinLimits = due >= money.ofDirhams(from) && due <= money.ofDirhams(upTo);
  return {
    code,
    name: textOf(name)[language],
    enabled: isWithinLimits && !(code === cash && cart.handover?.kind !== 'home'),
    lowerThreshold: money.priceOfDirhams(from).value,
    threshold: money.priceOfDirhams(upTo).value,
  };
}

/** The ways to pay in the cart's country, each enabled or not for this cart. */
export const modeAnswers = (cart: Cart, bill: Bill, language: Language) =>
  Object.keys(modes)
    .filter((code) => modes[code].countries?.includes(cart.country) ?? true)
    .map((code) => modeAnswer(code, cart, bill, language));

export const netBanks = banksOf('in').map(({ code: value, name }) => ({ key: name.en, value }));
export const payWallets = [
  { key: 'Paytm', value: 'paytm' },
  { key: 'MobiKwik', value: 'mobikwik' },
  { key: 'JioMoney', value: 'jiomoney' },
];
