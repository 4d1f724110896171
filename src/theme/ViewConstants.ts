import { PlatformUtils } from '#/utils/PlatformUtils';

export const SPACE_BETWEEN = 'space-between';
export const FLEX_START = 'flex-start';
export const SPACE_AROUND = 'space-around';

export const ViewConstants = {
  paddingStart: 20,
  /** Each step of the basket's undo banner, in milliseconds. */
  undoAnimationDuration: 400,
  /** Where a basket row starts to collapse from. */
  cartDefaultHeight: 250,
  /** Between the items of product carousels and rails. */
  separator: PlatformUtils.isIOS() ? 11 : 8,
  carouselImageSize: 162,
  colorVariantImageSize: 44,
  colorUnselectedBorder: 1,
  masonryListItemHeight: 20,
} as const;
