import type { Text } from '../data/countries';

/** What can be printed on cloth, by the name that the pictures know. */
export const prints: Readonly<Record<string, Text>> = {
  flowers: { en: 'Floral', ar: 'بنقشة الزهور' },
  stripes: { en: 'Striped', ar: 'بخطوط' },
  dots: { en: 'Dotted', ar: 'بنقاط' },
  checks: { en: 'Checked', ar: 'بمربعات' },
  pinstripes: { en: 'Pinstriped', ar: 'بخطوط رفيعة' },
  stars: { en: 'Star-Print', ar: 'بنقشة النجوم' },
};
