import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { chromium } from '@playwright/test';
import { createSandbox } from '../sandbox/server';
import { ensureBrowserBuild, exportBundle, webRoot } from './browserBuild';
import { ensureChromium, findChromium } from './findChromium';

const runs = 5;
const slowdown = 4;
const emptyRoot = 'dist/empty';

const median = (values: readonly number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

const filesBelow = (folder: string, ending: string): string[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith(ending))
    .map((file) => join(folder, file));

interface Start {
  readonly firstScreen: number;
  readonly memory: number;
}

/** Whoever looks on makes the browser read the whole bundle a second time, for the first stack trace: not in this way. */
const args = ['--js-flags=--no-enable-lazy-source-positions'];

/** Opens the page in a fresh browser profile and waits for the first element that carries an identifier. */
async function openPage(url: string): Promise<Start> {
  const browser = await chromium.launch({ executablePath: findChromium(), args });
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    await page.waitForTimeout(1000); // the browser has a start of its own
    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    await page.goto(url, { waitUntil: 'commit' });
    await page.waitForFunction("document.querySelector('#root [aria-label]')", null, { polling: 'raf' });
    const firstScreen = await page.evaluate<number>('performance.now()');
    await page.waitForTimeout(3000);
    await session.send('HeapProfiler.collectGarbage');
    const { usedSize } = (await session.send('Runtime.getHeapUsage')) as { usedSize: number };
    return { firstScreen, memory: usedSize };
  } finally {
    await browser.close();
  }
}

async function measureStart(root: string): Promise<Start> {
  const sandbox = createSandbox({ settings: {}, webRoot: root });
  const url = await sandbox.listen({ port: 0, host: '127.0.0.1' });
  const starts: Start[] = [];
  for (let run = 0; run < runs; run++) starts.push(await openPage(url));
  await sandbox.close();
  return {
    firstScreen: median(starts.map((start) => start.firstScreen)),
    memory: median(starts.map((start) => start.memory)),
  };
}

/** Microseconds for a record with three nested ones. */
function measureMapper(): number {
  const { Address } = require('../src/models/Address');
  const { ObjectMapper } = require('../src/utils/ObjectMapper');
  const record = {
    id: '7',
    firstName: 'Maryam',
    region: { isocode: 'AE-DU', name: 'Dubai' },
    area: { code: 'marina', name: 'Dubai Marina' },
    country: { isocode: 'AE', name: 'United Arab Emirates' },
  };
  const count = 100_000;
  const times = Array.from({ length: runs }, () => {
    const start = performance.now();
    for (let i = 0; i < count; i++) ObjectMapper.deserialize(Address, record);
    return ((performance.now() - start) * 1000) / count;
  });
  return median(times);
}

const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} KB`;

async function main(): Promise<void> {
  if (!ensureChromium()) throw new Error('There is no browser to measure with: name one in CHROMIUM_PATH.');
  ensureBrowserBuild();
  exportBundle('android', 'dist/android');
  exportBundle('web', emptyRoot, 'scripts/emptyApp');
  const shop = await measureStart(webRoot);
  const empty = await measureStart(emptyRoot);
  const [main] = filesBelow(webRoot, '.js').filter((file) => file.includes('index-'));
  const [byteCode] = filesBelow('dist/android', '.hbc');
  const rows = {
    'Browser bundle, compressed': kilobytes(gzipSync(readFileSync(main)).length),
    'Phone byte code': kilobytes(statSync(byteCode).size),
    'First screen, processor slowed four times': `${Math.round(shop.firstScreen)} ms`,
    'The same for an empty app': `${Math.round(empty.firstScreen)} ms`,
    'Reading a record with three nested ones': `${measureMapper().toFixed(2)} µs`,
    'Memory after the start': kilobytes(shop.memory),
  };
  console.log(`\nMedian of ${runs}:`);
  for (const [name, value] of Object.entries(rows)) console.log(`${name.padEnd(44)}${value.padStart(10)}`);
}

main();
