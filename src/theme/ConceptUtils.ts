import { ConfigHelper } from '#/config/ConfigHelper';
import { shopDomain } from '#/config/deployment';
import { StoreUrl } from '#/config/StoreUrl';
import { I18nService } from '#/i18n/I18nService';
import { platformOS } from '#/platform/platformOS';

const names: Readonly<Record<string, { readonly en: string; readonly ar: string }>> = {
  NIMBRA: { en: 'Nimbra', ar: 'نيمبرا' },
  DASTREL: { en: 'Dastrel', ar: 'داستريل' },
  QUILLON: { en: 'Quillon', ar: 'كويلون' },
  KARVEL: { en: 'Karvel', ar: 'كارفل' },
  ORVELLA: { en: 'Orvella', ar: 'أورفيلا' },
  VORN: { en: 'Vorn', ar: 'فورن' },
  ELPHIN: { en: 'Elphin', ar: 'إلفين' },
  BRASKO: { en: 'Brasko', ar: 'براسكو' },
  GADDRO: { en: 'Gaddro', ar: 'جادرو' },
  TAMSIK: { en: 'Tamsik', ar: 'تامسيك' },
};

/** These brands' shops have a domain whose name may differ from the brand's code. */
const brandsWithDomain = ['nimbra', 'tamsik', 'dastrel', 'orvella', 'brasko', 'quillon'] as const;

const appsEverywhere = ['nimbra', 'dastrel', 'quillon', 'elphin', 'brasko', 'tamsik'];
const appsPerRegion = ['karvel', 'orvella', 'vorn'];

const isBahrain = () => ConfigHelper.getCountryCode() === 'bh';

/** In Bahrain the one brand trades under the other's name. */
const inBahrain = { from: 'nimbra', to: 'elphin' };

export const ConceptUtils = {
  /** The brand's name in the shopper's language; a code without a name stands for itself. */
  getConceptName(code: string): string {
    const known = code.toUpperCase();
    const shown = isBahrain() && known === 'NIMBRA' ? 'ELPHIN' : known;
    return Object.hasOwn(names, shown) ? names[shown][ConfigHelper.getLanguage()] : code;
  },
  getConceptLogoHeight: (code: string): number => (code.toUpperCase() === 'DASTREL' ? 20 : 24),
  getConceptLogo: (code: string, logoUrl: string): string =>
    isBahrain() && code.toLowerCase() === inBahrain.from
      ? logoUrl.replace(inBahrain.from, inBahrain.to)
      : logoUrl,
  getConceptDomainName(): string {
    const concept = ConfigHelper.getConcept();
    const brand = brandsWithDomain.find((code) => code === concept);
    return brand ? shopDomain(brand, 'ae').split('.')[0] : concept;
  },
  getAppStoreUrlForConcept(code: string): string {
    const store = platformOS() === 'android' ? StoreUrl.android : StoreUrl.iOS;
    const app = code.toLowerCase();
    if (appsEverywhere.includes(app)) return store[app];
    if (appsPerRegion.includes(app)) return store[ConfigHelper.getCountryCode() === 'in' ? `${app}In` : app];
    return '';
  },
  /** The build's own brand, as titles and messages name it. */
  getLocalizedConceptName: (): string =>
    I18nService.find(`common:${ConfigHelper.getConcept()}`) ?? ConfigHelper.getConceptName(),
  getConceptNameForLanguageSwitcherModal: (): string =>
    I18nService.find(`common:${ConfigHelper.getConcept()}LanguageSwitcherModal`) ??
    ConfigHelper.getConceptName(),
};
