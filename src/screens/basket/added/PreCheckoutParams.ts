export interface PreCheckoutParams {
  /** Names the screen's record in the store: the added product's base code. */
  readonly productId: string;
  /** Of the very size or colour that was added. */
  readonly code: string;
  readonly baseProduct: string;
  /** Stands in until, or unless, the backend names a picture. */
  readonly imageUrl?: string;
  /** Nothing was added: the screen shows only what goes with the product, under `toolbarTitle`. */
  readonly isCompleteTheCollection?: boolean;
  readonly toolbarTitle?: string;
  /** Called by the toolbar's arrow only. */
  readonly onGoBack?: () => void;
  readonly browsePromotion?: (url: string, trackingKind: string) => void;
}
