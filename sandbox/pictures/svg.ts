import type { Language } from '../storefront';
import { pictureBody } from './pictureBody';

/** A picture at a place; `mark` keeps its inner names apart from those of the others. */
export function icon(name: string, x: number, y: number, size: number, mark: string, turn = 0): string {
  const body = pictureBody(name)
    .replace(/id="([^"]+)"/g, `id="${mark}$1"`)
    .replace(/url\(#([^)]+)\)/g, `url(#${mark}$1)`);
  return `<g transform="translate(${x} ${y}) rotate(${turn} ${size / 2} ${size / 2}) scale(${size / 32})">${body}</g>`;
}

const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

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
