import glyphMap from './glyphMap.generated.json';

export type GlyphName = keyof typeof glyphMap;

export const isGlyphName = (name: string): name is GlyphName => Object.hasOwn(glyphMap, name);

export const glyphNames = Object.keys(glyphMap) as GlyphName[];

/** The character that the icon font draws as this glyph. */
export const glyphCharacter = (name: GlyphName): string => String.fromCodePoint(glyphMap[name]);
