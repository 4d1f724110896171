import { ProductService } from '#/features/product/ProductService';
import { catalogueOf } from '../../sandbox/catalogue/catalogueOf';

/** The first product of a category of the first brand, as the started shop loads it. */
export function shopProduct(category: string, country = 'ae') {
  const found = catalogueOf({ concept: 'orvella', country }).find(
    (known) => known.category.code === category,
  );
  if (!found) throw new Error(`The sandbox sells nothing in ${category}`);
  return ProductService.getProduct(found.colors[0].code);
}
