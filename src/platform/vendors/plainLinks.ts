import { firstLink } from '../device/firstLink';
import { outsideLinks } from '../device/outsideLinks';
import type { Attribution } from './VendorSdks';

/** Links as the phone itself hands them over, in the form that the attribution service would give them. */
export const plainLinks: Pick<Attribution, 'subscribe' | 'open'> = {
  subscribe(listener) {
    const deliver = (url: string | null) => url && listener({ params: { '+non_branch_link': url } });
    firstLink.read(outsideLinks.first).then(deliver, (error) => listener({ error }));
    return outsideLinks.watch(deliver);
  },
  open: (url) => void outsideLinks.open(url),
};
