import { type CDPSession, chromium, type Page, selectors } from '@playwright/test';
import config from '../../playwright.config';
import { SandboxControl } from '../../sandbox/SandboxControl';
import { createSandbox } from '../../sandbox/server';
import { webRoot } from '../browserBuild';
import { findChromium } from '../findChromium';

export interface SlowPhone {
  /** Still empty; addresses count from the sandbox. */
  readonly page: Page;
  readonly session: CDPSession;
  readonly sandbox: SandboxControl;
  /**
   * Milliseconds that the page's thread has worked so far: scripts, also what runs after an `await`, and drawing. Other
   * work on the machine does not count.
   */
  workTime(): Promise<number>;
  /** Bytes that are still held after a clean-up. */
  memory(): Promise<number>;
}

/** Whoever looks on makes the browser read the whole bundle a second time, for the first stack trace: not in this way. */
const args = ['--js-flags=--no-enable-lazy-source-positions'];

// The journeys' helpers find their way by it.
selectors.setTestIdAttribute(config.use?.testIdAttribute ?? '');

/** A fresh browser whose processor is four times slower, and a sandbox that serves the build in `root`. */
export async function onSlowPhone<T>(work: (phone: SlowPhone) => Promise<T>, root = webRoot): Promise<T> {
  const server = createSandbox({ settings: {}, webRoot: root });
  const baseURL = await server.listen({ port: 0, host: '127.0.0.1' });
  const browser = await chromium.launch({ executablePath: findChromium(), args });
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true, baseURL });
    // The loader of these scripts names functions by a helper of its own, also those that are sent to the page.
    await page.addInitScript('globalThis.__name = (named) => named');
    await page.waitForTimeout(1000); // the browser has a start of its own
    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await session.send('Performance.enable', { timeDomain: 'threadTicks' });
    return await work({
      page,
      session,
      sandbox: new SandboxControl(baseURL),
      async workTime() {
        const { metrics } = await session.send('Performance.getMetrics');
        const seconds = (wanted: string) => metrics.find(({ name }) => name === wanted)?.value ?? Number.NaN;
        return 1000 * (seconds('TaskDuration') - seconds('DevToolsCommandDuration'));
      },
      async memory() {
        await session.send('HeapProfiler.collectGarbage');
        return (await session.send('Runtime.getHeapUsage')).usedSize;
      },
    });
  } finally {
    await browser.close();
    await server.close();
  }
}
