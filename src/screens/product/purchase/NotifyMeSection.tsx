import { ChoiceRules } from '#/components/purchase/ChoiceRules';
import { NotifyMeForm } from '#/components/purchase/notify/NotifyMeForm';
import { StockRules } from '#/components/purchase/StockRules';
import { GALabel } from '#/events/GALabel';
import { Spaced } from '../parts/Spaced';
import { productEvents } from '../tracking/productEvents';
import { useImpression } from '../tracking/useImpression';
import { useTrack } from '../tracking/useTrack';
import type { SectionProps } from '../useProductPage';

/** For what is for sale and sold out. */
export function NotifyMeSection({ page: { product, variant, city } }: SectionProps) {
  const track = useTrack();
  useImpression(GALabel.notifyMe);
  if (!product.purchasable || StockRules.available(variant.currentStockLevel, city.delivery) > 0) return null;
  return (
    <Spaced>
      <NotifyMeForm
        productID={ChoiceRules.codeToSend(variant)}
        onNotifySubmit={() => track(productEvents.notifyMeSent(product))}
      />
    </Spaced>
  );
}
