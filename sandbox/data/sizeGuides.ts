import type { Language } from '../storefront';
import { textOf } from './countries';

/** By the rows of the catalogue's sizes: the columns' headings, then a line for each size. */
const tables: Readonly<Record<string, readonly string[]>> = {
  clothes: [
    'Size|المقاس, Chest (cm)|الصدر (سم), Waist (cm)|الخصر (سم)',
    ...['XS, 82, 64', 'S, 88, 70', 'M, 94, 76', 'L, 100, 82', 'XL, 106, 88', 'XXL, 112, 94'],
  ],
  shoes: [
    'EU|أوروبي, UK|بريطاني, Foot (cm)|القدم (سم)',
    ...['36, 3.5, 22.5', '38, 5, 24', '40, 6.5, 25.5', '42, 8, 26.5', '44, 9.5, 28'],
  ],
  bed: [
    'Width (cm)|العرض (سم), Length (cm)|الطول (سم), Sleeps|يتسع لـ',
    ...['90, 200, 1', '120, 200, 1', '160, 200, 2', '180, 200, 2'],
  ],
  rug: [
    'Width (cm)|العرض (سم), Length (cm)|الطول (سم), m²|م²',
    '80, 150, 1.2',
    '120, 180, 2.2',
    '160, 230, 3.7',
  ],
  poster: ['Width (cm)|العرض (سم), Height (cm)|الارتفاع (سم)', '30, 40', '50, 70'],
  luggage: ['Height (cm)|الارتفاع (سم), Litres|لتر', '55, 38', '67, 65', '77, 98'],
  volume: ['ml|مل, Lasts (weeks)|يدوم (أسابيع)', '50, 6', '100, 12'],
};
const advice = textOf('Between two sizes? Take the larger one.|بين مقاسين؟ اختر الأكبر.');

/** A size guide as an HTML fragment. */
export function findSizeGuide(code: string, language: Language): string | undefined {
  if (!Object.hasOwn(tables, code)) return undefined;
  const [head, ...rows] = tables[code].map((line) => line.split(', '));
  const row = (tag: string, cells: readonly string[]) =>
    `<tr>${cells.map((cell) => `<${tag}>${cell}</${tag}>`).join('')}</tr>`;
  const headings = head.map((line) => textOf(line)[language]);
  const dir = language === 'ar' ? 'rtl' : 'ltr';
  return `<div>${advice[language]}</div><table dir="${dir}">${row('th', headings)}${rows.map((cells) => row('td', cells)).join('')}</table>`;
}
