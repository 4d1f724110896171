/*
 * Implements the recommendation engine on top of `StrandsGateway`. The rail methods choose a title
 * and a template from the configuration and meet in `getRecommendations`, which adds the
 * parameters common to all requests. `trackEvent` translates the app's events into the service's
 * own event names. Both paths identify the shopper by the inherited `userId`, which signing in and
 * out changes, so events must be handled in the order in which they happen.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import { EventType } from '#/events/EventType';
import type { AnalyticsEvent } from '#/events/TrackingAction';
import type { ProductDetail } from '#/models/ProductDetail';
import { ProductRecommendations } from '#/models/ProductRecommendations';
import { logger } from '#/utils/logger';
import type { Entries } from '../../cart/models/Entries';
import type { Order } from '../../order/models/Order';
import { cartLinesOf } from '../cartLinesOf';
import { DefaultRecommendationEngine, type PageKey, type SignIn } from '../DefaultRecommendationEngine';
import { NotOffered } from '../NotOffered';
import { type ParameterList, StrandsGateway } from './StrandsGateway';

/** What this service reads of the app's tracking events. */
interface Tracked extends SignIn {
  readonly product?: { readonly baseProductPK: string };
  readonly template?: string;
  readonly order?: Order;
}

/**
 * The object has to cover every `PageKey`; under strict typing a new page without an entry here
 * does not compile.
 */
const templateOf = (templates: { readonly pdp: string; readonly preBasket: string }, page: PageKey): string =>
  ({ PDP: templates.pdp, PRE_BASKET: templates.preBasket, Search: '' })[page];

const logMissing = (name: string, event: Tracked) =>
  logger.error({ message: `Missing ${name} event payload`, event });

/** The rails service, for India. It answers with finished rails and learns from what the shopper does. */
export class StrandsService extends DefaultRecommendationEngine {
  /**
   * Read once, when the engine is created, and used for all later requests.
   */
  private readonly settings = ConfigHelper.getStrandsConfig();
  didInitialize = false;

  override get config() {
    return this.settings;
  }
  override initialize(): void {
    // There is no connection to set up, so success means no more than that the service is enabled.
    this.didInitialize = this.settings.isEnabled;
  }
  override didInitializeSuccessfully(): boolean {
    return this.didInitialize;
  }

  /**
   * The rail methods are arrow functions held in fields, so they keep their `this` even when
   * passed around detached.
   */
  override getCustomersViewedProducts = (page: PageKey, product?: ProductDetail) => {
    const { titles, templates } = this.config;
    // Returned as a rejected promise instead of thrown, so the caller meets it where it handles
    // failed requests.
    if (!product) return Promise.reject(new NotOffered('The rails service needs a product'));
    const tpl = templateOf(templates.customersViewed, page);
    return this.getRecommendations(titles.customersAlsoViewed, { item: product.baseProductPK, tpl });
  };

  override getYouMayAlsoLikeProducts = (page: PageKey, product: ProductDetail) => {
    const { titles, templates } = this.config;
    const tpl = templateOf(templates.youMayAlsoLike, page);
    return this.getRecommendations(titles.youMayAlsoLike, { item: product.baseProductPK, tpl });
  };

  /**
   * Takes no parameters, so products that a caller passes for the home page are ignored, and the
   * request names no item.
   */
  override getYouMayAlsoLikeProductsForHomeScreen = () =>
    this.getRecommendations(this.config.titles.home, { tpl: this.config.templates.youMayAlsoLike.home });

  override getYouMayAlsoLikeProductsForBasketScreen = async (entries: readonly Entries[]) => {
    // An empty basket has no items to ask about, so it gets a blank rail without a request.
    if (entries.length === 0) return new ProductRecommendations();
    const { titles, templates } = this.config;
    return this.getRecommendations(titles.youMayAlsoLike, {
      amount: '12',
      item: this.getProductIdsFromEntries(entries),
      tpl: templates.youMayAlsoLike.basket,
    });
  };

  override getYouMayAlsoLikeProductsForThankYouScreen = ({ guestCustomer }: Order) => {
    // Guests and customers have separate templates on the thank-you page; the order itself tells
    // which one applies.
    const { thankYou, thankYouAnonymous } = this.config.templates.youMayAlsoLike;
    const tpl = guestCustomer ? thankYouAnonymous : thankYou;
    return this.getRecommendations(this.config.titles.youMayAlsoLike, { tpl });
  };

