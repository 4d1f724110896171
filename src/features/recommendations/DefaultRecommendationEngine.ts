import { EventType } from '#/events/EventType';
import type { AnalyticsEvent } from '#/events/TrackingAction';
import type { CMSProductRail } from '#/models/CMSProductRail';
import { logger } from '#/utils/logger';
import { RecommendationUser } from './RecommendationUser';

interface SignIn {
  readonly profile?: { readonly customerId?: string };
}

const nothing = async () => undefined;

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

  // Rails of products. What comes back is the service's own kind of answer.
  getCustomersViewedProducts: (page: string, product?: CMSProductRail) => Promise<unknown> = nothing;
  getYouMayAlsoLikeProducts: (page: string, product: CMSProductRail) => Promise<unknown> = nothing;
  getYouMayAlsoLikeProductsForBasketScreen: (entries: readonly object[]) => Promise<unknown> = nothing;
  getYouMayAlsoLikeProductsForHomeScreen: (products?: readonly CMSProductRail[]) => Promise<unknown> =
    nothing;
  getYouMayAlsoLikeProductsForThankYouScreen: (order: object) => Promise<unknown> = nothing;

  // What a page is to look like for this shopper.
  getSplashScreenExperience: () => Promise<unknown> = nothing;
  getPageExperience: (page: string) => Promise<unknown> = nothing;
  getCartPageCTAExperience: (page: string) => Promise<unknown> = nothing;
  getMonetateExperienceForAddressScreen: (page: string) => Promise<unknown> = nothing;

  // What the shopper pressed.
  sendClickEvent: (event: unknown) => Promise<void> = nothing;
  sendCTCClickEvent: () => Promise<void> = nothing;
  sendCartCtaClickEvent: () => Promise<void> = nothing;
  sendRecommendationClickEvent: (event: { readonly name: string }) => Promise<unknown> = nothing;
}
