import { logger } from '#/utils/logger';
import { DeepLinks } from './DeepLinks';
import type { LinkExtras } from './OutsideLink';
import { waitingLink } from './waitingLink';

let instance: DeeplinkHandler | undefined;

/** Holds the link that came before the shop was open. */
export class DeeplinkHandler {
  static getInstance(): DeeplinkHandler {
    instance ??= new DeeplinkHandler();
    return instance;
  }

  setDeeplinkURL = (url: string, extras?: LinkExtras): void => waitingLink.keep({ url, extras });
  deeplink = (): string | null => waitingLink.peek()?.url ?? null;
  hasDeeplink = (): boolean => waitingLink.peek() !== undefined;

  handleDeeplinkIfAny(): void {
    const link = waitingLink.take();
    if (link)
      DeepLinks.onDeepLinkPress(link.url, 'ACTIVE', undefined, link.extras).catch((error) =>
        logger.error('The waiting link could not be opened', error),
      );
  }
}
