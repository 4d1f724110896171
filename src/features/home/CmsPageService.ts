import { CommonService } from '#/api/CommonService';
import { findBrand } from '#/config/brands';
import { ConfigHelper } from '#/config/ConfigHelper';
import { tradingBrand } from '#/theme/tradingBrand';
import { AmpliencePageType } from './AmpliencePageType';
import { CMSUtils } from './CMSUtils';
import { contentRequest, sitePage } from './contentRequest';
import { HomeRepository } from './HomeRepository';
import type { CMSPage } from './models/CMSPage';
import type { Department } from './models/Department';

interface PageRequest {
  /** A code for the content service; with "departmentpage-v2" or "categorypage-v2" behind it for the shop's own. */
  readonly pageId: string;
  readonly pageType?: AmpliencePageType;
}

const appId = () => ConfigHelper.getAppId();

const optimized = (pageId: string) =>
  contentRequest({ fields: 'OPTIMIZED', appId: appId(), pageId: sitePage(pageId) });

async function headlessRequest(contentKey: string, departmentId: string, pageType: AmpliencePageType) {
  const { language } = await CommonService.getBasePathParams();
  const params = CMSUtils.getAmplienceParameters(language);
  return { pathParams: { pageId: contentKey }, params, departmentId, pageType };
}

/** The brand's code at the end of a link to its landing page. Behind a last slash there is none. */
const brandOf = (link: string): string => /[^/?#]*(?=$|[?#])/.exec(link)?.[0].toLowerCase() ?? '';

/** Loads content pages, each from where the configuration says that it is kept. */
export const CmsPageService = {
  repository: HomeRepository,

  /** The landing page's id; empty for a brand without one. */
  getPageIdv2(link: string): string {
    const code = brandOf(link);
    if (!findBrand(code)?.isSoldByDastrel) return '';
    const brand = tradingBrand(ConfigHelper.getCountryCode(), code === 'elphin' ? 'nimbra' : code);
    return sitePage(`${brand}-LandingPage-v2`);
  },
  async getConceptSpecificCmsPage(link: string): Promise<CMSPage> {
    const code = brandOf(link);
    if (ConfigHelper.isAmplienceBrandEnabled(code))
      return CmsPageService.getConceptSpecificAmpliencePage(code);
    const pageId = CmsPageService.getPageIdv2(link);
    return HomeRepository.getConceptSpecificCmsPage(
      await contentRequest({ appId: appId(), pageId, fields: 'OPTIMIZED' }),
    );
  },
  getConceptSpecificAmpliencePage: async (code: string): Promise<CMSPage> =>
    HomeRepository.getAmplienceData(
      await headlessRequest(sitePage(`${code}-LandingPage`), code, AmpliencePageType.AmplienceBrandPage),
    ),

  async getDepartmentPage(departmentId: string): Promise<CMSPage> {
    const concept = ConfigHelper.getConcept();
    const { pathParams, ...request } = await contentRequest({
      appId: appId(),
      fields: 'DEFAULT',
      concept: concept.includes('elphin') ? undefined : concept,
    });
    return HomeRepository.getDepartmentPage({ pathParams: { ...pathParams, departmentId }, ...request });
  },
  async getDepartmentCMSPage({ pageId, pageType }: PageRequest): Promise<CMSPage> {
    const isHeadless =
      pageType === AmpliencePageType.AmplienceCategoryPage
        ? ConfigHelper.isAmplienceCategoryEnabled(pageId)
        : ConfigHelper.isAmplienceDepartmentEnabled(pageId);
    return isHeadless
      ? CmsPageService.getAmplienceCMSPage({ pageId, pageType })
      : HomeRepository.getDepartmentCMS(await optimized(pageId));
  },
  getAmplienceCMSPage: async ({
    pageId,
    pageType = AmpliencePageType.AmplienceDepartmentPage,
  }: PageRequest): Promise<CMSPage> =>
    HomeRepository.getAmplienceData(await headlessRequest(sitePage(pageId + pageType), pageId, pageType)),

  getDepartmentList: async ({ pageId }: PageRequest): Promise<Department> =>
    CmsPageService.shouldLoadAmplienceDepartmentList(pageId)
      ? CmsPageService.getAmplienceDepartmentList(sitePage(pageId))
      : HomeRepository.getDepartmentList(await optimized(pageId)),
  shouldLoadAmplienceDepartmentList: (pageId: string): boolean =>
    pageId.includes('Category')
      ? ConfigHelper.isAmplienceCategoryListingEnabled()
      : ConfigHelper.isAmplienceDepartmentListingEnabled(),
  getAmplienceDepartmentList: async (contentKey: string): Promise<Department> =>
    HomeRepository.getAmplienceDepartmentList(
      await headlessRequest(contentKey, contentKey, AmpliencePageType.AmplienceDepartmentList),
    ),

  /** Here and below the page's id is the full one, with the site. */
  getInHouseLandingCmsPage: async (pageId: string): Promise<CMSPage> =>
    HomeRepository.getInHouseLandingCmsPage(await contentRequest({ appId: appId(), pageId, fields: 'FULL' })),
  getOnBoardingCmsPage: async (pageId: string): Promise<CMSPage> =>
    ConfigHelper.isAmplienceOnboardingEnabled()
      ? CmsPageService.getAmplienceOnBoardingCmsPage(pageId)
      : HomeRepository.getDepartmentListOnBoarding(
          await contentRequest({ appId: appId(), pageId, fields: 'OPTIMIZED' }),
        ),
  getAmplienceOnBoardingCmsPage: async (contentKey: string): Promise<CMSPage> =>
    HomeRepository.getAmplienceData(
      await headlessRequest(contentKey, '', AmpliencePageType.AmplienceOnboardingPage),
    ),
};
