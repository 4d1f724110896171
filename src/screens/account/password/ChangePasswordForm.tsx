import { AlertHelper } from '#/alerts/AlertHelper';
import { NotificationManager } from '#/analytics/NotificationManager';
import { newPasswordHints } from '#/components/account/newPasswordHints';
import { FormButton } from '#/components/forms/FormButton';
import { FormField } from '#/components/forms/FormField';
import { FormTextInput } from '#/components/forms/FormTextInput';
import { FormUtils } from '#/components/forms/FormUtils';
import { useFieldChain } from '#/components/forms/useFieldChain';
import { useForm } from '#/components/forms/useForm';
import { failureText } from '#/components/hooks/failureText';
import { StoreProviderService } from '#/events/StoreProviderService';
import { sameShopper } from '#/features/sameShopper';
import { UserService } from '#/features/user/UserService';
import { ApiClientError } from '#/http/ApiClientError';
import { saysNothingWasDone } from '#/http/saysNothingWasDone';
import { I18nService } from '#/i18n/I18nService';
import { useTranslation } from '#/i18n/useTranslation';
import { getChangePasswordSchema, type Passwords } from './getChangePasswordSchema';

interface Props {
  onLoading(isLoading: boolean): void;
  onSubmitSuccess(): void;
}

const isMismatch = (error: unknown) =>
  error instanceof ApiClientError && error.details.errorType === 'PasswordMismatchError';

/** The phone leaves the customer's pushes first: their token need not outlive the old password. */
async function changePassword(
  { oldPassword, newPassword }: Passwords,
  isHere: ReturnType<typeof sameShopper>,
): Promise<void> {
  const notifications = NotificationManager.getInstance();
  await notifications.unregisterDevice();
  if (!isHere()) return;
  const isSent = StoreProviderService.isNetworkConnected();
  try {
    await UserService.changeUserPassword({ old: oldPassword, new: newPassword });
  } catch (error) {
    notifications.registerDevice();
    // Or a second try, told that the current password is wrong, would be a riddle.
    throw isSent && !saysNothingWasDone(error)
      ? new ApiClientError(I18nService.t('myAccount:passwordMayHaveChanged'))
      : error;
  }
}

export function ChangePasswordForm({ onLoading, onSubmitSuccess }: Props) {
  const { t } = useTranslation('myAccount');
  const chain = useFieldChain(['oldPassword', 'newPassword']);
  const form = useForm<Passwords>({
    initialValues: { oldPassword: '', newPassword: '' },
    validate: FormUtils.validate(getChangePasswordSchema),
    onSubmit(passwords, helpers) {
      const isHere = sameShopper();
      onLoading(true);
      return changePassword(passwords, isHere).then(
        () => {
          // Whoever is signed in by now has changed nothing.
          if (!isHere()) return;
          FormUtils.handleFormSuccess(helpers);
          onSubmitSuccess();
        },
        (error) => {
          if (!isHere()) return;
          FormUtils.handleFormError(error, helpers);
          onLoading(false);
          const title = isMismatch(error) ? t('enterValidCurrentPassword') : failureText(error);
          AlertHelper.inform(title);
        },
      );
    },
  });

  const password = { formProps: form, inputType: 'password' } as const;
  return (
    <>
      <FormField label={t('hintOldPassword')}>
        <FormTextInput
          {...password}
          {...chain.link('oldPassword')}
          autoComplete="current-password"
          placeholder={t('hintOldPassword')}
        />
      </FormField>
      <FormField label={t('hintNewPassword')}>
        <FormTextInput
          {...password}
          {...chain.link('newPassword')}
          {...newPasswordHints}
          placeholder={t('hintNewPassword')}
          onSubmitEditing={form.handleSubmit}
        />
      </FormField>
      <FormButton
        title={t('accountChangeYourPassword')}
        viewClassName="checkout:ctaButton"
        isSubmitting={form.isSubmitting}
        onPress={form.handleSubmit}
      />
    </>
  );
}
