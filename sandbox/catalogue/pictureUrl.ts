import { viewCount } from '../pictures/productPicture';
import type { Found } from './findProduct';

type Size = `${number}x${number}`;

/** The Studio range leads with its last view, which sets it apart from the goods that it is modelled on. */
const shownView = ({ specials }: Found['product'], view: number) =>
  specials ? (view + viewCount - 1) % viewCount : view;

/** Where the picture service draws a product; the address alone says how it looks. */
export const pictureUrl = (
  origin: string,
  { product, variant }: Pick<Found, 'product' | 'variant'>,
  size: Size,
  view = 0,
): string =>
  `${origin}/pictures/product/${product.concept}/${size}/${product.picture}/` +
  `${variant.color.hex.slice(1) || 'own'}/${product.print || 'plain'}/${shownView(product, view)}.png`;

export const swatchUrl = (origin: string, { variant }: Pick<Found, 'variant'>): string =>
  `${origin}/pictures/swatch/${variant.color.hex.slice(1) || 'own'}.png`;
