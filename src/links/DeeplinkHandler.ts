import { logger } from '#/utils/logger';
import { DeepLinks } from './DeepLinks';
import type { LinkExtras } from './OutsideLink';
import { waitingLink } from './waitingLink';

let instance: DeeplinkHandler | undefined;

/** Opens the link that had to wait. */
export class DeeplinkHandler {
  static getInstance(): DeeplinkHandler {
    instance ??= new DeeplinkHandler();
    return instance;
  }

  setDeeplinkURL = (url: string, extras?: LinkExtras): void =>
    waitingLink.keep({ url, extras, appState: 'ACTIVE' });
  deeplink = (): string | null => waitingLink.peek()?.url ?? null;
  hasDeeplink = (): boolean => waitingLink.peek() !== undefined;

  handleDeeplinkIfAny(): void {
    const link = waitingLink.take();
    if (link)
      DeepLinks.onDeepLinkPress(link.url, link.appState, undefined, link.extras).catch((error) =>
        logger.error('The waiting link could not be opened', error),
      );
  }
}
