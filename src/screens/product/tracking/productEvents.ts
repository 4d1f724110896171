import type { UnknownAction } from 'redux';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { GAActions } from '#/events/GAActions';
import { GAEvents } from '#/events/GAEvents';
import { GALabel } from '#/events/GALabel';
import { ClickEvents } from '#/features/recommendations/ClickEvents';
import { PageTypeEvents } from '#/features/recommendations/PageTypeEvents';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import type { ProductDetail } from '#/models/ProductDetail';
import { StringUtils } from '#/utils/StringUtils';

/** What one deed of the shopper reports, in order. What does not apply is `false`. */
export type Report = readonly (Pick<UnknownAction, 'type'> | false)[];

const event = (name: string, eventAction: string, eventLabel: string) =>
  AnalyticsActions.trackEvent({ event: name, eventAction, eventLabel });
const pdp = (action: string, label: string) => event(GAEvents.pdp, action, label);
/** Only the simplified page reports these. */
const click = (label: string) =>
  ConfigHelper.isSimplifiedPDPEnabled() && event(GAEvents.simplifiedPDP, GAActions.pdpClicks, label);
const both = (action: string, label: string) => [pdp(action, label), click(action)];
const experience = (eventName: string) => RecommendationActions.sendABTestEvent({ eventName });
const experienceOfPhone = (name: string) =>
  RecommendationActions.sendABTestEvent(StringUtils.getPlatformDependentEventName(name));

/** Every event of the product page: `track(productEvents.shared(product))`. */
export const productEvents = {
  sectionSeen: (label: string, action: string) => [event(GAEvents.simplifiedPDP, action, label)],

  // Top of the page
  shared: ({ productCode }: ProductDetail) => both(GAActions.socialShare, productCode),
  heartPressed: (productCode: string) => both(GAActions.addToFavourites, productCode),
  stripPressed: (productName: string) => both(GAActions.browsePromotionClick, productName),
  picturePressed: (index: number) => both(GAActions.imageClicked, String(index)),
  similarOpened: () => [experience(PageTypeEvents.VIEW_SIMILAR_PRODUCTS_BUTTON_CLICKED_PDP)],

  // Choosing and buying
  colourChosen: (colour: string) => both(GAActions.colorSelected, colour),
  sizeChosen: (size: string) => both(GAActions.sizeSelected, size),
  sizeGuideOpened: ({ productCode }: ProductDetail) => [pdp(GAActions.sizeGuide, productCode)],
  quantityChanged: (isMore: boolean, productName: string) => [
    click(GALabel.quantitySelect) ||
      pdp(isMore ? GAActions.quantityIncrease : GAActions.quantityDecrease, productName),
  ],
  notifyMeSent: ({ productCode }: ProductDetail) => both(GAActions.notifyMeClicked, productCode),
  basketPressed: () => [click(GAActions.addToCart), experience(ClickEvents.PDP_ATC)],
  additionBegun: ({ numberOfReviews }: ProductDetail) => [
    numberOfReviews > 0 && experience(PageTypeEvents.PDP_ATC_Ratings),
  ],
  buyNowPressed: ({ name }: ProductDetail) => [
    pdp(GAActions.buyNowClicked, name),
    experience(ClickEvents.PDP_ATC),
  ],

  // Information
  deliveryOpened: () => [click(GAActions.deliveryReturns)],
  instalmentsOpened: () => [click(GAActions.payInstallmentClicked)],
  payLaterClosed: () => [
    event(GAEvents.pdpInstallmentInfoClick, GAActions.clickAction, GALabel.tabbyInstallment),
  ],
  pointsOpened: () => [click(GAActions.loyalityIconClicked)],
  clickAndCollectOpened: () => [click(GAActions.cAndCLearMoreClicked)],
  sameDayLinkFollowed: () => [click(GAActions.sameDayDelvieryClick)],
  overviewToggled: () => [click(GAActions.overviewClicked)],
  reviewBegun: (isPrompted: boolean) => [
    isPrompted && experience(ClickEvents.Be_The_First_To_Review_Click_PDP),
  ],
  listingOpened: (isPromotion: boolean) => [
    isPromotion && click(GAActions.browsePromotionClick),
    experience(PageTypeEvents.PROMO_EXPOSURE_PDP),
  ],
  suggestionPressed: (eventName: string) => [experience(eventName)],

  // Sets and rails
  bundleAdded: () => [experience('bundle_discount_addAllToCartEvent')],
  setExtended: () => [experience(ClickEvents.LOAD_MORE_IN_MODULAR_PDP)],
  setPieceOpened: () => [experience(PageTypeEvents.MODULARLOOK_PRODUCT_CLICK)],
  setAdded: () => [experience(ClickEvents.ADD_ALL_PRODUCTS_CTA_PDP)],
  collectionPieceOpened: () => [click(GAActions.completeTheCollectionClicked)],
  collectionOpened: () => [click(GAActions.completeTheCollectionViewAllClicked)],
  alsoViewedOpened: () => [
    pdp(GAActions.recommendationClick, GALabel.customersAlsoViewed),
    click(GAActions.recommendationClick),
    experienceOfPhone(PageTypeEvents.CUSTOMERS_ALSO_VIEWED_EVENT),
  ],
  alsoLikedOpened: () => [
    pdp(GAActions.recommendationClick, GALabel.youMayAlsoLike),
    click(GAActions.youMayAlsoLikeClicked),
    experienceOfPhone(PageTypeEvents.YOU_MAY_LIKE_EVENT),
  ],
  gridTilePressed: () => [experienceOfPhone(PageTypeEvents.YOU_MAY_LIKE_EVENT)],
  gridExtended: () => [
    experience(ClickEvents.LOAD_MORE_IN_HYBRID_PDP),
    click(GAActions.youMayAlsoLikeLoadMore),
  ],
} satisfies Record<string, (...facts: never) => Report>;
