import { FormField } from '#/components/forms/FormField';
import { FormTextInput, type FormTextInputProps } from '#/components/forms/FormTextInput';
import { I18nService } from '#/i18n/I18nService';

export const FullNameField = ({
  label = I18nService.t('myAccount:fullName'),
  ...input
}: FormTextInputProps) => (
  <FormField label={label}>
    <FormTextInput
      autoCapitalize="words"
      autoComplete="name"
      placeholder={I18nService.t('myAccount:namePlaceholder')}
      {...input}
    />
  </FormField>
);
