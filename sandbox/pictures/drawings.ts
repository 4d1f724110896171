import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { icons } from '@iconify-json/lucide';
import { charity } from '../cart/offers';
import type { Bank } from '../data/banks';
import { concepts } from '../data/concepts';
import type { Department } from '../data/departments';
import type { Language } from '../storefront';
import { drawWare } from './drawWare';
import { shade } from './shade';
import { showpiece } from './showpiece';
import { standing } from './standing';
import { canvas, fittingSize, placed, rect, text } from './svg';

/** One kind of goods on the brand's soft ground; it stays whole where the tile is cut round. */
export function drawTile(
  concept: string,
  picture: string,
  turn: number,
  [width, height]: readonly [number, number],
) {
  const [, soft, accent] = concepts[concept].colors;
  const size = Math.min(width, height);
  return canvas(
    width,
    height,
    rect(0, 0, width, height, soft, width * 0.04) +
      placed(
        width / 2,
        height / 2,
        `<circle r="${size * 0.4}" fill="${shade(accent, 0.35)}"/>${drawWare(showpiece(concept, picture, turn), size * 0.62).svg}`,
      ),
  );
}

/** A department to choose: its wares above its name. */
export function drawDepartment(
  concept: string,
  { categories, name }: Department,
  language: Language,
): string {
  const [strong, soft, accent] = concepts[concept].colors;
  const ware = (turn: number, x: number, width: number, height: number) =>
    standing(showpiece(concept, categories[turn].icon, turn), x, 290, width, height);
  const style = { size: 42, color: strong, weight: 900, anchor: 'middle' } as const;
  return canvas(
    480,
    400,
    rect(0, 0, 480, 400, soft, 20) +
      `<path d="M115 290V155a125 125 0 0 1 250 0V290z" fill="${shade(accent, 0.25)}"/>` +
      ware(0, 240, 200, 215) +
      ware(1, 80, 110, 125) +
      ware(2, 400, 110, 125) +
      text(name[language], 240, 358, language, {
        ...style,
        size: fittingSize([name[language]], language, style, 420),
      }),
  );
}

const readArt = (file: string) => readFileSync(resolve(__dirname, `../../scripts/art/${file}.svg`), 'utf8');

const artIn = (file: string, x: number, y: number, width: number, height: number) =>
  readArt(file).replace('<svg', `<svg x="${x}" y="${y}" width="${width}" height="${height}"`);

/** Above a basket's lines, where one brand has only a square for its sign. */
export const drawLogo = (concept: string): string =>
  readArt(`brands/${concept === 'quillon' ? 'quillon-mark' : concept}-en`);

/** A brand sold in the multi-brand store. */
export const drawBrand = (concept: string): string =>
  canvas(
    360,
    240,
    rect(0, 0, 360, 240, concepts[concept].colors[1], 16) + artIn(`brands/${concept}-en`, 55, 80, 250, 80),
  );

const cards = ['visa', 'mastercard', 'amex'];

/** A way to pay, or "all" cards in a row. */
export function drawPayment(name: string): string {
  const shown = cards.filter((card) => name === 'all' || name === card);
  if (shown.length === 0) return drawWordmark(name.slice(0, 20).toUpperCase());
  const row = shown.map((card, place) =>
    placed(place * 160, 0, rect(8, 0, 144, 96, '#f4f4f5', 12) + artIn(`payments/${card}`, 28, 18, 104, 60)),
  );
  return canvas(shown.length * 160, 96, row.join(''));
}

function drawWordmark(words: string): string {
  const width = 40 + words.length * 34;
  const style = { size: 52, color: '#1a1f71', weight: 900, anchor: 'middle' } as const;
  return canvas(width, 96, text(words, width / 2, 66, 'en', style));
}

/** A bank's sign: its name in two lines, with the word for "bank" on one of its own. */
export function drawBank({ name, color }: Bank, language: Language): string {
  const words = name[language];
  const cut = language === 'ar' ? words.indexOf(' ') : words.lastIndexOf(' ');
  const lines = [words.slice(0, cut), words.slice(cut + 1)];
  const style = { size: 40, color: '#ffffff', weight: 900, anchor: 'middle' } as const;
  const size = fittingSize(lines, language, style, 210);
  return canvas(
    240,
    120,
    rect(0, 0, 240, 120, color, 14) +
      lines.map((line, place) => text(line, 120, 54 + place * 48, language, { ...style, size })).join(''),
  );
}

/** The charity's sign, a hand that holds a heart, beside its name. In Arabic the sign comes first as well. */
export function drawCharity(language: Language): string {
  const color = '#b93a55';
  const isArabic = language === 'ar';
  const hand = icons.icons['hand-heart'].body.replaceAll('currentColor', color);
  const style = { size: 66, color, weight: 900, anchor: 'middle' } as const;
  return canvas(
    460,
    100,
    placed(isArabic ? 360 : 0, 0, `<g transform="scale(4.1)">${hand}</g>`) +
      text(charity.name[language], isArabic ? 175 : 285, 72, language, {
        ...style,
        size: fittingSize([charity.name[language]], language, style, 340),
      }),
  );
}

/** A round button with a letter, or with a pin on a map. */
export const drawSocialSign = (sign: string) =>
  canvas(
    160,
    160,
    `<circle cx="80" cy="80" r="72" fill="#f1eef3"/>` +
      (sign === 'pin'
        ? placed(80, 80, drawWare({ picture: 'pin', color: '#2b2a33' }, 76).svg)
        : text(sign, 80, 104, 'en', { size: 76, color: '#2b2a33', weight: 900, anchor: 'middle' })),
  );
