import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { addressed } from './addressed';
import { confirmationLook as look } from './confirmationLook';
import { GreenTick } from './GreenTick';

interface Props {
  orderDetails: { readonly name: string; readonly orderNo: string };
  /** The country has areas that take longer. */
  isDelayDelivery: boolean;
  isSameDayDelivery: boolean;
  onOrderNumberPress(): void;
  onAreaPressed(): void;
}

export function ThankYou({ orderDetails: { name, orderNo }, ...props }: Props) {
  const { t } = useTranslation('checkOut');
  return (
    <View style={[look.section, look.ruled, styles.card]}>
      <View style={styles.greeting}>
        <GreenTick size={32} />
        <View style={look.words}>
          <Text type="large" textType="bold" role="heading">
            {addressed.thanks(name)}
          </Text>
          <Text isMuted>{t('orderAppreciation')}</Text>
        </View>
      </View>
      {!!orderNo && (
        <Text type="regular">
          {t('orderNumberText')}
          <Text
            type="regular"
            textType="bold"
            style={look.link}
            accessibilityRole="link"
            onPress={props.onOrderNumberPress}
            {...AutomationUtils.testProps('txtOrderNumber')}
          >
            {orderNo}
          </Text>
        </Text>
      )}
      {props.isDelayDelivery && !props.isSameDayDelivery && (
        <Text isMuted>
          {t('deliveryAreasFrag1')}
          <Text accessibilityRole="link" isMuted style={styles.link} onPress={props.onAreaPressed}>
            {t('deliveryAreas')}
          </Text>
          {t('deliveryAreasFrag2')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  greeting: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  link: { textDecorationLine: 'underline' },
});
