import type { ComponentProps } from 'react';
import { GiftCardProgress } from '#/components/checkout/GiftCardProgress';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { I18nService } from '#/i18n/I18nService';

export const StepHeader = ({
  state,
  onBack,
}: ComponentProps<typeof GiftCardProgress> & { onBack(): void }) => (
  <>
    <NavToolbar displayBackArrow title={I18nService.t('giftCard:giftCardTitle')} onBackPress={onBack} />
    <GiftCardProgress state={state} />
  </>
);
