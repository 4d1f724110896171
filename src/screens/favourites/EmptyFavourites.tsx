/*
 * Fills the favourites page when there is nothing on it, with a button to start shopping; the
 * caller decides where that leads.
 */
import { EmptyView } from '#/components/organisms/EmptyView';
import { I18nService } from '#/i18n/I18nService';
import { GreyHeart } from './GreyHeart';

/**
 * The texts are looked up during each render, not at import.
 */
const { t } = I18nService;

export const EmptyFavourites = ({ onStartShopPress }: { onStartShopPress: () => void }) => (
  <EmptyView
    picture={<GreyHeart />}
    title={t('myAccount:noFavourites')}
    text={t('myAccount:noFavouritesContent')}
    button={{ title: t('checkOut:startShopping'), onPress: onStartShopPress, testIdButton: 'bStartShopping' }}
  />
);
