import type { CountryCode } from '../countryFacts';
import type { Text, TextTable } from './Text';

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
const brands: TextTable = {
  VORN: { en: 'Vorn', ar: 'فورن' },
  ORVELLA: { en: 'Orvella', ar: 'أورفيلا' },
  KARVEL: { en: 'Karvel', ar: 'كارفل' },
  NIMBRA: { en: 'Nimbra', ar: 'نيمبرا' },
  BRASKO: { en: 'Brasko', ar: 'براسكو' },
  TAMSIK: { en: 'Tamsik', ar: 'تامسيك' },
  QUILLON: { en: 'Quillon', ar: 'كويلون' },
  DASTREL: { en: 'Dastrel', ar: 'داستريل' },
};

/** Backend errors for a gift card of another brand. */
export const giftCardBrandMessages = (country: CountryCode): TextTable =>
  Object.fromEntries(
    Object.entries(brands).map(([code, brand]) => [
      `tvg.giftcard.applicable.for.concept.${code}`,
      {
        en: `This Gift Card is only valid for ${brand.en} products in ${countries[country].en}.`,
        ar: `بطاقة الهدايا هذه صالحة لمنتجات ${brand.ar} فقط في ${countries[country].ar}.`,
      },
    ]),
  );
