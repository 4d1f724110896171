import { StyleSheet, View } from 'react-native';
import type { VPRTConfirmedDeliverySlot } from '#/features/order/models/VPRTConfirmedDeliverySlot';
import { useTranslation } from '#/i18n/useTranslation';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { theme } from '#/theme/theme';
import { Text } from '../atoms/Text';

interface Props {
  isVPRT?: boolean;
  isClickCollect?: boolean;
  isExpress?: boolean;
  deliverySlot?: readonly VPRTConfirmedDeliverySlot[];
}

/** The day and window that each brand has reserved for an order. */
export function ScheduledDeliveryInfoView({ isVPRT, isClickCollect, isExpress, deliverySlot = [] }: Props) {
  const { t } = useTranslation('checkOut');
  if (!isVPRT || isClickCollect) return null;
  return (
    <View style={styles.card}>
      <Text type="regular" textType="bold">
        {t(isExpress ? 'expressDelivery' : 'scheduleDelivery')}
      </Text>
      {deliverySlot.map((slot) => (
        <Text key={slot.key}>
          {`${t('your')} ${ConceptUtils.getConceptName(slot.key)} ${t('shouldArrival')}`.trimStart()}
          <Text textType="bold">{slot.deliverySlotdate}</Text>
          {t('between')}
          <Text textType="bold">{slot.deliverySlot}</Text>
          {t('hours')}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderWidth: 1, borderRadius: 2, borderColor: theme.colors.lightGray },
});
