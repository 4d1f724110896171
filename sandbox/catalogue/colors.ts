import type { Text } from '../data/countries';

export interface Color {
  readonly name: Text;
  /** Empty for goods that keep the colours of their picture. */
  readonly hex: string;
}

const color = (en: string, ar: string, hex: string): Color => ({ name: { en, ar }, hex });

const colors = {
  black: color('Black', 'أسود', '#2a2a30'),
  white: color('White', 'أبيض', '#f4f2ee'),
  cream: color('Cream', 'كريمي', '#efe3cb'),
  beige: color('Beige', 'بيج', '#d9bf9a'),
  camel: color('Camel', 'جملي', '#bf8f5a'),
  brown: color('Brown', 'بني', '#7c5238'),
  grey: color('Grey', 'رمادي', '#8d9198'),
  navy: color('Navy', 'كحلي', '#2b3d63'),
  blue: color('Blue', 'أزرق', '#4a7fc0'),
  sky: color('Sky Blue', 'أزرق سماوي', '#9cc4e4'),
  denim: color('Light Wash', 'أزرق فاتح', '#86a9cc'),
  green: color('Green', 'أخضر', '#3f8464'),
  olive: color('Olive', 'زيتي', '#7c7f4a'),
  mint: color('Mint', 'نعناعي', '#a9d6c0'),
  yellow: color('Mustard', 'خردلي', '#d9a53a'),
  lemon: color('Lemon', 'ليموني', '#f2df92'),
  orange: color('Terracotta', 'طوبي', '#c4673f'),
  red: color('Red', 'أحمر', '#c0343f'),
  burgundy: color('Burgundy', 'خمري', '#7c2b3c'),
  pink: color('Pink', 'وردي', '#e79bae'),
  fuchsia: color('Fuchsia', 'فوشيا', '#c9407f'),
  lilac: color('Lilac', 'ليلكي', '#b9a4d8'),
  silver: color('Silver', 'فضي', '#b8bcc4'),
  gold: color('Gold', 'ذهبي', '#cfa554'),
  natural: color('Natural', 'طبيعي', '#c89c6a'),
  own: color('Multicolour', 'متعدد الألوان', ''),
} as const;

type Name = keyof typeof colors;
const palette = (...names: Name[]): Color[] => names.map((name) => colors[name]);

export const palettes: Readonly<Record<string, readonly Color[]>> = {
  bright: palette('red', 'navy', 'white', 'pink', 'green', 'black', 'yellow', 'blue', 'fuchsia', 'lilac'),
  calm: palette('navy', 'white', 'beige', 'black', 'grey', 'olive', 'blue', 'brown'),
  modest: palette('black', 'navy', 'beige', 'olive', 'burgundy', 'grey'),
  soft: palette('pink', 'sky', 'cream', 'mint', 'lilac', 'lemon', 'white'),
  denim: palette('blue', 'denim', 'black', 'navy', 'grey'),
  leather: palette('camel', 'black', 'brown', 'beige', 'burgundy', 'navy'),
  natural: palette('beige', 'green', 'grey', 'orange', 'cream', 'navy', 'olive', 'pink'),
  wood: palette('natural', 'brown', 'white', 'black'),
  wicker: palette('natural', 'cream', 'brown', 'grey', 'olive'),
  plush: palette('camel', 'cream', 'brown', 'pink', 'grey'),
  mirror: palette('gold', 'black', 'silver', 'natural'),
  nails: palette('red', 'pink', 'burgundy', 'orange', 'fuchsia', 'lilac', 'mint', 'navy', 'beige'),
  frames: palette('natural', 'black', 'white'),
  frame: palette('black', 'brown', 'navy', 'burgundy', 'olive'),
  jewel: palette('green', 'red', 'blue', 'pink', 'black', 'lilac'),
  lips: palette('red', 'pink', 'burgundy', 'orange', 'fuchsia', 'brown'),
  powder: palette('pink', 'beige', 'orange', 'brown'),
  glass: palette('cream', 'pink', 'sky', 'yellow', 'lilac', 'green'),
  own: palette('own'),
};
