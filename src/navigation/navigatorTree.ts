import { type RouteKey, RouteNames } from './RouteNames';

export interface ScreenRoute {
  readonly name: string;
  readonly screen: ScreenName;
  /** No back swipe: the screen is left by its own buttons only. */
  readonly isStill: boolean;
}

export interface ContainerRoute {
  readonly name: string;
  readonly child: Container;
}

export interface Container {
  readonly name: string;
  /** A switch shows exactly one child and forgets the one it leaves. */
  readonly type: 'switch' | 'stack' | 'tab';
  readonly routes: readonly (ScreenRoute | ContainerRoute)[];
}

interface Still<S extends string> {
  readonly still: S;
}
const still = <S extends string>(screen: S): Still<S> => ({ still: screen });

type Rows = Partial<Record<RouteKey, string | Still<string> | Container>>;

const nameOf = (row: string | Still<string>) => (typeof row === 'string' ? row : row.still) as ScreenName;

const routes = (rows: Rows, prefix = '') =>
  Object.entries(rows).map(([key, row]): ScreenRoute | ContainerRoute => {
    const name = prefix + RouteNames[key as RouteKey];
    return typeof row === 'object' && 'routes' in row
      ? { name, child: row }
      : { name, screen: nameOf(row), isStill: typeof row === 'object' };
  });

const container = (type: Container['type'], name: string, ...sets: Container['routes'][]): Container => ({
  name,
  type,
  routes: sets.flat(),
});

const loyaltyNewSet = {
  loyaltyNewClaim: still('LoyaltyClaimNewScreen'),
  loyaltyNewError: still('LoyaltyErrorNewScreen'),
  loyaltyNewOTP: still('LoyaltyOtpNewScreen'),
} as const satisfies Rows;

/** What an order's confirmation leads to. It opens in the same tab, as one that is left gives up its confirmation. */
const confirmationSet = {
  referral: 'ReferralScreen',
  loyalty: 'LoyaltyScreen',
  loyaltyOtp: 'LoyaltyOtpScreen',
  loyaltyCreateAccount: 'LoyaltyCreateScreen',
  loyaltyConfirmation: still('LoyaltyConfirmationScreen'),
  loyaltyNew: still('LoyaltyNewScreen'),
  ...loyaltyNewSet,
} as const satisfies Rows;

const giftCardSet = {
  giftCardDetails: 'GiftCardLandingScreen',
  addGiftCardScreen: 'AddGiftCardScreen',
  giftCardListScreen: still('GiftCardListScreen'),
  giftCardAddContactDetailsScreen: 'GiftCardAddContactDetailsScreen',
} as const satisfies Rows;

/** Every tab has a checkout of its own, under names that begin with the tab's prefix. */
const checkoutSet = {
  shipping: still('ShippingScreen'),
  fodelStoresListScreen: still('FodelStoresListScreen'),
  payment: still('PaymentScreen'),
  storeSearch: 'StoreSearchScreen',
  shippingAddressNewAddress: 'MyAccountAddAddressScreen',
  storeMapSearch: 'StoreMapSearchScreen',
  commonWebView: 'CommonWebViewScreen',
  orderConfirmation: still('OrderConfirmationScreen'),
  addCardPaymentOptions: 'AddPaymentCardScreen',
  paymentGateway: 'PaymentGatewayScreen',
  addressList: 'AddressListScreen',
  addressSearchList: 'AddressSearchListScreen',
  fodelStoreDetails: 'FodelStoreDetailsScreen',
} as const satisfies Rows;

export const loyaltyNewRoutes = routes(loyaltyNewSet);
export const confirmationRoutes = routes(confirmationSet);
export const giftCardRoutes = routes(giftCardSet);
export const checkoutRoutes = (prefix: string) => routes(checkoutSet, prefix);
export const checkoutNames = Object.keys(checkoutSet).map(
  (key) => RouteNames[key as keyof typeof checkoutSet],
);

