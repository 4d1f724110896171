import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { object, string } from 'yup';
import { AlertHelper } from '#/alerts/AlertHelper';
import { unexplainedFailure } from '#/alerts/unexplainedFailure';
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { AccountButton } from '#/components/account/AccountButton';
import { EmailField } from '#/components/account/EmailField';
import { emailRule } from '#/components/account/emailRule';
import { FormButton } from '#/components/forms/FormButton';
import { FormField } from '#/components/forms/FormField';
import { FormTextInput, type FormTextInputRef } from '#/components/forms/FormTextInput';
import { FormUtils } from '#/components/forms/FormUtils';
import { leadsTo } from '#/components/forms/leadsTo';
import { useForm } from '#/components/forms/useForm';
import { useSheet } from '#/components/hooks/useSheet';
import { AlertModal } from '#/components/molecules/AlertModal';
import type { ApiClientError } from '#/http/ApiClientError';
import { HybrisErrorTypes } from '#/http/HybrisConstants';
import { useTranslation } from '#/i18n/useTranslation';
import { PlatformUtils } from '#/utils/PlatformUtils';
import type { EmailAttempt } from '../useAuthAttempts';

interface Props {
  byEmail: EmailAttempt;
  passwordReplacedAt?: number;
  onForgotPasswordPress(): void;
}

export function SignInForm({ byEmail, passwordReplacedAt, onForgotPasswordPress }: Props) {
  const { t } = useTranslation('myAccount');
  const passwordField = useRef<FormTextInputRef>(null);
  const refusal = useSheet();
  // It outlasts the dialog, which fades.
  const [refusalText, setRefusalText] = useState('');

  const showRefusal = ({ details }: Partial<ApiClientError>) => {
    const isWrong = details?.errorType === HybrisErrorTypes.InvalidGrantError;
    const message = isWrong ? t('wrongCredentialsErrorMessage') : unexplainedFailure();
    if (PlatformUtils.isIOS())
      return AlertHelper.showAlert(t('submitErrorTitle'), message, { text: t('discovery:close') });
    setRefusalText(message);
    refusal.open();
  };

  const form = useForm({
    initialValues: { username: '', password: '' },
    validate: FormUtils.validate(() =>
      object({ username: emailRule(), password: string().min(6, t('minLengthPasswordMessage')) }),
    ),
    onSubmit({ username, password }, helpers) {
      Keyboard.dismiss();
      return byEmail((auth) =>
        HybrisAuthenticationService.loginWithCredentials(username, password).then(
          auth.onSubmitSuccess,
          (error) => {
            showRefusal(error);
            FormUtils.handleFormError(error, helpers);
            auth.onSubmitFailure(error);
          },
        ),
      );
    },
  });

  const { setFieldValue } = form;
  useEffect(() => {
    if (passwordReplacedAt) setFieldValue('password', '', false);
  }, [passwordReplacedAt, setFieldValue]);

  return (
    <>
      <EmailField name="username" formProps={form} {...leadsTo(passwordField)} label={t('yourEmail')} />
      <FormField label={t('password')}>
        <FormTextInput
          ref={passwordField}
          name="password"
          formProps={form}
          inputType="password"
          autoComplete="current-password"
          placeholder={t('enterPassword')}
          returnKeyType="go"
          onSubmitEditing={form.handleSubmit}
        />
      </FormField>
      <View style={styles.buttons}>
        <FormButton
          title={t('signIn')}
          viewClassName="checkout:ctaButton"
          isSubmitting={form.isSubmitting}
          onPress={form.handleSubmit}
        />
        <AccountButton
          type="link"
          title={t('forgotPassword')}
          onPress={onForgotPasswordPress}
          testIdButton="btnForgotPassword"
        />
        <AlertModal
          visible={refusal.isOpen}
          title={t('submitErrorTitle')}
          description={refusalText}
          confirmText={t('discovery:close')}
          onConfirmPress={refusal.close}
          onRequestClose={refusal.close}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 8 } });
