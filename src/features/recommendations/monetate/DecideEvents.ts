/*
 * Builds the plain event objects that make up a request to the experience service. Small helpers
 * read the country, language and platform, and the builders combine these with what the caller
 * knows of pages, products, cart lines and rails. Nothing is sent or remembered here; callers put
 * the results in a list in the order they want.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import type { CMSProductRail } from '#/models/CMSProductRail';
import type { ProductDetail } from '#/models/ProductDetail';
import type { ProductRecommendations } from '#/models/ProductRecommendations';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StringUtils } from '#/utils/StringUtils';
import type { CartLine } from '../cartLinesOf';
import { EventTypes } from '../EventTypes';

export interface DecideEvent {
  readonly eventType: string;
  /**
   * Lets each kind of event carry members of its own, while eventType stays the one that all must
   * have.
   */
  readonly [member: string]: unknown;
}
export interface CustomVariable {
  readonly variable: string;
  readonly value: string;
}

/**
 * These are functions and not constants, so that a change of country or language shows in the next
 * event.
 */
const country = () => ConfigHelper.getCountryCode().toLowerCase();
const language = () => ConfigHelper.getLanguage().toLowerCase();
const platform = () => (PlatformUtils.isIOS() ? 'iOS' : 'ANDROID');

/**
 * For "HomePage" in the country "ae", in English on iOS, this gives "HomePage_ae_en_ios".
 */
const pageTypeOf = (page: string) =>
  `${page}_${country()}_${language()}${PlatformUtils.getPlatformWithUnderscore()}`;
/**
 * The same page gives "ae/en/HomePage_ae_en_ios", with country and language both as folders and
 * within the name.
 */
const pathOf = (page: string) => `${country()}/${language()}/${pageTypeOf(page)}`;

/**
 * The unit price travels as text, 33.5 as "33.5", while the quantity stays a number.
 */
const wireLine = ({ baseProductPK, code, currencyISO, quantity, unitPrice }: CartLine) => ({
  pid: baseProductPK,
  sku: code,
  currency: currencyISO,
  quantity,
  value: String(unitPrice),
});

/**
 * Slots count on from firstIndex: two products shown from slot 10 get 10 and 11. The action id is
 * turned into text, whereas the experience id is passed on as it is.
 */
const endcap = (rail: ProductRecommendations, products: readonly CMSProductRail[], firstIndex: number) => ({
  actionId: String(rail.actionId),
  products: products.map(({ code, colorVariantCode }, index) => ({
    productId: code,
    sku: colorVariantCode,
    slotIndex: firstIndex + index,
    recsetId: rail.experienceId,
  })),
});

/** The events of which a request to the experience service is made. */
export const DecideEvents = {
  // A fresh requestId is made on every call, so two requests for the same page can be told apart.
  decisionRequest: (page: string) => ({
    eventType: EventTypes.DECISION_REQUEST,
    url: pathOf(page),
    requestId: StringUtils.generateUUID(),
    includeReporting: true,
  }),
  // A caller may replace the page type, but the path is still built from the page.
  pageView: (page: string, pageType = pageTypeOf(page)) => ({
    eventType: EventTypes.PAGE_VIEW,
    pageType,
    path: pathOf(page),
  }),
  userAgent: () => ({ eventType: EventTypes.USER_AGENT, userAgent: platform() }),
  // Further variables follow the three standard ones. Nothing removes duplicates, so a caller that
  // repeats a name sends it twice.
  customVariables: (...further: readonly CustomVariable[]) => ({
    eventType: EventTypes.CUSTOM_VARIABLES,
    customVariables: [
      { variable: 'Country', value: country() },
      { variable: 'Language', value: language() },
      { variable: 'platform', value: platform() },
      ...further,
    ],
  }),

  productDetailView: ({ baseProduct, productCode }: ProductDetail) => ({
    eventType: EventTypes.PRODUCT_DETAIL_VIEW,
    products: [{ productId: baseProduct, sku: productCode }],
  }),
  // Unlike the detail view, this lists bare product codes and not objects.
  productThumbnailView: (products: readonly CMSProductRail[]) => ({
    eventType: EventTypes.PRODUCT_THUMBNAIL_VIEW,
    products: products.map(({ code }) => code),
  }),
  cart: (lines: readonly CartLine[]) => ({ eventType: EventTypes.CART, cartLines: lines.map(wireLine) }),
  purchase: (purchaseId: string, lines: readonly CartLine[]) => ({
    eventType: EventTypes.PURCHASE,
    purchaseId,
    purchaseLines: lines.map(wireLine),
  }),

  pageEvent: (name: string) => ({ eventType: 'monetate:record:PageEvents', pageEvents: [name] }),
  // The parameters are taken from endcap itself, so clicks and impressions keep the same shape
  // when it changes.
  endcapClicks: (...clicked: Parameters<typeof endcap>) => ({
    eventType: 'monetate:record:EndcapClicks',
    endcapClicks: [endcap(...clicked)],
  }),
  endcapImpressions: (...shown: Parameters<typeof endcap>) => ({
    eventType: 'monetate:record:EndcapImpressions',
    endcapImpressions: [endcap(...shown)],
  }),
};
