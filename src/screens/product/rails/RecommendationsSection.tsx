import { memo } from 'react';
import { ProductCarouselRail } from '#/components/cms/rail/ProductCarouselRail';
import { useLastKnown } from '#/components/hooks/useLastKnown';
import { ProductRecommendationsComponent } from '#/components/recommendations/ProductRecommendationsComponent';
import { GALabel } from '#/events/GALabel';
import { useModel } from '#/features/modelSelector';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import { I18nService } from '#/i18n/I18nService';
import { productEvents } from '../tracking/productEvents';
import { useImpression } from '../tracking/useImpression';
import { useTrack } from '../tracking/useTrack';
import type { SectionProps } from '../useProductPage';
import { useRecentlyViewed } from './useRecentlyViewed';
import { YouMayAlsoLikeGridView } from './YouMayAlsoLikeGridView';

export const RecommendationsSection = ({ page: { product, links } }: SectionProps) => (
  <Recommendations baseProduct={product.baseProduct} onOpen={links.openProduct} />
);

interface Props {
  baseProduct: string;
  onOpen: (code: string, name: string) => void;
}

/** The page's foot: what was seen before and what may please too; else what other customers have viewed. */
const Recommendations = memo(function Recommendations({ baseProduct, onOpen }: Props) {
  const track = useTrack();
  const alsoLiked = useLastKnown(useModel(RecommendationSelector.getYouMayAlsoLikeForPDP));
  const alsoViewed = useLastKnown(useModel(RecommendationSelector.getCustomersViewedProductForPDP));
  const recent = useRecentlyViewed(baseProduct);
  useImpression(!!alsoLiked && GALabel.youMayAlsoLike);
  useImpression((!alsoLiked || recent.length > 0) && GALabel.recentlyViewed);

  if (!alsoLiked)
    return (
      <ProductRecommendationsComponent
        recommendations={alsoViewed}
        recommendationsScreenID="pdp"
        onCmsRailPress={(code, name) => {
          track(productEvents.alsoViewedOpened());
          onOpen(code, name);
        }}
      />
    );
  return (
    <>
      {recent.length > 0 && (
        <ProductCarouselRail
          productListData={{ products: recent, title: I18nService.t('common:recentlyViewed') }}
          recommendationsScreenID="pdp"
          onPress={onOpen}
        />
      )}
      <YouMayAlsoLikeGridView rail={alsoLiked} onOpen={onOpen} />
    </>
  );
});
