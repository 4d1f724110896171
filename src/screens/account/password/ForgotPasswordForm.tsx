import { object } from 'yup';
import { AlertHelper } from '#/alerts/AlertHelper';
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { EmailField } from '#/components/account/EmailField';
import { emailRule } from '#/components/account/emailRule';
import { FormButton } from '#/components/forms/FormButton';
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
      {/* Where the keyboard's key says "send", Android asks no password manager. */}
      <EmailField name="username" formProps={form} returnKeyType="go" onSubmitEditing={form.handleSubmit} />
      <FormButton
        title={t('common:submit')}
        viewClassName="checkout:ctaButton"
        isSubmitting={form.isSubmitting}
        onPress={form.handleSubmit}
      />
    </>
  );
}
