import { LinkLine } from '#/components/account/LinkLine';
import { LayoutType, ResheduleVprtMessageView } from '#/components/delivery/ResheduleVprtMessageView';
import type { Entries } from '#/features/cart/models/Entries';
import { useTranslation } from '#/i18n/useTranslation';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { Heading } from '../layouts/Heading';
import { SlotSteps, type SlotStepsProps } from './SlotSteps';
import { brandOf } from './slotRules';
import { VprtProductRow } from './VprtProductRow';

interface Props extends SlotStepsProps {
  vprtProductData: readonly Entries[];
  /** Why no days came. */
  error?: string;
  onRetry: () => void;
}

/** The large items of a cart, and when they are to come. The choice lies with the screen. */
export function VprtSlotPicker({ vprtProductData, error, onRetry, ...steps }: Props) {
  const { t } = useTranslation('checkOut');
  const { delivery } = steps;
  const conceptName = ConceptUtils.getConceptName(brandOf(delivery));
  return (
    <>
      {delivery.isReschedule ? (
        <Heading isLarge title={t('furnitureAndLargeItems')} />
      ) : (
        <Heading
          isLarge
          title={t('scheduleYourDeliveryProducts', { conceptName })}
          note={t('letUsKnowDelivery')}
        />
      )}
      {vprtProductData.map((entry) => (
        <VprtProductRow key={entry.entryNumber} entry={entry} />
      ))}
      {error !== undefined ? (
        <LinkLine
          text={error || t('common:genericError')}
          testId="txtSlotsError"
          isCentered={false}
          title={t('common:retry')}
          onPress={onRetry}
        />
      ) : delivery.isReschedule ? (
        <ResheduleVprtMessageView
          titleMessage={t('rescheduleTitleMessage')}
          message={t('rescheduleDetailMessage')}
          layoutType={LayoutType.subTitle}
        />
      ) : (
        !delivery.courierDelivery && <SlotSteps {...steps} />
      )}
    </>
  );
}
