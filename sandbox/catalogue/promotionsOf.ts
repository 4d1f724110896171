import type { Text } from '../data/countries';
import type { Product } from './Product';

export interface Promotion {
  readonly code: string;
  readonly type: string;
  /** Also what the search finds the promotion's products by. */
  readonly title: Text;
  readonly description: Text;
}

const bundle: Promotion = {
  code: 'studio-bundle',
  type: 'BUNDLE',
  title: { en: 'Studio bundle', ar: 'باقة ستوديو' },
  description: { en: 'Buy both pieces together and save 20%', ar: 'اشترِ القطعتين معًا ووفّر 20%' },
};
const threeForTwo: Promotion = {
  code: 'three-for-two',
  type: 'Buy X get Y free',
  title: { en: '3 for 2', ar: '3 بسعر 2' },
  description: { en: 'Buy two and get the third one free', ar: 'اشترِ اثنين واحصل على الثالث مجانًا' },
};

/** The offers that a product takes part in, apart from a reduced price. */
export function promotionsOf({ specials }: Product): Promotion[] {
  if (specials?.bundle) return [bundle];
  return specials?.role === 'promotion' ? [threeForTwo] : [];
}
