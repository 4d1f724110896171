import { StyleSheet, View } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';

const { colors } = theme;

export function EmptyReview({ onShopPress }: { onShopPress(): void }) {
  const { t } = useTranslation('myAccount');
  return (
    <View style={styles.column}>
      <Icon name="reviews" size={92} color={colors.silverDark} />
      <Text type="large" style={styles.title}>
        {t('noReviews')}
      </Text>
      <Text type="regular" style={styles.words}>
        {t('noReviewsContent')}
      </Text>
      <AccountButton title={t('checkOut:startShopping')} onPress={onShopPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  title: { fontSize: 20, color: colors.primaryColor },
  words: { textAlign: 'center' },
});
