import { buildSettings } from '#/platform/buildSettings';
import { crashReporter } from '#/platform/crashReporter';
import { platformOS } from '#/platform/platformOS';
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
