import type { Localised } from './models/Name';

export interface HitBadge {
  readonly code?: string;
  readonly visibility?: boolean;
  readonly cssStyle?: string;
  readonly invisible?: string;
  readonly position?: string | number;
  readonly title?: Localised;
}

export interface HitSibling {
  readonly code?: string;
  /** The colour's name. */
  readonly colorCode?: Localised;
  readonly color?: string;
  readonly thumbnailImg?: string;
  readonly shadeImageUrl?: string;
}

/** Sizes by their names. */
export type HitSizes = Readonly<
  Record<string, { readonly code: string; readonly inStock?: number | boolean }>
>;

export type Highlight = Readonly<
  Record<string, Readonly<Record<string, { readonly value?: string } | undefined>> | undefined>
>;

/** A record of one of the indexes, with the attributes that were asked for. */
export interface Hit {
  readonly objectID: string;
  readonly name?: Localised;
  readonly concept?: Localised;
  readonly manufacturerName?: Localised;
  readonly color?: Localised;
  readonly price?: number;
  readonly wasPrice?: number;
  readonly employeePrice?: number;
  readonly showMoreColor?: boolean;
  readonly '345WX345H'?: string;
  readonly '505WX316H'?: string;
  readonly '410WX554H'?: string;
  readonly '296WX400H'?: string;
  readonly '50WX50H'?: string;
  readonly thumbnailImg?: string;
  readonly badge?: readonly HitBadge[];
  readonly sibiling?: readonly HitSibling[];
  readonly childDetail?: { readonly childsDetails?: readonly HitSizes[] };
  readonly bundleDetails?: { readonly bundlePrice?: number; readonly quantity?: number };
  readonly approvalStatus?: number;
  readonly inStock?: number;
  readonly stockWarehouseDetails?: Readonly<Record<string, number>>;
  readonly variants?: unknown;
  readonly reviewAvgRating?: { readonly numberOfReview?: number; readonly avgProductRating?: number };
  readonly isConceptDelivery?: boolean;
  readonly referencesAvailable?: boolean;
  readonly allCategories?: readonly string[];
  readonly itemType?: string;
  readonly url?: Readonly<Record<string, Localised>>;
  readonly _highlightResult?: Highlight;
  /** Of a category. */
  readonly displayOrder?: number;
  /** Of a suggested query. */
  readonly query?: string;
  readonly popularity?: number;
}

/** How many products have each value. */
export type FacetValues = Readonly<Record<string, number>>;

export interface PriceStatistics {
  readonly min: number;
  readonly max: number;
}

/** What the service answers to one query. */
export interface SearchAnswer {
  readonly hits?: readonly Hit[];
  readonly nbHits?: number;
  readonly facets?: Readonly<Record<string, FacetValues | undefined>>;
  readonly facets_stats?: { readonly price?: PriceStatistics };
  readonly queryID?: string;
  /** What the index's rules add, such as a page to open in place of products. */
  readonly userData?: readonly { readonly redirect?: string }[];
  readonly abTestID?: number;
  readonly abTestVariantID?: number;
  readonly indexUsed?: string;
}

/** One answer for each query of a call, in their order. */
export interface SearchAnswers {
  readonly results?: readonly SearchAnswer[];
}
