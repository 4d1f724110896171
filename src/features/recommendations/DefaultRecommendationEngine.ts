import { EventType } from '#/events/EventType';
import type { AnalyticsEvent } from '#/events/TrackingAction';
import type { CMSProductRail } from '#/models/CMSProductRail';
import type { ProductDetail } from '#/models/ProductDetail';
import type { ProductRecommendations } from '#/models/ProductRecommendations';
import { logger } from '#/utils/logger';
import type { Entries } from '../cart/models/Entries';
import type { Order } from '../order/models/Order';
import type { MonetateResponse } from './models/MonetateResponse';
import { NotOffered } from './NotOffered';
import type { DecisionRequest, RailClick, RailImpression } from './RecommendationActions';
import { RecommendationUser } from './RecommendationUser';

export interface SignIn {
  readonly profile?: { readonly customerId?: string };
}

export type PageKey = 'PDP' | 'PRE_BASKET' | 'Search';
type Decision = MonetateResponse | undefined;
/** The experience service answers with its decisions, the rails service with a finished rail. */
export type RailAnswer = Decision | ProductRecommendations;

const nothing = async () => undefined;
const notOffered = () => Promise.reject(new NotOffered('Only the experience service offers this'));

/**
 * What every recommendation engine offers. An engine replaces what its service can do; here nothing is asked and
 * nothing answered, but it is always known who the shopper is.
 */
export class DefaultRecommendationEngine {
  get config(): object {
    return {};
  }
  initialize(): void {}
  didInitializeSuccessfully(): boolean {
    return true;
  }

  async trackEvent(event: AnalyticsEvent): Promise<void> {
    if (event.type === EventType.SignIn) await this.userLoggedIn(event.payload as SignIn | undefined);
    if (event.type === EventType.SignOut) await this.userLoggedOut();
  }
  async userLoggedIn(signIn?: SignIn): Promise<void> {
    const customerId = signIn?.profile?.customerId;
    if (customerId) await this.saveUserId(customerId);
    else logger.warn('Missing Sign In event payload', signIn);
  }
  async userLoggedOut(): Promise<void> {
    await this.createUserId();
  }

  get userId(): string {
    return RecommendationUser.id;
  }
  getUserId = RecommendationUser.getUserId;
  createUserId = RecommendationUser.createUserId;
  generateRandomUserId = RecommendationUser.generateRandomUserId;
  saveUserId = RecommendationUser.saveUserId;

  // Rails of products.
  getCustomersViewedProducts: (page: PageKey, product?: ProductDetail) => Promise<RailAnswer> = nothing;
  getYouMayAlsoLikeProducts: (page: PageKey, product: ProductDetail) => Promise<RailAnswer> = nothing;
  getYouMayAlsoLikeProductsForBasketScreen: (entries: readonly Entries[]) => Promise<RailAnswer> = nothing;
  getYouMayAlsoLikeProductsForHomeScreen: (products?: readonly CMSProductRail[]) => Promise<RailAnswer> =
    nothing;
  getYouMayAlsoLikeProductsForThankYouScreen: (order: Order) => Promise<RailAnswer> = nothing;

  // What a page is to look like for this shopper.
  getSplashScreenExperience: () => Promise<Decision | ''> = nothing;
  getPageExperience: (page: string) => Promise<Decision> = nothing;
  getCartPageCTAExperience: (page: string) => Promise<Decision> = nothing;
  getMonetateExperienceForAddressScreen: (page: string) => Promise<Decision> = nothing;
  getABTestingData: (request: DecisionRequest) => Promise<MonetateResponse> = notOffered;

  // What the shopper saw and pressed.
  sendClickEvent: (event: unknown) => Promise<void> = nothing;
  sendCTCClickEvent: () => Promise<void> = nothing;
  sendCartCtaClickEvent: () => Promise<void> = nothing;
  sendRecommendationClickEvent: (event: { readonly name: string }) => Promise<Decision> = nothing;
  sendABTestingEvent: (event: { readonly eventName: string }) => Promise<MonetateResponse> = notOffered;
  sendEndcapClickEvent: (click: RailClick) => Promise<Decision> = notOffered;
  sendEndcapImpressionEvent: (impression: RailImpression) => Promise<Decision> = notOffered;
}
