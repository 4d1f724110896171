import { ConfigHelper } from '#/config/ConfigHelper';
import { CS } from '#/events/CS';
import { GA } from '#/events/GA';
import { NavigationNode } from '#/features/home/models/NavigationNode';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { withoutQuery } from '#/utils/withoutQuery';
import { DefaultDepartment } from './DefaultDepartment';
import { firstMatch, type Rule } from './firstMatch';
import { LinkParts } from './LinkParts';
import { LinkTests } from './LinkTests';
import { OutsideApps } from './OutsideApps';
import { openNode } from './openNode';
import { openSiteUrl } from './openSiteUrl';
import { openWebPage } from './openWebPage';
import { ownPath } from './ownPath';
import { ScreenMoves } from './ScreenMoves';
import { SearchLinks } from './SearchLinks';

interface Tap {
  readonly link: string;
  readonly navigation: AppNavigation;
  readonly stackName: string;
  readonly isSignedIn: boolean;
  readonly openProduct: (code: string) => void;
  /** Reports the name of the screen that opens. */
  readonly track: (name: string) => void;
}
type LinkRule = Rule<Tap, void | Promise<void>>;

const when = (test: (url: string) => boolean, action: LinkRule[1]): LinkRule => [
  ({ link }) => test(link),
  action,
];
const asSiteUrl = ({ link, navigation }: Tap) => openSiteUrl(link, navigation);
const landingRoute = ({ navigation }: Tap) =>
  ScreenMoves.getRouteForStack(RouteNames.homeInHouseLandingScreen, navigation);

const shared: readonly LinkRule[] = [
  when(LinkTests.isTalkToUsUrl, ({ link }) => OutsideApps.dial(link)),
  when(LinkTests.isWriteToUsUrl, ({ navigation }) => navigation.navigate(RouteNames.writeToUs)),
  when(LinkTests.isProductUrl, ({ link, openProduct }) => openProduct(LinkParts.getProductIdFromUrl(link))),
  when(LinkTests.isGiftCardProductUrl, asSiteUrl),
  when(LinkTests.isBrandPageUrl, ({ link, navigation, track }) => {
    const brandPage = ScreenMoves.getRouteForStack(RouteNames.conceptLandingScreen, navigation);
    navigation.open(brandPage, { navigationLink: link });
    track(CS.brand + withoutQuery(link).split('/brand/')[1]?.split('/', 1)[0]);
  }),
  when(LinkTests.isOffersPageUrl, asSiteUrl),
  when(LinkTests.isProductSearchUrl, ({ link, navigation, stackName, track }) => {
    const searchCriteria = SearchLinks.getSearchParameters(link);
    ScreenMoves.navigateToProductSearchScreen(navigation, stackName, { searchCriteria });
    track(CS.plp);
  }),
  when(LinkTests.isDepartmentUrl, async ({ link, navigation, track }) => {
    const path = LinkParts.tidyDepartment(link);
    if (ConfigHelper.isThemeSupport) {
      await DefaultDepartment.saveDepartment(path);
      ScreenMoves.navigateToHome('active');
    } else openNode(new NavigationNode(false, 'DEPARTMENT', path), navigation); // home is the same for all there
    track(GA.department + (path.split('/')[2] ?? ''));
  }),
  when(LinkTests.isInHouseLandingUrl, (tap) =>
    tap.navigation.open(landingRoute(tap), { navigationLink: tap.link }),
  ),
];

const modular = when(LinkTests.isModularLandingUrl, (tap) => {
  const deptName = withoutQuery(tap.link.split('/modular/')[1]);
  tap.navigation.open(landingRoute(tap), { navigationLink: tap.link, pageType: 'modular', deptName });
});
const whatsApp = when(LinkTests.isWhatsAppURL, ({ link }) => OutsideApps.navigateToExternalApp(link, link));
const loyalty = when(LinkTests.isLoyaltyUrl, (tap) => {
  asSiteUrl(tap);
  if (!tap.isSignedIn) tap.track(GA.signIn);
});
const webPage = when(
  () => true,
  ({ link, navigation }) => openWebPage(navigation, new NavigationNode(false, 'STATIC', link)),
);

const rules = {
  banner: [...shared, modular, whatsApp, loyalty, webPage],
  carousel: [...shared, loyalty, modular, webPage],
};

/** Opens the screen that a banner or a carousel of a content page links to. */
export async function openContentLink(from: keyof typeof rules, tap: Tap): Promise<void> {
  const link = ownPath(tap.link.trim());
  if (link) await firstMatch(rules[from], { ...tap, link });
}
