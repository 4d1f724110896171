import { departmentsOf } from '../data/departments';
import type { Storefront } from '../storefront';
import { makeCatalogue } from './makeCatalogue';
import type { Product } from './Product';
import { isListed, specialProducts } from './specialProducts';

type Store = Pick<Storefront, 'concept' | 'country'>;

const made = new Map<string, readonly Product[]>();

const withSpecials = (goods: readonly Product[]) =>
  goods.length > 0 ? [...goods, ...specialProducts(goods)] : goods;

/** What a brand sells in a country, made when it is first asked for. */
export function everythingOf({ concept, country }: Store): readonly Product[] {
  const departments = departmentsOf(concept, country);
  const key = `${concept} ${departments.map(({ code }) => code).join(' ')}`;
  const known = made.get(key) ?? withSpecials(makeCatalogue(concept, departments));
  made.set(key, known);
  return known;
}

/** What lists and rails show of it. */
export const catalogueOf = (store: Store): readonly Product[] => everythingOf(store).filter(isListed);
