import type { Namespace } from './Translate';
import { translations } from './translations';

type Language = 'en' | 'ar';
type Bundle = Record<string, Record<string, string>>;

const namespaces = Object.keys(translations) as readonly Namespace[];
const columns = { en: 0, ar: 1 } as const;
const bundles: Partial<Record<Language, Bundle>> = {};

function bundle(language: Language): Bundle {
  const column = columns[language];
  bundles[language] ??= Object.fromEntries(
    Object.entries(translations).map(([namespace, texts]) => [
      namespace,
      Object.fromEntries(Object.entries(texts).map(([key, pair]) => [key, pair[column]])),
    ]),
  );
  return bundles[language];
}

/** The languages and text groups of the app. A group's name is written before a key: "common:retry". */
export const LocaleConstants = {
  namespacesKey: Object.fromEntries(namespaces.map((name) => [name, name])) as {
    readonly [N in Namespace]: N;
  },
  namespaces,
  defaultNamespace: 'common',
  fallback: 'en',
  supportedLocales: {
    en: { name: 'English', code: 'en', translationFileLoader: () => bundle('en') },
    ar: { name: 'عربي', code: 'ar', translationFileLoader: () => bundle('ar') },
  },
} as const;
