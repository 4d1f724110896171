import type { Language } from '../storefront';
import type { Text } from './countries';

interface ConceptRecord {
  readonly name: Text;
  /** What the brand's pictures are drawn in: strong, soft, accent. */
  readonly colors: readonly [string, string, string];
}

export const concepts: Readonly<Record<string, ConceptRecord>> = {
  orvella: { name: { en: 'Orvella', ar: 'أورفيلا' }, colors: ['#b4513f', '#fbeee6', '#f2b279'] },
  nimbra: { name: { en: 'Nimbra', ar: 'نيمبرا' }, colors: ['#2f86b7', '#e6f4fb', '#f9c846'] },
  dastrel: { name: { en: 'Dastrel', ar: 'داستريل' }, colors: ['#2b2a33', '#f1eef3', '#c79e59'] },
  quillon: { name: { en: 'Quillon', ar: 'كويلون' }, colors: ['#7a6a4f', '#f4eee3', '#c19f63'] },
  elphin: { name: { en: 'Elphin', ar: 'إلفين' }, colors: ['#7656a8', '#f1ebfa', '#f7a6b8'] },
  brasko: { name: { en: 'Brasko', ar: 'براسكو' }, colors: ['#c0392b', '#fdecea', '#34495e'] },
  tamsik: { name: { en: 'Tamsik', ar: 'تامسيك' }, colors: ['#1f4e79', '#e8f0f8', '#f28c38'] },
  vorn: { name: { en: 'Vorn', ar: 'فورن' }, colors: ['#3a3f44', '#eff1f2', '#d9a441'] },
  karvel: { name: { en: 'Karvel', ar: 'كارفل' }, colors: ['#6f8318', '#f6f9d9', '#e07a3f'] },
  gaddro: { name: { en: 'Gaddro', ar: 'جادرو' }, colors: ['#146356', '#e7f4f1', '#f3c04b'] },
};

export const conceptAnswer = (code: string, language: Language, origin: string) => ({
  code: code.toUpperCase(),
  name: concepts[code]?.name[language] ?? code,
  imageUrl: `${origin}/pictures/logo/${code}.png`,
  url: `${origin}/${language}/${code}`,
  subscriptionColumnName: `${code}Subscription`,
});
