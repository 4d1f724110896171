/*
 * Presents several filters under one key and title; it keeps no selection of its own, but reads
 * and sets the active flags of their options.
 */
import type { Filter } from './Filter';
import type { FilterType } from './FilterType';

/** Several filters that are shown as one: the kinds of sizes. */
export class FilterGroup {
  constructor(
    readonly key: string,
    readonly title: string,
    readonly type: FilterType,
    readonly options: readonly Filter[],
  ) {}

  get activeOptionsString(): string {
    // Titles "S" and "M" give " S, M", with a leading space.
    return this.options
      .flatMap((filter) => filter.options.filter(({ isActive }) => isActive))
      .map(({ title }) => ` ${title}`)
      .join(',');
  }
  set isActive(isActive: boolean) {
    for (const filter of this.options) filter.isActive = isActive;
  }
}
