/*
 * Turns what the app knows of a page, product, basket or order into a list of events and sends it
 * with the device id and channel. Questions go through decide, which opens with the events that
 * describe the page; reports go through report, which opens with the user agent and the custom
 * variables. Both end in getMonetateResponse, which the splash screen and unknown clicks call
 * directly with lists of their own. The settings are read in initialize, which therefore has to
 * run before the first request.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import type { CMSProductRail } from '#/models/CMSProductRail';
import type { ProductDetail } from '#/models/ProductDetail';
import { DeviceUtils } from '#/storage/DeviceUtils';
import { PlatformUtils } from '#/utils/PlatformUtils';
import type { Entries } from '../../cart/models/Entries';
import type { Order } from '../../order/models/Order';
import { cartLinesOf } from '../cartLinesOf';
import { DefaultRecommendationEngine, type PageKey } from '../DefaultRecommendationEngine';
import { MonetateResponse } from '../models/MonetateResponse';
import { Pages } from '../Pages';
import { PageTypeEvents } from '../PageTypeEvents';
import type { DecisionRequest, RailClick, RailImpression } from '../RecommendationActions';
import { RecommendationTypes } from '../RecommendationTypes';
import { clickReportOf } from './clickReportOf';
import { type CustomVariable, type DecideEvent, DecideEvents as Events } from './DecideEvents';
import { MonetateGateway } from './MonetateGateway';

const recommendation = (value: string): CustomVariable => ({ variable: 'recommendation', value });
const alsoLike = recommendation(RecommendationTypes.YOU_MAY_ALSO_LIKE);
const alsoViewed = recommendation(RecommendationTypes.CUSTOMERS_ALSO_VIEWED);

/** The experience service, for every region but India. Each question and each report is one request. */
export class MonetateService extends DefaultRecommendationEngine {
  /**
   * Empty until initialize runs, hence Partial: readers must allow for each setting being absent.
   */
  private settings: Partial<ReturnType<typeof ConfigHelper.getMonetateConfig>> = {};

  override get config() {
    return this.settings;
  }
  override initialize(): void {
    // A copy taken once; later changes to the configuration are not seen until initialize runs
    // again.
    this.settings = ConfigHelper.getMonetateConfig();
  }

  /**
   * Goes through getABTestingData, so the variables come before the product, and the product may
   * be absent.
   */
  override getCustomersViewedProducts = (page: PageKey, product?: ProductDetail) =>
    this.getABTestingData({ pageType: Pages[page], product, customVariables: [alsoViewed] });

  /**
   * The search page is asked about without its name from Pages. Here the product comes before the
   * variables, the reverse of getABTestingData.
   */
  override getYouMayAlsoLikeProducts = (page: PageKey, product: ProductDetail) =>
    this.decide(
      page === 'Search' ? '' : Pages[page],
      Events.productDetailView(product),
      Events.customVariables(alsoLike),
    );

  /** The first product names the department that the shopper is in. */
  override getYouMayAlsoLikeProductsForHomeScreen = (products: readonly CMSProductRail[] = []) => {
    // An empty list gives undefined here, and then neither the department nor the thumbnail view
    // is sent.
    const value = products[0]?.departmentId;
    return this.decide(
      Pages.HOME,
      Events.customVariables(alsoLike, ...(value ? [{ variable: 'department', value }] : [])),
      products.length > 0 ? Events.productThumbnailView(products) : undefined,
    );
  };

  override getYouMayAlsoLikeProductsForBasketScreen = async (entries: readonly Entries[]) => {
    const lines = cartLinesOf(entries);
    // With no products to ask about, the answer is an empty response and no request is made.
    if (lines.length === 0) return new MonetateResponse();
    return this.decide(Pages.BASKET, Events.cart(lines), Events.customVariables(alsoLike));
  };

