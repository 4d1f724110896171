/**
 * Cuts the text faces down to the letters that a shop in English and Arabic writes:
 * `node --import tsx scripts/textFonts.ts`. A seventh of the size stays, and a start loads them all.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';

const between = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => String.fromCodePoint(first + index)).join('');

const latin = `${between(0x20, 0x7e) + between(0xa0, 0x17f) + between(0x2010, 0x2026)}‰‹›€₹™−•←→`;
// With the joined "Allah", the Rial sign and the invisible marks that steer the direction.
const arabic = `${between(0x20, 0x7e)}${between(0x600, 0x6ff)}${between(0x200c, 0x200f)}${between(0x2010, 0x2026)}•−ﷲ﷼`;

/** As a font's table of names spells it: two bytes a letter, the higher first. */
const spelled = (name: string) => Buffer.from(name, 'utf16le').swap16();
const reserved = spelled('Lato');
const own = spelled('Vane');

/**
 * The licence reserves the name "Lato" for the whole font, so the cut copies carry another, inside too. It is as long
 * as the old one, so that the font's tables stay where they are.
 */
function renamed(font: Buffer): Buffer {
  const tables = Array.from({ length: font.readUInt16BE(4) }, (_, index) => 12 + index * 16);
  const entry = tables.find((at) => font.toString('latin1', at, at + 4) === 'name');
  if (!entry) throw new Error('The font has no table of names');
  const table = font.readUInt32BE(entry + 8);
  const texts = table + font.readUInt16BE(table + 4);
  for (let index = 0; index < font.readUInt16BE(table + 2); index++) {
    const [kind, length, offset] = [6, 8, 10].map((field) =>
      font.readUInt16BE(table + 6 + index * 12 + field),
    );
    // The copyright, the trademark and the licence go on naming the original.
    if (![1, 3, 4, 6, 16].includes(kind)) continue;
    const text = font.subarray(texts + offset, texts + offset + length);
    for (let at = text.indexOf(reserved); at >= 0; at = text.indexOf(reserved)) own.copy(text, at);
  }
  return font;
}

const kufi = 'node_modules/@expo-google-fonts/noto-kufi-arabic';
const faces = [
  ['Vane-Regular', 'node_modules/lato-webfont/fonts/Lato-Regular.ttf', latin],
  ['Vane-Medium', 'node_modules/lato-webfont/fonts/Lato-Medium.ttf', latin],
  ['Vane-Bold', 'node_modules/lato-webfont/fonts/Lato-Bold.ttf', latin],
  ['NotoKufiArabic-Regular', `${kufi}/400Regular/NotoKufiArabic_400Regular.ttf`, arabic],
  ['NotoKufiArabic-Bold', `${kufi}/700Bold/NotoKufiArabic_700Bold.ttf`, arabic],
];

async function cut(name: string, source: string, letters: string) {
  const font = await subsetFont(renamed(readFileSync(source)), letters, {
    targetFormat: 'truetype',
    noHinting: true,
    // The licence and its address.
    preserveNameIds: [13, 14],
  });
  writeFileSync(`src/assets/fonts/${name}.ttf`, font);
}

for (const [name, source, letters] of faces) cut(name, source, letters);
