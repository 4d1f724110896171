import { buildSettings } from '#/platform/settings/buildSettings';

/** Pictures come from the server that serves the catalogue; without it their placeholders show. */
export const sampleOrigin = buildSettings.API_BASE_URL ?? '';

const wares = [
  'midi-dress',
  'tote-bag',
  'running-shoes',
  'teddy-bear',
  'polo-shirt',
  'utility-jacket',
] as const;
export type SampleWare = (typeof wares)[number];

export const samplePicture = (ware: SampleWare): string =>
  `${sampleOrigin}/pictures/tile/nimbra/${ware}/0.png`;

export const samplePictures = wares.map(samplePicture);
