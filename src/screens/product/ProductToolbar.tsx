import { NavToolbar } from '#/components/molecules/NavToolbar';
import { GAActions } from '#/events/GAActions';
import { useModel } from '#/features/modelSelector';
import { ProductSelector } from '#/features/product/ProductSelector';
import { ShareButton } from './share/ShareButton';
import { useShare } from './share/useShare';
import { useImpression } from './tracking/useImpression';

/** The product's name; the brand's logo until that is known. */
export function ProductToolbar({ onBack }: { onBack: () => void }) {
  const product = useModel(ProductSelector.getProductData);
  const share = useShare(product, useModel(ProductSelector.getSelectedVariant));
  useImpression(GAActions.socialShare);
  return (
    <NavToolbar
      displayBackArrow
      title={product?.name}
      logo={!product}
      onBackPress={onBack}
      renderRight={<ShareButton handleShare={share} />}
    />
  );
}
