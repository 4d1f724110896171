/** How the content of a slot is laid out, by content type or grid name. */
export interface ContentLayout {
  readonly autoPlay?: boolean;
  readonly autoSwipe?: boolean;
  readonly colWidth?: number;
  readonly aspectRatio?: string;
  readonly gridSize?: string;
  readonly responsiveColumn?: string;
  readonly responsiveRow?: string;
  readonly showPagination?: boolean;
  readonly loop?: boolean;
  readonly autoplay?: boolean;
  /** In percent of the screen's width. */
  readonly width?: number;
  readonly height?: number;
}

type Flag = 'true' | 'false';

/** What a brand shows and what it leaves out. Mind the flags that are texts: "false" counts as true. */
export interface LayoutSwitches {
  readonly headerToolbar?: {
    readonly showLogo: Flag;
    readonly showSearchHeaderMiddle: Flag;
    readonly showSearchHeaderBottom: Flag;
    readonly isShowSearchHeaderRightIcon: Flag;
  };
  readonly partnerBrandsIcon: { readonly isEnabled: Flag };
  readonly isDefaultNavigation: { readonly isEnabled: boolean };
  readonly isShowCustomSearchBar?: boolean;
  readonly isBuyNowEnabled: boolean;
  readonly isSocialLinksEnabled: boolean;
  readonly isStoreLocatorEnabled: boolean;
  readonly isEmiMsgEnabled: boolean;
  readonly isDynamicSuggestionsBrandEnabled?: boolean;
  readonly isFullWidthProductCarousalRails?: boolean;
  readonly productOverviewUnCollapsed: boolean;
  readonly noSearchResultPageID: string;
}

export interface LayoutTable {
  readonly component: LayoutSwitches & { readonly [contentOrGrid: string]: unknown };
}

/** A switch by its name; any other name asks for the layout of a slot's content. */
export type LayoutEntry<Name extends string> = Name extends keyof LayoutSwitches
  ? LayoutSwitches[Name]
  : ContentLayout;
