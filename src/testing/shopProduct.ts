import { ConfigHelper } from '#/config/ConfigHelper';
import { ProductService } from '#/features/product/ProductService';
import { catalogueOf } from '../../sandbox/catalogue/catalogueOf';
import { storefrontOfSite } from '../../sandbox/storefront';

/** The first product of a category as the started shop loads it. */
export function shopProduct(category: string) {
  const found = catalogueOf(storefrontOfSite(ConfigHelper.getSiteId())).find(
    (known) => known.category.code === category,
  );
  if (!found) throw new Error(`The sandbox sells nothing in ${category}`);
  return ProductService.getProduct(found.colors[0].code);
}
