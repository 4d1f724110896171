import { deviceInfo } from '#/platform/device/deviceInfo';
import type { CrashReporter } from '#/platform/vendors/crashReporter';
import { logger } from './logger';

const address = 'https://notify.bugsnag.com/';
const notifier = { name: 'Shop app', version: '1', url: 'https://www.bugsnag.com' };

/** Sends handled errors to the crash-reporting service. A report that cannot be sent is given up. */
export class BugsnagClient implements CrashReporter {
  constructor(
    private readonly apiKey: string,
    private readonly codeBundleId: string,
  ) {}

  notify(error: Error): void {
    const event = {
      payloadVersion: '2',
      exceptions: [
        {
          errorClass: error.name,
          message: error.message,
          stacktrace: [{ file: this.codeBundleId, lineNumber: 1, method: error.name }],
        },
      ],
      severity: 'warning',
      app: { version: deviceInfo.appVersion, codeBundleId: this.codeBundleId },
      device: { osVersion: deviceInfo.systemVersion },
    };
    fetch(address, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ apiKey: this.apiKey, notifier, events: [event] }),
    }).catch((failure: unknown) => logger.warn('Crash report not sent', failure));
  }
}
