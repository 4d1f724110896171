import type { Viewer } from '../catalogue/productAnswer';
import { concepts } from '../data/concepts';
import { type Department, departmentLink, departmentsOf, findDepartment } from '../data/departments';
import { notFound } from '../refusal';
import { banner, campaignBanner } from './banner';
import type { PageContext } from './PageContext';
import { makePage } from './page';
import { departmentSlotsOf, slotsOf } from './slotsOf';

/** Home's tabs, all departments together first; each one listed has a page of its own. */
function departmentTabs({ storefront, language, department: all }: PageContext) {
  const { concept, country } = storefront;
  return [all, ...departmentsOf(concept, country)]
    .map(({ code, name }) => ({ name: name[language], url: departmentLink(concept, code) }))
    .filter(({ url }) => departmentSlotsOf(storefront, url.split('/')[2]).length > 0);
}

/** Shop and the first run list no "All". */
const singleDepartments = (context: PageContext) =>
  departmentTabs(context).filter(({ url }) => !url.endsWith('/cross'));

/** First run: which department should the app open on? */
function departmentChoice(context: PageContext) {
  const { storefront, language } = context;
  const choices = singleDepartments(context);
  return [
    {
      slotId: `${storefront.site}-v2-DepartmentsSlot`,
      components: [
        {
          type: 'TVGTrendingCarouselComponent',
          componentId: 'department-choice',
          layoutName: `${Math.max(2, Math.ceil(choices.length / 2))}X2`,
          title: { en: 'What are you looking for?', ar: 'عمّ تبحث اليوم؟' }[language],
          enableShopAllButton: true,
          trendingBanners: choices.map(({ name, url }) => {
            const code = url.split('/')[2];
            const picture = `department/${storefront.concept}/${language}/${code}.png`;
            return banner(context, { id: `choice-${code}`, link: url, picture, name });
          }),
        },
      ],
    },
  ];
}

function offers(context: PageContext) {
  const { site } = context.storefront;
  const text = (componentId: string, words: { en: string; ar: string }) => ({
    type: 'CMSParagraphComponent',
    componentId,
    content: words[context.language],
  });
  return [
    {
      slotId: `${site}-CmsParagraphSlot-OffersPage`,
      components: [
        text('OffersHeadingParagraphComponent', { en: '<h2>Offers for you</h2>', ar: '<h2>عروض لك</h2>' }),
        text('OffersSubHeadingParagraphComponent', {
          en: 'Good things, better prices',
          ar: 'منتجات رائعة بأسعار أفضل',
        }),
      ],
    },
    {
      slotId: `${site}-OffersBannerSlot-OffersPage`,
      components: ['season', 'weekend', 'favourites', 'delivery', 'gifts'].map((name) =>
        campaignBanner(context, name, 'banner'),
      ),
    },
  ];
}

/** "DepartmentListing" and its like: only the buttons count. */
const buttonPage = (tabs: ReturnType<typeof departmentTabs>) => [
  {
    slotId: 'DepartmentListing-Slot',
    components: [
      {
        type: 'TVGSimpleResponsiveBannerComponent',
        linkUrlText: 'DepartmentListing Banner 1',
        linkTextList: ['DepartmentListing Banner 1'],
        buttons: tabs.map(({ name, url }) => ({ deptName: name, url })),
      },
    ],
  },
];

const plainPages: Readonly<
  Record<string, (context: PageContext) => readonly { slotId: string; components: object[] }[]>
> = {
  DepartmentListing: (context) => buttonPage(departmentTabs(context)),
  CategoryDeptListing: (context) => buttonPage(singleDepartments(context)),
  PrelandingPage: departmentChoice,
  vnPrelandingPage: departmentChoice,
  offerspage: offers,
};

/** Pages that are no department's, with the key of their slots in the storefront's table. */
const landingPages = ['gifts', 'noResultSearchpage', 'emptySearchPage'];

function findBrand(brand: string, country: string, pageId: string): Department {
  const all = concepts[brand] && findDepartment('cross', brand, country);
  if (!all) throw notFound(`There is no page ${pageId}`, pageId);
  return { ...all, name: concepts[brand].name };
}

/** A page of the shop's own content, by its name without the site. */
export function findPage(name: string, request: Viewer) {
  const { storefront } = request;
  const { site, concept, country } = storefront;
  const pageId = `${site}-${name}`;
  const make = (department: Department | undefined, slotIds: readonly string[]) => {
    if (!department) throw notFound(`There is no page ${pageId}`, pageId);
    return makePage(pageId, slotIds, { ...request, department });
  };
  const cross = findDepartment('cross', concept, country);
  const plain = plainPages[name];
  if (plain && cross) return { pageId, pageName: name, slots: plain({ ...request, department: cross }) };
  if (name === 'Homepage')
    return make(cross, [...slotsOf(storefront, 'homepage'), ...slotsOf(storefront, 'crossdepartment')]);

  const brand = /^(\w+)-LandingPage(-v2)?$/.exec(name)?.[1];
  if (brand) {
    const own = slotsOf(storefront, `${brand}_clpSlotList_v2`);
    const usual = ['1A', ...'ABCDEFG'].map(
      (part) => `${site}-${brand}-v2-Section${part.padStart(2, '3')}Slot`,
    );
    return makePage(pageId, own.length > 0 ? own : usual, {
      ...request,
      // The page shows the goods of its brand, in that brand's colours.
      storefront: { ...storefront, concept: brand },
      department: findBrand(brand, country, pageId),
    });
  }
  const [, code, kind] = /^(\w+?)(departmentpage|categorypage)-v2$/.exec(name) ?? [];
  if (kind === 'departmentpage')
    return make(findDepartment(code, concept, country), departmentSlotsOf(storefront, code));
  if (kind === 'categorypage')
    return make(
      findDepartment(code, concept, country),
      slotsOf(storefront, 'categorySlotSuffix').map((suffix) => `${site}-CatePage-${code}-${suffix}`),
    );
  if (landingPages.includes(name))
    return make(cross, [
      ...slotsOf(storefront, 'inhouselandingpage').map((slot) => `${pageId}-${slot}`),
      ...slotsOf(storefront, 'noSearchResultPage').map((slot) => `${site}-${slot}`),
    ]);
  throw notFound(`There is no page ${pageId}`, pageId);
}
