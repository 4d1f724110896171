import { StyleSheet, View } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { CartUtils } from '#/features/cart/CartUtils';
import { BuyNow } from '#/features/cart/models/BuyNow';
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

function standardEstimate(record: ShippingRecord): string {
  const estimate = record instanceof BuyNow || !record.cart ? '2-3' : record.cart.deliveryEstimate;
  const days = CartUtils.getPrefixDeliveryEstimate(estimate);
  return /nextday|twoday/.test(estimate)
    ? I18nService.t('checkOut:prefixDelivered') + days
    : ConfigHelper.getStandardDescription().replace('deliveryDays', days);
}

export function ShippingSpeedSelector({ isSDDSelected, deliveryData, onChangeDeliverySpeed }: Props) {
  const isIOS = PlatformUtils.isIOS();
  const speeds = [
    [!isSDDSelected, 'delivery', ConfigHelper.getStandardTitle(), standardEstimate(deliveryData)],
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
