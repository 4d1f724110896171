/*
 * Joins the bundle of the page's product to its two views: the block on the page and the
 * full-screen modal. Both get the same bundle, and the block's button opens the modal through the
 * shared purchase.
 */
import { useSalePress } from '#/components/purchase/useSalePress';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { SectionProps } from '../useProductPage';
import { BundlePurchaseModal } from './BundlePurchaseModal';
import { DiscountedBundleBlock } from './DiscountedBundleBlock';
import { useBundle } from './useBundle';
import { useBundlePurchase } from './useBundlePurchase';

/** Products that cost less when bought together. */
export function BundleSection({ page }: SectionProps) {
  const { variant, choice, city, links, updateBrowsePromotion } = page;
  // Undefined until the products are loaded, or when they make no bundle; the section then renders
  // nothing. The hooks below still run, as React needs the same hooks on every render.
  const bundle = useBundle(variant, updateBrowsePromotion);
  const { selectedCity, selectedWarehouse, isKSAVprt } = city.delivery;
  const purchase = useBundlePurchase(selectedCity);
  // A missing city stops the opening, since the rows judge their stock by city and warehouse.
  const onBundlePress = useSalePress(choice.isBusy, () =>
    city.isMissing ? city.showCitySelectError() : purchase.open(),
  );
  return (
    bundle && (
      <>
        <DiscountedBundleBlock bundle={bundle} onBundlePress={onBundlePress} />
        <BundlePurchaseModal
          bundle={bundle}
          purchase={purchase}
          to={{ isSA: ConfigHelper.isKsa(), isKsaVprt: isKSAVprt, selectedCity, selectedWarehouse }}
          onCmsRailPress={links.openProduct}
        />
      </>
    )
  );
}
