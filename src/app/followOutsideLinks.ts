import { AppStateService } from '#/boot/AppStateService';
import { NavigationUtils } from '#/links/NavigationUtils';
import { outsideLinks } from '#/platform/device/outsideLinks';
import { logger } from '#/utils/logger';

async function open(url: string | null): Promise<void> {
  try {
    if (url) await NavigationUtils.onDeepLinkPress(url, AppStateService.appState);
  } catch (error) {
    logger.error('A link could not be opened', error);
  }
}

/** Opens the link that started the app and those that come while it runs. Gives what ends it. */
export function followOutsideLinks(): () => void {
  outsideLinks.first().then(open, (error) => logger.warn('The first link is unknown', error));
  return outsideLinks.watch(open);
}
