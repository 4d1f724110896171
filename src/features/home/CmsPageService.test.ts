import { HybrisClient } from '#/api/HybrisClient';
import { ConfigHelper } from '#/config/ConfigHelper';
import { fakeFetch } from '#/http/fakeFetch';
import { CmsPageService as Pages } from './CmsPageService';

jest.mock('#/platform/settings/buildSettings', () => ({
  buildSettings: { CONCEPT: 'orvella', REGION: 'gcc' },
}));

const amplienceURL = 'https://cms.example.com';
const everything = {
  isAmplienceEnabled: true,
  isAmplienceOnboardingEnabled: true,
  isAmplienceDepartmentEnabled: true,
  isAmplienceDeptListEnabled: true,
  isAmplienceCategoriesEnabled: true,
  amplienceDepartments: { beauty: true },
  amplienceCategories: { beauty: true },
  amplienceBrands: { nimbra: true },
  amplienceURL,
};
const nothing = { ...everything, isAmplienceEnabled: false };

/** The address asked for, without host, site and what every request has. */
async function asked(load: () => Promise<unknown>): Promise<string | undefined> {
  const content = { slots: [], items: [] };
  const sent = fakeFetch(() => ({ body: { content, pageId: 'page', slots: [] } }));
  await load();
  return decodeURIComponent(sent[0]?.url ?? '')
    .replace(/^https:\/\/\w+\.example\.com/, '')
    .replace('/cache/v3/orvellaae/en', '')
    .replace(/appId=&|&userGrouphash=$|\?depth=all&format=inlined&locale=en$/g, '');
}

beforeEach(() => HybrisClient.updateClient('https://shop.example.com'));

const onboarding = 'orvellaae-PrelandingPage';
test.each([
  [
    'a department',
    () => Pages.getDepartmentCMSPage({ pageId: 'beauty', pageType: 'department' }),
    '/cmsPage/getCmsPage?fields=OPTIMIZED&pageId=orvellaae-beauty',
    '/content/key/orvellaae-beautydepartment',
  ],
  [
    'a department by its full page name',
    () => Pages.getDepartmentCMSPage({ pageId: 'beautydepartmentpage-v2' }),
    '/cmsPage/getCmsPage?fields=OPTIMIZED&pageId=orvellaae-beautydepartmentpage-v2',
    '/cmsPage/getCmsPage?fields=OPTIMIZED&pageId=orvellaae-beautydepartmentpage-v2',
  ],
  [
    'a category',
    () => Pages.getDepartmentCMSPage({ pageId: 'beauty', pageType: 'Categorypage' }),
    '/cmsPage/getCmsPage?fields=OPTIMIZED&pageId=orvellaae-beauty',
    '/content/key/orvellaae-beautyCategorypage',
  ],
  [
    'the list of departments',
    () => Pages.getDepartmentList({ pageId: 'DepartmentListing' }),
    '/cmsPage/getCmsPage?fields=OPTIMIZED&pageId=orvellaae-DepartmentListing',
    '/content/key/orvellaae-DepartmentListing',
  ],
  [
    'the list of categories, which has a switch of its own',
    () => Pages.getDepartmentList({ pageId: 'CategoryDeptListing' }),
    '/cmsPage/getCmsPage?fields=OPTIMIZED&pageId=orvellaae-CategoryDeptListing',
    '/cmsPage/getCmsPage?fields=OPTIMIZED&pageId=orvellaae-CategoryDeptListing',
  ],
  [
    'a brand',
    () => Pages.getConceptSpecificCmsPage('/ae/en/Nimbra?from=menu'),
    '/cmsPage?pageId=orvellaae-nimbra-LandingPage-v2&fields=OPTIMIZED',
    '/content/key/orvellaae-nimbra-LandingPage',
  ],
  [
    'the choice of a department at first run',
    () => Pages.getOnBoardingCmsPage(onboarding),
    '/cmsPage/getCmsPage?pageId=orvellaae-PrelandingPage&fields=OPTIMIZED',
    '/content/key/orvellaae-PrelandingPage',
  ],
  [
    'a landing page of the house',
    () => Pages.getInHouseLandingCmsPage('orvellaae-gifts'),
    '/cmsPage?pageId=orvellaae-gifts&fields=FULL',
    '/cmsPage?pageId=orvellaae-gifts&fields=FULL',
  ],
  [
    'a department by its id',
    () => Pages.getDepartmentPage('beauty'),
    '/cmsPage/department/beauty?fields=DEFAULT&concept=orvella',
    '/cmsPage/department/beauty?fields=DEFAULT&concept=orvella',
  ],
])(
  '%s comes from the shop, or from the content service when switched on',
  async (_, load, shop, headless) => {
    ConfigHelper.config = { amplienceConfig: nothing };
    expect(await asked(load)).toBe(shop);
    ConfigHelper.config = { amplienceConfig: everything };
    expect(await asked(load)).toBe(headless);
  },
);

test.each([
  ['ae', '/brands/ELPHIN', 'orvellaae-nimbra-LandingPage-v2'],
  ['bh', '/brands/nimbra', 'orvellabh-elphin-LandingPage-v2'],
  ['bh', '/brands/tamsik', 'orvellabh-tamsik-LandingPage-v2'],
  ['ae', '/brands/quillon', ''],
  ['ae', '/brands/nimbra/', ''],
])('in %s the link %s leads to the page "%s"', (country, link, pageId) => {
  ConfigHelper.setCountryCode(country);
  expect(Pages.getPageIdv2(link)).toBe(pageId);
  ConfigHelper.setCountryCode('ae');
});

test('a name out of a link stays one part of the content key', async () => {
  ConfigHelper.config = { amplienceConfig: everything };
  const sent = fakeFetch(() => ({ body: { content: { slots: [] } } }));
  await Pages.getAmplienceCMSPage({ pageId: '../a?b', pageType: 'modularpage' });
  expect(sent[0]?.url).toContain('/content/key/orvellaae-..%2Fa%3Fbmodularpage?depth=all');
});
