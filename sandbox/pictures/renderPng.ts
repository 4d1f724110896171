import { createHash, randomUUID } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';
import { font } from './svg';

/** Every sandbox on this machine finds what another has drawn. A new install, with its new renderer, begins afresh. */
const drawn = resolve(__dirname, '../../node_modules/.cache/pictures');

async function keep(file: string, picture: Buffer): Promise<void> {
  await mkdir(drawn, { recursive: true });
  // Nobody may find half a picture.
  const part = `${file}.${randomUUID()}`;
  await writeFile(part, picture);
  await rename(part, file);
}

/** Phones show few of the effects that vector pictures use, so every picture leaves as pixels. */
export async function renderPng(svg: string): Promise<Buffer> {
  // Reading the fonts takes longer than drawing a ware.
  const options = { font: svg.includes('<text') ? font : { loadSystemFonts: false } };
  // The same drawing with other fonts is another picture.
  const name = createHash('sha256').update(JSON.stringify(options)).update(svg).digest('hex');
  const file = join(drawn, `${name}.png`);
  const known = await readFile(file).catch(() => undefined);
  if (known) return known;
  const picture = await renderAsync(svg, options);
  const png = picture.asPng();
  await keep(file, png).catch(() => {});
  return png;
}
