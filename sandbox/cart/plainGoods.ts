import { catalogueOf } from '../catalogue/catalogueOf';
import { type Promotion, promotionOf } from '../catalogue/promotionOf';
import { random } from '../catalogue/random';
import { storefrontOfSite } from '../storefront';
import { threshold } from './lineChanges';

/** Codes to put into a cart: of different, well-stocked products that have this promotion, or none. */
export function plainGoods(site: string, count: number, promotion?: Promotion): string[] {
  return random('basket')
    .shuffled(catalogueOf(storefrontOfSite(site)))
    .filter((product) => !product.specials && promotionOf(product) === promotion)
    .flatMap(({ colors: [color] }) => {
      const bought = color.sizes.length > 0 ? color.sizes : [color];
      return bought.find(({ stock }) => stock > 2 * threshold)?.code ?? [];
    })
    .slice(0, count);
}
