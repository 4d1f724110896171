import { FormField } from '#/components/forms/FormField';
import { FormTextInput, type FormTextInputProps } from '#/components/forms/FormTextInput';
import { I18nService } from '#/i18n/I18nService';

export const EmailField = ({ label = I18nService.t('myAccount:email'), ...input }: FormTextInputProps) => (
  <FormField label={label}>
    <FormTextInput
      inputType="email"
      autoComplete="email"
      placeholder={I18nService.t('myAccount:enterEmail')}
      {...input}
    />
  </FormField>
);
