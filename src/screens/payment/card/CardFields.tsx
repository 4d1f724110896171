import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { FieldPair } from '#/components/forms/FieldPair';
import { FormDropdown } from '#/components/forms/FormDropdown';
import { FormField } from '#/components/forms/FormField';
import { FormTextInput } from '#/components/forms/FormTextInput';
import { PaymentUtils } from '#/features/payment/PaymentUtils';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { CvvHelp } from './CvvHelp';
import type { CardForm } from './useCardForm';

const numbersFrom = (first: number, length: number) =>
  Array.from({ length }, (_, place) => {
    const value = String(first + place).padStart(2, '0');
    return { value, label: value };
  });

/** What is printed on a card. */
export function CardFields({ card, promotion }: { card: CardForm; promotion?: string }) {
  const { t } = useTranslation('common');
  const { form, field } = card;
  const number = form.values.cardNumber;
  const logo = PaymentUtils.detectCardTypeImage(number);

  const name = (
    <FormField label={t('nameOnCard')}>
      <FormTextInput
        {...field('cardHolderName')}
        placeholder={t('enterName')}
        autoCapitalize="words"
        // On Android, React Native takes "cc-name" for "off".
        autoComplete={PlatformUtils.isAndroid() ? 'name' : 'cc-name'}
      />
    </FormField>
  );
  return (
    <>
      <FormField label={t('cardNumber')}>
        <FormTextInput
          {...field('cardNumber')}
          inputType="number"
          autoComplete="cc-number"
          placeholder={t('enterYourCardNumber')}
          onValueChange={card.numberTyped}
          inputGroupSuffix={logo && <Image source={logo} resizeMode="contain" style={styles.logo} />}
        />
      </FormField>
      {!!promotion && <Text style={styles.promotion}>{promotion}</Text>}
      {PlatformUtils.isIOS() && name}
      <FormField label={t('expiryDate')}>
        <FieldPair>
          <FormDropdown name="MM" formProps={form} placeholder={t('mm')} options={numbersFrom(1, 12)} />
          <FormDropdown
            name="YY"
            formProps={form}
            placeholder={t('yy')}
            options={numbersFrom(new Date().getFullYear(), 20)}
          />
        </FieldPair>
      </FormField>
      <FormField label={t('cvv')}>
        <FieldPair>
          <FormTextInput
            {...field('cvv')}
            secureTextEntry
            inputType="number"
            autoComplete="off"
            placeholder={t('cvv')}
          />
          <View style={styles.help}>
            <CvvHelp source={PaymentUtils.cvvToolTipImage(number)} />
          </View>
        </FieldPair>
      </FormField>
      {!PlatformUtils.isIOS() && name}
    </>
  );
}

const styles = StyleSheet.create({
  logo: { width: 24, height: 24, marginEnd: 4 },
  promotion: { color: theme.colors.jade },
  help: { height: 44, alignItems: 'flex-start', justifyContent: 'center' },
});
