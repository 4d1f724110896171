import type { AppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import type { NavigationParams } from '#/navigation/resolveNavigation';
import { firstMatch, type Rule } from './firstMatch';
import { LinkParts } from './LinkParts';
import { LinkTests } from './LinkTests';
import { ScreenMoves } from './ScreenMoves';
import { SearchLinks } from './SearchLinks';

interface Tap {
  readonly url: string;
  readonly navigation: AppNavigation;
}

const open = ({ navigation }: Tap, name: string, params?: NavigationParams): void =>
  navigation.open(ScreenMoves.getRouteForStack(name, navigation), params);

const rules: readonly Rule<Tap>[] = [
  [({ url }) => url.includes('/offer'), (tap) => open(tap, RouteNames.offers)],
  [
    ({ url }) => LinkTests.isProductSearchUrl(url),
    (tap) =>
      open(tap, RouteNames.productSearch, { searchCriteria: SearchLinks.getSearchParameters(tap.url) }),
  ],
  [
    ({ url }) => LinkTests.isProductUrl(url),
    (tap) => {
      ScreenMoves.resetProduct();
      const code = LinkParts.getProductIdFromUrl(tap.url);
      open(tap, RouteNames.productDetails, { code, name: '', fromScreen: 'links' });
    },
  ],
  [
    ({ url }) => LinkTests.isGiftCardProductUrl(url),
    (tap) => {
      ScreenMoves.resetProduct();
      const code = LinkParts.getGiftCardProductIdFromUrl(tap.url);
      open(tap, RouteNames.giftCardDetails, { code, name: '' });
    },
  ],
  [
    ({ url }) => !LinkTests.isLoyaltyUrl(url),
    ({ url, navigation }) =>
      navigation.push(ScreenMoves.getRouteForStack(RouteNames.commonWebView, navigation), {
        data: { navigationData: url },
      }),
  ],
  [() => true, ({ navigation }) => void ScreenMoves.navigateToLoyaltyScreen(navigation)],
];

/** Opens the screen of an address of the storefront, as banners, promotions and web pages name it. */
export const openSiteUrl = (url: string, navigation: AppNavigation): void =>
  firstMatch(rules, { url, navigation });
