import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { getPaymentModeImage } from '#/features/payment/getPaymentModeImage';
import { useTranslation } from '#/i18n/useTranslation';
import type { PaymentCard } from '#/models/PaymentCard';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { lineLimit } from '#/theme/lineLimit';
import { theme } from '#/theme/theme';
import { AccountCard } from '../AccountCard';
import { CardAction } from '../CardAction';
import { CardHead } from '../CardHead';

interface Props {
  payment: PaymentCard;
  onSetAsDefaultPress(id: string): void;
  onDeletePress(): void;
}

const Fact = ({ label, value, share }: { label: string; value: string; share: number }) => (
  <View accessible={!!value} style={{ flex: share }}>
    {!!value && (
      <>
        <Text type="smaller" maxFontSizeMultiplier={theme.viewport.barLetterScale} isMuted>
          {label}
        </Text>
        <Text type="small" maxFontSizeMultiplier={theme.viewport.barLetterScale} numberOfLines={lineLimit(1)}>
          {value}
        </Text>
      </>
    )}
  </View>
);

export function MyAccountPaymentCard({ payment, onSetAsDefaultPress, onDeletePress }: Props) {
  const { t } = useTranslation('myAccount');
  const logo = getPaymentModeImage(payment.cardTypeCode);
  return (
    <AccountCard
      actions={<CardAction title={t('delete')} onPress={() => onDeletePress()} testIdButton="btnDelete" />}
    >
      <CardHead
        isDefault={payment.isDefault}
        defaultText={t('common:default')}
        onMakeDefault={() => onSetAsDefaultPress(payment.id)}
      >
        {logo && (
          <Image source={logo} alt={payment.cardType?.name} resizeMode="contain" style={styles.logo} />
        )}
        <Text type="small" textType="bold" style={styles.name} {...AutomationUtils.testProps('lblEndingIn')}>
          {t('endingIn', { card: payment.displayName })}
        </Text>
      </CardHead>
      <View style={styles.facts}>
        <Fact label={t('nameOnCard')} value={payment.accountHolderName} share={3} />
        <Fact label={t('expires')} value={payment.expires} share={2} />
        <Fact label={t('billingAddress')} value={payment.address} share={3} />
      </View>
    </AccountCard>
  );
}

const styles = StyleSheet.create({
  logo: { width: 24, height: 24 },
  name: { flexShrink: 1 },
  facts: { flexDirection: 'row', gap: 12, alignItems: theme.viewport.isTight ? 'flex-start' : 'flex-end' },
});
