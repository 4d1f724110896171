import { ConfigHelper } from '#/config/ConfigHelper';
import { GA } from '#/events/GA';
import { departmentLinks } from '../departmentLinks';

/** What reports call the home screen while it shows the department of this link. */
export const departmentScreenName = (link?: string | null): string =>
  ConfigHelper.isThemeSupport ? GA.department + (departmentLinks.codeOf(link ?? '') || GA.cross) : GA.home;
