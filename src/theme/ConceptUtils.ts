import { brandNames } from '#/config/brandNames';
import { ConfigHelper } from '#/config/ConfigHelper';
import { shopDomain } from '#/config/deployment';
import { StoreUrl } from '#/config/StoreUrl';
import { I18nService } from '#/i18n/I18nService';
import { platformOS } from '#/platform/device/platformOS';
import { tradingBrand } from './tradingBrand';

/** These brands' shops have a domain whose name may differ from the brand's code. */
const brandsWithDomain = ['nimbra', 'tamsik', 'dastrel', 'orvella', 'brasko', 'quillon'] as const;

const appsEverywhere = ['nimbra', 'dastrel', 'quillon', 'elphin', 'brasko', 'tamsik'];
const appsPerRegion = ['karvel', 'orvella', 'vorn'];

/** The brand that the shopper's country sees for this one. */
const shownBrand = (code: string) => tradingBrand(ConfigHelper.getCountryCode(), code);

export const ConceptUtils = {
  /** The brand's name in the shopper's language; a code without a name stands for itself. */
  getConceptName(code: string): string {
    const brand = shownBrand(code);
    return Object.hasOwn(brandNames, brand) ? brandNames[brand][ConfigHelper.getLanguage()] : code;
  },
  getConceptLogoHeight: (code: string): number => (code.toLowerCase() === 'dastrel' ? 20 : 24),
  getConceptLogo: (code: string, logoUrl: string): string =>
    logoUrl.replace(code.toLowerCase(), shownBrand(code)),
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
