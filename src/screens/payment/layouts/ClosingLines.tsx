import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/atoms/Checkbox';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Text } from '#/components/atoms/Text';
import { CheckoutTermsAgreement } from '#/components/checkout/CheckoutTermsAgreement';
import { paymentModes } from '#/features/payment/paymentModes';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { ContentProps } from './ContentProps';

interface Props extends Pick<ContentProps, 'payment' | 'cart'> {
  button: ReactNode;
}

/** What stands under the total. */
export function ClosingLines({ payment: { consent, choice, locale }, cart, button }: Props) {
  const { t } = useTranslation('checkOut');
  const dollars = cart.totalPriceInUSD;
  const isInDollars = choice.mode === paymentModes.PAYPAL && locale.country !== 'in' && dollars.value > 0;
  return (
    <>
      {consent && (
        <ChoiceArea
          kind="checkbox"
          isChosen={consent.isGiven}
          onPress={consent.toggle}
          style={styles.consent}
          {...AutomationUtils.testProps('toSubscribeNewsLetter')}
        >
          <Checkbox selected={consent.isGiven} label={t('subscribeNewsLetter')} textType="small" />
        </ChoiceArea>
      )}
      {isInDollars && (
        <View>
          <View style={styles.dollars}>
            <Text textType="bold">{t('totalInUSD')}</Text>
            <Text textType="bold">{dollars.formattedNumberValue.replace('USD', '$')}</Text>
          </View>
          <Text type="smaller" isMuted>{`(${t('totalInUSDMsg')})`}</Text>
        </View>
      )}
      {button}
      <CheckoutTermsAgreement />
    </>
  );
}

const styles = StyleSheet.create({
  consent: { minHeight: 44, justifyContent: 'center' },
  dollars: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
});
