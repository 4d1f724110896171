import { I18nService } from '#/i18n/I18nService';
import { Invitation } from './Invitation';

const { t } = I18nService;

export const EmptyFavourites = ({ onStartShopPress }: { onStartShopPress: () => void }) => (
  <Invitation
    title={t('myAccount:noFavourites')}
    text={t('myAccount:noFavouritesContent')}
    button={{ title: t('checkOut:startShopping'), onPress: onStartShopPress, testIdButton: 'bStartShopping' }}
  />
);
