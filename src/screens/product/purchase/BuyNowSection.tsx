import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { Divider } from '#/components/atoms/Divider';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { themeAllows } from '../parts/themeAllows';
import type { SectionProps } from '../useProductPage';

/** iOS has its button here; Android's stands in the footer. */
export function BuyNowSection({ page: { product, purchase } }: SectionProps) {
  const isOffered = purchase.isInStock && product.purchasable && themeAllows('isBuyNowEnabled');
  if (!isOffered || !PlatformUtils.isIOS()) return <Divider containerStyles={styles.rule} />;
  return (
    <View style={styles.place} {...AutomationUtils.testProps('viwBuyNow')} accessible={false}>
      <Button
        title={I18nService.t('common:buyNow')}
        onPress={purchase.onBuyNowPress}
        testIdButton="btnBuyNow"
        testIdTitle="txtBuyNow"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  rule: { marginVertical: 16 },
  place: { marginTop: 24, marginBottom: 20 },
});
