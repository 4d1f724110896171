import { Image, StyleSheet, View } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { Text } from '#/components/atoms/Text';
import { I18nService } from '#/i18n/I18nService';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';

export const EmptyInbox = ({ onShopPress }: { onShopPress: () => void }) => (
  <View style={styles.page}>
    <Image source={Images.emptyBasket} style={styles.picture} />
    <Text textType="bold" style={styles.title}>
      {I18nService.t('screenTitle:notifications')}
    </Text>
    <Text style={styles.words}>{I18nService.t('discovery:noNotificationsDescription')}</Text>
    <Button
      title={I18nService.t('checkOut:startShopping')}
      textType="bold"
      containerStyle={styles.button}
      onPress={onShopPress}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', paddingHorizontal: '5.5%' },
  picture: { width: 128, height: 128, alignSelf: 'center' },
  title: { textAlign: 'center', marginTop: 24 },
  words: { textAlign: 'center', marginTop: 8, marginBottom: 24, color: theme.colors.dimGray },
  button: { backgroundColor: theme.colors.primaryColor },
});
