import { platformOS } from '#/platform/device/platformOS';
import { buildSettings } from '#/platform/settings/buildSettings';
import { crashReporter } from '#/platform/vendors/crashReporter';
import { BugsnagClient } from './BugsnagClient';
import { CodeBundleIds } from './CodeBundleIds';

if (buildSettings.BUGSNAG_KEY)
  crashReporter.use(new BugsnagClient(buildSettings.BUGSNAG_KEY, CodeBundleIds[platformOS()]));

export const CrashReporter = {
  /** Sends one handled report. */
  updateCrash(name: string, message: string): void {
    const error = new Error(message);
    error.name = name;
    crashReporter.notify(error);
  },
};
