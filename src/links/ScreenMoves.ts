import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { ConfigHelper } from '#/config/ConfigHelper';
import { CommonActions } from '#/events/CommonActions';
import { StoreProviderService } from '#/events/StoreProviderService';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { NavigationService } from '#/navigation/NavigationService';
import { type AskedName, routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import type { ParamsOf } from '#/navigation/ScreenParams';
import { PlatformUtils } from '#/utils/PlatformUtils';
import type { ListingParams } from './ListingParams';
import type { ProductParams } from './ProductParams';

interface ProductToOpen {
  readonly code: string;
  readonly name: string;
  /** The screen that asks. */
  readonly presentRouteName: ProductParams['routeName'];
  readonly navigation: AppNavigation;
}

const getRouteForStack = <Name extends AskedName>(name: Name, navigation: AppNavigation | undefined) =>
  routeInStack(navigation?.stackId, name);

/** The next product page must not show the last one's product. */
const resetProduct = () => StoreProviderService.getStore()?.dispatch(CommonActions.resetProductState());

function navigateToLoyalty(navigation?: AppNavigation): void {
  const name = ConfigHelper.shouldEnableMyAccountLoyaltyChanges()
    ? RouteNames.loyaltyNew
    : RouteNames.loyalty;
  if (navigation) navigation.navigate(getRouteForStack(name, navigation));
  else NavigationService.navigationToScreen(name);
}

/** The sign-in screen closes first. */
const onVeloraPress = (): void => void setTimeout(navigateToLoyalty, PlatformUtils.isIOS() ? 20 : 40);

/** Moves between the app's own screens that many places make. */
export const ScreenMoves = {
  getRouteForStack,
  resetProduct,

  navigateToConceptsPDP({ code, name, presentRouteName, navigation }: ProductToOpen): void {
    resetProduct();
    navigation.open(getRouteForStack(RouteNames.productDetails, navigation), {
      code,
      name,
      routeName: presentRouteName,
      fromScreen: 'links',
    });
  },
  navigateToProductSearchScreen: (
    navigation: AppNavigation,
    stackName: string,
    params?: ListingParams,
  ): void =>
    navigation.open(getRouteForStack(RouteNames.productSearch, navigation), { ...params, stackName }),
  getPreCheckoutNavigation: (
    navigation: AppNavigation,
    stackName: string,
    params: ParamsOf<'PreCheckoutScreen'>,
  ): void => navigation.push(getRouteForStack(RouteNames.preCheckout, navigation), { ...params, stackName }),

  closeModalNavigation: (navigation: AppNavigation): void => navigation.pop(Number.POSITIVE_INFINITY),
  resetStackAndGoToHome: (): void => NavigationService.resetAppStack(),
  /** Only the phone's own words for the app's state count; some callers pass others to stay where they are. */
  navigateToHome(appState: string): void {
    if (appState === 'active' || appState === 'background') NavigationService.resetAppStack();
  },

  async navigateToLoginScreen(): Promise<void> {
    if (!(await HybrisAuthenticationService.isLoggedUser()))
      NavigationService.navigationToScreen(RouteNames.signIn);
  },
  navigateToLoyalty,
  onVeloraPress,
  async navigateToLoyaltyScreen(navigation?: AppNavigation): Promise<void> {
    if (await HybrisAuthenticationService.isLoggedUser()) navigateToLoyalty(navigation);
    else
      NavigationService.open(RouteNames.signIn, {
        isFromVelora: true,
        onVeloraCallback: onVeloraPress,
      });
  },
};
