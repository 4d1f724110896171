import { Image, StyleSheet } from 'react-native';
import { EmptyView } from '#/components/organisms/EmptyView';
import { I18nService } from '#/i18n/I18nService';
import { Images } from '#/theme/Images';

export const NoOffers = ({ onContinue }: { onContinue: () => void }) => (
  <EmptyView
    picture={<Image source={Images.emptyOffers} resizeMode="contain" style={styles.picture} />}
    title={I18nService.t('discovery:noOffersMessage')}
    text={I18nService.t('discovery:checkBackSoon')}
    button={{
      title: I18nService.t('checkOut:continueShopping'),
      onPress: onContinue,
      testIdButton: 'btnContinueShopping',
      testIdTitle: 'txtContinueShoppingButton',
    }}
  />
);

const styles = StyleSheet.create({ picture: { width: 100, height: 100 } });
