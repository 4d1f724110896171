interface Recorder {
  __outsideLinks?: string[];
  __openLink?: (url: string) => void;
}
const page = window as Window & Recorder;

const listeners = new Set<(url: string) => void>();
page.__openLink = (url) => {
  for (const listener of listeners) listener(url);
};

/**
 * The browser leaves the app for nothing: it notes where a phone would have gone, and `__openLink` plays a
 * link from outside. `?link=…` plays the link that starts the app.
 */
export const outsideLinks = {
  canOpen: async (url: string): Promise<boolean> =>
    /^(https?|tel|mailto|whatsapp|market|itms-apps):/.test(url),
  open: async (url: string): Promise<boolean> => {
    page.__outsideLinks ??= [];
    page.__outsideLinks.push(url);
    return true;
  },
  openSettings: async (): Promise<void> => void outsideLinks.open('app-settings:'),
  first: async (): Promise<string | null> => new URLSearchParams(location.search).get('link'),
  watch: (listener: (url: string) => void): (() => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
