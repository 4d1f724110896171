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
import { studioRange } from './studioRange';

const texts = {
  trending: { en: 'Trending now', ar: 'الأكثر رواجًا' },
  categories: { en: 'Shop by category', ar: 'تسوّق حسب الفئة' },
  arrivals: { en: 'New arrivals', ar: 'وصل حديثًا' },
  popular: { en: 'Most popular', ar: 'الأكثر شهرة' },
  flash: { en: 'Flash sale', ar: 'عروض خاطفة' },
  title: { en: 'Made for you', ar: 'صُمّم من أجلك' },
  story: {
    en: 'Our favourite finds of the season, chosen by our stylists.',
    ar: 'أجمل قطع الموسم، من اختيار خبراء الأناقة لدينا.',
  },
};

/** What the lettered sections of a page show. Those behind the last letter stay empty. */
const sections: Readonly<Record<string, MakeComponents>> = {
  A: cards(texts.trending, 'gifts', 'weekend', 'favourites', 'season'),
  B: (context) => [...rail('new', texts.arrivals)(context), ...studioRange(context)],
  C: single('sale'),
  D: categories('3X2', texts.categories),
  E: rail('sale', texts.flash),
  F: single('delivery'),
  G: rail('popular', texts.popular),
};

/** What a slot shows, by its name; the first match counts. */
const slotRules: readonly (readonly [RegExp, MakeComponents])[] = [
  [/^dastrel.*SocialMediaSlot/, socialLinks],
  [/(TopBrandsSlot|^dastrel\w\w-DeptPage-cross-.*Section3HSlot)/, brands],
  [/(Rotating|Main)BannerSlot/, heroes],
  [/^[a-z]+-[a-z]+-v2-Section1ASlot$/, heroes],
  [/-v2-USPMessagesSlot$/, promises],
  [/-DepartmentSlots$/, categories('1X4')],
  [/Paragraph/, paragraph(texts.title, texts.story)],
  [/(productCarousal1|SearchCategorySlot2|PopularCategorySlot1B)/, rail('new', texts.arrivals)],
  [/(productCarousal2|SearchCategorySlot1|PopularCategorySlot1A)/, categories('3X2', texts.categories)],
  [/productCarousal3/, rail('popular', texts.popular)],
  [/(CentreRow|Middle|Top)\w*Banner/, single('sale')],
  [/(TrendingOffers|BrandedOffers)Slot/, cards(texts.trending, 'gifts', 'weekend', 'favourites', 'season')],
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
  return slotRules.find(([rule]) => rule.test(slotId))?.[1] ?? (letter ? sections[letter] : undefined);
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
