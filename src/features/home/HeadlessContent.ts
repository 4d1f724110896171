// What the app reads of the content service's answers. Everything but `content` may be missing.

/** A picture or video in the media store. */
export interface HeadlessAsset {
  readonly defaultHost: string;
  readonly endpoint: string;
  readonly name: string;
}

export interface HeadlessBanner {
  readonly name?: string;
  readonly bannerType?: string;
  readonly bannerTitle?: string;
  readonly urlLinkList?: readonly string[];
  readonly linkTextList?: readonly string[];
  readonly buttons?: readonly object[];
  readonly mobileImage?: HeadlessAsset;
  /** Transforms the picture: a query without its question mark. */
  readonly imageQueryParam?: string;
  readonly isAnimatedImage?: boolean;
  readonly medias?: readonly {
    readonly format: string;
    readonly video: HeadlessAsset;
    readonly videoProfile: string;
    readonly image: HeadlessAsset;
  }[];
}

export interface HeadlessMessage {
  readonly image?: string;
  readonly title?: string;
  readonly description?: string;
}

export interface HeadlessComponent {
  readonly type?: string;
  readonly layoutname?: string;
  readonly mobileLayoutname?: string;
  readonly title?: string;
  readonly productRailTitle?: string;
  readonly subtitle?: string;
  readonly link?: object;
  readonly layoutType?: string;
  readonly responsiveColumn?: string;
  readonly responsiveRow?: string;
  readonly rotatingImagesData?: readonly HeadlessBanner[];
  readonly trendingBanners?: readonly HeadlessBanner[];
  readonly messages?: readonly HeadlessMessage[];
  readonly productCodes?: readonly string[];
  readonly timerStartTime?: string;
  readonly timerEndTime?: string;
  readonly showTimer?: boolean;
  readonly enableShopAllButton?: boolean;
  readonly autoPlay?: boolean;
  readonly loop?: boolean;
}

export interface HeadlessSlot {
  readonly slotId?: string;
  readonly contentTypes?: readonly HeadlessComponent[];
  readonly isRestricted?: boolean;
  readonly devices?: readonly string[];
}

export interface HeadlessPage {
  readonly content: { readonly slots?: readonly HeadlessSlot[] };
}

export interface HeadlessDepartmentList {
  readonly content: { readonly items?: readonly { readonly name?: string; readonly url?: string }[] };
}
