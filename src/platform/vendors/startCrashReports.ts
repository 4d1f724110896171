import { buildSettings } from '../settings/buildSettings';
import { crashReporter } from './crashReporter';

/** In a build with the key, crashes and handled errors go to the service. Its native side has started already. */
export function startCrashReports(codeBundleId: string): void {
  if (!buildSettings.BUGSNAG_KEY) return;
  try {
    const service = (require('@bugsnag/react-native') as typeof import('@bugsnag/react-native')).default;
    // The trail of log lines and calls that it would keep could hold a token.
    service.start({ codeBundleId, onBreadcrumb: () => false });
    crashReporter.use({ notify: (error) => service.notify(error) });
  } catch (error) {
    console.error('Crashes will not be reported', error);
  }
}
