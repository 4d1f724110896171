import { StyleSheet, View } from 'react-native';
import { Title } from '#/components/atoms/Title';
import { useTranslation } from '#/i18n/useTranslation';
import type { Loyalty } from '#/models/Loyalty';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StringUtils } from '#/utils/StringUtils';
import { Copy } from '../Copy';
import { Barcode } from './Barcode';
import { CardNumber } from './CardNumber';
import { TierCard } from './TierCard';

interface Props {
  loyalty?: Loyalty;
  /** The balance shows with it: only on a card that is the customer's own. */
  isBarcodeVisible?: boolean;
  /** These two stand in for a record. */
  loyaltyNumber?: string;
  cardUserName?: string;
}

export function LoyaltyCard({ loyalty, isBarcodeVisible, loyaltyNumber, cardUserName }: Props) {
  const { t } = useTranslation('myAccount');
  const number = loyalty?.cardNumber ?? loyaltyNumber ?? '';
  return (
    <TierCard
      isGold={loyalty?.isGoldTier}
      coinSize={48}
      strip={
        <View style={styles.number}>
          <CardNumber number={StringUtils.formatLoyaltyCardNumber(number)} testId="txtCardNumber" />
        </View>
      }
      barcode={
        isBarcodeVisible && <Barcode code={number} hideBarcodeNumber use2XWidth={PlatformUtils.isIOS()} />
      }
    >
      <Copy look="title" numberOfLines={2} testId="txtName">
        {loyalty?.displayName ?? cardUserName}
      </Copy>
      {!isBarcodeVisible && <View style={styles.space} />}
      {isBarcodeVisible && loyalty && (
        <View style={styles.balance}>
          <Copy testId="txtCardTitle">{t('yourVeloraBalance')}</Copy>
          <Title type="regular" textType="bold" {...AutomationUtils.testProps('ttlPoints')}>
            {loyalty.pointsAvailableFormatted}
          </Title>
        </View>
      )}
    </TierCard>
  );
}

const styles = StyleSheet.create({
  space: { height: 60 },
  balance: { marginTop: 16 },
  number: {
    paddingTop: 14,
    paddingHorizontal: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.white,
  },
});
