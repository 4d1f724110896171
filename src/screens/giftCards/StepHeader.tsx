import type { ComponentProps } from 'react';
import { GiftCardProgress } from '#/components/checkout/GiftCardProgress';
import { BackToolbar } from '#/components/page/BackToolbar';
import { I18nService } from '#/i18n/I18nService';

export const StepHeader = ({
  state,
  onBack,
}: ComponentProps<typeof GiftCardProgress> & { onBack(): void }) => (
  <>
    <BackToolbar title={I18nService.t('giftCard:giftCardTitle')} onBack={onBack} />
    <GiftCardProgress state={state} />
  </>
);
