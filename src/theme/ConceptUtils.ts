import { type Brand, brands, findBrand } from '#/config/brands';
import { ConfigHelper } from '#/config/ConfigHelper';
import { appStores, shopDomain } from '#/config/deployment';
import { I18nService } from '#/i18n/I18nService';
import { platformOS } from '#/platform/device/platformOS';
import { tradingBrand } from './tradingBrand';

/** The brand that the shopper's country sees for this one. */
const shownBrand = (code: string) => tradingBrand(ConfigHelper.getCountryCode(), code);

export const ConceptUtils = {
  /** The brand's name in the shopper's language; a code without a name stands for itself. */
  getConceptName: (code: string): string =>
    findBrand(shownBrand(code))?.name[ConfigHelper.getLanguage()] ?? code,
  getConceptLogoHeight: (code: string): number => (code.toLowerCase() === 'dastrel' ? 20 : 24),
  getConceptLogo: (code: string, logoUrl: string): string =>
    logoUrl.replace(code.toLowerCase(), shownBrand(code)),
  /** The name of the shop's domain, which may differ from the brand's code. */
  getConceptDomainName: (): string => shopDomain(ConfigHelper.getConcept() as Brand, 'ae').split('.')[0],
  /** Nothing for a brand without an app. */
  getAppStoreUrlForConcept(code: string): string {
    const brand = code.toLowerCase();
    if (!Object.hasOwn(brands, brand)) return '';
    const isIndian = brands[brand].hasIndianApp && ConfigHelper.getCountryCode() === 'in';
    return `${appStores[platformOS()]}/${brand}${isIndian ? 'in' : ''}`;
  },
  /** The build's own brand, as titles and messages name it. */
  getLocalizedConceptName: (): string =>
    I18nService.find(`common:${ConfigHelper.getConcept()}`) ?? ConfigHelper.getConceptName(),
  getConceptNameForLanguageSwitcherModal: (): string =>
    I18nService.find(`common:${ConfigHelper.getConcept()}LanguageSwitcherModal`) ??
    ConfigHelper.getConceptName(),
};
