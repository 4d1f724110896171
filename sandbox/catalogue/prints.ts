import type { Text } from '../data/countries';

/** What can be printed on cloth, by the name that the pictures know. */
export const prints: Readonly<Record<string, Text>> = {
  flowers: { en: 'Floral', ar: 'بنقشة الزهور' },
  stripes: { en: 'Striped', ar: 'بنقشة الخطوط' },
  dots: { en: 'Dotted', ar: 'بنقشة النقاط' },
  checks: { en: 'Checked', ar: 'بنقشة المربعات' },
  pinstripes: { en: 'Pinstriped', ar: 'بخطوط رفيعة' },
  stars: { en: 'Star-Print', ar: 'بنقشة النجوم' },
};
