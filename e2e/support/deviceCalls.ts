import { expect } from '@playwright/test';
import { shopper } from '../../sandbox/customers';
import type { SandboxControl } from '../../sandbox/SandboxControl';

/** Such as "add 200", for the customer's own list of devices. */
export const deviceCalls = (sandbox: SandboxControl) =>
  expect.poll(async () =>
    (await sandbox.requests('NotifDevice')).map(
      ({ path, status }) => `${path.split(`${shopper.email}/`)[1]?.replace('NotifDevice', '')} ${status}`,
    ),
  );
