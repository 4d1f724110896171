import { ConfigHelper } from '#/config/ConfigHelper';
import { COUNTRY } from '#/config/countryFacts';
import { LANGUAGE, type LocaleRecord } from '#/config/language';
import { restartApp } from '#/platform/device/restartApp';
import { forceDirection, layoutDirection } from '#/platform/look/direction';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { currencySymbols, Locale } from './Locale';

/** The direction that a restart was asked for: a phone that does not obey must not restart for ever. */
const askedDirectionKey = '@asked_direction';

const storedLocale = () => LocalStorage.get<Partial<LocaleRecord>>(LocalStorageKeys.LOCALE);

/** Counts the writes, so that facts read before one are not kept after it. */
let writes = 0;

/** The shopper's country and language, kept on the device. */
export const LocaleService = {
  COUNTRY,
  LANGUAGE,
  localeHelper: undefined as Locale | undefined,

  getLanguage: async () => (await LocaleService.getLocale()).language,
  setLanguage: async (language: string) =>
    LocaleService.setLocale({ ...(await LocaleService.getLocale()), language }),
  getCountry: async () => (await LocaleService.getLocale()).country,
  setCountry: async (country: string) =>
    LocaleService.setLocale({ ...(await LocaleService.getLocale()), country }),

  async getLocale(): Promise<LocaleRecord> {
    const stored = await storedLocale();
    const usual = ConfigHelper.getDefaultLocale();
    if (stored)
      return {
        ...stored,
        country: stored.country || usual.country,
        language: stored.language || usual.language,
      };
    // With several countries on offer, an empty store tells the start-up that none was chosen yet.
    if (!ConfigHelper.hasMultipleLocales()) await LocaleService.setLocale(usual);
    return usual;
  },

  async setLocale(locale: LocaleRecord): Promise<void> {
    await LocalStorage.set(LocalStorageKeys.LOCALE, locale);
    writes += 1;
    LocaleService.localeHelper = undefined;
  },

  /** Restarts the app when it is not laid out as its language wants; true while that restart is under way. */
  async forceRTL(): Promise<boolean> {
    try {
      const { language } = (await storedLocale()) ?? ConfigHelper.getDefaultLocale();
      const wanted = language === 'ar' ? 'rtl' : 'ltr';
      if (!language) return false;
      if (wanted === layoutDirection()) {
        await LocalStorage.remove(askedDirectionKey);
        return false;
      }
      if ((await LocalStorage.get(askedDirectionKey)) === wanted) return false;
      await LocalStorage.set(askedDirectionKey, wanted);
      forceDirection(wanted);
      restartApp();
      return true;
    } catch {
      return false;
    }
  },

  async getLocaleHelper(): Promise<Locale> {
    if (LocaleService.localeHelper) return LocaleService.localeHelper;
    const before = writes;
    const { language, country } = await LocaleService.getLocale();
    const locale = new Locale(language, country, ConfigHelper.getRegion());
    if (before === writes) LocaleService.localeHelper = locale;
    return locale;
  },

  isRegionGCC: async () => (await LocaleService.getLocaleHelper()).isRegionGCC,
  getCurrencyCode: async () => (await LocaleService.getLocaleHelper()).currencyCode,
  getCountryCode: async () => (await LocaleService.getLocaleHelper()).countryCode,
  getCountryCodeForApi: async () => (await LocaleService.getLocaleHelper()).country,
  getCurrencySymbol: async (currencyCode: string) => currencySymbols[currencyCode] ?? '',
};
