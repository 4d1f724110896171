import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Figures } from './bench/figures';
import { ensureBrowserBuild } from './browserBuild';
import { ensureChromium } from './findChromium';

const folder = join(__dirname, 'bench', 'areas');
const areas = readdirSync(folder)
  // The Finder leaves files of its own.
  .filter((file) => file.endsWith('.ts'))
  .map((file) => file.replace('.ts', ''));
/** `npm run bench -- start` measures only that area. */
const asked = process.argv.slice(2);

async function main(): Promise<void> {
  if (!ensureChromium()) throw new Error('There is no browser to measure with: name one in CHROMIUM_PATH.');
  ensureBrowserBuild();
  console.log('The processor is slowed four times. Of several runs: the middle one (the least – the most).');
  for (const area of areas) {
    if (asked.length > 0 && !asked.includes(area)) continue;
    const figures: Figures = await require(join(folder, area)).measure();
    console.log(`\n${area}`);
    for (const [name, value] of Object.entries(figures)) console.log(`  ${name.padEnd(60)}${value}`);
  }
}

main();
