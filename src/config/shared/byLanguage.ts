/*
 * Builds a bilingual text by calling one function for each language, English first.
 */
import type { Text } from './Text';

export const byLanguage = (text: (language: 'en' | 'ar') => string): Text => ({
  en: text('en'),
  ar: text('ar'),
});
