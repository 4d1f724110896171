import { exportBundle } from '../browserBuild';
import { median } from './figures';
import { onSlowPhone, type SlowPhone } from './onSlowPhone';
import { timeUntil } from './timeUntil';

const runs = 5;
const emptyRoot = 'dist/empty';

interface Start {
  readonly time: number;
  readonly memory: number;
}

/** Waits for the first element that carries an identifier. */
async function start({ page, memory }: SlowPhone): Promise<Start> {
  await page.goto('/', { waitUntil: 'commit' });
  const time = await timeUntil(page, '#root [aria-label]');
  await page.waitForTimeout(3000);
  return { time, memory: await memory() };
}

/** The median of some first starts of the build in `root`. */
export async function firstScreen(root: string): Promise<Start> {
  const starts: Start[] = [];
  for (let run = 0; run < runs; run++) starts.push(await onSlowPhone(start, root));
  return { time: median(starts.map(({ time }) => time)), memory: median(starts.map(({ memory }) => memory)) };
}

let empty: Promise<Start> | undefined;

/** The yardstick: an app with the same libraries and nothing in it, built and served alike. */
export function emptyAppFirstScreen(): Promise<Start> {
  if (!empty) exportBundle('web', emptyRoot, 'scripts/emptyApp');
  empty ??= firstScreen(emptyRoot);
  return empty;
}
