/** Draws the icons under which phones show each brand's app: `node --import tsx scripts/appIcons.ts`. */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { decode, encode, toRGBA8 } from 'upng-js';
import { brands } from './art/brandPictures';

const side = 1024;
const colors = 64;
const target = 'src/assets/appIcons';

/** How much of the icon the sign's own square takes: Android cuts a third off every icon and moves it about. */
const share = { '': 1, Android: 0.6 };

/** The phones round the corners themselves, so the ground goes to every edge. */
function draw(brand: string, portion: number): Buffer {
  const art = readFileSync(`scripts/art/brands/${brand}-mark-en.svg`, 'utf8');
  const extent = Number(/viewBox="0 0 (\d+)/.exec(art)?.[1]);
  const [ground = '', ...sign] = art.match(/<path[^>]*\/>/g) ?? [];
  const color = /fill="([^"]+)"/.exec(ground)?.[1];
  const scale = (side / extent) * portion;
  const start = (side - extent * scale) / 2;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}"><rect width="${side}" height="${side}" fill="${color}"/><g transform="translate(${start} ${start}) scale(${scale})">${sign.join('')}</g></svg>`;
  const [pixels] = toRGBA8(decode(new Resvg(svg).render().asPng()));
  return Buffer.from(encode([pixels], side, side, colors));
}

mkdirSync(target, { recursive: true });
for (const brand of brands)
  for (const [ending, portion] of Object.entries(share))
    writeFileSync(`${target}/${brand}${ending}.png`, draw(brand, portion));
