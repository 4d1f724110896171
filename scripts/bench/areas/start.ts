import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { settlePhone } from '../../../e2e/support/phone';
import { exportBundle, webRoot } from '../../browserBuild';
import { type Figures, kilobytes, median, milliseconds, ratio } from '../figures';
import { emptyAppFirstScreen, firstScreen } from '../firstScreen';
import { onSlowPhone, type SlowPhone } from '../onSlowPhone';
import { timeUntil } from '../timeUntil';

const filesBelow = (folder: string, ending: string): string[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith(ending))
    .map((file) => join(folder, file));

const compressed = (files: readonly string[]): string =>
  kilobytes(files.reduce((sum, file) => sum + gzipSync(readFileSync(file)).length, 0));

/** What the page itself asks for. */
const firstScripts = (): string[] =>
  [...readFileSync(join(webRoot, 'index.html'), 'utf8').matchAll(/<script src="([^"]+)"/g)].map(([, path]) =>
    join(webRoot, path),
  );

/** A shopper who has been in the shop before comes back, five times: until Home shows products with prices. */
async function startAgain({ page, sandbox }: SlowPhone) {
  await settlePhone(page, sandbox.origin);
  const scripts = new Set<string>();
  page.on('request', (request) => {
    if (request.resourceType() === 'script') scripts.add(join(webRoot, new URL(request.url()).pathname));
  });
  const starts: { launch: number; home: number; filled: number }[] = [];
  for (let run = 0; run <= 5; run++) {
    await page.goto('about:blank');
    await page.goto('/', { waitUntil: 'commit' });
    starts.push({
      launch: await timeUntil(page, '[aria-label="iLogo"]'),
      home: await timeUntil(page, '[role="tablist"]'),
      filled: await timeUntil(page, '[aria-label="fProductCarousel"] [aria-label="txtPrice"]'),
    });
    await page.waitForLoadState('networkidle');
  }
  const timeTo = (step: keyof (typeof starts)[number]) => median(starts.slice(1).map((start) => start[step]));
  return { launch: timeTo('launch'), home: timeTo('home'), filled: timeTo('filled'), scripts: [...scripts] };
}

/** Microseconds for a record with three nested ones. */
function measureMapper(): number {
  const { Address } = require('../../../src/models/Address');
  const { ObjectMapper } = require('../../../src/utils/ObjectMapper');
  const record = {
    id: '7',
    firstName: 'Maryam',
    region: { isocode: 'AE-DU', name: 'Dubai' },
    area: { code: 'marina', name: 'Dubai Marina' },
    country: { isocode: 'AE', name: 'United Arab Emirates' },
  };
  const count = 100_000;
  const times = Array.from({ length: 5 }, () => {
    const start = performance.now();
    for (let i = 0; i < count; i++) ObjectMapper.deserialize(Address, record);
    return ((performance.now() - start) * 1000) / count;
  });
  return median(times);
}

export async function measure(): Promise<Figures> {
  exportBundle('android', 'dist/android');
  const empty = await emptyAppFirstScreen();
  const shop = await firstScreen(webRoot);
  const again = await onSlowPhone(startAgain);
  const [byteCode] = filesBelow('dist/android', '.hbc');
  return {
    'Script for the first screen, compressed (aim: 550 KB)': compressed(firstScripts()),
    'With all that is fetched later': compressed(again.scripts),
    'Phone byte code': kilobytes(statSync(byteCode).size),
    'First screen': milliseconds(shop.time),
    'The same for an empty app': milliseconds(empty.time),
    'First screen against the empty app’s (aim: 1.30)': ratio(shop.time, empty.time),
    'Second start to a filled Home': milliseconds(again.filled),
    '  against the empty app’s first screen': ratio(again.filled, empty.time),
    '  of it, until the launch screen': milliseconds(again.launch),
    '  from there to Home, with the logo’s fixed second': milliseconds(again.home - again.launch),
    '  from there to its products': milliseconds(again.filled - again.home),
    'Memory after the start': kilobytes(shop.memory),
    'Reading a record with three nested ones, at full speed': `${measureMapper().toFixed(2)} µs`,
  };
}