  /**
   * The same rule as for the basket, but the lines go out as a purchase under the order's id.
   */
  override getYouMayAlsoLikeProductsForThankYouScreen = async ({ orderId, entries }: Order) => {
    const lines = cartLinesOf(entries);
    if (lines.length === 0) return new MonetateResponse();
    return this.decide(Pages.THANK_YOU, Events.purchase(orderId, lines), Events.customVariables(alsoLike));
  };

  /**
   * Builds its own list instead of using decide: the variables come first, there is no user agent,
   * and the page type carries only the platform, as in "SplashPage_ios".
   */
  override getSplashScreenExperience = () =>
    this.getMonetateResponse([
      Events.customVariables(),
      Events.decisionRequest(Pages.SPLASH),
      Events.pageView(Pages.SPLASH, Pages.SPLASH + PlatformUtils.getPlatformWithUnderscore()),
    ]);
  override getPageExperience = (page: string) => this.decide(page);
  override getCartPageCTAExperience = (page: string) => this.decide(page);
  override getMonetateExperienceForAddressScreen = (page: string) =>
    this.decide(page, Events.customVariables());
  /**
   * Without a product the last argument is undefined, which decide drops.
   */
  override getABTestingData = ({ pageType, product, customVariables = [] }: DecisionRequest) =>
    this.decide(
      pageType,
      Events.customVariables(...customVariables),
      product && Events.productDetailView(product),
    );

  override sendABTestingEvent = ({ eventName }: { readonly eventName: string }) =>
    this.report(Events.pageEvent(eventName));
  /**
   * Waits for the report but gives no decisions back. A failed call still rejects, so the caller
   * has to deal with that.
   */
  override sendCTCClickEvent = async () => {
    await this.report(Events.pageEvent(PageTypeEvents.PAYMENT_CTC_CLICK));
  };
  override sendCartCtaClickEvent = async () => {
    await this.report(Events.pageEvent(PageTypeEvents.CART_CTA_TAPPED_EVENT));
  };
  /**
   * One clicked product is sent as a list of one, so slotIndex becomes its slot unchanged.
   */
  override sendEndcapClickEvent = ({ productRecommendations, product, slotIndex }: RailClick) =>
    this.report(Events.endcapClicks(productRecommendations, [product], slotIndex));
  /**
   * Only the start of the range is used; the number of products decides where the slots end.
   */
  override sendEndcapImpressionEvent = ({ productRecommendations, products, startRange }: RailImpression) =>
    this.report(Events.endcapImpressions(productRecommendations, products, startRange));
  override sendRecommendationClickEvent = ({ name }: { readonly name: string }) => {
    const click = clickReportOf(name);
    // A click that clickReportOf does not know still makes a request, with an empty list of
    // events, so the caller gets a response either way.
    if (!click) return this.getMonetateResponse([]);
    // The recommendation variable is added only if the click's row names one; a plain page event
    // goes without it.
    const variables = click.recommendation ? [recommendation(click.recommendation)] : [];
    return this.report(Events.pageEvent(click.pageEvent), ...variables);
  };

  /**
   * Context events may be undefined, so callers can pass an optional one in place without building
   * the list themselves.
   */
  private decide(page: string, ...context: readonly (DecideEvent | undefined)[]) {
    const events = [Events.decisionRequest(page), Events.pageView(page), Events.userAgent(), ...context];
    // Drops the undefined ones and keeps the order of the rest, so a home page without products
    // sends four events instead of five.
    return this.getMonetateResponse(events.filter((event) => !!event));
  }
  /**
   * The event itself comes last, after the user agent and the variables that describe its setting.
   */
  private report(event: DecideEvent, ...variables: readonly CustomVariable[]) {
    return this.getMonetateResponse([Events.userAgent(), Events.customVariables(...variables), event]);
  }
  async getMonetateResponse(events: readonly DecideEvent[]): Promise<MonetateResponse> {
    // The device id is awaited first, so if reading it fails the call rejects before anything is
    // sent.
    const deviceId = await DeviceUtils.getDeviceId();
    return MonetateGateway.getMonetateResponse({ channel: this.config.channel ?? '', deviceId, events });
  }
}
