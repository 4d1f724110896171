import { subscriptionListener } from '#/analytics/attribution/subscriptionListener';
import { AppStateService } from '#/boot/AppStateService';
import { plainLinks } from '#/platform/vendors/plainLinks';
import { sdks } from '#/platform/vendors/sdks';
import { logger } from '#/utils/logger';

/** Opens the link that started the app and those that come while it runs. Gives what ends it. */
export function followOutsideLinks(): () => void {
  const listener = subscriptionListener(() => AppStateService.appState);
  try {
    return sdks.attribution.subscribe(listener);
  } catch (error) {
    logger.error('The attribution service did not start', error);
    return plainLinks.subscribe(listener);
  }
}
