import { countries } from '../data/countries';
import { localAmount, price } from '../price';

/** A cart is reckoned in the country's smallest coin, so that its sums come out even. */
export class Money {
  private readonly coins: number;

  constructor(private readonly country: string) {
    this.coins = 10 ** countries[country].currency.digits;
  }

  of = (amount: number): number => Math.round(amount * this.coins);
  ofDirhams = (dirhams: number): number => this.of(localAmount(this.country, dirhams));
  price = (coins: number) => price(this.country, coins / this.coins);
  priceOfDirhams = (dirhams: number) => this.price(this.ofDirhams(dirhams));
  written = (coins: number): string => this.price(coins).formattedValue;

  /** For the middle of a sentence: without a fraction of zeros, and in Arabic with the sign behind it. */
  inWords(coins: number, language: 'en' | 'ar'): string {
    const [, amount] = this.written(coins).replace(/\.0+$/, '').split(' ');
    const { symbol } = countries[this.country].currency;
    return language === 'ar' ? `${amount} ${symbol.ar}` : `${symbol.en} ${amount}`;
  }
}
