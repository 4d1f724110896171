import { DisallowedInputCharacters } from '#/components/forms/DisallowedInputCharacters';
import { FormField } from '#/components/forms/FormField';
import { FormTextInput, type FormTextInputProps } from '#/components/forms/FormTextInput';
import { I18nService } from '#/i18n/I18nService';

export const FullNameField = (input: FormTextInputProps) => (
  <FormField label={I18nService.t('giftCard:fullName')}>
    <FormTextInput
      autoCapitalize="words"
      disallowedCharacters={DisallowedInputCharacters.fullName}
      {...input}
    />
  </FormField>
);
