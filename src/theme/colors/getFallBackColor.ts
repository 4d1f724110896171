import { palette } from '../palette';
import { type BrandTables, pickTable } from '../pickTable';

export interface ColorRecord {
  readonly backgroundColor?: string;
  readonly color?: string;
  readonly borderColor?: string;
}

export interface ColorTable {
  readonly components: Readonly<
    Record<'onBoarding' | 'discovery' | 'checkout' | 'common', Readonly<Record<string, ColorRecord>>>
  >;
}

const filled = (fill: string): ColorRecord => ({ backgroundColor: fill, color: '#ffffff' });

const colorTable = (accent: string, ctaButton: ColorRecord, ctaIcon: string): ColorTable => ({
  components: {
    onBoarding: { ctaButton: filled(accent) },
    discovery: { ctaButton: filled(accent) },
    checkout: {
      ctaButton,
      ctaGhost: { borderColor: accent },
      ctaText: { color: accent },
      radioButton: { backgroundColor: accent },
      radioButtonBorder: { borderColor: accent },
      ctaIconColor: { color: ctaIcon },
    },
    common: {},
  },
});

const blue = colorTable(palette.aqua, filled(palette.aqua), palette.seaweedGreen);
const kvGreen = '#bbcf3d';
const green = colorTable(kvGreen, { ...filled(kvGreen), borderColor: kvGreen }, kvGreen);

const colorTables: BrandTables<ColorTable> = {
  ds_theme: blue,
  nb_theme: blue,
  ql_theme: blue,
  ov_theme: blue,
  br_theme: blue,
  tm_theme: blue,
  vorn_theme: blue,
  kv_theme: green,
  legacy: blue,
};

export const getFallBackColor = (themeName?: string): ColorTable => pickTable(colorTables, themeName);
