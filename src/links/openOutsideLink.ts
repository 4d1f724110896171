import { ConfigHelper } from '#/config/ConfigHelper';
import { asText } from '#/config/configValues';
import { CommonActions } from '#/events/CommonActions';
import { StoreProviderService } from '#/events/StoreProviderService';
import { NavigationNode } from '#/features/home/models/NavigationNode';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { NavigationService } from '#/navigation/NavigationService';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import type { Handed, RouteName } from '#/navigation/ScreenParams';
import { StackNames } from '#/navigation/StackNames';
import { StringUtils } from '#/utils/StringUtils';
import { withoutQuery } from '#/utils/withoutQuery';
import { DefaultDepartment } from './DefaultDepartment';
import { firstMatch, type Rule } from './firstMatch';
import { LinkParts } from './LinkParts';
import { LinkTests } from './LinkTests';
import { OutsideApps } from './OutsideApps';
import type { OutsideLink } from './OutsideLink';
import { ScreenMoves } from './ScreenMoves';
import { SearchLinks } from './SearchLinks';
import { ShopAddress } from './ShopAddress';

interface Target extends OutsideLink {
  /** Above the screen that asks, if one does: Back leads there. */
  readonly open: AppNavigation['open'];
}

/** A tab's first screen, or a form that is being filled, stays and is told what the link wants of it. */
const tell = <Name extends RouteName>(name: Name, ...handed: Handed<Name>): void =>
  NavigationService.navigationToScreen(name, ...handed);

const home = { stackName: StackNames.home };
const webPage = routeInStack(RouteNames.homeStack, RouteNames.commonWebView);

const when =
  (test: (url: string) => boolean) =>
  ({ url }: OutsideLink): boolean =>
    test(url);

const rules: readonly Rule<Target, void | Promise<void>>[] = [
  [
    when(LinkTests.isProductUrl),
    ({ url, navigation, open }) => {
      ScreenMoves.resetProduct();
      const { productDetails, homeProductDetails } = RouteNames;
      open(routeInStack(navigation?.stackId, productDetails, homeProductDetails), {
        code: LinkParts.getProductIdFromUrl(url),
      });
    },
  ],
  [
    when(LinkTests.isGiftCardProductUrl),
    ({ url, open }) => {
      ScreenMoves.resetProduct();
      open(RouteNames.giftCardDetails, { code: LinkParts.getGiftCardProductIdFromUrl(url) });
    },
  ],
  [
    when(LinkTests.isProductSearchUrl),
    ({ url, navigation, open }) => {
      StoreProviderService.getStore()?.dispatch(CommonActions.resetSearchStackState(StackNames.home));
      open(ScreenMoves.getRouteForStack(RouteNames.productSearch, navigation), {
        ...home,
        searchCriteria: SearchLinks.getSearchParameters(url),
        isResetSearchProducts: true,
      });
    },
  ],
  [
    when(LinkTests.isStoreLocatorPageUrl),
    ({ url, open }) => open(RouteNames.storeLocation, { urlLink: url }),
  ],
  [
    ({ url }) => LinkTests.isDepartmentUrl(url) && !ConfigHelper.isThemeSupport,
    ({ url, navigation, open }) =>
      open(ScreenMoves.getRouteForStack(RouteNames.department, navigation), {
        ...home,
        department: new NavigationNode(false, 'DEPARTMENT', url),
      }),
  ],
  [
    when(LinkTests.isDepartmentUrl),
    async ({ url }) => {
      await DefaultDepartment.saveDepartment(url);
      tell(RouteNames.home, { ...home, isDeeplinkNavigation: true });
    },
  ],
  [
    when(LinkTests.isOffersPageUrl),
    ({ url, navigation, open }) =>
      open(ScreenMoves.getRouteForStack(RouteNames.offers, navigation), { ...home, urlLink: url }),
  ],
  [
    when(LinkTests.isNotificationCentreUrl),
    ({ url, open }) => open(RouteNames.homeNotificationCenterScreen, { urlLink: url }),
  ],
  [
    when(LinkTests.isNotificationSettingsUrl),
    ({ url, open }) => open(RouteNames.homeNotificationsSettingScreen, { urlLink: url }),
  ],
  [when(LinkTests.isLoyaltyUrl), ({ navigation }) => ScreenMoves.navigateToLoyaltyScreen(navigation)],
  [
    when(LinkTests.isBrandPageUrl),
    ({ url, navigation, open }) =>
      open(ScreenMoves.getRouteForStack(RouteNames.conceptLandingScreen, navigation), {
        ...home,
        navigationLink: withoutQuery(url),
      }),
  ],
  [
    when(LinkTests.isInHouseLandingUrl),
    ({ url, open }) => open(RouteNames.inHouseLandingScreen, { ...home, navigationLink: url }),
  ],
  [
    when(LinkTests.isModularLandingUrl),
    ({ url, open }) =>
      open(RouteNames.inHouseLandingScreen, {
        ...home,
        navigationLink: url,
        pageType: 'modular',
        deptName: withoutQuery(url.split('/modular/')[1]),
      }),
  ],
  [
    when(LinkTests.IsCheckoutUrl),
    ({ extras }) =>
      tell(RouteNames.basket, {
        isFromBasket: true,
        from: 'deepLink',
        cartId: extras?.cartId,
        stackName: StackNames.basket,
      }),
  ],
  [
    when(LinkTests.isBasketPageUrl),
    () => tell(RouteNames.basket, { stackName: StackNames.basket, from: 'cartDeepLink' }),
  ],
  [when(LinkTests.isWishlistUrl), () => tell(RouteNames.favourite, { stackName: StackNames.favourite })],
  [when(ShopAddress.isRootUrl), () => tell(RouteNames.home, home)],
  [when(LinkTests.isLoginUrl), () => ScreenMoves.navigateToLoginScreen()],
  [
    when(LinkTests.isResetPasswordUrl),
    ({ url, open }) =>
      open(RouteNames.resetPassword, { token: asText(StringUtils.queryParamsFromURL(url).token) }),
  ],
  [when(LinkTests.isTalkToUsUrl), ({ url }) => OutsideApps.dial(url)],
  [when(LinkTests.isWriteToUsUrl), () => tell(RouteNames.writeToUs)],
  // Android's web view hands a page the microphone and camera that the app may use: no stranger's page opens in it.
  [
    ({ url, extras }) => !!extras && ShopAddress.isStrangers(url),
    ({ url }) => OutsideApps.openExternalUrl(url),
  ],
  [
    () => true,
    ({ url, navigation, open }) =>
      open(routeInStack(navigation?.stackId, RouteNames.commonWebView, webPage), {
        data: new NavigationNode(false, 'STATIC', ShopAddress.getPolishedUrl(url)),
      }),
  ],
];

/** Opens the screen that a link from outside stands for. */
export const openOutsideLink = async (link: OutsideLink): Promise<void> =>
  firstMatch(rules, { ...link, open: link.navigation?.open ?? NavigationService.open });
