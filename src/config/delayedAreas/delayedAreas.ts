import { areaGroups } from './areaGroups';
import { saudiArabic } from './saudiArabic';
import { saudiEnglish } from './saudiEnglish';
import { uaeArabic } from './uaeArabic';
import { uaeEnglish } from './uaeEnglish';

/** Outlying places where home delivery takes some days more, in the countries that have such a list. */
export const delayedAreas = {
  ae: { en: uaeEnglish, ar: uaeArabic },
  sa: { en: saudiEnglish, ar: saudiArabic },
  qa: {
    en: areaGroups([['', 'Al Shahaniya, Al Wakrah, Al Shamal']]),
    ar: areaGroups([['', 'الشحانية، الشمال، الوكرة']]),
  },
};
