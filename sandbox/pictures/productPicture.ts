import { concepts } from '../data/concepts';
import { drawWare, type Look, ownColorOf } from './drawWare';
import { glaze, isPale, shade } from './shade';
import { standing } from './standing';
import { canvas, placed, rect } from './svg';

interface Studio {
  readonly look: Look;
  readonly width: number;
  readonly height: number;
  /** The brand's ground, tinted with its strong colour behind a pale ware. */
  readonly wall: string;
  readonly accent: string;
}

function beforeWall({ look, width, height, wall }: Studio): string {
  const room = [width * 0.76, height * 0.72] as const;
  const floor = (height + drawWare(look, ...room).height) / 2;
  return rect(0, 0, width, height, wall) + standing(look, width / 2, floor, ...room);
}

const tilted = ({ look, width, height, accent }: Studio): string =>
  rect(0, 0, width, height, shade(accent, 0.3)) +
  placed(
    width / 2,
    height / 2,
    `<circle r="${Math.min(width, height) * 0.42}" fill="${shade(accent, 0.6)}"/>` +
      `<g transform="rotate(-12)">${drawWare(look, width * 0.66, height * 0.66).svg}</g>`,
  );

function closeBy({ look, width, height, wall }: Studio): string {
  const ware = drawWare(look, width * 1.6, height * 1.6);
  return (
    rect(0, 0, width, height, wall) +
    placed(width / 2, Math.max(height / 2, height * 0.1 + ware.height / 2), ware.svg)
  );
}

const onPlinth = ({ look, width, height, wall, accent }: Studio): string =>
  rect(0, 0, width, height, wall) +
  rect(width * 0.18, height * 0.1, width * 0.64, height * 1.3, shade(accent, 0.3), width * 0.32) +
  rect(width * 0.1, height * 0.8, width * 0.8, height * 0.2, shade(accent, -0.08)) +
  standing(look, width / 2, height * 0.8, width * 0.58, height * 0.58);

const views = [beforeWall, tilted, closeBy, onPlinth];
export const viewCount = views.length;

export function drawProduct(
  look: Look,
  view: number,
  [width, height]: readonly [number, number],
  concept: string,
): string {
  const [strong, soft, accent] = concepts[concept].colors;
  const color = look.color || ownColorOf(look.picture);
  const wall = color && isPale(color) ? glaze(soft, strong, 0.04) : shade(soft, -0.005);
  return canvas(width, height, (views[view] ?? beforeWall)({ look, width, height, wall, accent }));
}

/** A round sample of a colour. */
export const drawSwatch = (color: string): string =>
  canvas(
    80,
    80,
    `<circle cx="40" cy="40" r="38" fill="${color || '#d8d3cc'}" stroke="#d8d3cc" stroke-width="2"/>`,
  );
