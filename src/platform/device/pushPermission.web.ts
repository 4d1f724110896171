const page = window as Window & { __pushPrompts?: number };

/** The browser asks nothing: it counts how often a phone would have. */
export const askForPushPermission = async (): Promise<boolean> => {
  page.__pushPrompts = (page.__pushPrompts ?? 0) + 1;
  return false;
};
