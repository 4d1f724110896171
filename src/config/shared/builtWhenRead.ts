import type { Brand } from '../brands';
import type { StorefrontConfig } from '../StorefrontConfig';

export type Storefronts = { readonly [brand in Brand]?: StorefrontConfig };

/**
 * A table whose records are built when they are first read: a phone needs one of them, not all. The rows are
 * written as calls, so that a brand's file is not even run before.
 */
export const builtWhenRead = (
  builders: { readonly [brand in Brand]?: () => StorefrontConfig },
): Storefronts => {
  const built: { [brand: string]: StorefrontConfig } = {};
  const table = {};
  for (const [brand, build] of Object.entries(builders)) {
    const get = () => {
      built[brand] ??= build();
      return built[brand];
    };
    Object.defineProperty(table, brand, { get, enumerable: true });
  }
  return table;
};
