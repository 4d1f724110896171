import { View } from 'react-native';
import type { OrderDetails } from '#/features/order/models/OrderDetails';
import { useTranslation } from '#/i18n/useTranslation';
import { orderLook } from '../../orderLook';
import { BlockHeading } from '../BlockHeading';
import { ConsignmentTile } from './ConsignmentTile';
import { ConsignmentUtils } from './ConsignmentUtils';

const { consignmentProgressStatus, takenBack, totalStatusesForOrderType } = ConsignmentUtils;

/** How far each shipment has come; before there is one, how far the order has. One that is over promises nothing. */
export function ConsignmentsBlock({ order }: { order: OrderDetails }) {
  const { t } = useTranslation('myAccount');
  const { consignments } = order;
  const steps = totalStatusesForOrderType(order.clickCollect);
  const kept = (order.hasConsignments ? consignments : [order]).filter(
    ({ progressStatus }) => !takenBack(progressStatus),
  );
  const isAnyToCome = kept.some(({ progressStatus }) => progressStatus !== steps.at(-1));
  const promise =
    kept.length > 1
      ? t('youWillReceiveYourOrderInDaysDeliveries', { days: kept.length })
      : t('youWillReceiveYourOrderInOneDelivery');
  const heading = order.isOver ? order.statusDisplay : isAnyToCome && promise;
  const told = heading && (order.isCancelled ? 'cancelled' : takenBack(order.progressStatus));

  /** The steps of a shipment, or the word for why there are none, unless the heading tells it of the whole order. */
  const standing = (progressStatus: string) => {
    const end = takenBack(progressStatus);
    return {
      progress: consignmentProgressStatus(progressStatus),
      totalStatuses: end ? [] : steps,
      ending: end && end !== told ? t(end) : undefined,
    };
  };
  return (
    <View style={orderLook.block}>
      {!!heading && <BlockHeading text={heading} />}
      {!order.hasConsignments && (
        <ConsignmentTile entry={1} {...standing(order.progressStatus)} consignmentTrackingId="-" />
      )}
      {consignments.map(
        ({ entries, trackingID, trackingURL, progressStatus }, place) =>
          entries && (
            <ConsignmentTile
              // biome-ignore lint/suspicious/noArrayIndexKey: shipments that have not left have no tracking id
              key={`${trackingID}-${place}`}
              entry={place + 1}
              {...standing(progressStatus)}
              consignmentTrackingId={trackingID}
              consignmentTrackingUrl={trackingURL}
              imageUrls={entries.flatMap(({ productThumbnail }) => productThumbnail || []).slice(0, 2)}
            />
          ),
      )}
    </View>
  );
}
