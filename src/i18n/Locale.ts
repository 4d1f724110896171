import { ConfigHelper } from '#/config/ConfigHelper';
import { countryFacts } from '#/config/countryFacts';

export const currencySymbols: Readonly<Record<string, string | undefined>> = { INR: '₹', USD: '$' };

/** What forms, prices and loyalty screens need to know about the shopper's country. */
export class Locale {
  readonly language: string;
  readonly country: string;
  readonly region: string;

  constructor(language = '', country = '', region = '') {
    this.language = language;
    this.country = country;
    this.region = region;
  }

  private get facts() {
    return countryFacts(this.country);
  }

  get currencyCode(): string {
    return this.language === 'ar' ? ConfigHelper.getLocalisedCurrencyCode() : this.facts.currency;
  }
  get countryCode(): string {
    return this.facts.code.toUpperCase();
  }
  get isdCode(): string {
    return this.facts.isdCode;
  }
  get phoneNumberLength(): number {
    return this.facts.phoneNumberLength;
  }
  get line2AddressLength(): number {
    return this.facts.line2AddressLength;
  }
  get nearbyPlaceLength(): number {
    return this.facts.nearbyPlaceLength;
  }
  get nearbyPlaceInputType(): 'number' | 'default' {
    return this.facts.nearbyPlaceInputType;
  }
  get isRegionGCC(): boolean {
    return this.country !== 'in';
  }
  get isCountryEG(): boolean {
    return this.country === 'eg';
  }
  get isCountryUAEKSA(): boolean {
    return this.country === 'ae' || this.country === 'sa';
  }
  get hasMultipleLocales(): boolean {
    return this.region.toLowerCase() === 'gcc';
  }
  get hasMultilingualSupport(): boolean {
    return this.region.toLowerCase() !== 'in';
  }
  get loyaltyProgram(): 'velora' | 'torvaneRewards' {
    return this.isRegionGCC ? 'velora' : 'torvaneRewards';
  }

  getCurrencySymbol(): string {
    return currencySymbols[this.currencyCode] ?? this.currencyCode;
  }
}
