import type { CodesOnShow } from '#/features/product/ProductSelector';
import type { ProductDetail } from '#/models/ProductDetail';

/** What the sheet is told by whoever shows it. It never hides itself. */
export interface SheetProps {
  readonly productId: string;
  /** What a sheet that comes back had on show, to be asked for in place of the tile's product. */
  readonly codesOnShow?: CodesOnShow;
  /** Of the tile that was pressed, for an experiment. */
  readonly avgRating?: { readonly avgProductRating?: number };
  /** Of the search that found the product, for its insights. */
  readonly queryId?: string;
  /** The basket is on show, and is fetched in full after the add. */
  readonly isBuyAgain?: boolean;
  readonly onCloseModal: () => void;
  /** Called when the product is in the basket. */
  readonly onShowToast: () => void;
  readonly isShowNotifyMeSuccessModal: (email: string) => void;
  /** Called in place of the sheet for what is sold only in pieces, which its own page offers. */
  readonly onSoldInPieces: () => void;
  /** Before these two the sheet steps aside. */
  readonly onSizeGuide: (html: string, codesOnShow: CodesOnShow) => void;
  readonly onGSCDropDownPress?: (variant: ProductDetail, codesOnShow: CodesOnShow) => void;
}

export interface LoadedSheetProps extends SheetProps {
  readonly product: ProductDetail;
  /** The product in the chosen colour. */
  readonly variant: ProductDetail;
}