const onBoarding = {
  countryLanguage: 'CountryLanguageScreen',
  notifyMe: still('NotifyMeScreen'),
  featureOnBoarding: still('FeatureOnBoardingScreen'),
  uspWalkThrough: still('USPWalkThroughScreen'),
  deptSelectionOnBoarding: still('DeptSelectionOnBoardingScreen'),
  decommissionSceen: still('DecommissionScreen'),
} as const satisfies Rows;

const home = {
  home: 'HomeScreen',
  homeSearchScreen: 'SearchScreen',
  homeProductSearch: 'ProductSearchScreen',
  noSearchResultsScreen: 'NoSearchResultsScreen',
  homeDeliveryAndReturn: 'DeliveryAndReturnScreen',
  homePreCheckout: 'PreCheckoutScreen',
  homeDepartmentListing: 'DepartmentListingScreen',
  homeDepartment: 'DepartmentScreen',
  homeOffers: 'OffersScreen',
  homeMore: 'MoreScreen',
  homeShopMoreBrands: 'ShopMoreBrandsScreen',
  homeProductDetails: 'ProductDetailsScreen',
  PDPCreditCardInfo: 'EasyPaymentPlansScreen',
  homeConceptLandingScreen: 'ConceptLandingScreen',
  homeInHouseLandingScreen: 'InHouseLandingScreen',
  storeLocation: 'StoreLocationScreen',
  homeNotificationCenterScreen: 'NotificationCentreScreen',
  homeNotificationsSettingScreen: 'NotificationsSettingScreen',
} as const satisfies Rows;

/** What offers and notes above a product lead to. A product lies in any tab, and Back has to find it there. */
const offerSet = {
  offers: 'OffersScreen',
  inHouseLandingScreen: 'InHouseLandingScreen',
  conceptLandingScreen: 'ConceptLandingScreen',
} as const satisfies Rows;

const shop = {
  shop: 'ShopScreen',
  ...offerSet,
  search: 'SearchScreen',
  productSearch: still('ProductSearchScreen'),
  departmentListing: 'DepartmentListingScreen',
  department: 'DepartmentScreen',
  more: 'MoreScreen',
  PDPCreditCardInfo: 'EasyPaymentPlansScreen',
  shopMoreBrands: 'ShopMoreBrandsScreen',
  searchProductDetails: 'ProductDetailsScreen',
  searchPreCheckout: 'PreCheckoutScreen',
  noSearchResultsScreen: 'NoSearchResultsScreen',
  searchDeliveryAndReturn: 'DeliveryAndReturnScreen',
  homeProductDetails: 'ProductDetailsScreen',
  homeNotificationCenterScreen: 'NotificationCentreScreen',
  homeNotificationsSettingScreen: 'NotificationsSettingScreen',
} as const satisfies Rows;

const basket = {
  basket: 'BasketScreen',
  ...offerSet,
  basketPreCheckout: 'PreCheckoutScreen',
  basketProductDetails: 'ProductDetailsScreen',
  PDPCreditCardInfo: 'EasyPaymentPlansScreen',
  basketProductSearch: 'ProductSearchScreen',
  noSearchResultsScreen: 'NoSearchResultsScreen',
  basketRefine: still('RefineScreen'),
  basketDeliveryAndReturn: 'DeliveryAndReturnScreen',
} as const satisfies Rows;

const favourite = {
  favourite: 'FavouritesScreen',
  ...offerSet,
  favouriteProductSearch: 'ProductSearchScreen',
  noSearchResultsScreen: 'NoSearchResultsScreen',
  favouritePreCheckout: 'PreCheckoutScreen',
  favouriteProductDetails: 'ProductDetailsScreen',
  PDPCreditCardInfo: 'EasyPaymentPlansScreen',
  favouriteDeliveryAndReturn: 'DeliveryAndReturnScreen',
} as const satisfies Rows;

