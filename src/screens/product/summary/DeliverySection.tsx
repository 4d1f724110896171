import { View } from 'react-native';
import { useSheet } from '#/components/hooks/useSheet';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { TabbyInfoModal } from '#/components/organisms/TabbyInfoModal';
import { ConfigHelper } from '#/config/ConfigHelper';
import { GALabel } from '#/events/GALabel';
import { PaymentUtils } from '#/features/payment/PaymentUtils';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { productEvents } from '../tracking/productEvents';
import { useImpression } from '../tracking/useImpression';
import { useTrack } from '../tracking/useTrack';
import type { SectionProps } from '../useProductPage';
import { DeliveryReviews } from './DeliveryReviews';
import { instalmentLineOf } from './instalmentLineOf';

/** Under the price: delivery and returns, points, stars and instalments. */
export function DeliverySection({
  page: { product, links, scroll, experiments, isSimplified },
}: SectionProps) {
  const track = useTrack();
  const payLaterInfo = useSheet();
  const hasBankPlans = ConfigHelper.getIsEmiFeatureEnabled;
  useImpression(hasBankPlans && product.emiData.isEnableEmi && GALabel.payInstallment);
  useImpression(GALabel.velora);
  const instalments = instalmentLineOf(product, {
    hasBankPlans,
    hasPayLater: ConfigHelper.isTabbyInstallmentEnabled(),
  });
  const { beTheFirstOneToReview } = experiments;

  const onInstallment = useStableCallback(() =>
    instalments?.isPayLater ? payLaterInfo.open() : links.openInstalments(),
  );
  const onPointsOpened = useStableCallback(() => track(productEvents.pointsOpened()));
  const writeReview = useStableCallback(() => links.writeReview(beTheFirstOneToReview));

  return (
    <>
      <DeliveryReviews
        points={product.price ? product.loyaltyPoints : 0}
        rating={product.averageRating}
        reviews={product.numberOfReviews}
        instalments={instalments}
        beTheFirstToReview={beTheFirstOneToReview}
        onDeliveryPress={isSimplified ? undefined : links.openDelivery}
        onProductRatingPress={scroll.toReviews}
        onBeTheFirstToReviewPress={writeReview}
        onInstallment={onInstallment}
        onVeloraModalOpen={onPointsOpened}
      />
      {payLaterInfo.isOpen && (
        <View {...AutomationUtils.testProps('modTabbyInfoModal')}>
          <TabbyInfoModal
            isVisible
            isTransparent
            modalAnimationType="fade"
            url={PaymentUtils.getTabbyInfoUrlLink(PaymentUtils.paymentModes.TABBY_INSTALLMENT)}
            isClosed={() => {
              payLaterInfo.close();
              track(productEvents.payLaterClosed());
            }}
          />
        </View>
      )}
    </>
  );
}
