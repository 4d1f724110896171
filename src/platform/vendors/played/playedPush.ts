import { uniqueDeviceId } from '../../device/deviceInfo';
import { platformOS } from '../../device/platformOS';
import { localStore } from '../../stores/localStore';
import type { Push } from '../VendorSdks';

const key = 'device:pushPermission';
const keep = (isAllowed: boolean) => localStore.setItem(key, isAllowed ? 'allowed' : 'denied');

/** Android allows pushes from the start; the iPhone's question is answered with yes. A journey can store "unasked". */
export const playedPush: Push = {
  async permissionState() {
    const state = (await localStore.getItem(key)) ?? (platformOS() === 'ios' ? 'unasked' : 'allowed');
    return { hasPrompted: state !== 'unasked', status: state === 'allowed' ? 2 : 1 };
  },
  userId: async () => `played-${await uniqueDeviceId()}`,
  async prompt() {
    await keep(true);
    return true;
  },
  setSubscription: keep,
};
