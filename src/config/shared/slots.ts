import { letters } from './letters';

export type SlotLists = Record<string, string[]>;

/** The pages that nearly every storefront lays out alike. Their names get the page or site id in front when read. */
export const commonPages: SlotLists = {
  inhouselandingpage: [
    'ParagraphSlot-InHousePage',
    ...letters('A', 'S').map((l) => `Section1${l}Slot-InHousePage`),
  ],
  categorySlotSuffix: letters('A', 'J').map((l) => `v2-Section1${l}Slot`),
  noSearchResultPage: letters('A', 'C').map((l) => `PopularCategorySlot1${l}-Emptypage`),
};

/** Lists built on a site id such as "orvellakw". */
export const slotLists = (site: string) => {
  const sections = (prefix: string, last: string) => [
    ...letters('A', 'C').map((l) => `${prefix}${l}Slot`),
    'Review-Banner-Card',
    `${prefix}DSlot`,
    'Buy-It-Again-Rail',
    ...letters('E', last).map((l) => `${prefix}${l}Slot`),
  ];
  const lists = {
    site,

    /** A home page: "A" is the site's section A, "+Name" its slot of that name; every other name stands as written. */
    home: (names: string) =>
      names.split(' ').map((name) => {
        if (name === 'Banner') return `HomePageRotatingBannerSlot-${site}-Homepage`;
        if (/^[A-Z]$/.test(name)) return `${site}-Section3${name}Slot-Homepage`;
        return name.startsWith('+') ? `${site}-${name.slice(1)}-Homepage` : name;
      }),

    department: (word: string, section = 3, last = 'O') => {
      const page = `${site}-DeptPage-${word}-v2-`;
      return [
        `${page}DepartmentSlots`,
        'Monetate-Promo-Strip',
        `${page}HomePageRotatingBannerSlot`,
        'HTML-strip',
        `${page}USPMessagesSlot`,
        `${site}-DeptPage-USPMessagesSlot`,
        ...sections(`${page}Section${section}`, last),
        `${site}-SocialMediaSlot-Homepage`,
      ];
    },
    departments: (...words: string[]): SlotLists =>
      Object.fromEntries(words.map((word) => [`${word}DepartmentSlotList`, lists.department(word)])),

    /** The page of all departments has no list of departments at its head. */
    crossDepartment: () => lists.department('cross').slice(1),

    /** The older department page; `twice` draws the centre-row banner before the buy-again rail as well. */
    shortDepartment: (word: string, twice = false) => {
      const centre = `${site}-${word}-departmentPageCentreRowBannerSlot`;
      return [
        `${site}-${word}-departmentPageRotatingBannerSlot`,
        'HTML-strip',
        ...[1, 2, 3].map((n) => `${site}-${word}-departmentpage-productCarousal${n}Slot`),
        'Review-Banner-Card',
        ...(twice ? [centre] : []),
        'Buy-It-Again-Rail',
        centre,
      ];
    },
    shortDepartments: (words: string[], twice = false): SlotLists =>
      Object.fromEntries(
        words.map((word) => [`${word}DepartmentSlotList`, lists.shortDepartment(word, twice)]),
      ),

    offers: { offersPage: [`${site}-OffersBannerSlot-OffersPage`] },

    /** A sale landing page. The app carries this list and reads it nowhere. */
    sale: [
      `${site}-wwdsale-LandingPageMainBannerSlot`,
      `${site}-wwdsale-LandingPageTopBannerSlot`,
      ...sections(`${site}-wwdsale-LandingPageSection3`, 'K'),
      `${site}-wwdsale-LandingPage-CentreParagraph-Slot`,
      `${site}-wwdsale-LandingPage-HomePageCentreRowOneBanner-Slot`,
      `${site}-wwdsale-LandingPage-HomePageCentreRowTwoBanner-Slot`,
    ],

    /** Landing pages of the brands sold inside the multi-brand store. */
    brandPages: (...brands: string[]): SlotLists =>
      Object.fromEntries(
        brands.map((brand) => {
          const page = `${site}-${brand}-v2-`;
          return [
            `${brand}_clpSlotList_v2`,
            [
              `${page}Section1ASlot`,
              'Monetate-Promo-Strip',
              `${page}Section2ASlot`,
              ...sections(`${page}Section3`, 'O'),
            ],
          ];
        }),
      ),
  };
  return lists;
};

export type Slots = ReturnType<typeof slotLists>;
