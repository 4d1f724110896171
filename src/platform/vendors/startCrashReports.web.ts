/** A browser's errors end in its console. */
export const startCrashReports = (_codeBundleId: string): void => undefined;
