import { StyleSheet, View } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { Text } from '#/components/atoms/Text';
import type { TextWeight } from '#/components/atoms/useTextAtom';
import type { DeliveryData } from '#/features/concept/models/DeliveryData';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';

interface Props {
  data: DeliveryData;
  onDetailsPress: () => void;
}

export function ShippingChargesView({ data, onDetailsPress }: Props) {
  const { t } = useTranslation('discovery');
  return (
    <View style={styles.table}>
      <Row name={t('shippingType')} charge={t('shippingCharge')} weight="bold" />
      {data.shippingChargeDetails.map(({ key, value }) => (
        <Row key={key + value} name={key} charge={value} />
      ))}
      <AccountButton
        type="link"
        title={t('viewDetails')}
        touchableStyle={styles.link}
        onPress={onDetailsPress}
      />
    </View>
  );
}

const Row = ({ name, charge, weight }: { name: string; charge: string; weight?: TextWeight }) => (
  <View accessible style={styles.row}>
    <Text textType={weight} style={styles.name}>
      {name}
    </Text>
    <Text textType={weight} style={styles.charge}>
      {charge}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  table: { paddingHorizontal: theme.layout.screenPadding, paddingVertical: 8 },
  row: {
    flexDirection: 'row',
    gap: 16,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderColor: theme.colors.lightGray,
  },
  name: { flex: 1 },
  charge: { maxWidth: '50%' },
  link: { alignSelf: 'flex-start', marginTop: 12 },
});
