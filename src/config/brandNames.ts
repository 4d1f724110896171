import type { Text } from './shared/Text';

/** The group's brands as shoppers know them. */
export const brandNames: Readonly<Record<string, Text>> = {
  orvella: { en: 'Orvella', ar: 'أورفيلا' },
  nimbra: { en: 'Nimbra', ar: 'نيمبرا' },
  dastrel: { en: 'Dastrel', ar: 'داستريل' },
  quillon: { en: 'Quillon', ar: 'كويلون' },
  brasko: { en: 'Brasko', ar: 'براسكو' },
  tamsik: { en: 'Tamsik', ar: 'تامسيك' },
  vorn: { en: 'Vorn', ar: 'فورن' },
  karvel: { en: 'Karvel', ar: 'كارفل' },
  elphin: { en: 'Elphin', ar: 'إلفين' },
  gaddro: { en: 'Gaddro', ar: 'جادرو' },
};
