/** A category in which a search finds products. */
export class ProductCategory {
  url = '';
  flag = '';
  /** The section of suggestions that shows it. */
  sectionId?: string;

  constructor(
    readonly id: string,
    readonly title: string,
    readonly count: number,
  ) {}
}
