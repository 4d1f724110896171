import { outsideLinks } from '../device/outsideLinks';
import type { Attribution } from './VendorSdks';

let taps = 0;

/** Links as the phone itself hands them over, in the form that the attribution service would give them. */
export const plainLinks: Pick<Attribution, 'subscribe' | 'open'> = {
  subscribe(listener) {
    // The count tells a second tap on a link from a second delivery of one tap.
    const deliver = (url: string | null) =>
      url && listener({ params: { '+non_branch_link': url, tap: ++taps } });
    outsideLinks.first().then(deliver, (error) => listener({ error }));
    return outsideLinks.watch(deliver);
  },
  open: (url) => void outsideLinks.open(url),
};
