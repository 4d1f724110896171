import { ProductPromotionView } from '#/components/purchase/ProductPromotionView';
import { GALabel } from '#/events/GALabel';
import { useImpression } from '../tracking/useImpression';
import type { SectionProps } from '../useProductPage';

export function PromotionSection({ page: { product, showPromotionView, experiments, links } }: SectionProps) {
  const promotions = showPromotionView && product.potentialPromotions;
  useImpression(!!promotions && GALabel.browsePromotion);
  return (
    promotions && (
      <ProductPromotionView
        data={promotions}
        isVariant={experiments.shouldShowNewPromoView}
        onPressBrowse={links.browsePromotion}
      />
    )
  );
}
