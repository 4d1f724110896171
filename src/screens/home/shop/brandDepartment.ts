import { NavigationNode } from '#/features/home/models/NavigationNode';
import { LinkParts } from '#/links/LinkParts';
import { LinkTests } from '#/links/LinkTests';
import { StringUtils } from '#/utils/StringUtils';
import { withoutQuery } from '#/utils/withoutQuery';

/** The department that a brand's row stands for; nothing for a brand that is shopped in its own app. */
export function brandDepartment(brand: NavigationNode): NavigationNode | undefined {
  const link = brand.navigationData;
  const parts = withoutQuery(link).split('/');
  if (parts.length <= 2) return undefined;
  return Object.assign(new NavigationNode(), brand, {
    title: StringUtils.capitalizeFirstLetter(parts.at(-1) ?? ''),
    navigationData: LinkTests.isDepartmentUrl(link) ? link : LinkParts.makeDepartmentUrl(link),
  });
}
