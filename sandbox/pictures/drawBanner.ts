import { campaigns } from '../data/campaigns';
import { concepts } from '../data/concepts';
import type { Department } from '../data/departments';
import type { Language } from '../storefront';
import { drawWare, type Look } from './drawWare';
import { shade } from './shade';
import { showpiece } from './showpiece';
import { standing } from './standing';
import { canvas, fittingSize, placed, rect, text, textWidth } from './svg';

interface Stage {
  readonly width: number;
  readonly height: number;
  readonly wares: readonly Look[];
  /** A pale tone to stand wares before. */
  readonly panel: string;
  readonly accent: string;
}

/** The room that is kept free for the words, seen from the side on which lines begin. */
interface Column {
  readonly x: number;
  readonly width: number;
  readonly middle: number;
  readonly isCentred?: boolean;
}

type Layout = (stage: Stage) => { readonly art: string; readonly column: Column };

/** Words beside an arch, in which the first ware stands. */
const arch: Layout = ({ width, height, wares, panel, accent }) => ({
  column: { x: width * 0.06, width: width * 0.4, middle: height * 0.45 },
  art:
    rect(width * 0.51, height * 0.1, width * 0.44, height * 1.3, panel, width * 0.22) +
    rect(0, height * 0.84, width, height * 0.16, accent) +
    standing(wares[0], width * 0.73, height * 0.88, width * 0.39, height * 0.64),
});

/** Words above three wares on plinths. */
const plinths: Layout = ({ width, height, wares, panel, accent }) => {
  const plinth = (ware: Look, x: number, top: number) =>
    rect(width * (x - 0.15), height * top, width * 0.3, height, accent, 6) +
    standing(ware, width * x, height * top, width * 0.26, height * 0.31);
  return {
    column: { x: width * 0.08, width: width * 0.84, middle: height * 0.25, isCentred: true },
    art:
      `<ellipse cx="${width / 2}" cy="${height * 0.9}" rx="${width * 0.72}" ry="${height * 0.41}" fill="${panel}"/>` +
      plinth(wares[1], 0.19, 0.92) +
      plinth(wares[0], 0.5, 0.85) +
      plinth(wares[2], 0.81, 0.92),
  };
};

/** One large and two small pictures: beside the words, or above them where the banner is tall. */
const collage: Layout = ({ width, height, wares, panel, accent }) => {
  const gap = width * 0.015;
  const isTall = height > width;
  const cells = isTall
    ? [
        [0, 0, 0.62, 0.56],
        [0.62, 0, 0.38, 0.28],
        [0.62, 0.28, 0.38, 0.28],
      ]
    : [
        [0.5, 0, 0.5, 0.64],
        [0.5, 0.64, 0.25, 0.36],
        [0.75, 0.64, 0.25, 0.36],
      ];
  const art = cells.map(([x, y, wide, high], turn) => {
    const [w, h] = [wide * (width - gap) - gap, high * (height - gap) - gap];
    return placed(
      x * (width - gap) + gap + w / 2,
      y * (height - gap) + gap + h / 2,
      rect(-w / 2, -h / 2, w, h, turn === 0 ? panel : accent, gap) +
        drawWare(wares[turn], w * 0.76, h * 0.78).svg,
    );
  });
  return {
    art: art.join(''),
    column: isTall
      ? { x: width * 0.08, width: width * 0.84, middle: height * 0.78 }
      : { x: width * 0.06, width: width * 0.4, middle: height * 0.5 },
  };
};

interface Words {
  readonly eyebrow: string;
  readonly lines: readonly string[];
  readonly button: string;
  readonly language: Language;
  readonly ink: string;
  readonly ground: string;
}

/** The words, measured so that they never leave their column. `unit` is the headline's greatest size. */
function drawWords(
  { eyebrow, lines, button, language, ink, ground }: Words,
  column: Column,
  unit: number,
): string {
  const isArabic = language === 'ar';
  const anchor = column.isCentred ? 'middle' : isArabic ? 'end' : 'start';
  const share = { start: 0, middle: 0.5, end: 1 }[anchor];
  const x = column.x + column.width * share;
  const fitted = (words: readonly string[], size: number, weight: 700 | 900) => {
    const style = { size, weight, color: ink, anchor } as const;
    return { ...style, size: fittingSize(words, language, style, column.width) };
  };
  const title = fitted(lines, isArabic ? unit * 0.86 : unit, 900);
  const leading = title.size * (isArabic ? 1.45 : 1.12);
  const label = { size: unit * 0.34, color: ground, anchor: 'middle' } as const;
  const [buttonWidth, buttonHeight] = [textWidth(button, language, label) + unit * 0.9, unit * 0.82];
  const buttonX = x - buttonWidth * share;
  const buttonY = unit * 0.85 + leading * lines.length;
  return placed(
    0,
    column.middle - (buttonY + buttonHeight) / 2,
    text(eyebrow, x, unit * 0.3, language, fitted([eyebrow], unit * 0.33, 700)) +
      lines.map((line, row) => text(line, x, unit * 0.5 + leading * (row + 0.76), language, title)).join('') +
      rect(buttonX, buttonY, buttonWidth, buttonHeight, ink, buttonHeight / 2) +
      text(button, buttonX + buttonWidth / 2, buttonY + buttonHeight * 0.64, language, label),
  );
}

/** A banner with words and wares; in Arabic they change sides. Layouts take turns, and brands begin with different ones. */
export function drawBanner(
  concept: string,
  { code, name, categories }: Department,
  campaign: string,
  language: Language,
  [width, height]: readonly [number, number],
): string {
  const [strong, soft, accent] = concepts[concept].colors;
  const turn = Object.keys(campaigns).indexOf(campaign);
  const isDark = turn % 2 === 1;
  const [ground, ink] = isDark ? [strong, '#ffffff'] : [soft, strong];
  // A page shows some campaigns twice; the lower banner is composed differently.
  const variety = turn + (height / width < 0.8 ? 2 : 0);
  // A cleaning bucket would look odd on a banner.
  const icons = categories.map(({ icon }) => icon).filter((icon) => icon !== 'cleaning-bucket');
  const layouts = height > width ? [plinths, collage] : [arch, plinths, collage];
  const { art, column } = layouts[(Object.keys(concepts).indexOf(concept) + variety) % layouts.length]({
    width,
    height,
    accent,
    panel: isDark ? soft : shade(accent, 0.4),
    wares: [0, 1, 2].map((place) => showpiece(concept, icons[(variety + place) % icons.length], place)),
  });
  const { title, button } = campaigns[campaign];
  const isArabic = language === 'ar';
  const words = {
    eyebrow: (code === 'cross' ? concepts[concept].name : name)[language].toUpperCase(),
    lines: title.map((line) => line[language]),
    button: button[language],
    language,
    ink,
    ground,
  };
  return canvas(
    width,
    height,
    rect(0, 0, width, height, ground) +
      (isArabic ? `<g transform="translate(${width}) scale(-1 1)">${art}</g>` : art) +
      drawWords(
        words,
        isArabic ? { ...column, x: width - column.x - column.width } : column,
        Math.min(height * 0.096, width * 0.105),
      ),
  );
}
