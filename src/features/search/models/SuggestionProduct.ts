type Values = { readonly id: string } & Partial<
  Record<'name' | 'thumbnail' | 'concept' | 'displayName' | 'queryId' | 'itemType', string>
>;

/** A product that is offered while the shopper types. */
export class SuggestionProduct {
  readonly id: string;
  readonly name: string;
  readonly thumbnail: string;
  readonly concept: string;
  /** The name with what was typed between <em> and </em>. */
  readonly displayName: string;
  readonly queryId: string;
  readonly itemType: string;
  /** The section of suggestions that shows it. */
  sectionId?: string;

  constructor({ id, name, thumbnail, concept, displayName, queryId, itemType }: Values) {
    this.id = id;
    this.name = name ?? '';
    this.thumbnail = thumbnail ?? '';
    this.concept = concept ?? '';
    this.displayName = displayName || this.name;
    this.queryId = queryId ?? '';
    this.itemType = itemType ?? '';
  }

  get isGiftCardProduct(): boolean {
    return this.itemType === 'egiftcard';
  }
}
