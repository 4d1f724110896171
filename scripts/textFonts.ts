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

const kufi = 'node_modules/@expo-google-fonts/noto-kufi-arabic';
const faces = [
  ['Lato-Regular', 'node_modules/lato-webfont/fonts/Lato-Regular.ttf', latin],
  ['Lato-Medium', 'node_modules/lato-webfont/fonts/Lato-Medium.ttf', latin],
  ['Lato-Bold', 'node_modules/lato-webfont/fonts/Lato-Bold.ttf', latin],
  ['NotoKufiArabic-Regular', `${kufi}/400Regular/NotoKufiArabic_400Regular.ttf`, arabic],
  ['NotoKufiArabic-Bold', `${kufi}/700Bold/NotoKufiArabic_700Bold.ttf`, arabic],
];

async function cut(name: string, source: string, letters: string) {
  const font = await subsetFont(readFileSync(source), letters, { targetFormat: 'truetype', noHinting: true });
  writeFileSync(`src/assets/fonts/${name}.ttf`, font);
}

for (const [name, source, letters] of faces) cut(name, source, letters);
