import { OrderSummaryView } from '#/components/checkout/OrderSummaryView';
import { useDeliveryMessage } from '#/components/checkout/useDeliveryMessage';
import type { AreaFlow } from '../area/useArea';
import type { CollectionPlace } from '../mode/CollectionPlace';
import type { ShippingRecord } from '../record/ShippingRecord';
import { collectionSummary, homeSummary } from './summaryRules';

interface Props {
  record: ShippingRecord;
  /** Where it is collected. */
  place?: CollectionPlace;
  /** What is chosen for a home delivery; none for a collection. */
  area?: Pick<AreaFlow, 'pick' | 'sameDayCost'>;
}

export function ShippingSummary({ record, place, area }: Props) {
  const estimate = useDeliveryMessage(record.deliveryEstimateMessage);
  const summary = area ? homeSummary(record, { ...area, estimate }) : collectionSummary(record, place);
  return summary && <OrderSummaryView summaryData={summary.rows} total={{ known: summary.total }} />;
}
