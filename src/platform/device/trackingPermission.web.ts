import type { trackingPermission as onPhones } from './trackingPermission';

const key = 'device:trackingPermission';

/** A browser has no such dialog. A journey can store "undetermined"; the question is then answered with yes. */
export const trackingPermission: typeof onPhones = {
  status: async () => (localStorage.getItem(key) === 'undetermined' ? 'undetermined' : 'granted'),
  async ask() {
    localStorage.removeItem(key);
    return true;
  },
};
