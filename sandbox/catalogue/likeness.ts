import type { Product } from './Product';

/** 1 for the same department, 2 for the same category, 3 for the same kind of thing in it. */
export function likeness(a: Product, b: Product): number {
  if (a.department.code !== b.department.code) return 0;
  if (a.category.code !== b.category.code) return 1;
  return a.kind.code === b.kind.code ? 3 : 2;
}
