/*
 * Stands in for the notification list when there is nothing to list. It holds no state and knows
 * no navigation: the button's press goes straight to the function the caller passes in.
 */
import { Image, StyleSheet } from 'react-native';
import { EmptyView } from '#/components/organisms/EmptyView';
import { I18nService } from '#/i18n/I18nService';
import { Images } from '#/theme/Images';

export const EmptyInbox = ({ onShopPress }: { onShopPress: () => void }) => (
  <EmptyView
    picture={<Image source={Images.emptyBasket} style={styles.picture} />}
    title={I18nService.t('screenTitle:notifications')}
    text={I18nService.t('discovery:noNotificationsDescription')}
    button={{ title: I18nService.t('checkOut:startShopping'), onPress: onShopPress }}
  />
);

const styles = StyleSheet.create({ picture: { width: 128, height: 128 } });
