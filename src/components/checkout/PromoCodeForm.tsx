import { StyleSheet, View } from 'react-native';
import { object } from 'yup';
import { I18nService } from '#/i18n/I18nService';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { FormButton } from '../forms/FormButton';
import { FormTextInput } from '../forms/FormTextInput';
import { FormUtils } from '../forms/FormUtils';
import { lineRule } from '../forms/lineRule';
import { useForm } from '../forms/useForm';

const getPromoCodeSchema = () =>
  object({ promoCode: lineRule().required(I18nService.t('checkOut:promoCodeValidate')) });

interface Props {
  isSubmitting: boolean;
  onApply: (code: string) => Promise<void>;
}

/** The field for a promo code and its button. It is empty whenever it is shown. */
export function PromoCodeForm({ isSubmitting, onApply }: Props) {
  const { t } = useTranslation('checkOut');
  const form = useForm({
    initialValues: { promoCode: '' },
    validate: FormUtils.validate(getPromoCodeSchema),
    onSubmit: ({ promoCode }) => onApply(promoCode),
  });
  return (
    <View style={styles.form} {...AutomationUtils.testProps('viwPromoForm')} accessible={false}>
      <View style={styles.field}>
        <FormTextInput
          name="promoCode"
          formProps={form}
          label={t('promoLabel')}
          placeholder={t('promoPlaceholder')}
          autoFocus
          // Leaving the field for "Cancel" is no reason for a message.
          onBlur={undefined}
          onSubmitEditing={form.submitForm}
          style={styles.input}
        />
      </View>
      <FormButton
        title={t('common:apply')}
        isSubmitting={isSubmitting}
        viewClassName={isSubmitting ? undefined : 'checkout:ctaButton'}
        containerStyle={styles.button}
        onPress={form.submitForm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: 12 },
  field: { flex: 1 },
  input: { height: 48, marginTop: 0 },
  button: {
    minWidth: 92,
    height: 48,
    marginTop: 0,
    marginBottom: 0,
    paddingHorizontal: 4,
    borderTopStartRadius: 0,
    borderBottomStartRadius: 0,
  },
});
