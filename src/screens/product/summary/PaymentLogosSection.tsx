import { PaymentLogos } from '#/components/payment/PaymentLogos';
import { ConfigHelper } from '#/config/ConfigHelper';
import { GALabel } from '#/events/GALabel';
import { useImpression } from '../tracking/useImpression';
import type { SectionProps } from '../useProductPage';

export function PaymentLogosSection({ page: { experiments } }: SectionProps) {
  // The reports know this place by the name of the rail further down.
  useImpression(GALabel.recentlyViewed);
  return (ConfigHelper.waysOfPaymentModule() || !experiments.paymentLogoCustomPDP) && <PaymentLogos />;
}
