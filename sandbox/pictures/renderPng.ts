import { createHash } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';

const fontFiles = [
  require.resolve('lato-webfont/fonts/Lato-Bold.ttf'),
  require.resolve('lato-webfont/fonts/Lato-Black.ttf'),
  require.resolve('@expo-google-fonts/noto-kufi-arabic/700Bold/NotoKufiArabic_700Bold.ttf'),
];
const folder = resolve(__dirname, '../../node_modules/.cache/sandbox-pictures');

/** Phones show few of the effects that vector pictures use, so every picture leaves as pixels; drawn once, it is kept. */
export async function renderPng(svg: string): Promise<Buffer> {
  const file = join(folder, `${createHash('sha1').update(svg).digest('hex')}.png`);
  try {
    return await readFile(file);
  } catch {
    const picture = await renderAsync(svg, {
      font: { loadSystemFonts: false, fontFiles, defaultFontFamily: 'Lato' },
    });
    const png = picture.asPng();
    const draft = `${file}.${process.pid}`;
    await mkdir(folder, { recursive: true });
    await writeFile(draft, png);
    await rename(draft, file);
    return png;
  }
}
