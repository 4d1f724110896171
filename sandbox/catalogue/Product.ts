import type { Text } from '../data/countries';
import type { Category, Department } from '../data/departments';
import type { Color } from './colors';
import type { Kind } from './kinds';
import type { Specials } from './specialProducts';

export interface SizeVariant {
  readonly code: string;
  readonly size: string;
  /** In dirhams, where the sizes of a product differ in price. */
  readonly price?: number;
  readonly stock: number;
}

/** A product in one of its colours: what a tile shows and a search finds. */
export interface ColorVariant {
  readonly code: string;
  readonly color: Color;
  /** Empty when the product has one size; then the variant itself is bought. */
  readonly sizes: readonly SizeVariant[];
  readonly stock: number;
}

export interface Badge {
  readonly code: string;
  readonly title: Text;
  readonly style: string;
  /** As the backend counts them: two above, two below, each pair from where the line starts. */
  readonly corner: '1' | '2' | '3' | '4';
}

export interface Product {
  readonly code: string;
  readonly concept: string;
  readonly department: Department;
  readonly category: Category;
  readonly kind: Kind;
  readonly name: Text;
  /** The sort of thing it is, such as "Wrap Dress". */
  readonly model: Text;
  readonly maker: Text;
  readonly material: Text;
  readonly picture: string;
  /** A row of prints.ts, or empty. */
  readonly print: string;
  /** Both in dirhams; equal without a reduction. */
  readonly price: number;
  readonly wasPrice: number;
  readonly badge?: Badge;
  readonly rating: number;
  readonly reviews: number;
  /** Days since it came into the shop. */
  readonly age: number;
  readonly colors: readonly ColorVariant[];
  readonly specials?: Specials;
}
