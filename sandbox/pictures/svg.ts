import { Resvg } from '@resvg/resvg-js';
import { escaped } from '../escaped';
import type { Language } from '../storefront';

export const font = {
  loadSystemFonts: false,
  defaultFontFamily: 'Lato',
  fontFiles: [
    require.resolve('lato-webfont/fonts/Lato-Bold.ttf'),
    require.resolve('lato-webfont/fonts/Lato-Black.ttf'),
    require.resolve('@expo-google-fonts/noto-kufi-arabic/700Bold/NotoKufiArabic_700Bold.ttf'),
  ],
};

interface TextStyle {
  readonly size: number;
  readonly color: string;
  readonly weight?: 700 | 900;
  readonly anchor?: 'start' | 'middle' | 'end';
}

export function text(words: string, x: number, y: number, language: Language, style: TextStyle): string {
  const { size, color, weight = 700, anchor = 'start' } = style;
  const family = language === 'ar' ? 'Noto Kufi Arabic, Lato' : 'Lato, Noto Kufi Arabic';
  return (
    `<text x="${x}" y="${y}" font-family="${family}" font-weight="${language === 'ar' ? 700 : weight}" ` +
    `font-size="${size}" fill="${color}" text-anchor="${anchor}">${escaped(words)}</text>`
  );
}

export const canvas = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

export const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

export const placed = (x: number, y: number, content: string) =>
  `<g transform="translate(${x} ${y})">${content}</g>`;

/** In letter heights, by the words and their weight. */
const widths = new Map<string, number>();

export function textWidth(words: string, language: Language, { size, weight }: TextStyle): number {
  const sample = text(words, 0, 100, language, { size: 100, color: '#000000', weight });
  const width =
    widths.get(sample) ?? (new Resvg(canvas(100, 100, sample), { font }).getBBox()?.width ?? 0) / 100;
  widths.set(sample, width);
  return width * size;
}

/** The style's size, or as much less as the longest line needs to stay within the room. */
export const fittingSize = (
  lines: readonly string[],
  language: Language,
  style: TextStyle,
  room: number,
): number => style.size * Math.min(1, ...lines.map((line) => room / textWidth(line, language, style)));
