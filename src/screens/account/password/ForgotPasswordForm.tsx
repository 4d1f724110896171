import { object } from 'yup';
import { AlertHelper } from '#/alerts/AlertHelper';
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { emailRule } from '#/components/account/emailRule';
import { FormButton } from '#/components/forms/FormButton';
import { FormField } from '#/components/forms/FormField';
import { FormTextInput } from '#/components/forms/FormTextInput';
import { FormUtils } from '#/components/forms/FormUtils';
import { useForm } from '#/components/forms/useForm';
import { failureText } from '#/components/hooks/failureText';
import { useTranslation } from '#/i18n/useTranslation';

interface Props {
  username?: string;
  onLoading?(isLoading: boolean): void;
  onSubmitSuccess(username: string): void;
}

export function ForgotPasswordForm({ username = '', onLoading, onSubmitSuccess }: Props) {
  const { t } = useTranslation('myAccount');
  const form = useForm({
    initialValues: { username },
    validate: FormUtils.validate(() => object({ username: emailRule() })),
    onSubmit(values, helpers) {
      onLoading?.(true);
      return HybrisAuthenticationService.forgotPassword(values.username)
        .finally(() => onLoading?.(false))
        .then(
          () => onSubmitSuccess(values.username),
          (error) => {
            FormUtils.handleFormError(error, helpers);
            AlertHelper.inform(failureText(error));
          },
        );
    },
  });
  return (
    <>
      <FormField label={t('email')}>
        <FormTextInput
          name="username"
          formProps={form}
          inputType="email"
          autoComplete="email"
          placeholder={t('enterEmail')}
          returnKeyType="send"
          onSubmitEditing={form.handleSubmit}
        />
      </FormField>
      <FormButton
        title={t('common:submit')}
        viewClassName="checkout:ctaButton"
        isSubmitting={form.isSubmitting}
        onPress={form.handleSubmit}
      />
    </>
  );
}
