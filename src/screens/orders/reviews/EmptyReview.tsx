import { Icon } from '#/components/atoms/Icon';
import { EmptyView } from '#/components/organisms/EmptyView';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';

export function EmptyReview({ onShopPress }: { onShopPress(): void }) {
  const { t } = useTranslation('myAccount');
  return (
    <EmptyView
      picture={<Icon name="reviews" size={92} color={theme.colors.silverDark} />}
      title={t('noReviews')}
      text={t('noReviewsContent')}
      button={{ title: t('checkOut:startShopping'), onPress: onShopPress }}
    />
  );
}
