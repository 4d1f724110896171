import { test as base, type Locator } from '@playwright/test';
import { SandboxControl } from '../../sandbox/SandboxControl';
import { createSandbox } from '../../sandbox/server';
import type { GivenSettings } from '../../sandbox/settings';
import { webRoot } from '../../scripts/browserBuild';
import { watchAlerts } from './alerts';
import { shownById } from './shown';
import { stillSpinners } from './stillSpinners';
import { tapAsOnAPhone } from './tapAsOnAPhone';

interface TestFixtures {
  /** The control door of the sandbox, which starts afresh for every journey. */
  sandbox: SandboxControl;
  /** The element with this identifier on the screen in front. */
  byId: (id: string | RegExp) => Locator;
}

interface WorkerFixtures {
  settings: GivenSettings;
  sandboxUrl: string;
}

/** Every worker has a sandbox of its own, on a port that the system chooses. */
export const test = base.extend<TestFixtures, WorkerFixtures>({
  settings: [
    { CONCEPT: 'orvella', REGION: 'gcc' },
    { scope: 'worker', option: true },
  ],
  sandboxUrl: [
    async ({ settings }, use) => {
      const sandbox = createSandbox({ settings: { LOGO_TIME: '0', ...settings }, webRoot });
      await use(await sandbox.listen({ port: 0, host: '127.0.0.1' }));
      await sandbox.close();
    },
    { scope: 'worker' },
  ],
  sandbox: [
    async ({ sandboxUrl }, use) => {
      const control = new SandboxControl(sandboxUrl);
      await control.reset();
      await use(control);
    },
    { auto: true },
  ],
  context: async ({ context }, use) => {
    await tapAsOnAPhone(context);
    await stillSpinners(context);
    await use(context);
  },
  page: async ({ page }, use) => {
    await watchAlerts(page);
    await use(page);
  },
  baseURL: ({ sandboxUrl }, use) => use(sandboxUrl),
  byId: ({ page }, use) => use((id) => shownById(page, id)),
});

export { expect } from '@playwright/test';
