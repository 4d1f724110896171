import { FormField } from '../forms/FormField';
import { FormTextInput, type FormTextInputProps } from '../forms/FormTextInput';
import { readField } from '../forms/readField';
import { newPasswordHints } from './newPasswordHints';
import { PasswordStrengthIndicator } from './PasswordStrengthIndicator';

/** Where a password is chosen: it shows how strong it is. */
export function NewPasswordField(input: FormTextInputProps) {
  const text = String(readField(input).value ?? '');
  return (
    <FormField label={input.label}>
      <FormTextInput inputType="password" {...newPasswordHints} {...input} />
      {text !== '' && <PasswordStrengthIndicator text={text} />}
    </FormField>
  );
}
