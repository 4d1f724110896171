import type { ComponentProps } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import { CMSDivider } from '../molecules/CMSDivider';
import { LoyaltyLinkStatus } from '../molecules/LoyaltyLinkStatus';

/** The two stages of buying gift cards. */
export function GiftCardProgress({ state }: Pick<ComponentProps<typeof LoyaltyLinkStatus>, 'state'>) {
  const { t } = useTranslation('giftCard');
  return (
    <>
      <LoyaltyLinkStatus
        state={state}
        initialStatusLabel={t('selectAGiftCard')}
        finalStatusLabel={t('payment')}
      />
      <CMSDivider index={1} />
    </>
  );
}
