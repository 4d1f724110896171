import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { ConfigHelper } from '#/config/ConfigHelper';
import { CartUtils } from '#/features/cart/CartUtils';
import type { Cart } from '#/features/cart/models/Cart';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';
import { Heading } from './Heading';

const { t } = I18nService;

interface Props {
  cart: Cart;
  /** From `useDeliveryMessage`. */
  deliveryMessage: string;
  onChangePress(): void;
}

/** The speed that was chosen, where there was a choice. */
export const ShippingSpeedSummary = ({ cart, deliveryMessage, onChangePress }: Props) => (
  <View style={styles.block}>
    <Heading
      title={t('checkOut:shippingSpeed')}
      link={{ title: t('checkOut:change'), testId: 'btnChangeSpeed', onPress: onChangePress }}
    />
    <View style={styles.box}>
      <Text textType="bold">
        {cart.sameDayDeliveryOrder ? ConfigHelper.getSDDTitle() : ConfigHelper.getStandardTitle()}
      </Text>
      <Text isMuted>
        {cart.sameDayDeliveryOrder
          ? ConfigHelper.getSDDDescription()
          : CartUtils.standardSpeedNote(cart.deliveryEstimateWith(deliveryMessage))}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 8 },
  box: { padding: 12, borderWidth: 1, borderRadius: 4, borderColor: theme.colors.lightGray },
});
