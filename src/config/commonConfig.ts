/*
 * Supplies the base settings shared by all storefronts: service addresses, error texts, hidden
 * filters, analytics and feature switches. Error texts are looked up by server code and hold both
 * languages. In maskValues each key is a pattern whose lazy group stops at the first closing
 * character, so 'password=(.*?)&' matches just 'password=abc&' in 'password=abc&x=1&'. Switches
 * are mostly given for each platform, so a change for iOS needs its own edit for Android.
 */
import { productAnalytics, serviceAddresses } from './deployment';
import type { StorefrontConfig } from './StorefrontConfig';
import { loyaltyApiErrorMessages, loyaltyApiSuccessMessages } from './shared/loyaltyMessages';

/**
 * Stands under two error codes, one for a slot no longer available and one for a slot that is
 * required. Shoppers do the same in both cases, choosing a date and time again, so one edit here
 * changes both messages.
 */
const deliverySlotLost = {
  en: 'Sorry, something went wrong with your payment. Please select a delivery date & time once again to continue.',
  ar: 'عذرًا، حدث خطأ في عملية الدفع. يرجى تحديد تاريخ ووقت التوصيل مرة أخرى للمتابعة.',
};
/**
 * The same array serves as the en and the ar value of filtersHiddenInPLP. That is why it names the
 * fields of both languages: an entry added here is listed for both, and changing the array in
 * place would affect both.
 */
const hiddenInListings = [
  'price',
  'badge.title.en',
  'badge.title.ar',
  'allPromotions.en',
  'allPromotions.ar',
  'sort',
];

/** What every storefront starts from. Storefront records and the downloaded configuration lie above it. */
export const commonConfig: StorefrontConfig = {
  serviceAddresses,
  loyaltyApiErrorMessages,
  apiErrorMessages: {
    'invalid.email': { en: 'Please enter a valid email address', ar: 'يرجى إدخال عنوان بريد إلكتروني صالح' },
    'vprt.slot.notavailable.error.message': deliverySlotLost,
    'vprt.slot.required.error.message': deliverySlotLost,
    'voucher.already.applied': {
      en: 'We’re sorry, you’ve already used a voucher',
      ar: 'نأسف ، لقد استخدمت بالفعل قسيمة',
    },
    'cart.entries.missing': {
      en: "Oops! We've encountered some error in your basket, please tap OK to review",
      ar: 'عذرًا! لقد واجهنا خطأ ما يتعلق بسلة التسوق الخاصة بك، الرجاء النقر على "حسنًا" للاطلاع على التفاصيل',
    },
    'invalid.concept.entry.found': {
      en: 'Sorry, we’ve removed items that cannot be checked out from this site.',
      ar: 'عذرًا، قمنا بحذف المنتجات التي لا يمكن تسوقها من هذا الموقع.',
    },
  },
  loyaltyApiSuccessMessages,
  invisibleFilters: [
    'sort',
    'categoryFacetValue.en',
    'categoryFacetValue.ar',
    'allCategories',
    'concept.en',
    'concept.ar',
    'badge.invisible',
    'badge.visible',
  ],
  filtersHiddenInPLP: { en: hiddenInListings, ar: hiddenInListings },
  posthogModuleConfiguration: productAnalytics,
  posthogMaskConfiguration: {
    shouldEnableMasking: true,
    maskValues: {
      'password=(.*?)&': 'password=XXXXX&',
      'formattedAddress(.*?)}': 'masxXXXXXXX',
      'cardBinNumber(.*?)}': 'cardBinNumber=XXXXXX"}',
      'cardBinNumber(.*?)"': 'cardBinNumber=XXXXXX"',
      'cellphone(.*?),': 'cellphone:XXXXX',
    },
  },
  installedStoreValues: { 'com.android.vending': 'Google Play', 'com.huawei.appmarket': 'Huawei' },
  veloraTnCEnabled: { ios: { enabled: false }, android: { enabled: false } },
  shouldEnableAdvertiserTrackingFb: '0',
  disableFacebookEventTracking: false,
  enableMobileNumberInUseNewFlow: { ios: { enabled: true }, android: { enabled: true } },
  enableResetPasswordNativeFlow: { ios: { enabled: false }, android: { enabled: false } },
  GiftCardNumLength: 25,
  requestTimeOutConfiguration: { monetate: 10_000, hybris: 10_000 },
  giftCardSupportedPaymentModes: { ios: ['CREDIT_CARD'], android: ['CREDIT_CARD'] },
  GiftCardApiErrorMessages: {
    'giftcard.data.not.found': {
      en: 'Uh oh. we are unable to connect. Please try again after few minutes. Sorry !',
      ar: 'عفوًا، يتعذر علينا الاتصال. يرجى إعادة المحاولة بعد بضع دقائق.',
    },
  },
};
