import type { TextStyle } from 'react-native';
import type { Language } from '#/config/language';
import { theme } from '#/theme/theme';

const { english, arabic } = theme.font.fontFamilies;

/** For texts that stay in their language whatever the app speaks. */
export const faceOf = (language: Language): TextStyle => ({
  fontFamily: language === 'ar' ? arabic.regular : english.regular,
});