const myAccount = {
  myAccount: 'MyAccountScreen',
  ...offerSet,
  orderHistory: still('OrderHistoryScreen'),
  myAccountSubScreen: still('MyAccountSubScreen'),
  myAccountAddressBook: still('MyAccountAddressBookScreen'),
  accountSetting: still('AccountSettingScreen'),
  favourite: 'FavouritesScreen',
  myCredit: still('MyCreditScreen'),
  reviewScreen: still('MyReviewsScreen'),
  myAccountPayment: still('MyAccountPaymentScreen'),
  myAccountAddAddressScreen: 'MyAccountAddAddressScreen',
  selectCountry: still('CountrySelectionScreen'),
  loyalty: still('LoyaltyScreen'),
  loyaltyOtp: 'LoyaltyOtpScreen',
  loyaltyConfirmation: still('LoyaltyConfirmationScreen'),
  loyaltyCreateAccount: 'LoyaltyCreateScreen',
  clickCollect: still('ClickCollectDefaultStoresScreen'),
  communications: still('CommunicationsScreen'),
  myAccountConfirmMobileNumber: 'ConfirmMobileNumberScreen',
  clickAndCollectSelectStore: 'ClickCollectStoreSelectionScreen',
  myAccountStoreSearch: 'StoreSearchScreen',
  editProfileInfo: 'EditProfileScreen',
  mobileNumberInUse: still('MobileNumberInUseScreen'),
  changePassword: 'ChangePasswordScreen',
  referral: still('ReferralScreen'),
  paymentOptions: still('AddPaymentCardScreen'),
  orderDetails: 'OrderDetailsScreen',
  orderDetailsAddNewAddressScreen: 'MyAccountAddAddressScreen',
  myAccountProductDetails: 'ProductDetailsScreen',
  PDPCreditCardInfo: 'EasyPaymentPlansScreen',
  myAccountProductSearch: 'ProductSearchScreen',
  noSearchResultsScreen: 'NoSearchResultsScreen',
  myAccountPreCheckout: 'PreCheckoutScreen',
  myAccountDeliveryAndReturn: 'DeliveryAndReturnScreen',
  myAccountNotificationsSettingScreen: still('NotificationsSettingScreen'),
  myAccountStoreLocator: still('StoreLocationScreen'),
  loyaltyNew: still('LoyaltyNewScreen'),
  myAccountMore: still('MoreScreen'),
} as const satisfies Rows;

const auth = {
  signIn: 'SignInScreen',
  signUp: still('SignUpScreen'),
  forgotPassword: 'ForgotPasswordScreen',
  confirmMobileNumber: still('ConfirmMobileNumberScreen'),
  myAccountWebViewAuth: 'CommonWebViewScreen',
  veloraPopupAccountFoundScreen: 'VeloraPopupAccountFoundScreen',
  veloraPopupBecomeMemberScreen: 'VeloraPopupBecomeMemberScreen',
} as const satisfies Rows;

const review = { addANewReview: 'AddNewReviewScreen' } as const satisfies Rows;
const loyaltyAccount = { loyaltyNewCreate: 'LoyaltyCreateNewScreen' } as const satisfies Rows;

const overTabs = {
  htmlWebView: 'HtmlWebViewScreen',
  writeToUs: 'WriteToUsScreen',
  areaDelivery: 'DeliveryAreasScreen',
  addBillingAddressScreen: 'AddBillingAddressScreen',
  decommissionSceen: 'DecommissionScreen',
  blank: 'BlankScreen',
  addressList: 'AddressListScreen',
  addressSearchList: 'AddressSearchListScreen',
} as const satisfies Rows;

const modals = {
  categoryFilter: 'CategoryFilterScreen',
  emiDetail: 'EmiDetailScreen',
  sizeGuideHtmlWebView: 'HtmlWebViewScreen',
  homeRefine: 'RefineScreen',
  searchRefine: 'RefineScreen',
  favouriteRefine: 'RefineScreen',
  myAccountRefine: 'RefineScreen',
  basketRefine: 'RefineScreen',
  homeRefineSelection: 'RefineSelectionScreen',
  searchRefineSelection: 'RefineSelectionScreen',
  favouriteRefineSelection: 'RefineSelectionScreen',
  myAccountRefineSelection: 'RefineSelectionScreen',
  basketRefineSelection: 'RefineSelectionScreen',
  fodelPlacesList: still('FodelPlacesListScreen'),
  resetPassword: 'ResetPasswordScreen',
} as const satisfies Rows;

