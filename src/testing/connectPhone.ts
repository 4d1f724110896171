import AsyncStorage from '@react-native-async-storage/async-storage';
import { buildSettings } from '#/platform/settings/buildSettings';
import { LocalStorage } from '#/storage/LocalStorage';
import { SandboxControl } from '../../sandbox/SandboxControl';
import { createSandbox } from '../../sandbox/server';
import { completeSettings, type GivenSettings } from '../../sandbox/settings';
import { heldSecurely } from './secureItems';

const server = createSandbox({ settings: {}, webRoot: '.' });
let listening: Promise<string> | undefined;
afterAll(() => server.close());

/** An empty phone whose build leads to the test file's own sandbox, which starts afresh. */
export async function connectPhone(settings: GivenSettings = {}): Promise<SandboxControl> {
  // Calls go out by Node: React Native's own way needs a phone.
  globalThis.fetch = (globalThis as unknown as { originalfetch: typeof fetch }).originalfetch;
  listening ??= server.listen({ port: 0, host: '127.0.0.1' });
  const sandbox = new SandboxControl(await listening);
  await sandbox.reset();
  await AsyncStorage.clear();
  await LocalStorage.clearUserData();
  heldSecurely.clear();
  Object.assign(buildSettings, completeSettings(settings, sandbox.origin));
  return sandbox;
}