  override getSplashScreenExperience = async () => '' as const;

  // This service counts no rails that were seen, and learns of a tap from the app's own event.
  override sendEndcapImpressionEvent = async () => undefined;
  override sendEndcapClickEvent = async () => undefined;

  override async trackEvent({ type, payload }: AnalyticsEvent): Promise<void> {
    // A disabled service hears nothing. Event types without a case below are passed over silently.
    if (!this.config.isEnabled) return;
    // The payload is cast, not checked, so each handler tests for the part it needs and logs the
    // event if that is missing.
    const event = (payload ?? {}) as Tracked;
    switch (type) {
      case EventType.AddToCart:
        return this.trackProduct('updateshoppingcart.sbs', 'Add to Cart', event);
      case EventType.ProductView:
        return this.trackProduct('visited.sbs', 'Product View', event);
      case EventType.ProductRecommendationClick:
        // Only a click passes on a template, the one that the event carries.
        return this.trackProduct('clickedrecommendation.sbs', 'Recommendation Click', event, event.template);
      case EventType.Purchase:
        return this.trackPurchase(event);
      case EventType.SignIn:
        return this.trackSignIn(event);
      case EventType.SignOut:
        return this.userLoggedOut();
    }
  }

  private async trackSignIn(event: Tracked): Promise<void> {
    const customerId = event.profile?.customerId;
    if (!customerId) return logMissing('Sign In', event);
    // Must be read before `userLoggedIn`, which changes `userId`. Afterwards the old id would be
    // gone and both parameters would name the customer.
    const oldId = this.userId;
    // A repeated sign-in of the same customer changes nothing and is not reported.
    if (customerId === oldId) return;
    await this.userLoggedIn(event);
    // The common parameters are collected after the sign-in, so `user` is already the customer.
    // For a guest G who becomes C7 the request carries `olduser` G and `user` C7.
    await this.send('userlogged.sbs', [['olduser', oldId || undefined], ...this.getCommonEventParameters()]);
  }

  private async trackProduct(eventType: string, name: string, event: Tracked, tpl?: string): Promise<void> {
    if (!event.product) return logMissing(name, event);
    const item = event.product.baseProductPK;
    // `tpl` stays undefined for views and basket events, whose recorded queries in the tests hold
    // no such parameter.
    await this.send(eventType, [['item', item], ['tpl', tpl], ...this.getCommonEventParameters()]);
  }

  private async trackPurchase(event: Tracked): Promise<void> {
    if (!event.order) return logMissing('Purchase', event);
    const { orderId, orderItems } = event.order;
    // Each order line becomes its own `item` of code, price and quantity, so two pieces at 33.50
    // give 'a::33.50::2'. An object could keep only one `item`, hence the list of pairs.
    await this.send('purchased.sbs', [
      ...this.getCommonEventParameters(),
      ['orderid', orderId],
      ...orderItems.map(
        ({ productCode, price, quantity }) => ['item', `${productCode}::${price}::${quantity}`] as const,
      ),
    ]);
  }

  private send(eventType: string, params: ParameterList): Promise<void> {
    return StrandsGateway.trackEvent({ pathParams: { eventType }, params });
  }

  /**
   * `cartLinesOf` resolves grouped entries first: a group of a and b followed by c gives 'a,b,c'.
   */
  private getProductIdsFromEntries(entries: readonly Entries[]): string {
    return cartLinesOf(entries)
      .map(({ baseProductPK }) => baseProductPK)
      .join(',');
  }
  private getCommonParameters() {
    // Put together for each request, because `userId` changes during the life of the engine.
    return { user: this.userId, format: 'json', apid: this.config.appId };
  }
  private getCommonEventParameters(): ParameterList {
    return Object.entries({ ...this.getCommonParameters(), needresult: 'true' });
  }
  /**
   * Later spreads win, so `params` can replace a default: the basket's amount of '12' takes the
   * place of '8', while the other rails keep '8'.
   */
  private async getRecommendations(title: string, params: Readonly<Record<string, string>>) {
    const rail = await StrandsGateway.getRecommendations({
      ...this.getCommonParameters(),
      amount: '8',
      ...params,
    });
    // The gateway knows only the template, so the title is added here, also to the empty rail of a
    // refusal.
    rail.title = title;
    return rail;
  }
}
