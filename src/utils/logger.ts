let isDebugMode = false;

/** Never hand it a token or a password. Only errors are written outside debug mode. */
export const logger = {
  setDebugMode(isOn: boolean): void {
    isDebugMode = isOn;
  },
  info(...parts: readonly unknown[]): void {
    if (isDebugMode) console.info(...parts);
  },
  warn(...parts: readonly unknown[]): void {
    if (isDebugMode) console.warn(...parts);
  },
  error: (...parts: readonly unknown[]): void => console.error(...parts),
};
