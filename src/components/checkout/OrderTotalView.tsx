import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { displayPrice } from '#/i18n/displayPrice';
import { useCurrency } from '#/i18n/useCurrency';
import { useTranslation } from '#/i18n/useTranslation';
import { Divider } from '../atoms/Divider';
import { Text } from '../atoms/Text';
import { TotalRow } from './TotalRow';

const testIds = { title: 'txtTotal', vat: 'txtVat', amount: 'txtTotal' };

interface Props {
  /** A plain number, shown as it is. */
  subtotal: string;
  total: number;
  totalContainerStyle?: StyleProp<ViewStyle>;
}

/** The money of an order of gift cards. */
export function OrderTotalView({ subtotal, total, totalContainerStyle }: Props) {
  const { t } = useTranslation('checkOut');
  const currency = useCurrency();
  return (
    <View style={styles.block}>
      <View accessible style={styles.row}>
        <Text>{t('subTotal')}</Text>
        <Text>{displayPrice(currency, subtotal)}</Text>
      </View>
      <Divider />
      <TotalRow total={{ known: total }} testIds={testIds} style={totalContainerStyle} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
});
