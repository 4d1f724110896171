import { departmentsOf } from '../data/departments';
import type { Storefront } from '../storefront';
import { makeCatalogue } from './makeCatalogue';
import type { Product } from './Product';
import { isListed, specialProducts } from './specialProducts';

type Store = Pick<Storefront, 'concept' | 'country'>;

const made = new Map<string, Record<'all' | 'listed', readonly Product[]>>();

function withSpecials(goods: readonly Product[]) {
  const all = goods.length > 0 ? [...goods, ...specialProducts(goods)] : goods;
  return { all, listed: all.filter(isListed) };
}

/** Made when it is first asked for. */
function goodsOf({ concept, country }: Store) {
  const departments = departmentsOf(concept, country);
  const key = `${concept} ${departments.map(({ code }) => code).join(' ')}`;
  const known = made.get(key) ?? withSpecials(makeCatalogue(concept, departments));
  made.set(key, known);
  return known;
}

/** What a brand sells in a country, as lists and rails show it. */
export const catalogueOf = (store: Store): readonly Product[] => goodsOf(store).listed;

/** With what no list shows. */
export const everythingOf = (store: Store): readonly Product[] => goodsOf(store).all;
