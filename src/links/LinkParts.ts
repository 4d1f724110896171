import { ConfigHelper } from '#/config/ConfigHelper';
import type { NavigationModel } from '#/features/home/models/NavigationModel';
import type { NavigationNode } from '#/features/home/models/NavigationNode';
import { I18nService } from '#/i18n/I18nService';
import { withoutQuery } from '#/utils/withoutQuery';
import { categoryShopKeyword, LinkTests } from './LinkTests';
import { shopPath } from './shopPath';

/** A menu entry that the app makes itself. */
export interface StaticNavigationNode {
  readonly navigationData: string;
  readonly newFlag: false;
  readonly nodeId: string;
  readonly nodeType: 'STATIC';
  readonly title: string;
}

const extractProductCodeFromURL = (url: string): string =>
  (withoutQuery(shopPath(url)).split('item-').at(-1) ?? '').replace('.html', '');

const categoryIdentifier = (url: string): string => ['/c/', '/b/'].find((mark) => url.includes(mark)) ?? '';

const createStaticNavigationNode = (path: string, title: string): StaticNavigationNode => ({
  navigationData: path,
  newFlag: false,
  nodeId: path,
  nodeType: 'STATIC',
  title,
});

/** Reads codes out of the storefront's addresses, and writes such addresses. */
export const LinkParts = {
  extractProductCodeFromURL,
  getGiftCardProductIdFromUrl: extractProductCodeFromURL,
  getProductIdFromUrl(url: string): string {
    if (LinkTests.isSEOProductURL(url)) return extractProductCodeFromURL(url);
    const steps = url.split('/');
    return withoutQuery(steps[steps.indexOf('p') + 1]);
  },
  categoryIdentifier,
  getCategoryIdFromUrl(url: string): string {
    const path = shopPath(url);
    const mark = path.includes(categoryShopKeyword) ? categoryShopKeyword : categoryIdentifier(path);
    return mark && withoutQuery(path.split(mark)[1]);
  },
  getDepartmentId: ({ navigationData }: Pick<NavigationNode, 'navigationData'>): string =>
    (LinkTests.isDepartmentUrl(navigationData) &&
      withoutQuery(navigationData.split('/department/')[1]).split('/').at(-1)) ||
    '',
  /** A link to a department as its path alone, wherever it was copied from. Any other only loses its blanks. */
  tidyDepartment(url: string): string {
    const path = LinkTests.isDepartmentUrl(url) ? withoutQuery(url.slice(url.indexOf('/department/'))) : url;
    return path.trim();
  },
  /** The account's name in a link to its profile in a social network. */
  getIdFromSocialUrl(url: string): string {
    const steps = url.split('/');
    const host = steps.findIndex((step) => step.includes('.com') || step.includes('.in'));
    return host < 0 ? '' : withoutQuery(steps[host + 1]);
  },
  /** The menu's entry about delivery. */
  getShippingNode: (menu: NavigationModel | undefined): NavigationNode | null =>
    (menu?.navNodes?.[0]?.childNodes ?? [])
      .filter(({ nodeType }) => nodeType === 'STATIC')
      .flatMap(({ childNodes }) => childNodes.filter(({ nodeId }) => nodeId === 'help'))
      .flatMap(({ childNodes }) => childNodes.filter(({ nodeId }) => nodeId === 'help-shipping'))
      .at(-1) ?? null,

  createStaticNavigationNode,
  getContactUsNavigationNode: (): StaticNavigationNode =>
    createStaticNavigationNode('/contact', I18nService.t('myAccount:contactUs')),
  makeDepartmentUrl: (path: string): string => `/department${path}`,
  makeProductUrl: (product: string): string =>
    ConfigHelper.isSEOProductURLEnabled() ? `/${ConfigHelper.getSEOProductURL(product)}` : `/p/${product}`,
};
