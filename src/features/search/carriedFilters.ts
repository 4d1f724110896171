import type { Filter } from './Filter';
import type { FacetSelection } from './FilterHelper';
import { FilterKeys } from './FilterKeys';

function unticked(filter: Filter): Filter {
  const copy = filter.copy();
  copy.isActive = false;
  return copy;
}

/** The known range, with the knobs at the chosen price. */
function withChosenPrice(known: Filter, price: string): Filter {
  const filter = unticked(known);
  const bounds = price.split(' to ');
  if (bounds.length === 2)
    for (const [i, key] of ['selectedMin', 'selectedMax'].entries()) {
      const option = filter.options.find((candidate) => candidate.key === key);
      if (option) option.count = Number.parseFloat(bounds[i]) || 0;
    }
  return filter;
}

/**
 * The filters of a new answer. While a discount or a price is chosen, those offered before it stay: the answer only
 * knows what is left of them. Where nothing is left, all others stay, or none could be taken back.
 */
export function carriedFilters(
  known: readonly Filter[],
  { facets, totalHits }: { readonly facets: readonly Filter[]; readonly totalHits: number },
  chosen: readonly FacetSelection[],
): readonly Filter[] {
  const price = chosen.find(({ key }) => key === FilterKeys.Price)?.value;
  const hasDiscount = chosen.some(({ key }) => key === FilterKeys.Discount);
  const merges: readonly [key: string, merge: (old: Filter, next?: Filter) => Filter | undefined][] = [
    [FilterKeys.Discount, (old, next) => (hasDiscount ? unticked(old) : next)],
    [FilterKeys.Price, (old, next = old) => (price === undefined ? next : withChosenPrice(old, price))],
  ];
  const filters =
    totalHits === 0 && known.length > 0
      ? known.map((filter) => facets.find(({ key }) => key === filter.key) ?? filter)
      : [...facets];
  for (const [key, merge] of merges) {
    const old = known.find((filter) => filter.key === key);
    if (!old) continue;
    const merged = merge(
      old,
      facets.find((filter) => filter.key === key),
    );
    const at = filters.findIndex((filter) => filter.key === key);
    filters.splice(at < 0 ? filters.length : at, 1, ...(merged ? [merged] : []));
  }
  return filters;
}
