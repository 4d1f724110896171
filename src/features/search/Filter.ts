import { StringUtils } from '#/utils/StringUtils';
import type { FilterOption } from './FilterOption';
import type { FilterType } from './FilterType';
import { SortOrder } from './SortOrder';

/** One facet of a listing with the values it offers. */
export class Filter {
  constructor(
    readonly key: string,
    readonly title: string,
    readonly type: FilterType,
    readonly options: readonly FilterOption[],
  ) {}

  /** The price filter keeps its bounds as the counts of the options "min", "max", "selectedMin", "selectedMax". */
  getPriceByKey(key: string): number {
    return this.options.find((option) => option.key === key)?.count ?? 0;
  }
  get activeOptionsString(): string {
    return this.options
      .filter(({ isActive }) => isActive)
      .map(({ title }) => StringUtils.toTitleCase(title))
      .join(', ');
  }
  get bestSellerActive(): boolean {
    return this.options.some(({ key, isActive }) => isActive && key === SortOrder.BestSeller);
  }
  set isActive(isActive: boolean) {
    for (const option of this.options) option.isActive = isActive;
  }
  copy(): Filter {
    return new Filter(
      this.key,
      this.title,
      this.type,
      this.options.map((option) => option.copy()),
    );
  }
}
