import { StorageService } from '#/api/StorageService';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { NavigationService } from '#/navigation/NavigationService';
import { RouteNames } from '#/navigation/RouteNames';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StringUtils } from '#/utils/StringUtils';
import { DeepLinks } from './DeepLinks';
import { firstMatch, type Rule } from './firstMatch';
import { GroupSites } from './GroupSites';
import { LinkTests } from './LinkTests';
import { OutsideApps } from './OutsideApps';
import { openSiteUrl } from './openSiteUrl';
import { ownPath } from './ownPath';
import { ScreenMoves } from './ScreenMoves';
import { SearchLinks } from './SearchLinks';
import { ShopAddress } from './ShopAddress';

/** A page inside the app that wants to go to another address. */
export interface PageVisit {
  readonly url: string;
  /** The address that the screen was opened for. */
  readonly start: string;
  readonly navigationUrl?: string;
  /** Signed in, with nothing more to come that the page could be told. */
  readonly isCustomer?: boolean;
  readonly stackName: string;
  readonly navigation: AppNavigation;
  /** Asks the shopper before a link leaves the app. */
  readonly askToLeave: (url: string) => void;
  readonly openStore: (url: string) => void;
}

const comparable = StringUtils.stripUATCredentialsFromURLIfPresent;

const stays =
  (act: (visit: PageVisit) => unknown) =>
  (visit: PageVisit): boolean => {
    act(visit);
    return false;
  };

/** Signed in, the shopper goes on at once. */
async function afterSignIn(
  navigation: AppNavigation,
  goOn: (hasJustSignedIn: boolean) => unknown,
): Promise<void> {
  if (await StorageService.isLoggedInUser()) goOn(false);
  else
    navigation.navigate(RouteNames.signIn, {
      onCallback: (isSignedIn: boolean) => {
        if (isSignedIn) goOn(true);
      },
    });
}

/** Whoever pays or signs in goes on where they were. */
function goHome(navigation: AppNavigation): void {
  if (NavigationService.isMidway()) navigation.goBack();
  else {
    ScreenMoves.closeModalNavigation(navigation);
    navigation.navigate(RouteNames.home);
  }
}

// What leaves the app unasked is known by how its address begins: any page can put a word into the rest.
const rules: readonly Rule<PageVisit, boolean>[] = [
  [({ url }) => url.startsWith('itms-appss:'), stays(({ url, openStore }) => openStore(url))],
  [({ url, start }) => comparable(url) === comparable(start), () => true],
  [({ url }) => LinkTests.isTalkToUsUrl(url), stays(({ url, askToLeave }) => askToLeave(url))],
  [
    ({ url }) => LinkTests.isWhatsAppURL(url),
    stays(({ url }) => OutsideApps.navigateToExternalApp(url, url)),
  ],
  [({ url }) => LinkTests.isContactUsUrl(url), stays(({ url, askToLeave }) => askToLeave(url))],
  [
    ({ url }) => LinkTests.isWriteToUsUrl(url),
    stays(({ navigation }) => {
      if (PlatformUtils.isAndroid()) navigation.goBack();
      navigation.navigate(RouteNames.writeToUs);
    }),
  ],
  [
    ({ url }) =>
      ShopAddress.isInStorefront(url) && (LinkTests.isProductUrl(url) || LinkTests.isGiftCardProductUrl(url)),
    stays(({ url, navigation }) => openSiteUrl(url, navigation)),
  ],
  [
    ({ url }) => url.startsWith('https:') && LinkTests.isDeepLinkSchema(url),
    stays(({ url }) => OutsideApps.onBranchURLPress(url)),
  ],
  [
    ({ url }) => GroupSites.isShopLink(url) && LinkTests.isProductSearchUrl(url),
    stays(({ url, navigation, stackName }) =>
      ScreenMoves.navigateToProductSearchScreen(navigation, stackName, {
        searchCriteria: SearchLinks.getSearchParameters(url),
      }),
    ),
  ],
  // Who has signed in here already is asked by the site itself.
  [
    ({ url, isCustomer, navigationUrl }) => !!isCustomer && !navigationUrl && ShopAddress.isSignIn(url),
    () => true,
  ],
  [
    ({ url }) => ShopAddress.isSignIn(url),
    stays(({ navigation, navigationUrl, start }) =>
      afterSignIn(navigation, (hasJustSignedIn) => {
        // The link for a new password is used up by then.
        if (hasJustSignedIn && LinkTests.isNewPasswordUrl(start)) navigation.goBack();
        else DeepLinks.navigateToScreen(navigationUrl, navigation);
      }),
    ),
  ],
  [
    ({ url }) => LinkTests.isLoyaltyUrl(url),
    stays(({ navigation }) => afterSignIn(navigation, () => ScreenMoves.navigateToLoyalty(navigation))),
  ],
  [({ url }) => ShopAddress.isURLEqualToDomainOrBaseURL(url), stays(({ navigation }) => goHome(navigation))],
];

/** Whether a page may go to an address itself. What has a screen, or belongs to another app, opens there instead. */
export const mayPageLoad = (visit: PageVisit): boolean => {
  const url = ownPath(visit.url.replace(/^[^:/]+:/, (scheme) => scheme.toLowerCase()));
  return firstMatch(rules, { ...visit, url }) ?? true;
};
