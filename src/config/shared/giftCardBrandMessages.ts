/*
 * Builds backend error texts from the names of a brand and a country in both languages, with one
 * entry for each row of brands except elphin. The key ends in the brand's code in upper case, so
 * brasko gives tvg.giftcard.applicable.for.concept.BRASKO.
 */
import { brands } from '../brands';
import type { CountryCode } from '../countryFacts';
import type { Text, TextTable } from './Text';

/**
 * The Record type makes a new CountryCode fail to compile until its names stand here, which
 * giftCardBrandMessages relies on when it looks a country up without a check.
 */
const countries: Record<CountryCode, Text> = {
  ae: { en: 'United Arab Emirates', ar: 'الإمارات العربية المتحدة' },
  bh: { en: 'Bahrain', ar: 'البحرين' },
  eg: { en: 'Egypt', ar: 'مصر' },
  in: { en: 'India', ar: 'الهند' },
  kw: { en: 'Kuwait', ar: 'الكويت' },
  om: { en: 'Oman', ar: 'عُمان' },
  qa: { en: 'Qatar', ar: 'قطر' },
  sa: { en: 'Saudi Arabia', ar: 'المملكة العربية السعودية' },
};
// The backend has no such error for Elphin.
const { elphin, ...brandsWithCards } = brands;

/** Backend errors for a gift card of another brand. */
export const giftCardBrandMessages = (country: CountryCode): TextTable =>
  Object.fromEntries(
    Object.entries(brandsWithCards).map(([brand, { name }]) => [
      `tvg.giftcard.applicable.for.concept.${brand.toUpperCase()}`,
      {
        en: `This Gift Card is only valid for ${name.en} products in ${countries[country].en}.`,
        ar: `بطاقة الهدايا هذه صالحة لمنتجات ${name.ar} فقط في ${countries[country].ar}.`,
      },
    ]),
  );
