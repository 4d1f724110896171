import { GALabel } from '#/events/GALabel';
import { useImpression } from '../tracking/useImpression';
import type { SectionProps } from '../useProductPage';
import { ProductFeatures } from './ProductFeatures';

export function FeaturesSection({ page: { product } }: SectionProps) {
  const hasFeatures = product.featureModule.length > 0;
  useImpression(hasFeatures && GALabel.productFeature);
  return hasFeatures && <ProductFeatures feature={product.featureModule} />;
}
