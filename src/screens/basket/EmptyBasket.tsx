import { Image, StyleSheet } from 'react-native';
import { EmptyView } from '#/components/organisms/EmptyView';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';

export const EmptyBasket = ({ onShopPress }: { onShopPress: () => void }) => (
  <EmptyView
    picture={
      <Image
        source={Images.emptyBasket}
        style={styles.picture}
        {...AutomationUtils.testProps('imgEmptyBasketIcon')}
      />
    }
    text={I18nService.t('checkOut:emptyBasket')}
    testIdText="txtEmptyBasket"
    button={{
      title: I18nService.t('checkOut:startShopping'),
      onPress: onShopPress,
      testIdButton: 'btnStartShoppingButton',
      testIdTitle: 'ttlStartShopping',
    }}
  />
);

const styles = StyleSheet.create({ picture: { width: 128, height: 128 } });
