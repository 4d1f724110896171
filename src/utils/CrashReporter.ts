import { crashReporter } from '#/platform/crashReporter';

export const CrashReporter = {
  /** Sends one handled report. */
  updateCrash(name: string, message: string): void {
    const error = new Error(message);
    error.name = name;
    crashReporter.notify(error);
  },
};
