/*
 * Shows what the bundle costs beside the crossed-out sum of its products, and the saving in money
 * and per cent. The figures come ready from bundleOf; here they are only formatted, with the
 * currency from useCurrency.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { PriceTagWithBasePrice } from '#/components/product/PriceTagWithBasePrice';
import { displayAmount } from '#/i18n/displayAmount';
import { I18nService } from '#/i18n/I18nService';
import { useCurrency } from '#/i18n/useCurrency';
import { theme } from '#/theme/theme';
import type { Bundle } from './bundleOf';

const { t } = I18nService;

/**
 * For 200 apart and 160 together it shows a saving of 40 and 20 per cent. The percentage is
 * undefined when the total is 0, and the saving is then left out. The check is against undefined
 * because a percentage of 0 is a real value and would otherwise end up as a bare number inside a
 * View.
 */
export function DiscountedBundlePrice({
  bundle: { bundlePrice, totalPrice, savePrice, percentage },
}: {
  bundle: Bundle;
}) {
  const currency = useCurrency();
  return (
    <View>
      <Text type="large">{t('common:discountedBundlePrice')}</Text>
      <View style={styles.row}>
        <PriceTagWithBasePrice
          price={bundlePrice}
          wasPrice={totalPrice}
          priceTextSize="large"
          wasPriceTextSize="small"
        />
        {percentage !== undefined && (
          <Text type="small" textType="bold" style={styles.saving}>
            {t('common:savePriceWithPercentage', {
              currency,
              value: displayAmount(currency, savePrice),
              percentage,
            })}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  saving: { color: theme.colors.tomato },
});
