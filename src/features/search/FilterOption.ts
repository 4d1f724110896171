/** One value that a filter offers. */
export class FilterOption {
  /** The link of a category, which listings draw as its picture. */
  url = '';
  displayOrder = 0;
  isActive = false;
  /** A value has none below it; only the members of a `FilterGroup` have. */
  readonly options: readonly FilterOption[] = [];

  constructor(
    readonly key: string,
    readonly title: string,
    /** How many products have the value. */
    public count = 0,
  ) {}

  get displayTitle(): string {
    return this.title;
  }
  get displayCount(): string {
    return `(${this.count})`;
  }
  copy(): FilterOption {
    return Object.assign(new FilterOption(this.key, this.title), this);
  }
}
