import * as SplashScreen from 'expo-splash-screen';

/** Keeps the native launch image up until the first screen can be drawn. */
export const keepLaunchImage = (): void => {
  SplashScreen.preventAutoHideAsync().catch(() => undefined);
};

export const hideLaunchImage = (): Promise<void> => SplashScreen.hideAsync().catch(() => undefined);
