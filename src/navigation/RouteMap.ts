import { type CheckoutName, checkoutNames, type KeysOf, type ValueAt } from './navigatorTree';
import { RouteNames } from './RouteNames';
import type { RouteName } from './ScreenParams';

/** The generic checkout names under a tab's prefix. */
export const checkoutRouteMap = <Prefix extends string>(prefix: Prefix) =>
  Object.fromEntries(checkoutNames.map((name) => [name, prefix + name])) as {
    readonly [Name in CheckoutName]: `${Prefix}${Name}`;
  };

const { homeStack, shopStack, searchStack, basketStack, favouritesStack, myAccountStack } = RouteNames;

/** What a tab calls a screen that every tab has; a name without an entry stands for itself. */
export const RouteMap = {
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
} as const satisfies Readonly<Record<string, Readonly<Record<string, RouteName>>>>;

type Maps = (typeof RouteMap)[keyof typeof RouteMap];
/** The name of a route, or one that only the tabs' maps know. */
export type AskedName = KeysOf<Maps> | RouteName;
type RouteInStack<Name> = Extract<ValueAt<Maps, Name> | Name, RouteName>;
const maps: Readonly<Record<string, Readonly<Record<string, string>>>> = RouteMap;

/**
 * The name under which the tab of the asking screen has a screen. A modal has no names of its own: a screen that can
 * stand in one says which route leads on from there.
 */
export const routeInStack = <Name extends AskedName, Elsewhere extends RouteName = never>(
  stack: string | undefined,
  name: Name,
  elsewhere?: Elsewhere,
) => ((stack !== undefined && maps[stack]?.[name]) || elsewhere || name) as RouteInStack<Name> | Elsewhere;
