import { crashReporter } from '#/platform/vendors/crashReporter';
import { logger } from './logger';

export const CrashReporter = {
  /** Sends one handled report. One that cannot be sent is given up. */
  updateCrash(name: string, message: string): void {
    const error = new Error(message);
    error.name = name;
    try {
      crashReporter.notify(error);
    } catch (failure) {
      logger.warn('Crash report not sent', failure);
    }
  },
};
