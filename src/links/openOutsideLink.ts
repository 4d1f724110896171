import { ConfigHelper } from '#/config/ConfigHelper';
import { asText } from '#/config/configValues';
import { CommonActions } from '#/events/CommonActions';
import { StoreProviderService } from '#/events/StoreProviderService';
import { NavigationNode } from '#/features/home/models/NavigationNode';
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

const open = <Name extends RouteName>(name: Name, ...handed: Handed<Name>): void =>
  NavigationService.open(name, ...handed);

/** A tab's first screen stays, and is told what the link wants of it. */
const tell = <Name extends RouteName>(name: Name, ...handed: Handed<Name>): void =>
  NavigationService.navigationToScreen(name, ...handed);

const home = { stackName: StackNames.home };
const webPage = routeInStack(RouteNames.homeStack, RouteNames.commonWebView);

const when =
  (test: (url: string) => boolean) =>
  ({ url }: OutsideLink): boolean =>
    test(url);

const rules: readonly Rule<OutsideLink, void | Promise<void>>[] = [
  [
    when(LinkTests.isProductUrl),
    ({ url }) => {
      ScreenMoves.resetProduct();
      open(RouteNames.homeProductDetails, { code: LinkParts.getProductIdFromUrl(url) });
    },
  ],
  [
    when(LinkTests.isGiftCardProductUrl),
    ({ url }) => {
      ScreenMoves.resetProduct();
      open(RouteNames.giftCardDetails, { code: LinkParts.getGiftCardProductIdFromUrl(url) });
    },
  ],
  [
    when(LinkTests.isProductSearchUrl),
    ({ url, navigation }) => {
      StoreProviderService.getStore()?.dispatch(CommonActions.resetSearchStackState(StackNames.home));
      open(ScreenMoves.getRouteForStack(RouteNames.productSearch, navigation), {
        ...home,
        searchCriteria: SearchLinks.getSearchParameters(url),
        isResetSearchProducts: true,
      });
    },
  ],
  [when(LinkTests.isStoreLocatorPageUrl), ({ url }) => open(RouteNames.storeLocation, { urlLink: url })],
  [
    ({ url }) => LinkTests.isDepartmentUrl(url) && !ConfigHelper.isThemeSupport,
    ({ url, navigation }) =>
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
    ({ url, navigation }) =>
      open(ScreenMoves.getRouteForStack(RouteNames.offers, navigation), { ...home, urlLink: url }),
  ],
  [
    when(LinkTests.isNotificationCentreUrl),
    ({ url }) => open(RouteNames.homeNotificationCenterScreen, { urlLink: url }),
  ],
  [
    when(LinkTests.isNotificationSettingsUrl),
    ({ url }) => open(RouteNames.homeNotificationsSettingScreen, { urlLink: url }),
  ],
  [when(LinkTests.isLoyaltyUrl), ({ navigation }) => ScreenMoves.navigateToLoyaltyScreen(navigation)],
  [
    when(LinkTests.isBrandPageUrl),
    ({ url, navigation }) =>
      open(ScreenMoves.getRouteForStack(RouteNames.conceptLandingScreen, navigation), {
        ...home,
        navigationLink: withoutQuery(url),
      }),
  ],
  [
    when(LinkTests.isInHouseLandingUrl),
    ({ url }) => open(RouteNames.inHouseLandingScreen, { ...home, navigationLink: url }),
  ],
  [
    when(LinkTests.isModularLandingUrl),
    ({ url }) =>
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
    ({ url }) => open(RouteNames.resetPassword, { token: asText(StringUtils.queryParamsFromURL(url).token) }),
  ],
  [when(LinkTests.isTalkToUsUrl), ({ url }) => OutsideApps.dial(url)],
  // Android's web view hands a page the microphone and camera that the app may use: no stranger's page opens in it.
  [
    ({ url, extras }) => !!extras && ShopAddress.isStrangers(url),
    ({ url }) => OutsideApps.openExternalUrl(url),
  ],
  [
    () => true,
    ({ url, navigation }) =>
      open(routeInStack(navigation?.stackId, RouteNames.commonWebView, webPage), {
        data: new NavigationNode(false, 'STATIC', ShopAddress.getPolishedUrl(url)),
      }),
  ],
];

/** Opens the screen that a link from outside stands for. */
export const openOutsideLink = async (link: OutsideLink): Promise<void> => firstMatch(rules, link);
