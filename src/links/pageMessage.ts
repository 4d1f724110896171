import { asText, own } from '#/config/configValues';
import { ShopAddress } from './ShopAddress';

interface PageEvent {
  readonly event: string;
  readonly eventAction: string;
  readonly eventLabel: string;
}

/** The tracking event that a page reports; nothing when it is incomplete or the page is not the storefront's. */
export function pageMessage(text: string, sender: string): PageEvent | undefined {
  if (!ShopAddress.isOwn(sender)) return undefined;
  try {
    const payload = own(JSON.parse(text), 'payload');
    const [event, eventAction, eventLabel] = ['category', 'action', 'label'].map((name) =>
      asText(own(payload, name)),
    );
    return event && eventAction && eventLabel ? { event, eventAction, eventLabel } : undefined;
  } catch {
    return undefined;
  }
}
