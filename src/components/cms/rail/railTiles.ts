import type { CMSProductRail, PriceTexts } from '#/models/CMSProductRail';
import { ImageUtils } from '#/theme/ImageUtils';
import { theme } from '#/theme/theme';
import { ViewConstants } from '#/theme/ViewConstants';

const { layout, viewport } = theme;

interface RailKind {
  readonly isVorn: boolean;
  readonly isRecommendationRail?: boolean;
  /** Tiles per screen width. */
  readonly rowDimension?: number;
  /** The brand's own side of a square. */
  readonly themeSide?: number;
}

function squareSide({ isVorn, themeSide, rowDimension }: RailKind): number {
  if (isVorn && themeSide) return themeSide;
  if (!rowDimension || rowDimension < 0) return ViewConstants.carouselImageSize;
  const gaps = 2 * layout.screenPadding + Math.floor(rowDimension) * ViewConstants.separator;
  return (viewport.width - gaps) / rowDimension;
}

/** What the tiles of a product rail look like and say. */
export const railTiles = {
  shape(rail: RailKind) {
    if (rail.isVorn && !rail.isRecommendationRail) {
      const width = (viewport.width * (1 - 0.011) - layout.screenPadding) / 2;
      return { isPortrait: true, width, height: ImageUtils.getAlgoliaImageHeight('PORTRAIT', width) };
    }
    const side = squareSide(rail);
    return { isPortrait: false, width: side, height: side };
  },

  /** Nothing for a product without a price. */
  prices(product: CMSProductRail, isEmployee: boolean): PriceTexts | undefined {
    const hasOwnPrice = isEmployee && (product.employeePrice?.value ?? 0) > 0;
    const texts = hasOwnPrice ? product.employeePriceWithBasePrice : product.priceWithBasePrice;
    return texts.price ? texts : undefined;
  },

  /** How reports name a rail that has no id. */
  trackedId(title: string, screenId?: string): string {
    const name = title.toLowerCase().replace(' ', '_');
    return screenId ? `${screenId}_${name}` : name;
  },
};
