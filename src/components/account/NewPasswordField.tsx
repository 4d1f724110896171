import type { Locale } from '#/i18n/Locale';
import { DisallowedInputCharacters } from '../forms/DisallowedInputCharacters';
import { FormField } from '../forms/FormField';
import { FormTextInput, type FormTextInputProps } from '../forms/FormTextInput';
import { readField } from '../forms/readField';
import { PasswordStrengthIndicator } from './PasswordStrengthIndicator';

/** Where a password is chosen: it takes the region's characters and shows how strong it is. */
export function NewPasswordField({ locale, ...input }: FormTextInputProps & { locale: Locale }) {
  const text = String(readField(input).value ?? '');
  return (
    <FormField label={input.label}>
      <FormTextInput
        inputType="password"
        autoComplete="new-password"
        disallowedCharacters={DisallowedInputCharacters[locale.isRegionGCC ? 'password' : 'passwordIN']}
        {...input}
      />
      {text !== '' && <PasswordStrengthIndicator text={text} />}
    </FormField>
  );
}
