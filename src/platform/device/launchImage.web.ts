export const keepLaunchImage = (): void => undefined;

/** The page shows a launch image of its own until the app is there. */
export const hideLaunchImage = async (): Promise<void> => document.getElementById('launch-image')?.remove();
