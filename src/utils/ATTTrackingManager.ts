import { trackingPermission } from '#/platform/device/trackingPermission';
import { PlatformUtils } from './PlatformUtils';

const statusNames = { undetermined: 'notDetermined', granted: 'authorized', denied: 'denied' } as const;

const manager = {
  getATTTrackingStatus: async () =>
    statusNames[PlatformUtils.isIOS() ? await trackingPermission.status() : 'granted'],
  promptForATTTrackingPermission: async (): Promise<boolean> =>
    !PlatformUtils.isIOS() || trackingPermission.ask(),
  hasShownATTPrompt: async (): Promise<boolean> => (await manager.getATTTrackingStatus()) !== 'notDetermined',
};

/** Whether the shopper lets the app track; only iPhones ask. */
export const ATTTrackingManager = { getInstance: () => manager };
