import { createInstance } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { forceDirection, layoutDirection } from '#/platform/look/direction';
import { storyRequest } from '#/platform/settings/storyRequest';
import { logger } from '#/utils/logger';
import { countedForm } from './countedForm';
import { LanguageDetector } from './LanguageDetector';
import { LocaleConstants } from './LocaleConstants';
import type { Translate } from './Translate';
import { TranslationBackend } from './TranslationBackend';

const instance = createInstance();
let isStarted = false;

const report = (failure: unknown) => failure && logger.info('error:-', failure);

async function followStoredLocale(): Promise<void> {
  const language = await LanguageDetector.detect();
  if (language !== instance.language) await instance.changeLanguage(language);
}

function init(): void {
  if (isStarted) return;
  isStarted = true;
  instance
    .use(TranslationBackend)
    .use(initReactI18next)
    .init(
      {
        // The layout tells the language before the storage has answered, so the first screen is right at once.
        lng: layoutDirection() === 'rtl' ? 'ar' : 'en',
        preload: Object.keys(LocaleConstants.supportedLocales),
        fallbackLng: LocaleConstants.fallback,
        ns: [...LocaleConstants.namespaces],
        defaultNS: LocaleConstants.defaultNamespace,
        fallbackNS: LocaleConstants.defaultNamespace,
        keySeparator: false,
        initAsync: false,
        interpolation: { escapeValue: false },
        react: { useSuspense: false },
      },
      report,
    );
  instance.services.formatter?.add('counted', countedForm);
  // A page of the component catalogue keeps the language of its address.
  if (!storyRequest()) followStoredLocale().catch(report);
}

/** Every text of the app, and the direction its layout takes. Ready at the first call. */
export const I18nService = {
  /** "common:retry", or a bare key of "common"; values fill the placeholders. */
  t: ((key: string, values?: Record<string, string | number>): string => {
    init();
    return instance.t(key, values);
  }) as Translate,

  /** For keys made of what the backend answers: nothing when there is no such text. */
  find(key: string, values?: Record<string, string | number>): string | undefined {
    init();
    return instance.exists(key) ? instance.t(key, values) : undefined;
  },

  /** To the other language. Storing it, the layout's direction and the restart are the caller's. */
  async changeLanguage(): Promise<void> {
    init();
    await instance.changeLanguage(instance.language === 'ar' ? 'en' : 'ar');
  },

  init,

  addResourceBundle(language: string, namespace: string, texts: Record<string, unknown>): void {
    init();
    instance.addResourceBundle(language, namespace, texts, true, true);
  },

  /** Back to the app's own texts: a reload alone would keep those added under new keys. */
  async reloadTexts(): Promise<void> {
    init();
    instance.store.data = {};
    await instance.reloadResources();
  },

  select: <T>(values: { ltr?: T; rtl?: T }): T | undefined => values[layoutDirection()],

  /** Holds from the next start of the app. */
  allowForceRTL: (isWanted: boolean): void => forceDirection(isWanted ? 'rtl' : 'ltr'),

  get instance() {
    init();
    return instance;
  },

  get isRTL(): boolean {
    return layoutDirection() === 'rtl';
  },

  get locale(): string {
    init();
    return instance.language;
  },

  get dir(): 'LTR' | 'RTL' {
    return I18nService.locale === 'ar' ? 'RTL' : 'LTR';
  },
};
