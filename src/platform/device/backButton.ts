import { BackHandler } from 'react-native';

/** The newest handler is asked first; giving true ends the press there. */
export const onHardwareBack = (handler: () => boolean): (() => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};

export const exitApp = (): void => BackHandler.exitApp();
