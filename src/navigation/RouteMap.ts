import { checkoutNames } from './navigatorTree';
import { RouteNames } from './RouteNames';

type Names = Readonly<Record<string, string>>;

/** The generic checkout names under a tab's prefix. */
export const checkoutRouteMap = (prefix: string): Names =>
  Object.fromEntries(checkoutNames.map((name) => [name, prefix + name]));

const { homeStack, shopStack, searchStack, basketStack, favouritesStack, myAccountStack } = RouteNames;

/** What a tab calls a screen that every tab has; a name without an entry stands for itself. */
export const RouteMap: Readonly<Record<string, Names>> = {
  [homeStack]: {
    ProductDetails: 'HomeProductDetails',
    ProductSearch: 'HomeProductSearch',
    SearchRefine: 'HomeRefine',
    SearchRefineSelection: 'HomeRefineSelection',
    PreCheckout: 'HomePreCheckOut',
    DeliveryAndReturn: 'homeDeliveryAndReturn',
    htmlWebView: 'SizeGuideHtmlWebView',
    NotificationsSettingScreen: 'homeNotificationsSettingScreen',
    NotificationCenterScreen: 'HomeNotificationCenterScreen',
    ConceptLandingScreen: 'HomeConceptLandingScreen',
    InHouseLandingScreen: 'InHouseLandingScreen',
    Department: 'HomeDepartment',
    DepartmentListing: 'HomeDepartmentListing',
    More: 'HomeMore',
    Offers: 'HomeOffers',
    ShopMoreBrands: 'HomeShopMoreBrands',
    FodelPlacesList: 'FodelPlacesList',
    ...checkoutRouteMap(homeStack),
  },
  [shopStack]: {
    ProductDetails: 'SearchProductDetails',
    ProductSearch: 'ProductSearch',
    SearchRefine: 'SearchRefine',
    SearchRefineSelection: 'SearchRefineSelection',
    PreCheckout: 'SearchPreCheckout',
    DeliveryAndReturn: 'searchDeliveryAndReturn',
    htmlWebView: 'SizeGuideHtmlWebView',
    ...checkoutRouteMap(searchStack),
  },
  [basketStack]: {
    ProductDetails: 'BasketProductDetails',
    ProductSearch: 'BasketProductSearch',
    SearchRefine: 'BasketRefine',
    SearchRefineSelection: 'BasketRefineSelection',
    PreCheckout: 'BasketPreCheckout',
    DeliveryAndReturn: 'basketDeliveryAndReturn',
    htmlWebView: 'SizeGuideHtmlWebView',
    ...checkoutRouteMap(basketStack),
  },
  [favouritesStack]: {
    ProductDetails: 'FavouriteProductDetails',
    ProductSearch: 'FavouriteProductSearch',
    SearchRefine: 'FavouriteRefine',
    SearchRefineSelection: 'FavouriteRefineSelection',
    PreCheckout: 'FavouritePreCheckout',
    DeliveryAndReturn: 'favouriteDeliveryAndReturn',
    htmlWebView: 'SizeGuideHtmlWebView',
    ...checkoutRouteMap(favouritesStack),
  },
  [myAccountStack]: {
    ProductDetails: 'MyAccountProductDetails',
    ProductSearch: 'MyAccountProductSearch',
    SearchRefine: 'MyAccountRefine',
    SearchRefineSelection: 'MyAccountRefineSelection',
    PreCheckout: 'MyAccountPreCheckout',
    DeliveryAndReturn: 'myAccountDeliveryAndReturn',
    htmlWebView: 'SizeGuideHtmlWebView',
    NotificationsSettingScreen: 'myAccountNotificationsSettingScreen',
    ...checkoutRouteMap(myAccountStack),
  },
};

/** The name under which the tab of the asking screen has a screen. */
export const routeInStack = (stack: string | undefined, name: string): string =>
  (stack !== undefined && RouteMap[stack]?.[name]) || name;
