import { fontFaces } from './fontFaces';
import { ThemeUtils } from './ThemeUtils';

export type FontLanguage = 'en' | 'ar';

export interface FontFamilies<Face = string> {
  normal: Face;
  medium?: Face;
  bold: Face;
}

const defaultFontFamily: Readonly<Record<FontLanguage, Readonly<FontFamilies>>> = {
  en: fontFaces.en,
  ar: { normal: ThemeUtils.getValueFromData(fontFaces.ar.normal), bold: fontFaces.ar.bold },
};

export const themeConstants = {
  defaultFontFamily,
  conceptThemes: {
    Nimbra: 'nb_theme',
    Dastrel: 'ds_theme',
    Quillon: 'ql_theme',
    Orvella: 'ov_theme',
    Brasko: 'br_theme',
    Tamsik: 'tm_theme',
    Karvel: 'kv_theme',
    Vorn: 'vorn_theme',
    Legacy: 'legacy',
  },
} as const;
