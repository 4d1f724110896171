export interface ProductBadgeRecord {
  readonly code: string;
  readonly cssStyle: string;
  readonly title?: string;
  readonly position: string | number;
  readonly visibility: boolean;
  readonly invisible?: string;
}

/** The plain badge value that product tiles receive. */
export class AlgoliaProductBadge implements ProductBadgeRecord {
  readonly code: string;
  readonly cssStyle: string;
  readonly title: string;
  readonly position: string | number;
  readonly visibility: boolean;
  readonly invisible: string;

  constructor({ code, cssStyle, title = '', position, visibility, invisible = '' }: ProductBadgeRecord) {
    this.code = code;
    this.cssStyle = cssStyle;
    this.title = title;
    this.position = position;
    this.visibility = visibility;
    this.invisible = invisible;
  }
}
