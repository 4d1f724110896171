import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { settlePhone } from '../../../e2e/support/phone';
import { exportBundle, webRoot } from '../../browserBuild';
import { type Figures, kilobytes, ratio, spread } from '../figures';
import { inTurns } from '../inTurns';
import { onSlowPhone, type SlowPhone } from '../onSlowPhone';
import { timeUntil } from '../timeUntil';

/** The yardstick: the libraries of the shop's first script and nothing else, built and served alike. */
const emptyRoot = 'dist/empty';

const compressed = (files: readonly string[]): string =>
  kilobytes(files.reduce((sum, file) => sum + gzipSync(readFileSync(file)).length, 0));

/** What the page itself asks for. */
const firstScripts = (root: string): string[] =>
  [...readFileSync(join(root, 'index.html'), 'utf8').matchAll(/<script src="([^"]+)"/g)].map(([, path]) =>
    join(root, path),
  );

/** Waits for the first element that carries an identifier. */
async function startFirst({ page, memory }: SlowPhone) {
  await page.goto('/', { waitUntil: 'commit' });
  const time = await timeUntil(page, '#root [data-testid]');
  await page.waitForTimeout(3000);
  return { time, memory: await memory() };
}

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
      launch: await timeUntil(page, '[data-testid="iLogo"]'),
      home: await timeUntil(page, '[role="tablist"]'),
      filled: await timeUntil(page, '[data-testid="fProductCarousel"] [data-testid="txtPrice"]'),
    });
    await page.waitForLoadState('networkidle');
  }
  return { starts: starts.slice(1), scripts: [...scripts] };
}

/** Microseconds for a record with three nested ones. */
function timeMapper(): number[] {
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
  return Array.from({ length: 5 }, () => {
    const start = performance.now();
    for (let i = 0; i < count; i++) ObjectMapper.deserialize(Address, record);
    return ((performance.now() - start) * 1000) / count;
  });
}

export async function measure(): Promise<Figures> {
  exportBundle('android', 'dist/android');
  exportBundle('web', emptyRoot, 'scripts/emptyApp');
  const [shop, empty] = await inTurns(
    5,
    () => onSlowPhone(startFirst),
    () => onSlowPhone(startFirst, emptyRoot),
  );
  const { starts, scripts } = await onSlowPhone(startAgain);
  const [byteCode = ''] = readdirSync('dist/android', { recursive: true, encoding: 'utf8' }).filter((file) =>
    file.endsWith('.hbc'),
  );
  const first = (app: typeof shop) => app.map(({ time }) => time);
  const again = (time: (start: (typeof starts)[number]) => number) => spread(starts.map(time));
  return {
    'Script for the first screen, compressed': compressed(firstScripts(webRoot)),
    '  an empty app with the same libraries': compressed(firstScripts(emptyRoot)),
    '  with all that is fetched until Home is at rest': compressed(scripts),
    'Phone byte code': kilobytes(statSync(join('dist/android', byteCode)).size),
    'First start, until the launch screen': spread(first(shop)),
    '  the empty app': spread(first(empty)),
    '  the shop against it': ratio(first(shop), first(empty)),
    'Second start, until Home shows products': again(({ filled }) => filled),
    '  of it, until the launch screen': again(({ launch }) => launch),
    '  from there to Home, with the logo’s fixed second': again(({ home, launch }) => home - launch),
    '  from there to its products': again(({ filled, home }) => filled - home),
    'Memory after the start': spread(
      shop.map(({ memory }) => memory / 1024),
      'KB',
    ),
    'Reading a record with three nested ones, at full speed': spread(timeMapper(), 'µs', 2),
  };
}
