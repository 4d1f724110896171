import { LinkState } from '#/components/molecules/LinkState';
import { LoyaltyLinkStatus } from '#/components/molecules/LoyaltyLinkStatus';
import { useTranslation } from '#/i18n/useTranslation';

export function LinkProgress() {
  const { t } = useTranslation('myAccount');
  return (
    <LoyaltyLinkStatus
      state={LinkState.intermediate}
      initialStatusLabel={t('Verification')}
      finalStatusLabel={t('Confirmation')}
    />
  );
}
