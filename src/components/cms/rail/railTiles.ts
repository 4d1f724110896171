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

  /** Nothing for a product without a price. The experience service writes -1 for a price that it lacks. */
  prices(product: CMSProductRail, isEmployee: boolean): PriceTexts | undefined {
    const hasOwnPrice = isEmployee && (product.employeePrice?.value ?? 0) > 0;
    if (!hasOwnPrice && product.price.value < 0) return undefined;
    const { price, basePrice } = hasOwnPrice
      ? product.employeePriceWithBasePrice
      : product.priceWithBasePrice;
    return { price, basePrice: product.basePrice.value > 0 ? basePrice : '0' };
  },

  /** How reports name a rail that has no id. */
  trackedId(title: string, screenId?: string): string {
    const name = title.toLowerCase().replace(' ', '_');
    return screenId ? `${screenId}_${name}` : name;
  },
};
