/**
 * Cuts the Arabic text faces down to the letters that a shop writes: `node --import tsx scripts/textFonts.ts`.
 * Lato is shipped whole: its licence reserves the name for the whole font.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';

const between = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => String.fromCodePoint(first + index)).join('');

// With the joined "Allah", the Rial sign and the invisible marks that steer the direction.
const letters = `${between(0x20, 0x7e)}${between(0x600, 0x6ff)}${between(0x200c, 0x200f)}${between(0x2010, 0x2026)}•−ﷲ﷼`;

async function cut(name: string, source: string) {
  const font = await subsetFont(
    readFileSync(`node_modules/@expo-google-fonts/noto-kufi-arabic/${source}.ttf`),
    letters,
    {
      targetFormat: 'truetype',
      noHinting: true,
      // The licence and its address.
      preserveNameIds: [13, 14],
    },
  );
  writeFileSync(`src/assets/fonts/${name}.ttf`, font);
}

cut('NotoKufiArabic-Regular', '400Regular/NotoKufiArabic_400Regular');
cut('NotoKufiArabic-Bold', '700Bold/NotoKufiArabic_700Bold');
