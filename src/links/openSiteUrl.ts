import type { AppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { firstMatch, type Rule } from './firstMatch';
import { LinkParts } from './LinkParts';
import { inPath, LinkTests } from './LinkTests';
import { OutsideApps } from './OutsideApps';
import { ScreenMoves } from './ScreenMoves';
import { SearchLinks } from './SearchLinks';

interface Tap {
  readonly url: string;
  readonly navigation: AppNavigation;
}

const { getRouteForStack } = ScreenMoves;

const rules: readonly Rule<Tap>[] = [
  [
    ({ url }) => inPath('/offer')(url),
    ({ navigation }) => navigation.open(getRouteForStack(RouteNames.offers, navigation)),
  ],
  [
    ({ url }) => LinkTests.isProductSearchUrl(url),
    ({ url, navigation }) =>
      navigation.open(getRouteForStack(RouteNames.productSearch, navigation), {
        searchCriteria: SearchLinks.getSearchParameters(url),
      }),
  ],
  [
    ({ url }) => LinkTests.isProductUrl(url),
    ({ url, navigation }) => {
      ScreenMoves.resetProduct();
      const code = LinkParts.getProductIdFromUrl(url);
      const { productDetails, homeProductDetails } = RouteNames;
      // A web page in a modal links to products too.
      navigation.open(routeInStack(navigation.stackId, productDetails, homeProductDetails), {
        code,
        name: '',
        fromScreen: 'links',
      });
    },
  ],
  [
    ({ url }) => LinkTests.isGiftCardProductUrl(url),
    ({ url, navigation }) => {
      ScreenMoves.resetProduct();
      const code = LinkParts.getGiftCardProductIdFromUrl(url);
      navigation.open(getRouteForStack(RouteNames.giftCardDetails, navigation), { code, name: '' });
    },
  ],
  [({ url }) => LinkTests.isTalkToUsUrl(url), ({ url }) => OutsideApps.dial(url)],
  [
    ({ url }) => !LinkTests.isLoyaltyUrl(url),
    ({ url, navigation }) =>
      navigation.push(getRouteForStack(RouteNames.commonWebView, navigation), {
        data: { navigationData: url },
      }),
  ],
  [() => true, ({ navigation }) => void ScreenMoves.navigateToLoyaltyScreen(navigation)],
];

/** Opens the screen of an address of the storefront, as banners, promotions and web pages name it. */
export const openSiteUrl = (url: string, navigation: AppNavigation): void =>
  firstMatch(rules, { url, navigation });
