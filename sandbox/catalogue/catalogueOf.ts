import { departmentsOf } from '../data/departments';
import type { Storefront } from '../storefront';
import { makeCatalogue } from './makeCatalogue';
import type { Product } from './Product';
import { specialProducts } from './specialProducts';

const made = new Map<string, readonly Product[]>();

const withSpecials = (goods: readonly Product[]) =>
  goods.length > 0 ? [...goods, ...specialProducts(goods)] : goods;

/** What a brand sells in a country, made when it is first asked for. */
export function catalogueOf({
  concept,
  country,
}: Pick<Storefront, 'concept' | 'country'>): readonly Product[] {
  const departments = departmentsOf(concept, country);
  const key = `${concept} ${departments.map(({ code }) => code).join(' ')}`;
  const known = made.get(key) ?? withSpecials(makeCatalogue(concept, departments));
  made.set(key, known);
  return known;
}
