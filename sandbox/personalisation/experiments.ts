import type { Viewer } from '../catalogue/productAnswer';
import { htmlStrip, offerStrip } from './strips';

interface Experiment {
  /** The pages that are told of it; none stands for the address form, whose hosts name it as they like. */
  readonly pages: readonly string[];
  /** Whether a shopper sees it while nobody has switched it. */
  readonly runs: boolean;
  /** Experiments with the same name here fill one place, so one runs at a time. */
  readonly place?: string;
  readonly threshold?: number;
  readonly settings?: (viewer: Viewer) => object;
}

const on = (pages: string, more?: Partial<Experiment>): Experiment => ({
  pages: pages.split(' ').filter(Boolean),
  runs: true,
  ...more,
});
const off = (pages: string, more?: Partial<Experiment>) => on(pages, { ...more, runs: false });

const button = (text: string, text_ar: string) => ({
  settings: () => ({ text, text_ar, backgroundColor: '#1d7a46', color: '#ffffff', font: 16 }),
});
const pickUp = {
  place: 'pick-up',
  settings: ({ origin, storefront }: Viewer) => ({
    banner_url_en: `${origin}/pictures/banner/${storefront.concept}/en/cross/pickup.png`,
    banner_url_ar: `${origin}/pictures/banner/${storefront.concept}/ar/cross/pickup.png`,
  }),
};

/** What the experience service can decide, by slot. What only adds a step or takes something away is off. */
export const experiments = {
  PromoView: on('HomePage', { settings: offerStrip }),
  html_data: on('HomePage', { settings: htmlStrip }),
  algolia_key: off('HomePage', { settings: () => ({ city: 'Riyadh', relevanceSuffix: '_riyadh' }) }),
  buy_it_again: on('HomePage basketPage'),
  Search_Dropdown_VARIANTA: off('HomePage', { place: 'suggestions' }),
  Search_Dropdown_VARIANTB: on('HomePage', { place: 'suggestions' }),

  newPLP: on('SearchPage'),
  showNewFilter: on('SearchPage'),
  showFiltersInPLP: on('SearchPage'),
  RATINGS_ON_PLP: on('SearchPage'),
  BEST_SELLER_ENABLED_PLP: on('SearchPage'),

  RATINGS_ON_PDP: on('ProductPage'),
  PdpPROMOTION: on('ProductPage'),
  USP_PAYMENT_OVERVIEW_CUSTOMIZED_PDP: on('ProductPage'),
  ModularPDP: on('ProductPage'),
  NON_SELLABLE_MODULAR_PRODUCT: on('ProductPage'),
  BundleDiscountPDP: on('ProductPage'),
  HybridPDP: off('ProductPage'),
  prebasket_calculation: off('ProductPage'),
  RATINGS_AND_REVIEWS: off('ProductPage'),
  VIEW_SIMILAR_PRODUCTS: off('ProductPage'),
  DynamicSuggestions: on('ProductPage_In_Stock ProductPage_Out_Of_Stock'),
  PROMOTION_EXPOSURE_PREBASKET: on('PreBasketPage'),

  checkoutNow: off('basketPage', button('Checkout securely', 'إتمام الشراء بأمان')),
  free_shipping_progress: on('basketPage', { threshold: 10 }),
  WishlistInCartList: off('BasketPage', { place: 'favourites' }),
  WishlistInCartTab: on('BasketPage', { place: 'favourites' }),
  RecommendationCart: off('BasketPage'),

  areaSelector: on(''),
  AddressLine2: on(''),
  AddressId: on(''),
  fodel_old_ui_variant: off('ShippingPage', pickUp),
  fodel_ui_variant_1: off('ShippingPage', pickUp),
  fodel_ui_variant_2: on('ShippingPage', pickUp),

  CTA_Button: off('PaymentPage', button('Pay securely', 'ادفع بأمان')),
  CTA_Button_COD: off('PaymentPage', button('Order and pay on delivery', 'اطلب وادفع عند الاستلام')),
  CTA_Buynow_Button: off('PaymentPage', button('Buy it now', 'اشترِ الآن')),
  CTA_Buynow_Button_COD: off(
    'PaymentPage',
    button('Buy now, pay on delivery', 'اشترِ الآن وادفع عند الاستلام'),
  ),
  TABBY: on('PaymentPage'),
  Email_consent_from_User: on('PaymentPage'),

  SigninOtpFlowCheckout: off('Signin'),
  SignupOtpFlowCheckout: off('Signup'),
  VeloraPopupCreate: on('VeloraPopup'),

  // These answer with products or numbers, not with a slot.
  you_may_also_like: on('HomePage ProductPage PreBasketPage BasketPage Thankyou'),
  customers_also_viewed: on('ProductPage PreBasketPage'),
  view_similar_products: on('ProductPage'),
  socialProof: on('ProductPage'),
} satisfies Record<string, Experiment>;

export type ExperimentName = keyof typeof experiments;
