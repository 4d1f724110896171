import { StyleSheet } from 'react-native';
import { Label } from '#/components/atoms/Label';
import { Text } from '#/components/atoms/Text';
import { ListItem } from '#/components/molecules/ListItem';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';
import type { OrderFacts } from '../OrderFacts';
import { OrderRefundUtils } from './OrderRefundUtils';

/** What goes back to the shopper, with every way and deduction: the row's own subtitle ends after a few lines. */
export function RefundBlock({ order: { refundData }, locale }: OrderFacts) {
  if (!refundData) return null;
  const { subtitle, amount } = OrderRefundUtils.subtitleFormattedValueFor(
    refundData,
    locale.isRegionGCC,
    locale.getCurrencySymbol(),
  );
  const title = (
    <>
      <Text type="regular">{I18nService.t('myAccount:yourRefund')}</Text>
      {!!subtitle && (
        <Label type="regular" style={styles.ways}>
          {subtitle}
        </Label>
      )}
    </>
  );
  return (
    <ListItem
      title={{ renderCustomTitle: title }}
      rightContainer={{ type: 'text', text: amount, textType: 'bold' }}
      containerStyle={styles.refund}
    />
  );
}

const styles = StyleSheet.create({
  ways: { color: theme.colors.coolGray },
  refund: { marginHorizontal: 0, paddingTop: 0, paddingBottom: 20, alignItems: 'flex-start' },
});
