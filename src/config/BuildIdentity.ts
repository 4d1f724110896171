import { deviceInfo } from '#/platform/device/deviceInfo';
import { platformOS } from '#/platform/device/platformOS';
import { type BuildSettingName, buildSettings } from '#/platform/settings/buildSettings';
import { StringUtils } from '#/utils/StringUtils';
import { brands, findBrand, usualCountries } from './brands';
import { COUNTRIES, COUNTRY, type CountryFacts, countryFacts } from './countryFacts';
import { LANGUAGE, type Language, type LocaleRecord } from './language';

const regionCountries: Readonly<Record<string, string>> = { in: 'in', bh: 'bh', qa: 'qa' };

const setting = (name: BuildSettingName): string => buildSettings[name] ?? '';
const phoneSetting = (name: 'APP_ID' | 'CLIENT_ID' | 'CLIENT_SECRET'): string =>
  setting(platformOS() === 'ios' ? `${name}_IPHONE` : `${name}_ANDROID`);

/** Which app this is, and the country and language in use. */
export abstract class BuildIdentity {
  readonly COUNTRY = COUNTRY;
  readonly LANGUAGE = LANGUAGE;
  countryCode: string = COUNTRY.UAE;
  language: Language = LANGUAGE.EN;

  /** What the version file says; the storefronts of two brands depend on it. */
  abstract get isOmanSupported(): boolean;
  protected abstract get isVersionKnown(): boolean;

  getConcept = (): string => setting('CONCEPT').toLowerCase();
  getRegion = (): string => setting('REGION');
  getEnvironment = (): string => setting('ENV');
  getScheme = (): string | undefined => buildSettings.SCHEME;
  getAppId = (): string => phoneSetting('APP_ID');
  getClientId = (): string => phoneSetting('CLIENT_ID');
  getClientSecret = (): string => phoneSetting('CLIENT_SECRET');

  get isDebugMode(): boolean {
    return buildSettings.SCHEME === 'debug';
  }
  get appStoreLink(): string | undefined {
    return buildSettings.APP_STORE_URL;
  }
  get playStoreLink(): string | undefined {
    return buildSettings.PLAY_STORE_URL;
  }
  get appleAppId(): string | undefined {
    return buildSettings.APPLE_APP_ID;
  }
  get appGroup(): string {
    return setting('APP_GROUPS');
  }
  get appVersion(): string {
    return deviceInfo.appVersion;
  }

  getCountryCode = (): string => this.countryCode;
  setCountryCode(code: string): void {
    this.countryCode = code.toLowerCase();
  }
  getLanguage = (): Language => this.language;
  setLanguage(language: string): void {
    this.language = language === LANGUAGE.AR ? LANGUAGE.AR : LANGUAGE.EN;
  }
  isEnglishLanguage = (): boolean => this.language === LANGUAGE.EN;
  isKsa = (): boolean => this.countryCode === COUNTRY.KSA;
  isKsaIos = (code: string): boolean => platformOS() === 'ios' && code === COUNTRY.KSA;

  getISOCurrencyCode = (): string => countryFacts(this.countryCode).currency;
  getServerName = (code: string): string => countryFacts(code).serverName;
  getPhoneNumberPlaceHolderCountryWise = (): string => countryFacts(this.countryCode).phonePlaceholder;

  getConceptName = (): string => StringUtils.toTitleCase(this.getConcept());
  /** The commerce backend's name of the storefront. */
  getSiteId = (): string => `${this.getConcept()}${this.countryCode}`;
  hasMultipleLocales = (): boolean => this.getRegion().toLowerCase() === 'gcc';
  /** India's stores hand out no orders. */
  hasCollection = (): boolean => this.getRegion().toLowerCase() !== 'in';
  hasMultilingualSupport = (): boolean => this.getRegion().toLowerCase() !== 'in';
  get isSupportUniversalBasket(): boolean {
    return this.isDastrelSisterConcept(this.getConcept());
  }
  isDastrelSisterConcept = (concept: string): boolean =>
    findBrand(concept.toLowerCase())?.sharesBasket === true;

