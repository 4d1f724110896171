import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { exportBundle, webRoot } from '../../browserBuild';
import { type Figures, kilobytes, median, milliseconds, ratio } from '../figures';
import { emptyAppFirstScreen, firstScreen } from '../firstScreen';

const filesBelow = (folder: string, ending: string): string[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith(ending))
    .map((file) => join(folder, file));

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
  const [main] = filesBelow(webRoot, '.js').filter((file) => file.includes('index-'));
  const [byteCode] = filesBelow('dist/android', '.hbc');
  return {
    'Browser bundle, compressed': kilobytes(gzipSync(readFileSync(main)).length),
    'Phone byte code': kilobytes(statSync(byteCode).size),
    'First screen': milliseconds(shop.time),
    'The same for an empty app': milliseconds(empty.time),
    'First screen against the empty app’s': ratio(shop.time, empty.time),
    'Memory after the start': kilobytes(shop.memory),
    'Reading a record with three nested ones, at full speed': `${measureMapper().toFixed(2)} µs`,
  };
}
