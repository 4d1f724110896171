import type { AppNavigation } from '#/navigation/AppNavigation';

/** An answer waits while the shopper is in another tab. For a screen that is closed it never comes. */
export const whenInFront = (navigation: AppNavigation): Promise<void> =>
  new Promise((goOn) => {
    if (navigation.isFocused()) return goOn();
    const stop = navigation.onFocus(() => {
      stop();
      goOn();
    });
  });
