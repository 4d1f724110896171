import { CS } from '#/events/CS';
import { GA } from '#/events/GA';
import type { NavigationNode } from '#/features/home/models/NavigationNode';
import { NavigationUtils } from '#/links/NavigationUtils';

const both = (name: string) => ({ ga: name, cs: name });

const isRoot = ({ nodeId }: NavigationNode): boolean => nodeId === 'DEPARTMENT';

const ofCategory = ({ navigationData, nodeId }: NavigationNode) =>
  both(GA.category + (NavigationUtils.getCategoryIdFromUrl(navigationData) || nodeId));

const isInCatalogue = ({ navigationData: link, childNodes }: NavigationNode): boolean =>
  childNodes.length > 0 ||
  NavigationUtils.getSearchParameters(link).facets.length > 0 ||
  NavigationUtils.isProductSearchUrl(link);

function ofDepartment(node: NavigationNode) {
  if (!isInCatalogue(node)) return undefined;
  if (node.navigationData.includes('showsublevel')) return both(GA.department + node.nodeId);
  const department = NavigationUtils.getDepartmentId(node);
  return department && !NavigationUtils.isProductSearchUrl(node.navigationData)
    ? both(GA.department + department)
    : { ga: GA.searchResults, cs: CS.productSearchScreen };
}

/** What reports call the screen that a row of the menu opens. */
export const nodeScreenName = {
  isRoot,
  ofCategory,
  ofDepartment,
  /** Nothing for a row that leads out of the catalogue. */
  below(parent: NavigationNode, child: NavigationNode) {
    if (isInCatalogue(child)) return isRoot(parent) ? ofDepartment(child) : ofCategory(child);
    return parent.nodeId === 'shop-by-concept' ? both(GA.brand + child.nodeId.replace('ds', '')) : undefined;
  },
};
