import {
  brands,
  cards,
  categories,
  heroes,
  type MakeComponents,
  paragraph,
  promises,
  rail,
  single,
  socialLinks,
} from './components';
import type { PageContext } from './PageContext';
import { showcases } from './showcases';
import { studioRange } from './studioRange';

const texts = {
  trending: { en: 'Trending now', ar: 'الأكثر رواجًا' },
  categories: { en: 'Shop by category', ar: 'تسوّق حسب الفئة' },
  arrivals: { en: 'New arrivals', ar: 'وصل حديثًا' },
  popular: { en: 'Most popular', ar: 'الأكثر شهرة' },
  small: { en: 'Little prices', ar: 'أسعار صغيرة' },
  flash: { en: 'Flash sale', ar: 'عروض خاطفة' },
  title: { en: 'Made for you', ar: 'صُمّم من أجلك' },
  story: {
    en: 'Our favourite finds of the season, chosen by our stylists.',
    ar: 'أجمل قطع الموسم، من اختيار خبراء الأناقة لدينا.',
  },
};

type Sections = Readonly<Record<string, MakeComponents>>;

const trending = cards(texts.trending, 'gifts', 'giftCard', 'weekend', 'favourites', 'season');

/** Rows that come out even, where the number of categories allows it. */
const categoryGrid: MakeComponents = (context) => {
  const { length } = context.department.categories;
  return categories(length === 4 ? '2X2' : length > 6 ? '2X4' : '2X3', texts.categories)(context);
};

/** What the lettered sections of a page show. Those behind the last letter stay empty. */
const sections: Sections = {
  A: trending,
  B: (context) => [...rail('new', texts.arrivals)(context), ...studioRange(context)],
  C: showcases.film,
  D: rail('sale', texts.flash),
  E: categoryGrid,
  F: showcases.pair,
  G: rail('small', texts.small),
  H: showcases.ownBrand,
  I: single('delivery'),
};

/** In the Shop tab the categories come first. */
const categorySections: Sections = {
  A: categoryGrid,
  B: showcases.pair,
  C: rail('popular', texts.popular),
  D: single('sale'),
  E: rail('new', texts.arrivals),
  F: showcases.ownBrand,
};

/** What a slot shows, by its name; the first match counts. */
const slotRules: readonly (readonly [RegExp, MakeComponents])[] = [
  [/^dastrel.*SocialMediaSlot/, socialLinks],
  [/(TopBrandsSlot|^dastrel\w\w-DeptPage-cross-.*Section3HSlot)/, brands],
  [/(Rotating|Main)BannerSlot/, heroes],
  [/^[a-z]+-[a-z]+-v2-Section1ASlot$/, showcases.filmFirst],
  [/^[a-z]+-[a-z]+-v2-Section3CSlot$/, single('season')],
  [/-v2-USPMessagesSlot$/, promises],
  [/-DepartmentSlots$/, categories('1X4')],
  [/Paragraph/, paragraph(texts.title, texts.story)],
  [/(productCarousal1|SearchCategorySlot2|PopularCategorySlot1B)/, rail('new', texts.arrivals)],
  [/(productCarousal2|SearchCategorySlot1|PopularCategorySlot1A)/, categoryGrid],
  [/productCarousal3/, rail('popular', texts.popular)],
  [/(CentreRow|Middle|Top)\w*Banner/, single('sale')],
  [/(TrendingOffers|BrandedOffers)Slot/, trending],
  [/GreatRewardsSlot/, single('favourites')],
];

/** Some pages have several runs of lettered sections; the longest is filled. */
function longestRun(slotIds: readonly string[]): string {
  const counts = new Map<string, number>();
  for (const slotId of slotIds) {
    const run = /Section\d/.exec(slotId)?.[0];
    if (run) counts.set(run, (counts.get(run) ?? 0) + 1);
  }
  return [...counts].sort(([, a], [, b]) => b - a)[0]?.[0] ?? '';
}

function componentsFor(slotId: string, run: string): MakeComponents | undefined {
  const letter = run && new RegExp(`${run}([A-Z])Slot`).exec(slotId)?.[1];
  const lettered = slotId.includes('-CatePage-') ? categorySections : sections;
  return slotRules.find(([rule]) => rule.test(slotId))?.[1] ?? (letter ? lettered[letter] : undefined);
}

/** A page with these slots; one that has nothing to show is left out. */
export function makePage(pageId: string, slotIds: readonly string[], context: PageContext) {
  const run = longestRun(slotIds);
  return {
    pageId,
    pageName: context.department.name[context.language],
    slots: [...new Set(slotIds)].flatMap((slotId) => {
      const components = componentsFor(slotId, run)?.(context) ?? [];
      return components.length > 0 ? [{ slotId, components }] : [];
    }),
  };
}
