/**
 * Builds the icon font: `node --import tsx scripts/iconFont.ts` after a change of `art/glyphs.ts`.
 * Writes the selection file (names, code points, outlines), the font and the name table that the app reads.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { Readable } from 'node:stream';
import { text } from 'node:stream/consumers';
import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';
import svgpath from 'svgpath';
import { fixedCodes, glyphs, widths } from './art/glyphs';

const em = 1024;
/** Below the baseline, so that a line as high as the font size frames the grid exactly. */
const descent = em / 16;
const family = 'torvane';
const copyright = 'Copyright (c) 2022 Phosphor Icons. MIT License.';

interface Drawing {
  paths: string[];
  width: number;
}

interface IconSet {
  icons: Record<string, { body: string }>;
  width: number;
}

const root = new URL('..', import.meta.url);
const read = (path: string) => readFileSync(new URL(path, root), 'utf8');
const phosphor: IconSet = JSON.parse(read('node_modules/@iconify-json/ph/icons.json'));
function pathsOf(svg: string): string[] {
  const other = svg.match(/<(circle|ellipse|rect|line|poly\w+)\b/);
  if (other) throw new Error(`A glyph is made of paths, not of <${other[1]}>`);
  return [...svg.matchAll(/<path[^>]* d="([^"]+)"/g)].map((match) => match[1]);
}

const place = (path: string, scale: number, x = 0, y = 0) =>
  svgpath(path).scale(scale).translate(x, y).abs().round(1).toString();

function drawArt(file: string): Drawing & { height: number } {
  const svg = read(file);
  const [, width, height] = svg.match(/viewBox="0 0 ([\d.]+) ([\d.]+)"/) ?? [];
  return { paths: pathsOf(svg), width: Number(width), height: Number(height) };
}

/** The brand's word mark, centred on a square: pictures show it until they have arrived. */
function drawBrand(code: string): Drawing {
  const svg = read(`scripts/art/brands/${code}-en.svg`);
  const { width, height } = drawArt(`scripts/art/brands/${code}-en.svg`);
  // On a coloured plate only what stands on it is drawn.
  const onPlate = svg.includes('#ffffff');
  const parts = svg.split('\n').filter((line) => !onPlate || line.includes('#ffffff'));
  const scale = (em * (onPlate ? 0.9 : 0.64)) / Math.max(width, height);
  return {
    paths: pathsOf(parts.join('\n')).map((path) =>
      place(path, scale, (em - width * scale) / 2, (em - height * scale) / 2),
    ),
    width: em,
  };
}

function draw(glyph: string): Drawing {
  const [kind, name] = glyphs[glyph].split(':');
  if (kind === 'art') return drawArt(`scripts/art/glyphs/${name}.svg`);
  if (kind === 'brand') return drawBrand(name);
  const icon = phosphor.icons[name];
  if (!icon) throw new Error(`The icon set has no "${name}"`);
  const width = widths[glyph] ?? em;
  return {
    paths: pathsOf(icon.body).map((path) => place(path, em / phosphor.width, (width - em) / 2)),
    width,
  };
}

function assignCodes(): Map<string, number> {
  let next = Math.max(...Object.values(fixedCodes)) + 1;
  return new Map(Object.keys(glyphs).map((name) => [name, fixedCodes[name] ?? next++]));
}

async function buildFont(drawings: Map<string, Drawing>, codes: Map<string, number>): Promise<Buffer> {
  const font = new SVGIcons2SVGFontStream({
    fontName: family,
    fontHeight: em,
    descent,
    round: 1,
    normalize: false,
  });
  const svgFont = text(font);
  for (const [name, { paths, width }] of drawings) {
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${em}"><path d="${paths.join('')}"/></svg>`;
    const icon = Readable.from([svg]);
    Object.assign(icon, { metadata: { name, unicode: [String.fromCodePoint(codes.get(name) ?? 0)] } });
    font.write(icon);
  }
  font.end();
  return Buffer.from(svg2ttf(await svgFont, { ts: 0, version: '1.0', copyright }).buffer);
}

const codes = assignCodes();
const drawings = new Map(Object.keys(glyphs).map((name) => [name, draw(name)]));

const selection = {
  IcoMoonType: 'selection',
  icons: [...drawings].map(([name, { paths, width }], index) => {
    const attrs = paths.map(() => ({}));
    return {
      icon: {
        paths,
        attrs,
        ...(width === em ? {} : { width }),
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: [glyphs[name]],
      },
      attrs,
      properties: { order: index + 1, id: index, name, prevSize: 32, code: codes.get(name) },
      setIdx: 0,
      setId: 3,
      iconIdx: index,
    };
  }),
  height: em,
  metadata: { name: 'nearbyPlace' },
  preferences: {
    showGlyphs: true,
    showQuickUse: true,
    showQuickUse2: true,
    showSVGs: true,
    fontPref: {
      prefix: 'icon-',
      metadata: { fontFamily: family, majorVersion: 1, minorVersion: 0 },
      metrics: { emSize: em, baseline: 6.25, whitespace: 50 },
      embed: false,
      showSelector: false,
      showMetrics: false,
      showMetadata: false,
      showVersion: false,
    },
    imagePref: {
      prefix: 'icon-',
      png: true,
      useClassSelector: true,
      color: 0,
      bgColor: 16777215,
      classSelector: '.icon',
      name: 'icomoon',
    },
    historySize: 50,
    showCodes: true,
    gridSize: 16,
    showGrid: false,
    showLiga: false,
  },
};

const write = (path: string, content: string | Buffer) => writeFileSync(new URL(path, root), content);
write('scripts/art/selection.generated.json', `${JSON.stringify(selection, null, 1)}\n`);
write('src/theme/icons/glyphMap.generated.json', `${JSON.stringify(Object.fromEntries(codes), null, 2)}\n`);
buildFont(drawings, codes).then((font) => write('src/assets/fonts/torvane.ttf', font));
