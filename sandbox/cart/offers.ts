import { type Text, textOf } from '../data/countries';

// All amounts are dirhams; other countries get what that is about worth there.

export interface PromoCode {
  readonly name: Text;
  readonly percent?: number;
  readonly amount?: number;
  readonly freeShipping?: boolean;
  /** The least sub-total. A basket that falls below it keeps the code, and is stopped on the way to checkout. */
  readonly from?: number;
  readonly isExpired?: boolean;
}

export const promoCodes: ReadonlyMap<string, PromoCode> = new Map([
  ['SAVE10', { name: textOf('10% off|خصم 10%'), percent: 10 }],
  ['WELCOME', { name: textOf('Welcome gift|هدية ترحيبية'), amount: 25, from: 100 }],
  ['FREESHIP', { name: textOf('Free delivery|توصيل مجاني'), freeShipping: true }],
  ['24/7', { name: textOf('Round the clock|على مدار الساعة'), amount: 10 }],
  ['LASTYEAR', { name: textOf('Year-end sale|تخفيضات نهاية العام'), percent: 30, isExpired: true }],
]);
export const maxAllowedVouchers = 2;

/** Where and for which amounts a price can be split into four. */
export const payInParts = { countries: ['ae', 'sa'], from: 200, upTo: 5000 } as const;

export interface GiftCard {
  readonly number: string;
  readonly pin: string;
  readonly balance: number;
  readonly isExpired?: boolean;
}

export const giftCards: readonly GiftCard[] = [
  { number: '1111122222333334444455555', pin: '1234', balance: 50 },
  { number: '9999988888777776666655555', pin: '1234', balance: 5000 },
  { number: '5555555555555555555555555', pin: '1234', balance: 50, isExpired: true },
  // India's numbers are shorter and its PINs longer.
  { number: '1111222233334444', pin: '123456', balance: 50 },
];

/** The best one that the basket reaches is taken off. */
export const orderPromotions = [
  { from: 600, amount: 30 },
  { from: 800, amount: 50 },
  { from: 1000, amount: 100 },
] as const;

export const delivery = {
  charge: 15,
  /** India's shop says "above ₹ 999" on its Home. */
  freeFrom: (country: string) => (country === 'in' ? 49.95 : 200),
};
export const points = { worth: 0.05, least: 100, oneFor: 10 };
/** On the first order of an invited friend. */
export const friendsDiscount = '15%';
export const instalmentsFrom = 500;
export const charity = {
  pk: '8796093054001',
  name: textOf('Open Hands|الأيادي المفتوحة'),
  headLine: textOf('Help a child go to school|ساعد طفلاً على الذهاب إلى المدرسة'),
  page: '/open-hands',
  amounts: [5, 10, 20],
};
