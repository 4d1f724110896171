import { OrderSummaryView } from '#/components/checkout/OrderSummaryView';
import { ConfigHelper } from '#/config/ConfigHelper';
import { CartSelector } from '#/features/cart/CartSelector';
import { useModel } from '#/features/modelSelector';
import type { AreaFlow } from '../area/useArea';
import type { ShippingRecord } from '../record/ShippingRecord';
import { collectionSummary, homeSummary } from './summaryRules';

interface Props {
  record: ShippingRecord;
  /** What is chosen for a home delivery; none for a collection. */
  area?: Pick<AreaFlow, 'pick' | 'sameDayCost'>;
}

export function ShippingSummary({ record, area }: Props) {
  const forArea = useModel(CartSelector.getDeliveryEstimate)?.deliveryEstimateMessage;
  const estimate = ConfigHelper.getDeliveryDateChangeEnabled()
    ? forArea?.trim() || record.deliveryEstimateMessage.trim()
    : '';
  const summary = area ? homeSummary(record, { ...area, estimate }) : collectionSummary(record);
  return summary && <OrderSummaryView summaryData={summary.rows} total={{ value: summary.total }} />;
}
