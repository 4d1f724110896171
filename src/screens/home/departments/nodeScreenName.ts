import { CS } from '#/events/CS';
import { GA } from '#/events/GA';
import type { NavigationNode } from '#/features/home/models/NavigationNode';
import { NavigationUtils } from '#/links/NavigationUtils';

const both = (name: string) => ({ ga: name, cs: name });

const isRoot = ({ nodeId }: NavigationNode): boolean => nodeId === 'DEPARTMENT';

const ofCategory = ({ navigationData, nodeId }: NavigationNode) =>
  both(GA.category + (NavigationUtils.getCategoryIdFromUrl(navigationData) || nodeId));

/** What reports call the screen that a row of the menu opens. */
export const nodeScreenName = {
  isRoot,
  ofCategory,
  /** Nothing for a row that leads out of the catalogue. */
  below(parent: NavigationNode, child: NavigationNode) {
    const { navigationData: link, nodeId } = child;
    const isListing = NavigationUtils.isProductSearchUrl(link);
    const hasFacets = NavigationUtils.getSearchParameters(link).facets.length > 0;
    if (child.childNodes.length === 0 && !hasFacets && !isListing)
      return parent.nodeId === 'shop-by-concept' ? both(GA.brand + nodeId.replace('ds', '')) : undefined;
    if (!isRoot(parent)) return ofCategory(child);
    if (link.includes('showsublevel')) return both(GA.department + nodeId);
    const department = NavigationUtils.getDepartmentId(child);
    return department && !isListing
      ? both(GA.department + department)
      : { ga: GA.searchResults, cs: CS.productSearchScreen };
  },
};
