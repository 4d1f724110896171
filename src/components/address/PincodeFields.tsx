import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';
import { FieldPair } from '../forms/FieldPair';
import { FormField } from '../forms/FormField';
import { FormTextInput, type FormTextInputProps } from '../forms/FormTextInput';
import { FormUtils } from '../forms/FormUtils';

/** India's place: the pincode is typed, town and state follow from it. */
export function PincodeFields({ locale, ...pincode }: FormTextInputProps & { locale: Locale }) {
  const { t } = useTranslation('myAccount');
  const labels = FormUtils.formLabel(locale.countryCode);
  const { formProps } = pincode;
  return (
    <>
      <FormField label={t('pincode')}>
        <FormTextInput
          inputType="number"
          autoComplete="postal-code"
          placeholder={t('pincodePlaceholder')}
          {...pincode}
        />
      </FormField>
      <FieldPair>
        <FormField label={labels.city}>
          <FormTextInput name="town" formProps={formProps} placeholder={t('city')} isDisabled />
        </FormField>
        <FormField label={labels.state}>
          <FormTextInput name="stateAddress" formProps={formProps} placeholder={t('state')} isDisabled />
        </FormField>
      </FieldPair>
    </>
  );
}
