/*
 * Splits the app's screens into areas whose code is imported on demand, and finds the area that a
 * screen belongs to. Each entry pairs a dynamic import with the names of its screens, so a name
 * can be looked up before any of that code has come. Shipping and payment also pass
 * `lateDragSheet` as something they need. The types at the end compare the lists with the
 * navigator's screens, and `areaOf` is the way in for callers.
 */
import { lateDragSheet } from '#/components/organisms/lateDragSheet';
import type { ScreenName } from '#/navigation/navigatorTree';
import { type Area, area } from './area';
import type { firstScreens } from './firstScreens';

/** Every area that the launch screen can do without, in the order in which a shopper is likely to want them. */
export const areas = {
  home: area(
    () => import('./home/homeScreens'),
    [
      'ConceptLandingScreen',
      'DepartmentListingScreen',
      'DepartmentScreen',
      'HomeScreen',
      'InHouseLandingScreen',
      'MoreScreen',
      'OffersScreen',
      'ShopMoreBrandsScreen',
      'ShopScreen',
    ],
  ),
  onboarding: area(
    () => import('./onboarding/onboardingScreens'),
    [
      'CountryLanguageScreen',
      'CountrySelectionScreen',
      'DeptSelectionOnBoardingScreen',
      'FeatureOnBoardingScreen',
      'NotifyMeScreen',
      'USPWalkThroughScreen',
    ],
  ),
  search: area(
    () => import('./search/searchScreens'),
    [
      'CategoryFilterScreen',
      'NoSearchResultsScreen',
      'ProductSearchScreen',
      'RefineScreen',
      'RefineSelectionScreen',
      'SearchScreen',
    ],
  ),
  product: area(() => import('./product/productScreens'), ['ProductDetailsScreen']),
  basket: area(() => import('./basket/basketScreens'), ['BasketScreen', 'PreCheckoutScreen']),
  favourites: area(() => import('./favourites/favouritesScreens'), ['FavouritesScreen']),
  account: area(
    () => import('./account/accountScreens'),
    [
      'AccountSettingScreen',
      'AddBillingAddressScreen',
      'AddressListScreen',
      'AddressSearchListScreen',
      'ChangePasswordScreen',
      'CommunicationsScreen',
      'ConfirmMobileNumberScreen',
      'EditProfileScreen',
      'ForgotPasswordScreen',
      'MobileNumberInUseScreen',
      'MyAccountAddAddressScreen',
      'MyAccountAddressBookScreen',
      'MyAccountPaymentScreen',
      'MyAccountScreen',
      'MyAccountSubScreen',
      'ResetPasswordScreen',
      'SignInScreen',
      'SignUpScreen',
    ],
  ),
  webContent: area(
    () => import('./webContent/webContentScreens'),
    ['CommonWebViewScreen', 'HtmlWebViewScreen'],
  ),
  shipping: area(
    () => import('./shipping/shippingScreens'),
    [
      'ClickCollectDefaultStoresScreen',
      'ClickCollectStoreSelectionScreen',
      'DeliveryAndReturnScreen',
      'DeliveryAreasScreen',
      'FodelPlacesListScreen',
      'FodelStoreDetailsScreen',
      'FodelStoresListScreen',
      'ShippingScreen',
      'StoreMapSearchScreen',
      'StoreSearchScreen',
    ],
    lateDragSheet,
  ),
  payment: area(
    () => import('./payment/paymentScreens'),
    [
      'AddPaymentCardScreen',
      'EasyPaymentPlansScreen',
      'EmiDetailScreen',
      'OrderConfirmationScreen',
      'PaymentGatewayScreen',
      'PaymentScreen',
    ],
    lateDragSheet,
  ),
  orders: area(
    () => import('./orders/ordersScreens'),
    ['AddNewReviewScreen', 'MyReviewsScreen', 'OrderDetailsScreen', 'OrderHistoryScreen', 'WriteToUsScreen'],
  ),
  notifications: area(
    () => import('./notifications/notificationsScreens'),
    ['NotificationCentreScreen', 'NotificationsSettingScreen'],
  ),
  loyalty: area(
    () => import('./loyalty/loyaltyScreens'),
    [
      'LoyaltyClaimNewScreen',
      'LoyaltyConfirmationScreen',
      'LoyaltyCreateNewScreen',
      'LoyaltyCreateScreen',
      'LoyaltyErrorNewScreen',
      'LoyaltyNewScreen',
      'LoyaltyOtpNewScreen',
      'LoyaltyOtpScreen',
      'LoyaltyScreen',
      'VeloraPopupAccountFoundScreen',
      'VeloraPopupBecomeMemberScreen',
    ],
  ),
  wallet: area(() => import('./wallet/walletScreens'), ['MyCreditScreen', 'ReferralScreen']),
  giftCards: area(
    () => import('./giftCards/giftCardsScreens'),
    ['AddGiftCardScreen', 'GiftCardAddContactDetailsScreen', 'GiftCardLandingScreen', 'GiftCardListScreen'],
  ),
  stores: area(() => import('./stores/storesScreens'), ['StoreLocationScreen']),
};

/**
 * The navigator's screens less those in the table of first screens. That table is imported as a
 * type, so its code is not pulled in from here.
 */
type LateName = Exclude<ScreenName, keyof typeof firstScreens>;
/**
 * The union of the exact names in the lists, since `area` infers literal names rather than plain
 * strings. `areaOf` hands a `LateName` to a parameter of this type, and that call is what fails to
 * compile when a name is not listed.
 */
type ListedName = (typeof areas)[keyof typeof areas]['names'][number];

/**
 * Keeps the order of `areas`. Widening each entry to a plain `Area` compiles because `screen` is
 * declared there as a method, whose parameters TypeScript compares loosely.
 */
const all: readonly Area[] = Object.values(areas);
/**
 * The cast drops the undefined of `find`, which holds because a `ListedName` comes from these same
 * lists. A name entered in two lists would give the earlier area. For example,
 * 'StoreMapSearchScreen' passes over the areas before shipping and stops there, never reaching
 * stores.
 */
const areaWith = (name: ListedName): Area => all.find(({ names }) => names.includes(name)) as Area;

/** Does not compile while a screen of the navigator is missing in the lists above. */
export const areaOf = (name: LateName): Area => areaWith(name);
