export const LANGUAGE = { EN: 'en', AR: 'ar' } as const;

export type Language = (typeof LANGUAGE)[keyof typeof LANGUAGE];

/** What the shopper chose, as it is stored on the phone. */
export interface LocaleRecord {
  country: string;
  language: string;
}
