import type { ColorVariant, Product } from './Product';

/** The same for two products whose tiles could be taken for one another. */
export const lookOf = ({ picture, print, colors }: Product, variant: ColorVariant = colors[0]): string =>
  [picture, print, variant.color.hex].join();
