import { useMemo } from 'react';
import { useLastKnown } from '#/components/hooks/useLastKnown';
import { useSheet } from '#/components/hooks/useSheet';
import { GAActions } from '#/events/GAActions';
import { GALabel } from '#/events/GALabel';
import { useModel } from '#/features/modelSelector';
import { ProductSelector } from '#/features/product/ProductSelector';
import { useImpression } from '../tracking/useImpression';
import type { SectionProps } from '../useProductPage';
import { SameDayDelivery } from './SameDayDelivery';

/** For what is in stock. The promise is asked for in the Emirates only. */
export function SameDaySection({ page: { variant, isSimplified, links } }: SectionProps) {
  const data = useLastKnown(useModel(ProductSelector.getSameDayDeliveryData));
  // Here and not in the box, which comes and goes with the stock of the chosen size.
  const answer = useMemo(() => data && { data, answeredAt: Date.now() }, [data]);
  const explanation = useSheet();
  const shown = variant.hasStock && answer;
  useImpression(!!shown && GALabel.sameDayDelivery, GAActions.pdpClicks);
  if (!shown) return null;
  return (
    <SameDayDelivery
      {...shown}
      isSimplified={isSimplified}
      isModalVisible={explanation.isOpen}
      onSetIsModalVisible={(isVisible) => (isVisible ? explanation.open() : explanation.close())}
      onShouldStartLoadWithRequest={(url) => links.followSameDayLink(url, explanation.close)}
    />
  );
}
