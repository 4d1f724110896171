import type { Language } from '../storefront';

export type Text = Readonly<Record<Language, string>>;

/** The text behind "English|Arabic", as the long tables write it. */
export const textOf = (entry: string): Text => {
  const [en, ar] = entry.split('|');
  return { en, ar };
};

interface CountryRecord {
  readonly name: Text;
  readonly dialling: string;
  readonly currency: {
    readonly isocode: string;
    readonly name: Text;
    readonly symbol: Text;
    readonly digits: number;
  };
  /** The loyalty programme's code of the country. */
  readonly loyalty: string;
  /** Customer phone numbers begin so, behind the dialling code, and have so many digits. */
  readonly mobile: { readonly start: string; readonly digits: number };
}

const country = (
  name: Text,
  dialling: string,
  [isocode, en, ar, symbol]: readonly [string, string, string, string],
  loyalty: string,
  [start, digits]: readonly [string, number],
): CountryRecord => ({
  name,
  dialling,
  loyalty,
  currency: {
    isocode,
    name: { en, ar },
    symbol: { en: isocode === 'INR' ? symbol : isocode, ar: symbol },
    digits: ['BHD', 'KWD', 'OMR'].includes(isocode) ? 3 : 2,
  },
  mobile: { start, digits },
});

export const countries: Readonly<Record<string, CountryRecord>> = {
  ae: country(
    { en: 'United Arab Emirates', ar: 'الإمارات العربية المتحدة' },
    '+971',
    ['AED', 'UAE Dirham', 'درهم إماراتي', 'درهم'],
    '784',
    ['50', 9],
  ),
  sa: country(
    { en: 'Saudi Arabia', ar: 'المملكة العربية السعودية' },
    '+966',
    ['SAR', 'Saudi Riyal', 'ريال سعودي', 'ريال'],
    '682',
    ['51', 9],
  ),
  bh: country(
    { en: 'Bahrain', ar: 'البحرين' },
    '+973',
    ['BHD', 'Bahraini Dinar', 'دينار بحريني', 'دينار'],
    '048',
    ['36', 8],
  ),
  kw: country(
    { en: 'Kuwait', ar: 'الكويت' },
    '+965',
    ['KWD', 'Kuwaiti Dinar', 'دينار كويتي', 'د٠ك٠'],
    '414',
    ['55', 8],
  ),
  qa: country({ en: 'Qatar', ar: 'قطر' }, '+974', ['QAR', 'Qatari Riyal', 'ريال قطري', 'ر.ق'], '634', [
    '77',
    8,
  ]),
  om: country({ en: 'Oman', ar: 'عُمان' }, '+968', ['OMR', 'Omani Rial', 'ريال عُماني', 'ر.ع.'], '512', [
    '77',
    8,
  ]),
  eg: country({ en: 'Egypt', ar: 'مصر' }, '+20', ['EGP', 'Egyptian Pound', 'جنيه مصري', 'ج.م.'], '818', [
    '10',
    10,
  ]),
  in: country({ en: 'India', ar: 'الهند' }, '+91', ['INR', 'Indian Rupee', 'روبية هندية', '₹'], '356', [
    '81',
    10,
  ]),
};

export const countryAnswer = (code: string, language: Language) => ({
  isocode: code.toUpperCase(),
  name: countries[code]?.name[language] ?? '',
  loyaltyCountryCode: countries[code]?.loyalty ?? '',
});
