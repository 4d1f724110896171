import { Resvg } from '@resvg/resvg-js';
import { notFound } from '../refusal';
import { printPattern } from './printPattern';
import { shade } from './shade';
import { canvas } from './svg';
import { accessories } from './wares/accessories';
import { beauty } from './wares/beauty';
import { clothes } from './wares/clothes';
import { furniture } from './wares/furniture';
import { gear } from './wares/gear';
import { homeware } from './wares/homeware';
import { shoes } from './wares/shoes';
import { toys } from './wares/toys';

/**
 * A ware is a list of strokes, the hindmost first, about 100 high and with x = 0 in its middle:
 *
 *   m M0 5 9 2…          a path, filled in a tone (see below)
 *   m r x y w h radius   a rectangle
 *   m e x y rx ry        an ellipse
 *   m1.5 M0 5 9 2…       a line of that width
 *   *m …                 the right half of something symmetric; its paths use only M, L, Q and z
 *   +name x y scale turn another ware or part
 *   #bf8f5a              first in the list: the ware's colour where none is asked for
 */
const wares = new Map(
  [clothes, shoes, accessories, beauty, furniture, homeware, toys, gear].flatMap(Object.entries<string>),
);

export interface Look {
  readonly picture: string;
  /** Empty for the ware's own colour. */
  readonly color: string;
  readonly print?: string;
}

/** Only these tones follow the ware's colour: main, high light, shadow, depth, and glass. */
const dyed = (color: string) => ({
  m: color,
  h: shade(color, 0.2),
  s: shade(color, -0.14),
  d: shade(color, -0.36),
  a: shade(color, 0.35),
});
const fixed = {
  w: '#fdfcf9', // white
  c: '#f1e4cd', // cream
  n: '#b9bcc4', // steel
  k: '#2f2e35', // black
  o: '#d8b064', // gold
  t: '#a97b52', // wood
  f: '#eec39f', // skin
  g: '#6aa56f', // green
  v: '#3c7354', // dark green
  r: '#d9584a', // red
  p: '#f0aeb0', // pink
  y: '#f5cb55', // yellow
  b: '#4a78b0', // blue
  l: '#cfe4ee', // light blue
};
/** A gleam and a fold let through what lies under them. */
const veils: Readonly<Record<string, string>> = {
  i: 'fill="#fff" opacity=".26"',
  u: 'fill="#140c14" opacity=".12"',
};

function mirrored(path: string): string {
  let count = 0;
  return path.replace(/-?[\d.]+/g, (number) => ` ${count++ % 2 === 0 ? -Number(number) : number}`);
}

/** Both halves of a path are one element, so that no seam shows between them. */
function elementsOf([form, ...rest]: readonly string[], isSymmetric: boolean): string[] {
  const [x, y, width, height, radius] = rest.map(Number);
  const sides = isSymmetric ? [1, -1] : [1];
  if (form === 'e')
    return sides.map((side) => `ellipse cx="${x * side}" cy="${y}" rx="${width}" ry="${height}"`);
  if (form === 'r')
    return sides.map(
      (side) =>
        `rect x="${side > 0 ? x : -x - width}" y="${y}" width="${width}" height="${height}" rx="${radius}"`,
    );
  const path = [form, ...rest].join(' ');
  return [`path d="${path}${isSymmetric ? mirrored(path) : ''}"`];
}

function strokesOf(name: string): string[] {
  const ware = wares.get(name);
  if (!ware) throw notFound(`There is no picture "${name}"`);
  return ware.split('; ');
}

export const ownColorOf = (picture: string): string | undefined =>
  strokesOf(picture).find((stroke) => stroke.startsWith('#'));

function bodyOf({ picture, color: asked, print = '' }: Look): string {
  const color = asked || (ownColorOf(picture) ?? '#b4665a');
  const tones: Readonly<Record<string, string>> = { ...fixed, ...dyed(color) };
  const id = color.slice(1);
  const pattern = printPattern(print, color, `print${id}`);

  const paintsOf = (tone: string, lineWidth: number): string[] => {
    if (veils[tone]) return [veils[tone]];
    // The edge keeps a pale ware apart from a pale wall.
    const rim = shade(tones[tone], -0.22);
    const line = (paint: string, width: number) => `fill="none" stroke="${paint}" stroke-width="${width}"`;
    if (lineWidth)
      return [...(tone === 'm' ? [line(rim, lineWidth + 0.8)] : []), line(tones[tone], lineWidth)];
    const edge = `stroke="${rim}" stroke-width=".45"`;
    if (tone !== 'm') return [`fill="${tones[tone]}" ${edge}`];
    return [`fill="url(#main${id})" ${edge}`, ...(pattern ? [`fill="url(#print${id})"`] : [])];
  };
  const draw = (stroke: string): string => {
    const [head, ...rest] = stroke.split(' ');
    if (head.startsWith('#')) return '';
    if (head.startsWith('+')) {
      const [x = 0, y = 0, scale = 1, turn = 0] = rest;
      const part = strokesOf(head.slice(1)).map(draw).join('');
      return `<g transform="translate(${x} ${y}) scale(${scale}) rotate(${turn})">${part}</g>`;
    }
    const [tone, ...lineWidth] = head.replace('*', '');
    return elementsOf(rest, head.startsWith('*'))
      .flatMap((element) =>
        paintsOf(tone, Number(lineWidth.join(''))).map((paint) => `<${element} ${paint}/>`),
      )
      .join('');
  };

  const stops = [0.14, 0, -0.1].map(
    (light, at) => `<stop offset="${at / 2}" stop-color="${shade(color, light)}"/>`,
  );
  return (
    `<linearGradient id="main${id}" x2="1" y2=".5">${stops.join('')}</linearGradient>${pattern}` +
    `<g stroke-linecap="round" stroke-linejoin="round">${strokesOf(picture).map(draw).join('')}</g>`
  );
}

type Frame = Readonly<Record<'x' | 'y' | 'width' | 'height', number>>;
const frames = new Map<string, Frame>();

function frameOf(picture: string): Frame {
  const known = frames.get(picture);
  if (known) return known;
  const drawing = canvas(100, 100, bodyOf({ picture, color: '' }));
  const box = new Resvg(drawing, { font: { loadSystemFonts: false } }).getBBox();
  if (!box) throw new Error(`The picture "${picture}" is empty`);
  const frame = { x: box.x, y: box.y, width: box.width, height: box.height };
  frames.set(picture, frame);
  return frame;
}

/** A ware as large as the room allows, with its middle at 0, 0. */
export function drawWare(look: Look, roomWidth: number, roomHeight = roomWidth) {
  const { x, y, width, height } = frameOf(look.picture);
  const scale = Math.min(roomWidth / width, roomHeight / height);
  return {
    width: width * scale,
    height: height * scale,
    svg: `<g transform="scale(${scale}) translate(${-x - width / 2} ${-y - height / 2})">${bodyOf(look)}</g>`,
  };
}
