import type { Department, DepartmentButton } from '#/features/home/models/Department';
import { LinkTests } from '#/links/LinkTests';

/** "/department/women" gives "women". */
const thirdPart = (link = ''): string => link.split('/')[2] ?? '';
const codeOf = (link = ''): string => (LinkTests.isDepartmentUrl(link) ? thirdPart(link) : '');

/** The links of the department tabs. */
export const departmentLinks = {
  thirdPart,
  /** Empty for a tab that leads somewhere else. */
  codeOf,
  tabsOf: ({ slots }: Department): readonly DepartmentButton[] =>
    slots[0]?.components[0]?.buttons.filter(({ type, linkUrlText }) => type && linkUrlText) ?? [],
  /** The stored department while it has a tab, else the first. A tab that leads away never opens by itself. */
  toShow(tabs: readonly DepartmentButton[], stored?: string | null): string | undefined {
    const links = tabs.map(({ linkUrlText }) => linkUrlText).filter((link) => codeOf(link));
    return links.find((link) => link === stored) ?? links[0];
  },
};
