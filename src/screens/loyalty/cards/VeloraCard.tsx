import { Text } from '#/components/atoms/Text';
import { Title } from '#/components/atoms/Title';
import { useTranslation } from '#/i18n/useTranslation';
import type { Loyalty } from '#/models/Loyalty';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Barcode } from './Barcode';
import { TierCard } from './TierCard';
import { VeloraCardFoil } from './VeloraCardFoil';

/** The card of the older landing. */
export function VeloraCard({ loyalty }: { loyalty: Loyalty }) {
  const { t } = useTranslation('myAccount');
  return (
    <TierCard
      isGold={loyalty.isGoldTier}
      coinSize={60}
      strip={<VeloraCardFoil />}
      barcode={<Barcode code={loyalty.cardNumber} displayString={loyalty.cardNumberFormatted} />}
    >
      <Text type="large" {...AutomationUtils.testProps('txtCardTitle')}>
        {t('yourVeloraBalance')}
      </Text>
      <Title type="regular" textType="bold" {...AutomationUtils.testProps('ttlPoints')}>
        {loyalty.pointsAvailableFormatted}
      </Title>
      <Text type="large" numberOfLines={2} {...AutomationUtils.testProps('txtName')}>
        {loyalty.displayName}
      </Text>
    </TierCard>
  );
}
