import type { BackendModule } from 'i18next';
import { LocaleConstants } from './LocaleConstants';

const isSupported = (language: string): language is keyof typeof LocaleConstants.supportedLocales =>
  language in LocaleConstants.supportedLocales;

/** Hands the app's own texts to the translation instance, at once and afresh at every reload. */
export const TranslationBackend: BackendModule = {
  type: 'backend',
  callbackApi: true,
  init() {},
  read(language, namespace, callback) {
    if (!isSupported(language)) return callback(new Error(`No texts in language "${language}"`), null);
    callback(null, LocaleConstants.supportedLocales[language].translationFileLoader()[namespace]);
  },
  create() {},
};
