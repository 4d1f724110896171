import { Image, StyleSheet, View } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { Text } from '#/components/atoms/Text';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';

export const EmptyBasket = ({ onShopPress }: { onShopPress: () => void }) => (
  <View style={styles.page}>
    <Image
      source={Images.emptyBasket}
      style={styles.picture}
      {...AutomationUtils.testProps('imgEmptyBasketIcon')}
    />
    <Text type="regular" style={styles.words} {...AutomationUtils.testProps('txtEmptyBasket')}>
      {I18nService.t('checkOut:emptyBasket')}
    </Text>
    <Button
      title={I18nService.t('checkOut:startShopping')}
      textType="bold"
      containerStyle={styles.button}
      onPress={onShopPress}
      testIdButton="btnStartShoppingButton"
      testIdTitle="ttlStartShopping"
    />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: 24, paddingHorizontal: '5.5%' },
  picture: { width: 128, height: 128, alignSelf: 'center' },
  words: { textAlign: 'center' },
  button: { backgroundColor: theme.colors.primaryColor },
});
