import { View } from 'react-native';
import { PaymentLogos } from '#/components/payment/PaymentLogos';
import { ConfigHelper } from '#/config/ConfigHelper';
import { GALabel } from '#/events/GALabel';
import { spaced } from '../parts/Spaced';
import { useImpression } from '../tracking/useImpression';
import type { SectionProps } from '../useProductPage';

export function PaymentLogosSection({ page: { experiments, isSimplified } }: SectionProps) {
  // The reports know this place by the name of the rail further down.
  useImpression(GALabel.recentlyViewed);
  if (!ConfigHelper.waysOfPaymentModule() && experiments.paymentLogoCustomPDP) return null;
  // On the full page a rule or a button stands above, with room of its own.
  return (
    <View style={isSimplified && spaced}>
      <PaymentLogos />
    </View>
  );
}
