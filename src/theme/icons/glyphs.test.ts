import { readFileSync } from 'node:fs';
import { glyphCharacter, glyphNames } from './glyphs';

/** The characters that a TrueType font draws, by its format-4 table. */
function drawnCharacters(font: Buffer): Set<number> {
  const tables = Array.from({ length: font.readUInt16BE(4) }, (_, index) => 12 + index * 16);
  const cmap = font.readUInt32BE(
    (tables.find((at) => font.toString('latin1', at, at + 4) === 'cmap') ?? 0) + 8,
  );
  const subtables = Array.from(
    { length: font.readUInt16BE(cmap + 2) },
    (_, index) => cmap + font.readUInt32BE(cmap + 8 + index * 8),
  );
  const table = subtables.find((at) => font.readUInt16BE(at) === 4) ?? 0;
  const size = font.readUInt16BE(table + 6);
  const drawn = new Set<number>();
  for (let at = 0; at < size; at += 2) {
    const end = font.readUInt16BE(table + 14 + at);
    const start = font.readUInt16BE(table + 16 + size + at);
    for (let code = start; code <= end; code++) drawn.add(code);
  }
  return drawn;
}

const codeOf = (name: (typeof glyphNames)[number]) => glyphCharacter(name).codePointAt(0) ?? 0;

test('the built font draws every glyph, each under a code of its own', () => {
  const drawn = drawnCharacters(readFileSync('src/assets/fonts/torvane.ttf'));
  expect(glyphNames.filter((name) => !drawn.has(codeOf(name)))).toEqual([]);
  expect(new Set(glyphNames.map(codeOf)).size).toBe(glyphNames.length);
});

test.each([
  ['new-home', 0xe963],
  ['new-my-account', 0xe962],
  ['new-favourite', 0xe961],
  ['new-shop', 0xe960],
  ['new-basket', 0xe95f],
  ['Bell-Notifications', 0xe95e],
  ['wallet', 0xe95a],
  ['apple-book', 0xe959],
  ['apple-checkout', 0xe958],
  ['apple-donate', 0xe957],
  ['apple-subscribe', 0xe956],
] as const)('%s keeps its code', (name, code) => expect(codeOf(name)).toBe(code));
