import { setImmediate as nextTurn } from 'node:timers/promises';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { buildSettings } from '#/platform/settings/buildSettings';
import { LocalStorage } from '#/storage/LocalStorage';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { withDeadline } from '#/utils/withDeadline';
import { SandboxControl } from '../../sandbox/SandboxControl';
import { createSandbox } from '../../sandbox/server';
import { completeSettings, type GivenSettings } from '../../sandbox/settings';
import { heldSecurely } from './secureItems';

const server = createSandbox({ settings: {}, webRoot: '.' });
let listening: Promise<string> | undefined;

const underWay = new Set<Promise<unknown>>();
const toHold = new Map<RegExp, (send: () => Promise<Response>) => Promise<Response>>();

/** Calls go out by Node: React Native's own way needs a phone. */
const fetchByNode: typeof fetch = (...call) => {
  const send = () => {
    const answer = (globalThis as unknown as { originalfetch: typeof fetch }).originalfetch(...call);
    const ended: Promise<unknown> = answer
      .then(FunctionUtils.noop, FunctionUtils.noop)
      .then(() => underWay.delete(ended));
    underWay.add(ended);
    return answer;
  };
  for (const [address, hold] of toHold)
    if (address.test(String(call[0]))) {
      toHold.delete(address);
      return hold(send);
    }
  return send();
};

/** What a test set off without waiting for it, such as a rail, would otherwise run on into the next one. */
async function lineIsQuiet(): Promise<void> {
  do {
    // An answer that a test holds back for good is not waited for.
    const calls = [...underWay];
    underWay.clear();
    await withDeadline(Promise.all(calls), 5000).catch(FunctionUtils.noop);
    await nextTurn();
  } while (underWay.size > 0);
}

/**
 * Keeps back the next call to this address, or only its answer, until the test lets it through: a delay would run out
 * on a busy machine.
 */
export function holdNext(what: 'call' | 'answer', address: RegExp) {
  let hold = () => {};
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    hold = resolve;
  });
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  toHold.set(address, async (send) => {
    const answer = what === 'answer' ? await send() : undefined;
    hold();
    await released;
    return answer ?? send();
  });
  return {
    held,
    /** Once all else that was sent meanwhile is answered: a call that should have waited has overtaken it by then. */
    async letThrough(): Promise<void> {
      await held;
      await lineIsQuiet();
      release();
    },
  };
}

afterEach(() => toHold.clear());

afterAll(async () => {
  await lineIsQuiet();
  await server.close();
});

/** An empty phone whose build leads to the test file's own sandbox, which starts afresh. */
export async function connectPhone(settings: GivenSettings = {}): Promise<SandboxControl> {
  await lineIsQuiet();
  globalThis.fetch = fetchByNode;
  listening ??= server.listen({ port: 0, host: '127.0.0.1' });
  const sandbox = new SandboxControl(await listening);
  await sandbox.reset();
  await AsyncStorage.clear();
  await LocalStorage.clearUserData();
  heldSecurely.clear();
  Object.assign(buildSettings, completeSettings(settings, sandbox.origin));
  return sandbox;
}
