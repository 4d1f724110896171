import { ConfigHelper } from '#/config/ConfigHelper';
import { GALabel } from '#/events/GALabel';
import { useLocale } from '#/i18n/useLocale';
import { themeAllows } from '../parts/themeAllows';
import { useImpression } from '../tracking/useImpression';
import type { SectionProps } from '../useProductPage';
import { instalmentRowOf } from './instalmentRowOf';
import { ProductUSPView } from './ProductUSPView';
import { sellingPointsOf } from './sellingPointsOf';

export function BenefitsSection({ page: { product, experiments, links } }: SectionProps) {
  const locale = useLocale();
  useImpression(GALabel.cNC);

  return (
    <ProductUSPView
      enhancedUSP={
        experiments.uspOverviewCustomizedPDP ? sellingPointsOf(product, ConfigHelper.isConceptKarvel()) : []
      }
      isClickCollectEligible={product.isClickCollectEligible}
      isRegionGCC={locale.isRegionGCC}
      deliveryInfo={product.deliveryEstimateMessage || product.shippingChargeInfo}
      instalments={themeAllows('isEmiMsgEnabled') ? instalmentRowOf(locale.country) : undefined}
      emiThreshold={product.emiData.emiThreshold}
      onLearnMorePress={links.openClickAndCollect}
      onInstallmentLearnMoreClicked={links.openInstalments}
      onCreditCardInfoPress={links.openCreditCardInfo}
    />
  );
}
