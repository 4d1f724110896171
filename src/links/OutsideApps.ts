import { AlertHelper } from '#/alerts/AlertHelper';
import { ConfigHelper } from '#/config/ConfigHelper';
import { NavigationNode } from '#/features/home/models/NavigationNode';
import { I18nService } from '#/i18n/I18nService';
import { outsideLinks } from '#/platform/device/outsideLinks';
import { sdks } from '#/platform/vendors/sdks';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { logger } from '#/utils/logger';
import { withoutQuery } from '#/utils/withoutQuery';

/** A link of the attribution service; without the service the phone opens it. */
function openByService(url: string): void {
  try {
    sdks.attribution.open(url);
  } catch {
    open(url);
  }
}

async function open(url: string): Promise<void> {
  if (!(await outsideLinks.open(url))) logger.warn('An error occurred', `No app opened ${url}`);
}

async function openExternalUrl(url: string): Promise<void> {
  if (await outsideLinks.canOpen(url)) await open(url);
  else AlertHelper.error({ title: I18nService.t('common:cannotHandleUrl') });
}

async function navigateToExternalApp(url: string, fallback: string): Promise<void> {
  if (await outsideLinks.canOpen(url)) await open(url);
  else if (fallback) await openExternalUrl(fallback);
}

/** Where the shopper leaves the app. Nobody needs to wait for the phone's answer; failures are told here. */
export const OutsideApps = {
  openExternalUrl,
  navigateToExternalApp,
  /** Android knows the dialler by small letters only, and an iPhone reads no address with a blank. */
  dial: (link: string): Promise<void> => openExternalUrl(`tel:${link.replace(/^\s*tel:\/*|\s/gi, '')}`),
  /** A sibling brand's app, on a page of it when the target is a path; its store page when it is not installed. */
  navigateToBrand(
    target: NavigationNode | string | undefined,
    brand = ConfigHelper.getConceptName(),
  ): Promise<void> {
    const code =
      target instanceof NavigationNode ? withoutQuery(target.navigationData).replace('/', '') : brand;
    const app = ConfigHelper.getUrlSchemeForConcept(code);
    const page = typeof target === 'string' ? target : '';
    return navigateToExternalApp(app + page, ConceptUtils.getAppStoreUrlForConcept(code));
  },
  /** After the step in which the link was pressed. */
  onBranchURLPress: (url: string): void => void setTimeout(openByService, 0, url),
};
