import type { SandboxControl } from '../../sandbox/SandboxControl';

/** What the app has asked to put into the basket, one product at a time. */
export const additions = async (sandbox: SandboxControl): Promise<unknown[]> =>
  (await sandbox.requests('/entries')).filter(({ method }) => method === 'POST').map(({ body }) => body);
