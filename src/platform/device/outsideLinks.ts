import { Linking } from 'react-native';

/** Addresses that another app opens: shops, telephone, mail, maps. */
export const outsideLinks = {
  canOpen: (url: string): Promise<boolean> => Linking.canOpenURL(url).catch(() => false),
  open: async (url: string): Promise<boolean> => {
    try {
      await Linking.openURL(url);
      return true;
    } catch {
      return false;
    }
  },
  /** The app's own page in the phone's settings. */
  openSettings: (): Promise<void> => Linking.openSettings().catch(() => undefined),
  /** The link that started the app, and every later one. */
  first: (): Promise<string | null> => Linking.getInitialURL(),
  watch: (listener: (url: string) => void): (() => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
