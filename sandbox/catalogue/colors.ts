/*
 * Builds the named sets of colours that goods can come in. Each shade is defined once, with its
 * label in two languages, its hex value and, except for the multicolour entry, a link to one of
 * the broader filter families. The palettes then pick shades by key, so one colour object is
 * shared by several sets and an edit to a shade shows in all of them. Everything is built as the
 * module loads, which is why families come before shades and shades before palettes.
 */
import type { Text } from '../data/countries';

export interface Color {
  readonly name: Text;
  /** Empty for goods that keep the colours of their picture. */
  readonly hex: string;
  /** What the colour filter lists it under. */
  readonly family?: Text;
}

/** The shop's few filter colours. The Arabic names are the catalogue's own, by which the app knows them. */
export const colorFamilies = {
  black: { en: 'Black', ar: 'أسود', hex: '#2a2a30' },
  white: { en: 'White', ar: 'أبيض', hex: '#ffffff' },
  cream: { en: 'Cream', ar: 'كريمي', hex: '#efe3cb' },
  beige: { en: 'Beige', ar: 'بيج', hex: '#d9bf9a' },
  brown: { en: 'Brown', ar: 'بنى', hex: '#7c5238' },
  grey: { en: 'Grey', ar: 'رمادي', hex: '#8d9198' },
  blue: { en: 'Blue', ar: 'أزرق', hex: '#4a7fc0' },
  green: { en: 'Green', ar: 'أخضر', hex: '#3f8464' },
  yellow: { en: 'Yellow', ar: 'أصفر', hex: '#f0cb4f' },
  orange: { en: 'Orange', ar: 'برتقالي', hex: '#e07f3f' },
  red: { en: 'Red', ar: 'أحمر', hex: '#c0343f' },
  pink: { en: 'Pink', ar: 'قرنفلي', hex: '#e79bae' },
  purple: { en: 'Purple', ar: 'بنفسجي', hex: '#9573c4' },
  silver: { en: 'Silver', ar: 'فضي', hex: '#b8bcc4' },
  gold: { en: 'Gold', ar: 'ذهبي', hex: '#cfa554' },
  natural: { en: 'Natural', ar: 'طبيعي', hex: '#c89c6a' },
} as const;

/**
 * Links a shade to its family by reference, so the family object also carries a hex of its own,
 * which may differ: white is #f4f2ee as a shade and #ffffff as a family. Without a family argument
 * the field is undefined. The keyof type stops a misspelt family from compiling.
 */
const color = (en: string, ar: string, hex: string, family?: keyof typeof colorFamilies): Color => ({
  name: { en, ar },
  hex,
  family: family && colorFamilies[family],
});

/**
 * Keys are for the code and can differ from the labels: denim reads Light Wash and orange reads
 * Terracotta. Several shades may share a family, as navy, sky and denim all do with blue. A
 * shade's Arabic name is not always its family's, as with pink and brown, so match filters on
 * family and not on name.
 */
const colors = {
  black: color('Black', 'أسود', '#2a2a30', 'black'),
  white: color('White', 'أبيض', '#f4f2ee', 'white'),
  cream: color('Cream', 'كريمي', '#efe3cb', 'cream'),
  beige: color('Beige', 'بيج', '#d9bf9a', 'beige'),
  camel: color('Camel', 'جملي', '#bf8f5a', 'brown'),
  brown: color('Brown', 'بني', '#7c5238', 'brown'),
  grey: color('Grey', 'رمادي', '#8d9198', 'grey'),
  navy: color('Navy', 'كحلي', '#2b3d63', 'blue'),
  blue: color('Blue', 'أزرق', '#4a7fc0', 'blue'),
  sky: color('Sky Blue', 'أزرق سماوي', '#9cc4e4', 'blue'),
  denim: color('Light Wash', 'أزرق فاتح', '#86a9cc', 'blue'),
  green: color('Green', 'أخضر', '#3f8464', 'green'),
  olive: color('Olive', 'زيتي', '#7c7f4a', 'green'),
  mint: color('Mint', 'نعناعي', '#a9d6c0', 'green'),
  yellow: color('Mustard', 'خردلي', '#d9a53a', 'yellow'),
  lemon: color('Lemon', 'ليموني', '#f2df92', 'yellow'),
  orange: color('Terracotta', 'طوبي', '#c4673f', 'orange'),
  red: color('Red', 'أحمر', '#c0343f', 'red'),
  burgundy: color('Burgundy', 'خمري', '#7c2b3c', 'red'),
  pink: color('Pink', 'وردي', '#e79bae', 'pink'),
  fuchsia: color('Fuchsia', 'فوشيا', '#c9407f', 'pink'),
  lilac: color('Lilac', 'ليلكي', '#b9a4d8', 'purple'),
  silver: color('Silver', 'فضي', '#b8bcc4', 'silver'),
  gold: color('Gold', 'ذهبي', '#cfa554', 'gold'),
  natural: color('Natural', 'طبيعي', '#c89c6a', 'natural'),
  own: color('Multicolour', 'متعدد الألوان', ''),
} as const;

/**
 * Taken from the keys above, so removing or renaming a shade makes each palette that still uses it
 * fail to compile.
 */
type Name = keyof typeof colors;
/**
 * Keeps the order of its arguments and returns a new array holding the shared colour objects, not
 * copies.
 */
const palette = (...names: Name[]): Color[] => names.map((name) => colors[name]);

/**
 * The string key type accepts any name, so a misspelt palette compiles and yields undefined at run
 * time. Take care with frame and frames, which are different sets, and with denim, natural and
 * own, which name both a palette and a shade. The own palette has a single entry, with an empty
 * hex and no family.
 */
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
