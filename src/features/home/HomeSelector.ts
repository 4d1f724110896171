import { ObjectMapper } from '#/utils/ObjectMapper';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { modelSelector, selectModel } from '../modelSelector';
import { MyAccountUtils } from '../user/MyAccountUtils';
import type { HomeState } from './HomeState';
import { homeMenu } from './homeMenu';
import { CMSPage, type CMSSlot } from './models/CMSPage';
import { EmptyMessages, type EmptyMessagingPage } from './models/EmptyMessagingPage';
import { NavigationModel } from './models/NavigationModel';

interface WithHome {
  readonly home: HomeState;
}
type PageType = 'PRODUCT' | 'CATEGORY' | 'PREBASKET';

const loading = (key: keyof HomeState['loaders']) => (state: WithHome) => state.home.loaders[key];
const error = (key: keyof HomeState['error']) => (state: WithHome) => state.home.error[key];

const menu = selectModel(NavigationModel, ({ home }: WithHome) => home.navigationNode);
const homePage = selectModel(CMSPage, ({ home }: WithHome) => home.homeCMS);

/** Builds from the menu; each time from a new copy, which `build` may change. */
const fromMenu = <T>(build: (tree: NavigationModel | undefined) => T) =>
  modelSelector(menu.record, (record) => build(menu.build(record)));

const componentsOf = (slots: readonly CMSSlot[], name: string) =>
  slots.filter(({ slotId }) => slotId.includes(name)).flatMap(({ components }) => components);

function offersOf({ slots }: CMSPage) {
  const texts = componentsOf(slots, 'CmsParagraphSlot-OffersPage');
  const text = (name: string) =>
    texts.filter(({ componentId }) => componentId.includes(name)).at(-1)?.content ?? '';
  return {
    title: text('OffersHeadingParagraphComponent'),
    subTitle: text('OffersSubHeadingParagraphComponent'),
    offers: componentsOf(slots, 'OffersBannerSlot-OffersPage'),
  };
}

const noProducts: readonly never[] = [];
const noStrip = new EmptyMessages();

function stripOf({ content }: EmptyMessagingPage, pageType: PageType): EmptyMessages {
  const device = PlatformUtils.isIOS() ? 'IPHONE' : 'ANDROID';
  const strips = content.items
    .filter(({ page }) => page === pageType)
    .flatMap(({ message }) => message)
    .filter(
      ({ position, isRestricted, devices }) =>
        position === 'TOP' && (!isRestricted || devices.includes(device)),
    );
  return strips.at(-1) ?? noStrip;
}

/** Reads the `home` slice. Screens take the models through `useModel`. */
export const HomeSelector = {
  getNavigationData: fromMenu(MyAccountUtils.getNavigationDrawer),
  getHomeNavigationNodes: fromMenu((tree) => homeMenu(tree?.navNodes[0]?.childNodes ?? [])),
  getDepartments: fromMenu(
    (tree) => tree?.navNodes[0]?.childNodes.find(({ nodeType }) => nodeType === 'DEPARTMENT')?.childNodes,
  ),
  getNavigationLoading: loading('navigationNode'),

  getCmsData: homePage,
  getCmsError: error('homeCMS'),
  getCmsLoading: loading('homeCMS'),
  /** The first two products of each slot that begins with a product carousel. */
  getVisibleProductsInProductCarousels: modelSelector(homePage.record, (record) =>
    (homePage.build(record)?.slots ?? []).flatMap(({ components: [first] }) =>
      first?.type === 'TVGProductCarouselComponent' ? first.products.slice(0, 2) : [],
    ),
  ),
  getDepartmentId: ({ home }: WithHome): string | undefined => home.departmentId || undefined,

  getOffers: modelSelector(
    ({ home }: WithHome) => home.offers,
    (record) => (record?.slots ? offersOf(ObjectMapper.deserialize(CMSPage, record)) : undefined),
  ),
  getOffersLoading: loading('offers'),
  getOffersError: error('offers'),

  getReInitialingApp: ({ home }: WithHome) => home.reInitialingApp,

  productsToBeReviewed: ({ home }: WithHome) => home.reviews.reviewData?.productToReview ?? noProducts,
  isReviewBannerHidden: ({ home }: WithHome) => home.reviews.isReviewBannerHidden,
  reviewsDataReceived: ({ home }: WithHome) => home.reviews.reviewsDataReceived,
  isReviewModalShown: ({ home }: WithHome) => home.reviews.isReviewModalShown,
  orderCreationDate: ({ home }: WithHome) => home.reviews.reviewData?.orderCreationDate,

  /** The strip of one page, with empty texts when it has none. */
  emptySlotMessages: modelSelector(
    ({ home }: WithHome, pageType: PageType) =>
      home.emptySlotMessages.page && stripOf(home.emptySlotMessages.page, pageType),
    (strip) => {
      if (!strip) return undefined;
      const { text, color, backgroundColor, linkname, url, linkColor } = strip;
      return { text, color, backgroundColor, linkName: linkname, linkUrl: url, linkColor };
    },
  ),
};
