import { Resvg } from '@resvg/resvg-js';
import { pictureBody } from './pictureBody';
import { canvas } from './svg';
import { shade } from './tint';

export interface ProductLook {
  /** A picture of the set, or one of the wares drawn here. */
  readonly picture: string;
  /** Empty when the picture keeps its own colours. */
  readonly color: string;
  readonly print: string;
}

/** What lies over a cloth: on a tile of 6 by 6. */
const prints: Readonly<Record<string, string>> = {
  stripes: '<path d="M0 1h6v1.3H0zM0 4h6v1.3H0z"/>',
  pinstripes: '<path d="M1 0h.5v6H1zM4 0h.5v6H4z"/>',
  dots: '<circle cx="1.5" cy="1.5" r=".75"/><circle cx="4.5" cy="4.5" r=".75"/>',
  checks: '<path d="M0 1h6v2H0z" opacity=".55"/><path d="M1 0h2v6H1z" opacity=".55"/>',
  flowers: [
    [1.6, 1.6],
    [4.6, 4.6],
  ]
    .map(([x, y]) =>
      [0, 72, 144, 216, 288]
        .map((turn) => `<circle cx="${x}" cy="${y - 0.75}" r=".55" transform="rotate(${turn} ${x} ${y})"/>`)
        .join(''),
    )
    .join(''),
  stars:
    '<path d="M1.8.5l.4 1 1 .1-.8.7.3 1-.9-.6-.9.6.3-1-.8-.7 1-.1zM4.8 3.3l.3.7.8.1-.6.5.2.8-.7-.4-.7.4.2-.8-.6-.5.8-.1z"/>',
};

const greenOf = (color: string) => Number.parseInt(color.slice(3, 5), 16);

const gradient = (
  id: string,
  reach: number,
  ...stops: readonly (readonly [color: string, opacity: number])[]
) =>
  `<radialGradient id="${id}" r="${reach}">${stops
    .map(([color, opacity], at) => `<stop offset="${at}" stop-color="${color}" stop-opacity="${opacity}"/>`)
    .join('')}</radialGradient>`;

/** The ware in its colour, with its print cut to its shape. */
function dressed({ picture, color, print }: ProductLook): string {
  const body = pictureBody(picture, color);
  if (!prints[print]) return body;
  const ink = greenOf(color) > 150 ? shade(color, -0.32) : '#ffffff';
  const copy = body.replace(/id="/g, 'id="cut-').replace(/url\(#/g, 'url(#cut-');
  return (
    `${body}<mask id="cut" mask-type="alpha">${copy}</mask>` +
    `<pattern id="print" width="6" height="6" patternUnits="userSpaceOnUse" patternTransform="scale(.62)">` +
    `<g fill="${ink}">${prints[print]}</g></pattern>` +
    `<g mask="url(#cut)"><rect width="32" height="32" fill="url(#print)" opacity=".62"/></g>`
  );
}

interface Frame {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}
const frames = new Map<string, Frame>();

/** Where a picture lies on its ground of 32 by 32: some fill it, a shoe takes its lower half. */
function frameOf(picture: string): Frame {
  const known = frames.get(picture);
  if (known) return known;
  const body = pictureBody(picture).replace(/ filter="[^"]+"/g, '');
  const { x, y, width, height } = new Resvg(canvas(32, 32, body)).getBBox() ?? {
    x: 0,
    y: 0,
    width: 32,
    height: 32,
  };
  const frame = { x, y, width, height };
  frames.set(picture, frame);
  return frame;
}

interface Scene {
  /** Share of the picture's shorter side that the ware takes. */
  readonly size: number;
  readonly turn: number;
  /** Where its middle stands. */
  readonly x: number;
  readonly y: number;
}

/** The views of a product: in front of the studio wall, tilted on a coloured ground, close by, on a stand. */
const scenes: readonly Scene[] = [
  { size: 0.72, turn: 0, x: 0.5, y: 0.5 },
  { size: 0.62, turn: -14, x: 0.5, y: 0.5 },
  { size: 1.5, turn: 0, x: 0.5, y: 0.8 },
  { size: 0.5, turn: 0, x: 0.5, y: 0.43 },
];
export const viewCount = scenes.length;

const ellipse = (x: number, y: number, radiusX: number, radiusY: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${radiusX}" ry="${radiusY}" fill="${fill}"/>`;

/** `soft` is the brand's soft colour. */
export function drawProduct(
  look: ProductLook,
  view: number,
  [width, height]: readonly [number, number],
  soft: string,
): string {
  const scene = scenes[view] ?? scenes[0];
  const frame = frameOf(look.picture);
  const scale = (Math.min(width, height) * scene.size) / Math.max(frame.width, frame.height);
  const [wide, high] = [frame.width * scale, frame.height * scale];
  const [x, y] = [width * scene.x, height * scene.y];
  const floor = y + high / 2;
  const wall = view === 1 || view === 3 ? soft : greenOf(look.color) > 215 ? '#e6e2dd' : '#f2f0ed';

  const radius = Math.min(width, height) * 0.36;
  const block = shade(wall, -0.08);
  const stand =
    ellipse(x, floor + radius * 0.5, radius, radius * 0.2, block) +
    `<rect x="${x - radius}" y="${floor}" width="${radius * 2}" height="${radius * 0.5}" fill="${block}"/>` +
    ellipse(x, floor, radius, radius * 0.2, shade(wall, 0.02));
  const shadow =
    scene.turn === 0
      ? ellipse(x, floor, wide * 0.55, Math.min(wide, high) * 0.07 + 4, 'url(#shadow)')
      : ellipse(x + wide * 0.04, y + high * 0.07, wide * 0.62, high * 0.6, 'url(#shadow)');
  const move =
    `translate(${x} ${y}) rotate(${scene.turn}) scale(${scale}) ` +
    `translate(${-frame.x - frame.width / 2} ${-frame.y - frame.height / 2})`;
  return canvas(
    width,
    height,
    gradient('wall', 0.8, [shade(wall, 0.035), 1], [shade(wall, -0.045), 1]) +
      gradient('shadow', 0.5, ['#3a2f2a', scene.turn === 0 ? 0.32 : 0.2], ['#3a2f2a', 0]) +
      `<rect width="${width}" height="${height}" fill="url(#wall)"/>${view === 3 ? stand : ''}${shadow}` +
      `<g transform="${move}">${dressed(look)}</g>`,
  );
}

/** A round sample of a colour. */
export const drawSwatch = (color: string): string =>
  canvas(
    80,
    80,
    `<circle cx="40" cy="40" r="38" fill="${color || '#d8d3cc'}" stroke="#d8d3cc" stroke-width="2"/>`,
  );