  private isOneOf(...concepts: string[]): boolean {
    return concepts.includes(this.getConcept());
  }
  isConceptOrvella = (): boolean => this.isOneOf('orvella');
  isConceptNimbra = (): boolean => this.isOneOf('nimbra', 'elphin');
  isConceptDastrel = (): boolean => this.isOneOf('dastrel');
  isConceptQuillon = (): boolean => this.isOneOf('quillon');
  isConceptBrasko = (): boolean => this.isOneOf('brasko');
  isConceptVorn = (): boolean => this.isOneOf('vorn');
  isConceptKarvel = (): boolean => this.isOneOf('karvel');
  isConceptElphin = (): boolean => this.isOneOf('elphin');
  isOrvellaIn = (): boolean => this.isConceptOrvella() && this.countryCode === COUNTRY.IN;
  disableSplashLogoStyle = (): boolean => this.isOneOf('orvella', 'quillon', 'brasko', 'vorn', 'karvel');
  isAddOptionKeyValueInProductApi = (): boolean => this.isConceptVorn();

  getHardwareLanguage = (): string => deviceInfo.deviceLocale().split(/[-_]/)[0] || LANGUAGE.EN;
  isLanguageOffered = (code: unknown): code is Language =>
    code === LANGUAGE.EN || (code === LANGUAGE.AR && this.hasMultilingualSupport());
  getDefaultLanguage = (): Language => {
    const own = this.getHardwareLanguage();
    return this.isLanguageOffered(own) ? own : LANGUAGE.EN;
  };
  getDefaultLocale = (): LocaleRecord => ({
    country: regionCountries[this.getRegion().toLowerCase()] ?? COUNTRY.UAE,
    language: this.getDefaultLanguage(),
  });

  /** The countries that the country screens offer. */
  getSupportedCountries(): readonly CountryFacts[] {
    const region = this.getRegion().toLowerCase();
    if (region === 'in' || region === 'bh') return [COUNTRIES[region]];
    const offered = this.supportedCountriesBasedOnConcept(this.getConcept());
    // Qatar's builds of brands that are closed there to everybody else.
    return region !== 'qa' || offered.includes(COUNTRIES.qa) ? offered : [...offered, COUNTRIES.qa];
  }
  supportedCountriesBasedOnConcept(concept: string): readonly CountryFacts[] {
    const { served = usualCountries, offered = served } = brands[concept] ?? {};
    const hidesOman = (concept === 'dastrel' || concept === 'vorn') && !this.isOmanSupported;
    return offered.filter((code) => code !== COUNTRY.OM || !hidesOman).map((code) => COUNTRIES[code]);
  }
  getVornSupportedCountries = (): readonly CountryFacts[] => this.supportedCountriesBasedOnConcept('vorn');
  getDastrelSupportedCountries = (): readonly CountryFacts[] =>
    this.supportedCountriesBasedOnConcept('dastrel');

  /** Before the first version file of a run arrives, Oman counts as open. */
  isOmanFlagDisabled = (code: string): boolean =>
    this.isVersionKnown &&
    code.toLowerCase() === COUNTRY.OM &&
    this.isOneOf('dastrel', 'vorn') &&
    !this.isOmanSupported;

  /** Whether a stored country, or one that a sibling app chose, may be used. */
  isConceptSupportedCountry(code: string | undefined): boolean {
    if (!code || this.isOmanFlagDisabled(code)) return false;
    const region = this.getRegion().toLowerCase();
    if (region === 'in' || code.toLowerCase() === regionCountries[region]) return true;
    const served: readonly string[] = brands[this.getConcept()]?.served ?? [];
    return region !== 'bh' && served.includes(code.toLowerCase());
  }
}
