import { recordScreenView } from '#/platform/vendors/screenViews';
import { logger } from '#/utils/logger';
import { navigatorTree } from './navigatorTree';
import type { AskedName } from './RouteMap';
import { RouteNames } from './RouteNames';
import { type Move, resolveMove } from './resolveMove';
import {
  entryFor,
  frontRoute,
  frontRouteName,
  type NavigationRequest,
  type NavigationTreeState,
  resolveNavigation,
} from './resolveNavigation';
import type { Handed, RouteName } from './ScreenParams';
import { withFreshTabs } from './withFreshTabs';
import { holdsScreens, withoutScreens } from './withoutScreens';

/** What the service needs of the navigation container. */
export interface TopLevelNavigator {
  getRootState(): NavigationTreeState | undefined;
  resetRoot(state: NavigationTreeState): void;
}

/** From the choice of a gift card to its payment. */
export const giftCardSteps: readonly RouteName[] = [
  RouteNames.addGiftCardScreen,
  RouteNames.giftCardListScreen,
  RouteNames.giftCardAddContactDetailsScreen,
];

const { shipping, payment, paymentGateway, orderConfirmation, paymentOptions, authStack } = RouteNames;
const checkoutSteps: readonly AskedName[] = [shipping, payment, paymentGateway];
/** Where the shopper types what they look up in another app: a code, or a new password. */
const lookUpForms: readonly string[] = [
  RouteNames.myAccountConfirmMobileNumber,
  RouteNames.orderDetails,
  RouteNames.loyaltyNew,
  RouteNames.loyaltyNewOTP,
  RouteNames.loyaltyOtp,
  RouteNames.resetPassword,
];

let navigator: TopLevelNavigator | undefined;

function follow(request: NavigationRequest): void {
  if (!navigator) return;
  const next = resolveNavigation(navigatorTree, navigator.getRootState(), request);
  if (next) navigator.resetRoot(next);
  else logger.error(`There is no route "${request.name}" to ${request.kind} from here`);
}

interface Way<Name extends RouteName> extends Omit<NavigationRequest, 'params'> {
  readonly name: Name;
}

/** A move of the screen with this route key. One that comes late or twice changes nothing. */
function move(key: string, wanted: Move): void {
  const next = resolveMove(navigatorTree, navigator?.getRootState(), key, wanted);
  if (next) navigator?.resetRoot(next);
  else if (wanted.kind === 'replace') logger.warn(`"${wanted.name}" could not take the place of ${key}`);
}

/** Going to screens by name, from anywhere. Before the container is there nothing happens. */
export const NavigationService = {
  setTopLevelNavigator(handle: TopLevelNavigator): void {
    navigator = handle;
  },
  get navigation(): TopLevelNavigator | undefined {
    return navigator;
  },

  go: <Name extends RouteName>(way: Way<Name>, ...[params]: Handed<Name>): void => follow({ ...way, params }),
  move,
  navigationToScreen: <Name extends RouteName>(name: Name, ...[params]: Handed<Name>): void =>
    follow({ kind: 'navigate', name, params: params ?? {} }),
  open: <Name extends RouteName>(name: Name, ...[params]: Handed<Name>): void =>
    follow({ kind: 'open', name, params: params ?? {} }),
  navigationToScreenByStackAction<Name extends RouteName>(
    kind: string,
    name: Name,
    ...[params]: Handed<Name>
  ): void {
    if (kind === 'push' || kind === 'replace') follow({ kind, name, params: params ?? {} });
  },

  /** Closes every modal and card and starts all tabs anew; nothing while the app itself is not shown. */
  resetAppStack(): void {
    const root = navigator?.getRootState();
    const app = root?.routes[root.index ?? 0];
    if (app?.name !== RouteNames.app) return;
    const state = { ...app.state, index: 0, routes: [entryFor({ name: RouteNames.appStack })] };
    navigator?.resetRoot({ ...root, index: 0, routes: [{ ...app, state }] });
  },

  /** Every tab shows its first screen again. The tab in front and the modals above it stay. */
  resetTabs(): void {
    const root = navigator?.getRootState();
    if (root) navigator?.resetRoot(withFreshTabs(navigatorTree, root));
  },

  /** The steps of the checkout that has ended leave every tab, and these screens with them. */
  closeCheckout(also: readonly AskedName[] = []): void {
    const state = navigator?.getRootState();
    if (state) navigator?.resetRoot(withoutScreens(state, [...checkoutSteps, ...also]));
  },

  /** Whether a new start of the app would cost the shopper an order, a card, a sign-in or the form for a code. */
  isMidway(): boolean {
    const state = navigator?.getRootState();
    const steps = [...checkoutSteps, orderConfirmation, ...giftCardSteps, paymentOptions, authStack];
    return !!state && (holdsScreens(state, steps) || lookUpForms.includes(frontRouteName(state) ?? ''));
  },

  getCurrentScreen: (): string => frontRouteName(navigator?.getRootState()) ?? '',
  getCurrentParams: (): object => frontRoute(navigator?.getRootState())?.params ?? {},
  getCurrentScreenName: (): string => NavigationService.getCurrentScreen().replace('Screen', ''),
  getRouteName: frontRouteName,
  getCurrentRoute: frontRouteName,

  onNavigationStateChange(
    previous: NavigationTreeState | undefined,
    next: NavigationTreeState | undefined,
  ): void {
    const name = frontRouteName(next);
    if (name && name !== frontRouteName(previous)) recordScreenView(name);
  },
};
