import { buildSettings } from '#/platform/settings/buildSettings';

/** Four product pictures of the shop's own server. */
export const samplePictures = ['dress', 'handbag', 'running-shoe', 'teddy-bear'].map(
  (name, turn) => `${buildSettings.API_BASE_URL ?? ''}/pictures/tile/nimbra/${name}/${turn}.png`,
);
