import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { AlertHelper } from '#/alerts/AlertHelper';
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { FormUtils } from '#/components/forms/FormUtils';
import { useForm } from '#/components/forms/useForm';
import { ConfigHelper } from '#/config/ConfigHelper';
import { isDuplicateAccount } from '#/features/user/auth/isDuplicateAccount';
import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';
import type { EmailAttempt } from '../useAuthAttempts';
import { emptySignUp, registrationOf, validateSignUp } from './signUpRules';

export function useSignUpForm(locale: Locale, hasMobileField: boolean, byEmail: EmailAttempt) {
  const { t } = useTranslation('myAccount');
  const registered = useRef<string>(undefined);

  async function register(record: ReturnType<typeof registrationOf>) {
    const { login, password } = record;
    // The account was made and only its profile did not come: a second try signs in.
    if (registered.current === login)
      return HybrisAuthenticationService.loginWithCredentials(login, password);
    const mayBeInUse = ConfigHelper.shouldEnableMobileNumberInUseNewFlow();
    const token = await HybrisAuthenticationService.registerUser(record, undefined, mayBeInUse);
    registered.current = login;
    return token;
  }

  return useForm({
    initialValues: emptySignUp,
    validate: validateSignUp(locale, hasMobileField),
    onSubmit(values, helpers) {
      Keyboard.dismiss();
      const record = registrationOf(values, locale, hasMobileField);
      return byEmail((auth) =>
        register(record).then(
          (token) => auth.onSubmitSuccess(token, record),
          (error: Error) => {
            FormUtils.handleFormError(error, helpers);
            const message = isDuplicateAccount(error) ? t('signUpAccountExists') : error.message;
            if (isDuplicateAccount(error)) helpers.setFieldError('login', message);
            AlertHelper.showAlert(t('submitErrorTitle'), ConfigHelper.getApiErrorMessagesByError(message), {
              text: t('discovery:close'),
            });
            auth.onSubmitFailure(error);
          },
        ),
      );
    },
  });
}
