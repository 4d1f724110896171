import { StyleSheet, View } from 'react-native';
import { object, string } from 'yup';
import { TextLink } from '#/components/checkout/TextLink';
import { FormField } from '#/components/forms/FormField';
import { FormTextInput } from '#/components/forms/FormTextInput';
import { FormUtils } from '#/components/forms/FormUtils';
import { useFieldChain } from '#/components/forms/useFieldChain';
import { useForm } from '#/components/forms/useForm';
import { useTranslation } from '#/i18n/useTranslation';

/** The number's digits, how long it may be with its blanks, and the PIN's digits. */
const gulf = { least: 25, most: 30, pin: 4 };
const india = { least: 16, most: 19, pin: 6 };

interface Props {
  isGCC: boolean;
  onApply(card: { cardNumber: string; pin: string }): Promise<void>;
}

export function GiftCardForm({ isGCC, onApply }: Props) {
  const { t } = useTranslation('checkOut');
  const lengths = isGCC ? gulf : india;
  const askForNumber = t('giftCardPlaceholder', { 'number-length': lengths.least });
  const form = useForm({
    initialValues: { cardNumber: '', pin: '' },
    validate: FormUtils.validate(() =>
      object({
        cardNumber: string().min(lengths.least, t('validateGiftCardNumber')).max(lengths.most, askForNumber),
        pin: string()
          .min(lengths.pin, t('validateGiftCardPin'))
          .max(lengths.pin, t('common:tooLong', { length: lengths.pin })),
      }),
    ),
    onSubmit: (card) => onApply(card),
  });
  const chain = useFieldChain(['cardNumber', 'pin']);
  return (
    <View style={styles.form}>
      <FormField label={t('giftCardNumber')}>
        <FormTextInput
          {...chain.link('cardNumber')}
          formProps={form}
          autoFocus
          inputType="grouped-number"
          placeholder={askForNumber}
        />
      </FormField>
      <FormField label={t('giftCardPin')}>
        <FormTextInput
          {...chain.link('pin')}
          formProps={form}
          secureTextEntry
          autoComplete="off"
          inputType="number"
          placeholder={t('giftCardPin')}
          onSubmitEditing={form.handleSubmit}
          inputGroupSuffix={
            <TextLink
              title={t('common:apply')}
              textType="bold"
              disabled={form.isSubmitting}
              onPress={form.handleSubmit}
              touchableStyle={styles.apply}
              testIdButton="btnApplyGiftCard"
            />
          }
        />
      </FormField>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12, marginBottom: 12 },
  apply: { marginBottom: -4, marginEnd: 6 },
});
