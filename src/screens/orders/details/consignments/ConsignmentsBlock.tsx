import { View } from 'react-native';
import type { OrderDetails } from '#/features/order/models/OrderDetails';
import { useTranslation } from '#/i18n/useTranslation';
import { orderLook } from '../../orderLook';
import { BlockHeading } from '../BlockHeading';
import { ConsignmentTile } from './ConsignmentTile';
import { ConsignmentUtils } from './ConsignmentUtils';

const { consignmentProgressStatus, isTakenBack, totalStatusesForOrderType } = ConsignmentUtils;

/** How far each shipment has come; before there is one, how far the order has. One that is over promises nothing. */
export function ConsignmentsBlock({ order }: { order: OrderDetails }) {
  const { t } = useTranslation('myAccount');
  const { consignments, progressStatus } = order;
  const steps = totalStatusesForOrderType(order.clickCollect);
  const days = consignments.length;
  const promise =
    days > 1
      ? t('youWillReceiveYourOrderInDaysDeliveries', { days })
      : t('youWillReceiveYourOrderInOneDelivery');
  const heading = order.isOver ? order.statusDisplay : promise;
  return (
    <View style={orderLook.block}>
      {!!heading && <BlockHeading text={heading} />}
      {!order.hasConsignments && (
        <ConsignmentTile
          entry={1}
          progress={consignmentProgressStatus(progressStatus)}
          totalStatuses={isTakenBack(progressStatus) ? [] : steps}
          consignmentTrackingId="-"
        />
      )}
      {consignments.map(
        ({ entries, trackingID, trackingURL, progressStatus: progress }, place) =>
          entries && (
            <ConsignmentTile
              // biome-ignore lint/suspicious/noArrayIndexKey: shipments that have not left have no tracking id
              key={`${trackingID}-${place}`}
              entry={place + 1}
              progress={consignmentProgressStatus(progress)}
              totalStatuses={isTakenBack(progress) ? [] : steps}
              consignmentTrackingId={trackingID}
              consignmentTrackingUrl={trackingURL}
              imageUrls={entries.flatMap(({ productThumbnail }) => productThumbnail || []).slice(0, 2)}
            />
          ),
      )}
    </View>
  );
}
