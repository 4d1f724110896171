import type { SearchProduct } from '#/features/search/models/SearchProduct';
import { sumOfAmounts } from '#/utils/sumOfAmounts';
import { totalOf } from '#/utils/totalOf';

export interface BundleProduct {
  readonly product: SearchProduct;
  readonly quantity: number;
  /** The product in all its colours; none when it comes in one. */
  readonly colours: readonly SearchProduct[];
}

export interface Bundle {
  readonly products: readonly BundleProduct[];
  /** What they cost one by one. */
  readonly totalPrice: number;
  readonly bundlePrice: number;
  readonly savePrice: number;
  readonly percentage?: number;
}

/** The colours of one product share its name. */
function groupsOf(hits: readonly SearchProduct[]) {
  const groups = new Map<string, SearchProduct[]>();
  for (const hit of hits) {
    const key = groups.has(hit.name) || hit.siblings.length > 0 ? hit.name : hit.name + hit.id;
    groups.set(key, [...(groups.get(key) ?? []), hit]);
  }
  return groups;
}

/** The bundle that a promotion's products make, the page's own first. None unless each can be had in some colour. */
export function bundleOf(hits: readonly SearchProduct[], ownCode: string): Bundle | undefined {
  const groups = groupsOf(hits);
  const available = [...groups.values()].flatMap(
    (group) => group.find((hit) => hit.approvalStatus && hit.inStock) ?? [],
  );
  if (available.length < groups.size) return undefined;

  const own = hits.find((hit) => hit.id === ownCode && (hit.approvalStatus || hit.inStock));
  const shown = own ? [own, ...available.filter(({ name }) => name !== own.name)] : available;
  const bundlePrice = shown[0]?.bundlePrice;
  if (typeof bundlePrice !== 'number') return undefined;

  const products = shown.map((product) => ({
    product,
    quantity: product.bundleQuantity || 1,
    colours: product.siblings.length > 0 ? (groups.get(product.name) ?? []) : [],
  }));
  const totalPrice = totalOf(
    products.map(({ product, quantity }) => ({ price: product.wasPrice ?? product.price, quantity })),
  );
  // Without a price of each, nobody can say what is saved.
  if (totalPrice === undefined) return undefined;
  const savePrice = sumOfAmounts([totalPrice, -bundlePrice]);
  const percentage = totalPrice > 0 ? Math.round((savePrice * 100) / totalPrice) : undefined;
  return { products, totalPrice, bundlePrice, savePrice, percentage };
}
