import { ConfigHelper } from '#/config/ConfigHelper';
import { NavigationNode } from '#/features/home/models/NavigationNode';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { NavigationService } from '#/navigation/NavigationService';
import { RouteNames } from '#/navigation/RouteNames';
import { firstMatch, type Rule } from './firstMatch';
import { inPath, LinkTests } from './LinkTests';
import { OutsideApps } from './OutsideApps';
import { openSiteUrl } from './openSiteUrl';
import { ScreenMoves } from './ScreenMoves';
import { SearchLinks } from './SearchLinks';
import { shopPath } from './shopPath';

interface Tap {
  readonly node: NavigationNode;
  readonly link: string;
  readonly navigation: AppNavigation;
}

const { getRouteForStack } = ScreenMoves;

/** The node's own page of the web site, or another one in its place. */
const openPage =
  (address?: () => string) =>
  ({ node, navigation }: Tap): void =>
    navigation.push(getRouteForStack(RouteNames.commonWebView, navigation), {
      data: node,
      ...(address && { navigationUrl: address() }),
    });

const hasChildren = ({ node }: Tap) => node.childNodes.length > 0;

const rules: readonly Rule<Tap>[] = [
  [
    (tap) =>
      hasChildren(tap) &&
      (tap.link === 'showsublevel' ||
        (tap.node.nodeType === 'DEPARTMENT' && !inPath('/department')(tap.link))),
    ({ node, link, navigation }) =>
      navigation.push(getRouteForStack(RouteNames.departmentListing, navigation), {
        navigationNode: node,
        department: node.title,
        categories: node.childNodes,
        hideSearch: true,
        navigationUrl: link,
      }),
  ],
  [
    (tap) => hasChildren(tap) && tap.node.nodeType === 'MORE',
    ({ node, navigation }) =>
      navigation.push(getRouteForStack(RouteNames.myAccountMore, navigation), { navigationNode: node }),
  ],
  [
    ({ link }) => inPath('/department', '/brand')(link),
    ({ node, link, navigation }) =>
      LinkTests.shouldNavigateToConceptLandingScreen(link)
        ? navigation.open(getRouteForStack(RouteNames.conceptLandingScreen, navigation), {
            title: node.title,
            navigationLink: link,
          })
        : navigation.push(getRouteForStack(RouteNames.department, navigation), { department: node }),
  ],
  [
    ({ link }) => inPath('/shopbybrand')(link),
    ({ node, navigation }) =>
      navigation.push(getRouteForStack(RouteNames.shopMoreBrands, navigation), { navigationNode: node }),
  ],
  [
    ({ link }) => inPath('/offer')(link),
    ({ navigation }) => navigation.push(getRouteForStack(RouteNames.offers, navigation)),
  ],
  [
    ({ link }) => /^\/[cb]\//.test(link) || inPath('/search', '/shop-')(link),
    ({ node, link, navigation }) =>
      navigation.push(getRouteForStack(RouteNames.productSearch, navigation), {
        searchCriteria: SearchLinks.getSearchParameters(link),
        navigationUrl: link,
        navigationNode: node,
      }),
  ],
  [({ link }) => LinkTests.isTalkToUsUrl(link), ({ link }) => OutsideApps.dial(link)],
  [
    ({ link }) => LinkTests.isWriteToUsUrl(link),
    ({ navigation }) => navigation.navigate(RouteNames.writeToUs),
  ],
  [
    ({ link }) =>
      LinkTests.isProductUrl(link) || LinkTests.isGiftCardProductUrl(link) || LinkTests.isLoyaltyUrl(link),
    ({ link, navigation }) => openSiteUrl(link, navigation),
  ],
  [({ link }) => link.includes('blog'), openPage(ConfigHelper.getBlogURL)],
  [({ link }) => inPath('/catalogue')(link), openPage(ConfigHelper.getCatalogURL)],
  [({ link }) => LinkTests.isHelpShippingUrl(link), openPage(ConfigHelper.getHelpShippingURL)],
  [({ node }) => node.nodeId.includes('return-policy'), openPage(ConfigHelper.getHelpReturnLink)],
  [({ node }) => node.nodeId.includes('help-faqs'), openPage(ConfigHelper.getHelpCentreLink)],
  [
    ({ link }) => /(^|\/)storelocator/.test(shopPath(link)),
    ({ link }) => NavigationService.navigationToScreen(RouteNames.storeLocation, { url: link }),
  ],
  [({ link }) => !LinkTests.isInHouseLandingUrl(link), openPage()],
  [
    () => true,
    ({ node, link, navigation }) =>
      navigation.push(getRouteForStack(RouteNames.inHouseLandingScreen, navigation), {
        title: node.title,
        navigationLink: link,
        nodeId: node.nodeId,
      }),
  ],
];

/** Opens the screen of a menu entry. A record that is no node of the menu is a page of the web site. */
export function openNode(node: object, navigation: AppNavigation): void {
  if (node instanceof NavigationNode) firstMatch(rules, { node, link: node.navigationData, navigation });
  else navigation.push(getRouteForStack(RouteNames.commonWebView, navigation), { data: node });
}
