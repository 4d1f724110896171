import { checkoutRoutes, giftCardRoutes } from './navigatorTree';
import { RouteNames } from './RouteNames';

interface Rule {
  readonly prefix: string;
  /** The bar shows on these only … */
  readonly shownOn?: readonly string[];
  /** … or on all but these. */
  readonly hiddenOn?: readonly string[];
}

const { homeStack, shopStack, searchStack, basketStack, favouritesStack, myAccountStack } = RouteNames;

const homeRule: Rule = { prefix: homeStack, hiddenOn: ['HomeProductDetails', 'loyalty', 'loyaltyNew'] };
const rules: Readonly<Record<string, Rule>> = {
  [shopStack]: {
    prefix: searchStack,
    shownOn: [
      'shopScreen',
      'Search',
      'ProductSearch',
      'SearchPreCheckout',
      'Department',
      'DepartmentListing',
      'ConceptLandingScreen',
    ],
  },
  [basketStack]: { prefix: basketStack, shownOn: ['BasketScreen'] },
  [favouritesStack]: { prefix: favouritesStack, shownOn: ['FavouriteScreen'] },
  [myAccountStack]: {
    prefix: myAccountStack,
    shownOn: [
      'MyAccountScreen',
      'myAccountSubScreen',
      'accountSetting',
      'orderHistory',
      'myAccountAddressBookScreen',
      'myAccountPayment',
      'myCredit',
      'ReferralScreen',
      'CommunicationsScreen',
      'ReviewScreen',
      'clickCollect',
      'editProfileInfo',
      'changePassword',
      'orderDetails',
      'paymentOptions',
      'myAccountAddAddressScreen',
      'loyalty',
      'loyaltyNew',
      'myAccountNotificationsSettingScreen',
    ],
  },
};

/** The map of stores is the one checkout screen that leaves the bar to the tab's own list. */
const getCommonCheckoutScreensByStack = (prefix: string): readonly string[] =>
  checkoutRoutes(prefix)
    .map(({ name }) => name)
    .filter((name) => name !== prefix + RouteNames.storeMapSearch);

const getCommonGiftCardCheckoutScreens = (): readonly string[] => giftCardRoutes.map(({ name }) => name);

const alwaysHidden = new Map(
  [homeRule, ...Object.values(rules)].map(({ prefix }) => [
    prefix,
    new Set([...getCommonCheckoutScreensByStack(prefix), ...getCommonGiftCardCheckoutScreens()]),
  ]),
);

/** Whether the tab bar shows, by the screen on top of a tab's stack. */
export const NavigationRouteUtils = {
  getCommonCheckoutScreensByStack,
  getCommonGiftCardCheckoutScreens,
  getNavigationOptions(tab: string, topRoute: string): { readonly tabBarVisible: boolean } {
    const { prefix, shownOn, hiddenOn } = rules[tab] ?? homeRule;
    const isListed = shownOn ? shownOn.includes(topRoute) : !hiddenOn?.includes(topRoute);
    return { tabBarVisible: isListed && !alwaysHidden.get(prefix)?.has(topRoute) };
  },
};
