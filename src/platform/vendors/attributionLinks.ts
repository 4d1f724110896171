import { outsideLinks } from '../device/outsideLinks';

/**
 * Links that tell where a shopper came from, and lead into one of the brands' apps. Their service's own library is
 * not part of the app yet: the phone opens them by itself.
 */
export const attributionLinks = {
  open: (url: string): void => void outsideLinks.open(url),
};
