import { ConfigHelper } from '#/config/ConfigHelper';
import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';
import { FormField } from '../forms/FormField';
import { FormTextInput, type FormTextInputProps } from '../forms/FormTextInput';

interface Props extends FormTextInputProps {
  locale: Locale;
  /** Stands behind the label. */
  helpText?: string;
}

/** A number of the shopper's country; the field's value is without the dialling code. */
export function MobileNumberField({ locale, helpText, label, ...input }: Props) {
  const { t } = useTranslation('myAccount');
  return (
    <FormField label={label ?? t('mobileNumber')} helpText={helpText} alignHelpTextWithLabel>
      <FormTextInput
        inputType="phone"
        autoComplete="tel"
        inputPrefixText={locale.isdCode}
        placeholder={ConfigHelper.getPhoneNumberPlaceHolderCountryWise()}
        {...input}
      />
    </FormField>
  );
}
