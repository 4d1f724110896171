import type { SizeGridProps } from '#/components/purchase/pickers/SizeVariantSelector';
import type { ProductPage } from '../useProductPage';

/** The page and its size sheet show the same grid. */
export const sizeGridOf = ({ product, variant, city, sizeGuide }: ProductPage): SizeGridProps => ({
  ...city.delivery,
  sizeVariants: variant.variants,
  selectedSize: variant.selectedSize,
  stock: variant.currentStock,
  isCheckSize: !!product.sizeGuideCode,
  renderSizeChart: sizeGuide.open,
  isSimplifiedPdpPage: true,
});
