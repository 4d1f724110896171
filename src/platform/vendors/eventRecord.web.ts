declare global {
  interface Window {
    /** The newest tracking events, for tests and for a look in the browser's console. */
    __appEvents?: unknown[];
  }
}

const limit = 1000;

export const recordEvent = (event: unknown): void => {
  window.__appEvents ??= [];
  window.__appEvents.push(event);
  if (window.__appEvents.length > limit) window.__appEvents.shift();
};
