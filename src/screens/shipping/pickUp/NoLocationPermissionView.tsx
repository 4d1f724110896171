import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { CheckoutButton } from '#/components/checkout/CheckoutButton';
import { useTranslation } from '#/i18n/useTranslation';
import { Images } from '#/theme/Images';

export function NoLocationPermissionView({ onAllowLocationPress }: { onAllowLocationPress: () => void }) {
  const { t } = useTranslation('fodel');
  return (
    <View style={styles.page}>
      <Image source={Images.noLocationAccess} resizeMode="contain" style={styles.picture} />
      <Text type="large" textType="bold" role="heading" style={styles.title}>
        {t('findPickupPointsNearYou')}
      </Text>
      <Text isMuted style={styles.text}>
        {t('allowLocationPhone')}
      </Text>
      <CheckoutButton isFromBasket title={t('allowLocationAccess')} onPress={onAllowLocationPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: 8, paddingHorizontal: 32, paddingBottom: '30%' },
  picture: { flexShrink: 1, width: '100%', height: 260 },
  title: { textAlign: 'center' },
  text: { marginBottom: 16, textAlign: 'center' },
});
