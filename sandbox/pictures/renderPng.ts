import { renderAsync } from '@resvg/resvg-js';
import { font } from './svg';

/** Phones show few of the effects that vector pictures use, so every picture leaves as pixels. */
export async function renderPng(svg: string): Promise<Buffer> {
  // Reading the fonts takes longer than drawing a ware.
  const picture = await renderAsync(svg, { font: svg.includes('<text') ? font : { loadSystemFonts: false } });
  return picture.asPng();
}
