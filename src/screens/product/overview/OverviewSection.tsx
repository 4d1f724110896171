import { useCallback } from 'react';
import { ConfigHelper } from '#/config/ConfigHelper';
import { GALabel } from '#/events/GALabel';
import { themeAllows } from '../parts/themeAllows';
import { productEvents } from '../tracking/productEvents';
import { useImpression } from '../tracking/useImpression';
import { useTrack } from '../tracking/useTrack';
import type { SectionProps } from '../useProductPage';
import { overviewFormOf } from './overviewFormOf';
import { ProductOverviewCard } from './ProductOverviewCard';

export function OverviewSection({ page: { product, experiments, isSimplified } }: SectionProps) {
  const track = useTrack();
  const toggled = useCallback(() => track(productEvents.overviewToggled()), [track]);
  useImpression(GALabel.overview);
  const form = overviewFormOf({
    isKarvel: ConfigHelper.isConceptKarvel(),
    isUncollapsed: experiments.uspOverviewCustomizedPDP && themeAllows('productOverviewUnCollapsed'),
    isSimplified,
  });
  return (
    <ProductOverviewCard
      form={form}
      summary={product.summary}
      keyBenefits={product.keyBenefits}
      productDetails={product.extraProductDetails.dimensions}
      onOverviewIconPressed={toggled}
    />
  );
}
