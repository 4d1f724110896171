import { LocaleService } from './LocaleService';

/** The language is the one of the stored locale; nothing else remembers it. */
export const LanguageDetector = {
  detect: async (): Promise<string> => (await LocaleService.getLocale()).language,
};
