import { StyleSheet, View } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { Text } from '../atoms/Text';
import { type DeliveryFacts, deliveryWording } from './deliveryWording';

interface Props extends DeliveryFacts {
  isNonVPRT?: boolean;
  isClickCollect?: boolean;
}

/** When the part of an order that needs no slot arrives. */
export function DeliveryDescription({ isNonVPRT, isClickCollect, ...order }: Props) {
  if (isNonVPRT || isClickCollect) return null;
  const { isStandard, sentence, days } = deliveryWording(order);
  return (
    <View style={styles.column}>
      {isStandard && (
        <Text type="regular" textType="bold">
          {I18nService.t('checkOut:standardDelivery')}
        </Text>
      )}
      <Text type={days ? 'small' : 'regular'}>
        {sentence}
        {!!days && <Text textType="bold">{days}</Text>}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 4 } });
