export interface AreaGroup {
  /** An emirate, city or governorate; empty for a list without headings. */
  readonly title: string;
  readonly data: readonly string[];
}

/** From rows of a title and the names below it, parted by commas. */
export const areaGroups = (
  rows: readonly (readonly [title: string, names: string])[],
): readonly AreaGroup[] => rows.map(([title, names]) => ({ title, data: names.split(/[,،] /) }));
