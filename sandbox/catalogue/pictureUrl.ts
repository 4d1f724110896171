import type { Found } from './findProduct';

type Size = `${number}x${number}`;

/** Where the picture service draws a product; the address alone says how it looks. */
export const pictureUrl = (
  origin: string,
  { product, variant }: Pick<Found, 'product' | 'variant'>,
  size: Size,
  view = 0,
): string =>
  `${origin}/pictures/product/${product.concept}/${size}/${product.picture}/` +
  `${variant.color.hex.slice(1) || 'own'}/${product.print || 'plain'}/${view}.png`;

export const swatchUrl = (origin: string, { variant }: Pick<Found, 'variant'>): string =>
  `${origin}/pictures/swatch/${variant.color.hex.slice(1) || 'own'}.png`;
