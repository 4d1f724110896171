import { campaigns } from '../data/campaigns';
import { concepts } from '../data/concepts';
import type { Department } from '../data/departments';
import type { Language } from '../storefront';
import { canvas, icon, text } from './svg';

const white = '#ffffff';

/** Three things of the department in a group; `turn` chooses which come first. */
function arrangement({ categories }: Department, turn: number, x: number, y: number, size: number): string {
  const pick = (index: number) => categories[(turn + index) % categories.length].icon;
  const part = size / 100;
  return (
    icon(pick(0), x + 22 * part, y, size * 0.68, 'a', -6) +
    icon(pick(1), x - 4 * part, y + 50 * part, size * 0.42, 'b', 8) +
    icon(pick(2), x + 62 * part, y + 54 * part, size * 0.4, 'c', -4)
  );
}

/** Where a banner's words and wares stand: side by side, or one above the other in a tall one. */
const layoutOf = (width: number, height: number) =>
  height > width
    ? { words: height * 0.2, wares: width * 0.72, x: width * 0.5, y: height * 0.68, letters: width * 0.115 }
    : { words: height * 0.47, wares: width * 0.46, x: width * 0.74, y: height * 0.5, letters: width * 0.082 };

/** A banner with words and wares; in Arabic they change sides. */
export function drawBanner(
  concept: string,
  department: Department,
  campaignName: string,
  language: Language,
  [width, height]: readonly [number, number],
): string {
  const [strong, soft, accent] = concepts[concept].colors;
  const turn = Object.keys(campaigns).indexOf(campaignName);
  const { title, button } = campaigns[campaignName];
  const isDark = turn % 2 === 1;
  const [ground, ink] = isDark ? [strong, white] : [soft, strong];
  const isArabic = language === 'ar';
  const side = (x: number) => (isArabic ? width - x : x);
  const anchor = isArabic ? 'end' : 'start';
  const margin = width * 0.07;
  const { words, wares, letters, ...place } = layoutOf(width, height);
  const center = side(place.x);
  const longest = Math.max(...title.map((line) => line[language].length));
  const big = letters * Math.min(1, 11 / longest);
  const buttonWidth = letters * 3.7;
  const circle = (x: number, y: number, radius: number, color: string, opacity: number) =>
    `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}" opacity="${opacity}"/>`;
  return canvas(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="${ground}"/>` +
      circle(center, place.y, wares * 0.62, accent, isDark ? 0.9 : 0.7) +
      circle(side(width * 0.93), height * 0.08, width * 0.03, accent, 1) +
      circle(side(width * 0.97), height * 0.95, width * 0.09, isDark ? soft : strong, 0.3) +
      arrangement(department, turn, center - wares / 2, place.y - wares / 2, wares) +
      text(department.name[language], side(margin), words - letters * 1.3, language, {
        size: letters * 0.42,
        color: isDark ? soft : ink,
        anchor,
      }) +
      title
        .map((line, row) =>
          text(line[language], side(margin), words + row * big * 1.2, language, {
            size: big,
            color: ink,
            weight: 900,
            anchor,
          }),
        )
        .join('') +
      `<rect x="${isArabic ? width - margin - buttonWidth : margin}" y="${words + letters * 1.8}" width="${buttonWidth}" height="${letters}" rx="${letters / 2}" fill="${isDark ? white : strong}"/>` +
      text(button[language], side(margin + buttonWidth / 2), words + letters * 2.44, language, {
        size: letters * 0.4,
        color: isDark ? strong : white,
        anchor: 'middle',
      }),
  );
}

/** One kind of goods on the brand's soft ground. */
export function drawTile(
  concept: string,
  iconName: string,
  turn: number,
  [width, height]: readonly [number, number],
) {
  const [, soft, accent] = concepts[concept].colors;
  const size = Math.min(width, height) * 0.62;
  const [x, y] = [width / 2, height / 2];
  return canvas(
    width,
    height,
    `<rect width="${width}" height="${height}" rx="${width * 0.04}" fill="${soft}"/>` +
      `<circle cx="${x}" cy="${y}" r="${size * 0.62}" fill="${accent}" opacity="${[0.55, 0.35, 0.75][turn % 3]}"/>` +
      icon(iconName, x - size / 2, y - size / 2, size, 't'),
  );
}

/** A name in letters: brands, banks and cards have no drawn logo here. */
export function drawWordmark(words: string, language: Language, color: string, ground = 'none'): string {
  const width = 40 + words.length * 34;
  return canvas(
    width,
    96,
    `<rect width="${width}" height="96" rx="14" fill="${ground}"/>` +
      text(words, width / 2, 66, language, { size: 52, color, weight: 900, anchor: 'middle' }),
  );
}

/** A department to choose: its wares above its name. */
export function drawDepartment(concept: string, department: Department, language: Language): string {
  const [width, height] = [480, 400];
  const [strong, soft, accent] = concepts[concept].colors;
  const wares = 250;
  return canvas(
    width,
    height,
    `<rect width="${width}" height="${height}" rx="20" fill="${soft}"/>` +
      `<circle cx="${width / 2}" cy="160" r="142" fill="${accent}" opacity="0.6"/>` +
      arrangement(department, 0, (width - wares) / 2, 160 - wares / 2, wares) +
      text(department.name[language], width / 2, 362, language, {
        size: department.name[language].length > 16 ? 32 : 42,
        color: strong,
        weight: 900,
        anchor: 'middle',
      }),
  );
}

/** A brand sold in the multi-brand store. */
export function drawBrand(concept: string): string {
  const { colors, name } = concepts[concept];
  return canvas(
    360,
    240,
    `<rect width="360" height="240" rx="16" fill="${colors[1]}"/>` +
      text(name.en, 180, 138, 'en', { size: 60, color: colors[0], weight: 900, anchor: 'middle' }),
  );
}

/** A round button with a letter, or with a pin on a map. */
export const drawSocialSign = (sign: string) =>
  canvas(
    160,
    160,
    `<circle cx="80" cy="80" r="72" fill="#f1eef3"/>` +
      (sign === 'pin'
        ? icon('round-pushpin', 38, 34, 86, 'p')
        : text(sign, 80, 104, 'en', { size: 76, color: '#2b2a33', weight: 900, anchor: 'middle' })),
  );
