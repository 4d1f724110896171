import { readFileSync } from 'node:fs';

/** A drawing in layout points. */
export interface Picture {
  width: number;
  height: number;
  svg: string;
}

interface IconSet {
  icons: Record<string, { body: string }>;
}

const readSet = (name: string): IconSet =>
  JSON.parse(readFileSync(`node_modules/@iconify-json/${name}/icons.json`, 'utf8'));
const sets = {
  ph: readSet('ph'),
  'fluent-emoji': readSet('fluent-emoji'),
  'circle-flags': readSet('circle-flags'),
};

const grid = { ph: 256, 'fluent-emoji': 32, 'circle-flags': 512 };

export const ink = '#242428';
export const grey = '#929391';
export const aqua = '#1FB9E3';

export const picture = (width: number, height: number, ...parts: string[]): Picture => ({
  width,
  height,
  svg: parts.join(''),
});

const placed = (x: number, y: number, scale: number, body: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${body}</g>`;

function fromSet(set: keyof typeof sets, name: string, size: number, x: number, y: number): string {
  const icon = sets[set].icons[name];
  if (!icon) throw new Error(`${set} has no "${name}"`);
  return placed(x, y, size / grid[set], icon.body);
}

export const icon = (name: string, size: number, color: string, x = 0, y = 0) =>
  fromSet('ph', name, size, x, y).replaceAll('currentColor', color);

export const emoji = (name: string, size: number, x = 0, y = 0) => fromSet('fluent-emoji', name, size, x, y);

export const flag = (country: string, size: number) =>
  picture(size, size, fromSet('circle-flags', country, size, 0, 0));

interface Box {
  x?: number;
  y?: number;
  width: number;
  height: number;
  /** Where it stands when the box is wider than needed. */
  align?: 'start' | 'middle' | 'end';
  /** One colour for all that is not white. */
  color?: string;
}

/** A drawing of `scripts/art` with its own width and height. */
function readArt(file: string) {
  const svg = readFileSync(`scripts/art/${file}.svg`, 'utf8');
  const [, w, h] = (svg.match(/viewBox="0 0 ([\d.]+) ([\d.]+)"/) ?? []).map(Number);
  return { svg, w, h };
}

/** A drawing of `scripts/art`, as large as its box allows. */
export function art(file: string, { x = 0, y = 0, width, height, align = 'middle', color }: Box): string {
  const { svg, w, h } = readArt(file);
  const body = svg.replace(/^<svg[^>]*>|<title>.*<\/title>|<\/svg>\s*$/g, '');
  const scale = Math.min(width / w, height / h);
  const share = { start: 0, middle: 0.5, end: 1 }[align];
  return placed(
    x + (width - w * scale) * share,
    y + (height - h * scale) / 2,
    scale,
    color ? body.replace(/fill="(?!#ffffff|none)[^"]+"/gi, `fill="${color}"`) : body,
  );
}

/** Width by height of a drawing of `scripts/art`. */
export function artRatio(file: string): number {
  const { w, h } = readArt(file);
  return w / h;
}

export const rect = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  radius = 0,
  more = '',
) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${more}/>`;

export const disc = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`;

interface Writing {
  size: number;
  color?: string;
  weight?: 400 | 700;
  anchor?: 'start' | 'middle' | 'end';
  arabic?: boolean;
}

export const write = (
  words: string,
  x: number,
  y: number,
  { size, color = ink, weight = 700, anchor = 'middle', arabic = false }: Writing,
) =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="${weight}" fill="${color}" text-anchor="${anchor}" font-family="${arabic ? 'Noto Kufi Arabic' : 'Lato'}">${words}</text>`;
