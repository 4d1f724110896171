import { StyleSheet, View } from 'react-native';
import { useDeliveryMessage } from '#/components/checkout/useDeliveryMessage';
import { ConfigHelper } from '#/config/ConfigHelper';
import { CartUtils } from '#/features/cart/CartUtils';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { Heading } from '../layouts/Heading';
import { RadioCard } from '../mode/RadioCard';
import type { ShippingRecord } from '../record/ShippingRecord';

interface Props {
  isSDDSelected: boolean;
  deliveryData: ShippingRecord;
  /** Called on a tap on the speed that is not chosen. */
  onChangeDeliverySpeed: () => void;
}

export function ShippingSpeedSelector({ isSDDSelected, deliveryData, onChangeDeliverySpeed }: Props) {
  const isIOS = PlatformUtils.isIOS();
  const message = useDeliveryMessage(deliveryData.deliveryEstimateMessage);
  const estimate = deliveryData.cart?.deliveryEstimateWith(message) ?? '2-3';
  const speeds = [
    [!isSDDSelected, 'delivery', ConfigHelper.getStandardTitle(), CartUtils.standardSpeedNote(estimate)],
    [isSDDSelected, 'same-day-delivery', ConfigHelper.getSDDTitle(), ConfigHelper.getSDDDescription()],
  ] as const;
  return (
    <View style={styles.block}>
      <Heading title={I18nService.t('checkOut:selectShippingSpeed')} />
      {speeds.map(([isChosen, icon, title, message]) => (
        <RadioCard
          key={icon}
          title={title}
          message={message}
          isChosen={isChosen}
          icon={isIOS ? icon : undefined}
          weight={isIOS && !isChosen ? 'normal' : 'bold'}
          style={!isIOS && styles.bar}
          onPress={() => isChosen || onChangeDeliverySpeed()}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  bar: { padding: 12, backgroundColor: theme.colors.aliceBlue },
});
