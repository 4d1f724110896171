import type { Language } from '../storefront';
import type { Text } from './countries';

interface ConceptRecord {
  readonly name: Text;
  /** What the brand's pictures are drawn in, all of a family with its logo: strong, soft, accent. */
  readonly colors: readonly [string, string, string];
}

export const concepts: Readonly<Record<string, ConceptRecord>> = {
  orvella: { name: { en: 'Orvella', ar: 'أورفيلا' }, colors: ['#1d4f63', '#eef5f7', '#f3cfb3'] },
  nimbra: { name: { en: 'Nimbra', ar: 'نيمبرا' }, colors: ['#4c7551', '#eef4ec', '#bcd6b6'] },
  dastrel: { name: { en: 'Dastrel', ar: 'داستريل' }, colors: ['#242428', '#f3f0ec', '#d9c3a0'] },
  quillon: { name: { en: 'Quillon', ar: 'كويلون' }, colors: ['#b81f34', '#faf2ed', '#ecc9b8'] },
  elphin: { name: { en: 'Elphin', ar: 'إلفين' }, colors: ['#c2435f', '#fdf0f2', '#f6b8c2'] },
  brasko: { name: { en: 'Brasko', ar: 'براسكو' }, colors: ['#d23c24', '#fef1ec', '#fbc0ab'] },
  tamsik: { name: { en: 'Tamsik', ar: 'تامسيك' }, colors: ['#3a3126', '#f7f2e9', '#dcc294'] },
  vorn: { name: { en: 'Vorn', ar: 'فورن' }, colors: ['#303ab2', '#eff0fb', '#bfc5f2'] },
  karvel: { name: { en: 'Karvel', ar: 'كارفل' }, colors: ['#4a5315', '#f6f8e6', '#d0dc86'] },
  gaddro: { name: { en: 'Gaddro', ar: 'جادرو' }, colors: ['#0f6b72', '#e9f4f4', '#a9d5d3'] },
};

export const conceptAnswer = (code: string, language: Language, origin: string) => ({
  code: code.toUpperCase(),
  name: concepts[code]?.name[language] ?? code,
  imageUrl: `${origin}/pictures/logo/${code}.png`,
  url: `${origin}/${language}/${code}`,
  subscriptionColumnName: `${code}Subscription`,
});
