declare global {
  interface Window {
    /** A browser has no such button (its own "back" leaves the page): journeys and the console press this one. */
    __pressBack?: () => void;
  }
}

const handlers: (() => boolean)[] = [];
window.__pressBack = () => void [...handlers].reverse().some((handler) => handler());

export function onHardwareBack(handler: () => boolean): () => void {
  handlers.push(handler);
  return () => {
    if (handlers.includes(handler)) handlers.splice(handlers.indexOf(handler), 1);
  };
}

export const exitApp = (): void => undefined;
