import { View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { PhoneNumberUtils } from '#/components/forms/PhoneNumberUtils';
import { useTranslation } from '#/i18n/useTranslation';
import { StringUtils } from '#/utils/StringUtils';
import { orderLook } from '../orderLook';
import type { OrderFacts } from './OrderFacts';

/** Who sent the e-gift cards. */
export function YourContactDetailsTile({ order: { deliveryAddress }, locale: { isdCode } }: OrderFacts) {
  const { t } = useTranslation('myAccount');
  if (!deliveryAddress) return null;
  const number = PhoneNumberUtils.removeIsdCodeFrom(deliveryAddress.phoneNumber, isdCode);
  const rows = [
    ['from', deliveryAddress.firstName],
    ['email', deliveryAddress.email],
    ['phoneNumber', StringUtils.getLTRUnicodeEmbededText(`${isdCode} ${number}`)],
  ] as const;
  return (
    <View style={orderLook.block}>
      {rows.map(([label, value]) => (
        <View key={label}>
          <Text isMuted>{t(label)}</Text>
          <Text textType={label === 'from' ? 'bold' : 'normal'}>{value}</Text>
        </View>
      ))}
    </View>
  );
}
