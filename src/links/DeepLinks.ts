import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { QueueItService } from '#/api/QueueItService';
import { QueueState } from '#/api/QueueState';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { isShopOpen } from '#/navigation/isShopOpen';
import { NavigationService } from '#/navigation/NavigationService';
import { RouteNames } from '#/navigation/RouteNames';
import { firstLink } from '#/platform/device/firstLink';
import { FirstRunKeys } from '#/storage/FirstRunKeys';
import { LocalStorage } from '#/storage/LocalStorage';
import { logger } from '#/utils/logger';
import { DefaultDepartment } from './DefaultDepartment';
import { LinkTests } from './LinkTests';
import type { LinkExtras, OutsideLink } from './OutsideLink';
import { openOutsideLink } from './openOutsideLink';
import { ownPath } from './ownPath';
import { ScreenMoves } from './ScreenMoves';
import { SearchLinks } from './SearchLinks';
import { ShopAddress } from './ShopAddress';
import { waitingLink } from './waitingLink';

/** Maintenance ends while the app runs: a link waits for that. */
const isStopped = () => ConfigHelper.isForceUpgrade || ConfigHelper.isConceptDisabled;

/** Every scheme that leads into the app stands for the web site's address. A bare path stays as it is. */
function asWebAddress(url: string): string {
  const address = /^[^/?#]*:\/\/(.*)$/s.exec(url)?.[1];
  if (address === undefined || ShopAddress.isOwn(url) || LinkTests.isTalkToUsUrl(url)) return url;
  // Some only open the app.
  if (/^\/?(\?[^/]*)?$/.test(address)) return ConfigHelper.getHtmlDomainName();
  // Some links on iPhones carry the real address inside, up to their own parameters.
  const wrapped =
    LinkTests.shouldExtractURLFromUTMSource(url) && /www.*?(?=&utm_source|$)/s.exec(address)?.[0];
  if (wrapped) return `https://${SearchLinks.decodeURIComponentSafe(wrapped)}`;
  const path = ownPath(url);
  return path === url ? `https://${address}` : path;
}

async function navigateToOrderTracking({ orderID = '', trackingURL = '' }: LinkExtras): Promise<void> {
  const openOrder = () =>
    NavigationService.open(RouteNames.orderDetails, { orderId: orderID, trackingUrl: trackingURL });
  if (await HybrisAuthenticationService.isLoggedUser()) openOrder();
  // Anew: a checkout's sign-in that is open would still offer to go on as a guest.
  else NavigationService.open(RouteNames.signIn, { onCallback: openOrder });
}

/** There is no answer while the shopper waits. */
const passWaitingRoom = (url: string): Promise<void> =>
  new Promise((resolve) => {
    QueueItService.tryEnqueue(url, (state) => {
      if (state === QueueState.In) logger.info('User is in the Waiting Room');
      else resolve();
    });
  });

async function enter(link: OutsideLink, hasWaited = false): Promise<void> {
  const { url, appState, extras, navigation } = link;
  if (!url || LinkTests.isFacebookLoginCallBackURL(url) || isStopped()) return;
  if (!isShopOpen() || !(await LocalStorage.get(FirstRunKeys.countryChosen)))
    return waitingLink.keep({ url, extras, appState: 'ACTIVE' });
  if (waitingLink.isHeld()) return waitingLink.keep({ url, extras, appState });
  if (appState === 'background' && !hasWaited) {
    await passWaitingRoom(url);
    await enter(link, true); // much may have changed meanwhile
    return;
  }

  firstLink.next = null;
  await DefaultDepartment.setDefaultDepartment();
  const address = asWebAddress(url);
  // In one move: what lies beneath would begin to work for a moment.
  if (link.isInPlace) navigation?.goBack();
  // Back leads to the screen that asks, if one does. A new password is for the sign-in that waits beneath.
  else if (!navigation && !LinkTests.isResetPasswordUrl(address)) ScreenMoves.navigateToHome(appState);
  if (extras?.trackingURL) await navigateToOrderTracking(extras);
  else await openOutsideLink({ ...link, url: address });
}

/** The one entry for links that do not come from the screen in front. */
export const DeepLinks = {
  onDeepLinkPress: (
    url: string | undefined,
    appState: string,
    navigation?: AppNavigation,
    extras?: LinkExtras,
  ): Promise<void> => enter({ url: url?.trim() ?? '', appState, navigation, extras }),

  /** The screen that asks gives way to the link's. */
  openInPlace: (url: string, navigation: AppNavigation): Promise<void> =>
    enter({ url, appState: 'foreground', navigation, isInPlace: true }),

  /** After a sign-in that a web page asked for: on with the address that the page was opened for. */
  async navigateToScreen(navigationUrl: string | undefined, navigation: AppNavigation): Promise<void> {
    if (navigationUrl) await DeepLinks.openInPlace(navigationUrl, navigation);
  },
  navigateToOrderTracking,
};
