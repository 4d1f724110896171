import { requireOptionalNativeModule } from 'expo';

interface Answer {
  readonly status: 'undetermined' | 'granted' | 'denied';
}

const system = requireOptionalNativeModule<{
  getPermissionsAsync(): Promise<Answer>;
  requestPermissionsAsync(): Promise<Answer>;
}>('ExpoTrackingTransparency');

/** The iPhone's question whether the app may track. A build without the module never asks, and may not. */
export const trackingPermission = {
  status: async (): Promise<Answer['status']> => (await system?.getPermissionsAsync())?.status ?? 'denied',
  ask: async (): Promise<boolean> => (await system?.requestPermissionsAsync())?.status === 'granted',
};
