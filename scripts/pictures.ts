/**
 * Draws the pictures that ship with the app: `node --import tsx scripts/pictures.ts [word in the name]`.
 * Each is written once, at three pixels a point.
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { decode, encode, toRGBA8 } from 'upng-js';
import { brandPictures, conceptPictures } from './art/brandPictures';
import type { Picture } from './art/canvas';
import { illustrations } from './art/illustrations';
import { interfacePictures } from './art/interfacePictures';
import { paymentPictures } from './art/paymentPictures';

const density = 3;
/** Few colours keep the files small; drawings of flat areas need no more. */
const colors = 256;
const fonts = ['Lato-Regular', 'Lato-Bold', 'NotoKufiArabic-Regular', 'NotoKufiArabic-Bold'];

function render({ width, height, svg }: Picture): Buffer {
  const document = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${svg}</svg>`;
  const image = new Resvg(document, {
    fitTo: { mode: 'zoom', value: density },
    font: { loadSystemFonts: false, fontFiles: fonts.map((name) => `src/assets/fonts/${name}.ttf`) },
  }).render();
  const [pixels] = toRGBA8(decode(image.asPng()));
  return Buffer.from(encode([pixels], image.width, image.height, colors));
}

const folders: Record<string, Record<string, Picture>> = {
  interface: interfacePictures,
  payments: paymentPictures,
  illustrations,
  brands: brandPictures,
  concepts: conceptPictures,
};

const wanted = process.argv[2] ?? '';
const table: string[] = [];
for (const [folder, pictures] of Object.entries(folders)) {
  const target = `src/assets/img/${folder}`;
  if (!wanted) rmSync(target, { recursive: true, force: true });
  mkdirSync(target, { recursive: true });
  for (const [name, picture] of Object.entries(pictures))
    if (name.includes(wanted)) writeFileSync(`${target}/${name}@${density}x.png`, render(picture));
  const rows = Object.keys(pictures).map((name) => `    ${name}: () => require('./${folder}/${name}.png'),`);
  table.push(`  ${folder}: {`, ...rows, '  },');
}

// One function a picture: a start pays for those that it shows.
writeFileSync(
  'src/assets/img/pictures.ts',
  `// Written by scripts/pictures.ts.\nexport const pictures = {\n${table.join('\n')}\n};\n`,
);