const launch = { splash: 'LaunchScreen' } as const satisfies Rows;

const blocking = {
  appMaintenanceScreen: 'AppMaintenanceScreen',
  AppUpgradeScreen: 'AppUpgradeScreen',
  AppConfigErrorScreen: 'AppConfigErrorScreen',
  decommissionSceen: 'DecommissionScreen',
} as const satisfies Rows;

/** Rows that stand under their own names, and those that every tab has under its prefix. */
type OwnRows =
  | typeof launch
  | typeof blocking
  | typeof onBoarding
  | typeof home
  | typeof shop
  | typeof basket
  | typeof favourite
  | typeof myAccount
  | typeof auth
  | typeof review
  | typeof overTabs
  | typeof modals
  | typeof loyaltyAccount
  | typeof confirmationSet
  | typeof giftCardSet;
type TabRows = typeof checkoutSet;

type Names = typeof RouteNames;
/** The keys that any of several tables has, and what those tables say under one. */
export type KeysOf<Table> = Table extends unknown ? keyof Table : never;
export type ValueAt<Table, Key> = Table extends unknown
  ? Key extends keyof Table
    ? Table[Key]
    : never
  : never;
type ScreenIn<Row> = Row extends Still<infer Screen> ? Screen : Row;

export type CheckoutName = Names[keyof TabRows];
type CheckoutPrefix = Names[
  | 'homeStack'
  | 'searchStack'
  | 'basketStack'
  | 'favouritesStack'
  | 'myAccountStack'];

/** Every name that a screen is registered under, and that screen. */
export type ScreenRoutes = { [K in KeysOf<OwnRows> as Names[K]]: ScreenIn<ValueAt<OwnRows, K>> } & {
  [K in keyof TabRows as `${CheckoutPrefix}${Names[K]}`]: ScreenIn<TabRows[K]>;
};

export type ScreenName = ScreenRoutes[keyof ScreenRoutes];

const { homeStack, searchStack, basketStack, favouritesStack, myAccountStack } = RouteNames;

const tabs = container(
  'tab',
  RouteNames.tab,
  routes({
    homeStack: container(
      'stack',
      homeStack,
      routes(home),
      confirmationRoutes,
      giftCardRoutes,
      checkoutRoutes(homeStack),
    ),
    shopStack: container(
      'stack',
      RouteNames.shopStack,
      routes(shop),
      confirmationRoutes,
      giftCardRoutes,
      checkoutRoutes(searchStack),
    ),
    basketStack: container(
      'stack',
      basketStack,
      routes(basket),
      confirmationRoutes,
      checkoutRoutes(basketStack),
    ),
    favouritesStack: container(
      'stack',
      favouritesStack,
      routes(favourite),
      confirmationRoutes,
      checkoutRoutes(favouritesStack),
    ),
    myAccountStack: container(
      'stack',
      myAccountStack,
      routes(myAccount),
      loyaltyNewRoutes,
      giftCardRoutes,
      checkoutRoutes(myAccountStack),
    ),
  }),
);

/** Every screen and where it stands: navigators, going by name, the tab bar's rules read this one table. */
export const navigatorTree: Container = container(
  'switch',
  'root',
  routes(launch),
  routes({
    onBoarding: container('stack', RouteNames.onBoarding, routes(onBoarding)),
    app: container(
      'stack',
      RouteNames.app,
      routes({
        appStack: container('stack', RouteNames.appStack, routes({ tab: tabs }), routes(overTabs)),
        authStack: container('stack', RouteNames.authStack, routes(auth)),
        productStack: container('stack', RouteNames.productStack, routes(review)),
        loyaltyStack: container('stack', RouteNames.loyaltyStack, routes(loyaltyAccount), loyaltyNewRoutes),
      }),
      routes(modals),
    ),
  }),
  routes(blocking),
);
