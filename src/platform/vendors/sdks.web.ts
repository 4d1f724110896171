import { plainLinks } from './plainLinks';
import { playedInbox } from './played/playedInbox';
import { playedPush } from './played/playedPush';
import { recorded, vendorHooks } from './played/recorded';
import type { Attribution, LinkDelivery, Marketing, VendorSdks } from './VendorSdks';

const linkListeners = new Set<(delivery: LinkDelivery) => void>();
const tapListeners = new Map<string, (tap: never) => void>();

vendorHooks.__vendors = {
  deliverLink(delivery) {
    for (const listener of linkListeners) listener(delivery);
  },
  tap: (name, tap) => tapListeners.get(name)?.(tap as never),
};

/** In the browser and in tests every call is written down. What needs an answer is played. */
export const sdks: VendorSdks = {
  tagManager: recorded('tagManager'),
  productAnalytics: recorded('productAnalytics'),
  appAnalytics: recorded('appAnalytics'),
  appEvents: recorded('appEvents'),
  experience: recorded('experience'),
  attribution: recorded<Attribution>('attribution', {
    open: plainLinks.open,
    subscribe(listener) {
      linkListeners.add(listener);
      const stop = plainLinks.subscribe(listener);
      return () => {
        linkListeners.delete(listener);
        stop();
      };
    },
  }),
  marketing: recorded<Marketing>('marketing', {
    on: (name, listener) => void tapListeners.set(name, listener),
  }),
  inbox: recorded('inbox', playedInbox),
  push: recorded('push', playedPush),
};
