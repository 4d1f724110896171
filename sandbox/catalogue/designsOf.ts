import { type Color, palettes } from './colors';
import type { Kind } from './kinds';
import { usualMakes } from './makes';
import type { Product } from './Product';
import { pictureOf } from './pictureOf';
import type { Random } from './random';

/** What a product looks like, before it has a code, a price and stock. */
export interface Design extends Pick<Product, 'kind' | 'model' | 'material' | 'print' | 'picture'> {
  readonly colors: readonly Color[];
}

/** Goods of these makes can carry a print. */
const printable = /^(cloth|shirting|linen|jersey|flowing|silk|upholstery)$/;
const plain = /^(abaya|hoodie|sofa|armchair|bed)$/;

const inTurn = <T>(list: readonly T[], turn: number): T => list[turn % list.length];

/**
 * Up to `count` designs for one category, no two of which give the same tile: every model comes once before any
 * comes again, and then in another material, with another print or in the colours that are left.
 */
export function designsOf(
  chance: Random,
  kinds: readonly Kind[],
  printNames: readonly string[],
  count: number,
): Design[] {
  const models = [...new Set(kinds)]
    .flatMap((kind) => chance.shuffled(kind.models).map((model, place) => ({ kind, model, place })))
    .sort((a, b) => a.place - b.place);
  const rounds = Math.ceil(count / models.length);
  // The colour longest unseen leads, so that neighbours differ in colour as well as in shape.
  const lastLed = new Map<Color, number>();
  const shown = new Set<string>();
  const designs: Design[] = [];

  for (let round = 0; round <= rounds; round++) {
    for (const [place, { kind, model }] of models.entries()) {
      const picture = pictureOf(model);
      const hasPrint = printable.test(kind.make) && !plain.test(kind.code) && (place + round) % 2 === 1;
      const print = hasPrint ? inTurn(printNames, Math.floor((place + round) / 2)) : '';
      const tile = ({ hex }: Color) => `${picture} ${print} ${hex}`;
      const palette = palettes[kind.palette];
      const most = Math.min(2 + chance.below(3), Math.ceil(palette.length / rounds));
      const colors = chance
        .shuffled(palette.filter((color) => !shown.has(tile(color))))
        .sort((a, b) => (lastLed.get(a) ?? -1) - (lastLed.get(b) ?? -1))
        .slice(0, designs.length % 5 === 4 ? 1 : most);
      if (colors.length === 0 || designs.length === count) continue;

      lastLed.set(colors[0], designs.length);
      for (const color of colors) shown.add(tile(color));
      const material = inTurn(usualMakes[kind.make], place + round);
      designs.push({ kind, model, material, print, picture, colors });
    }
  }
  return designs;
}
