import { OrderSummaryView } from '#/components/checkout/OrderSummaryView';
import { ConfigHelper } from '#/config/ConfigHelper';
import { CartSelector } from '#/features/cart/CartSelector';
import { useModel } from '#/features/modelSelector';
import type { AreaFlow } from '../area/useArea';
import type { CollectionPlace } from '../mode/CollectionPlace';
import type { ShippingRecord } from '../record/ShippingRecord';
import { collectionSummary, homeSummary, withPaymentChoices } from './summaryRules';
import { usePaidCart } from './usePaidCart';

interface Props {
  record: ShippingRecord;
  /** Where it is collected. */
  place?: CollectionPlace;
  /** What is chosen for a home delivery; none for a collection. */
  area?: Pick<AreaFlow, 'pick' | 'sameDayCost'>;
}

export function ShippingSummary({ record: stored, place, area }: Props) {
  const record = withPaymentChoices(stored, usePaidCart());
  const forArea = useModel(CartSelector.getDeliveryEstimate)?.deliveryEstimateMessage;
  const estimate = ConfigHelper.getDeliveryDateChangeEnabled()
    ? forArea?.trim() || record.deliveryEstimateMessage.trim()
    : '';
  const summary = area ? homeSummary(record, { ...area, estimate }) : collectionSummary(record, place);
  return summary && <OrderSummaryView summaryData={summary.rows} total={{ known: summary.total }} />;
}
