import { object } from 'yup';
import { AlertHelper } from '#/alerts/AlertHelper';
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { NewPasswordField } from '#/components/account/NewPasswordField';
import { newPasswordRule } from '#/components/account/newPasswordRule';
import { FormButton } from '#/components/forms/FormButton';
import { FormUtils } from '#/components/forms/FormUtils';
import { useForm } from '#/components/forms/useForm';
import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';

interface Props {
  token: string;
  locale: Locale;
  onLoading(isLoading: boolean): void;
  onSubmitSuccess(): void;
}

export function ResetPasswordForm({ token, locale, onLoading, onSubmitSuccess }: Props) {
  const { t } = useTranslation('myAccount');
  const form = useForm({
    initialValues: { password: '' },
    validate: FormUtils.validate(() => object({ password: newPasswordRule(locale) })),
    onSubmit({ password }, helpers) {
      onLoading(true);
      return HybrisAuthenticationService.restPassword(token, password)
        .finally(() => onLoading(false))
        .then(
          () => {
            FormUtils.handleFormSuccess(helpers);
            AlertHelper.success({ message: t('resetPasswordSuccessMessage') });
            onSubmitSuccess();
          },
          (error) => {
            FormUtils.handleFormError(error, helpers);
            AlertHelper.error({ message: t('resetPasswordFailureMessage') });
          },
        );
    },
  });
  return (
    <>
      <NewPasswordField
        name="password"
        formProps={form}
        label={t('hintNewPassword')}
        placeholder={t('hintNewPassword')}
        returnKeyType="go"
        onSubmitEditing={form.handleSubmit}
      />
      <FormButton
        title={t('common:submit')}
        viewClassName="checkout:ctaButton"
        isSubmitting={form.isSubmitting}
        onPress={form.handleSubmit}
      />
    </>
  );
}
