import { useRef } from 'react';
import { BirthdayField } from '#/components/account/BirthdayField';
import { EmailField } from '#/components/account/EmailField';
import { FullNameField } from '#/components/account/FullNameField';
import { MobileNumberField } from '#/components/account/MobileNumberField';
import { NewPasswordField } from '#/components/account/NewPasswordField';
import { FormButton } from '#/components/forms/FormButton';
import { FormCheckbox } from '#/components/forms/FormCheckbox';
import type { FormTextInputRef } from '#/components/forms/FormTextInput';
import { leadsTo } from '#/components/forms/leadsTo';
import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';
import { TermsLine } from '../TermsLine';
import type { EmailAttempt } from '../useAuthAttempts';
import { useSignUpForm } from './useSignUpForm';

interface Props {
  locale: Locale;
  showMobileNumber: boolean;
  byEmail: EmailAttempt;
}

export function SignUpForm({ locale, showMobileNumber, byEmail }: Props) {
  const { t } = useTranslation('myAccount');
  const hasMobileField = locale.isRegionGCC && showMobileNumber;
  const form = useSignUpForm(locale, hasMobileField, byEmail);
  const emailField = useRef<FormTextInputRef>(null);
  const passwordField = useRef<FormTextInputRef>(null);
  const mobileField = useRef<FormTextInputRef>(null);
  return (
    <>
      <FullNameField name="fullName" formProps={form} {...leadsTo(emailField)} />
      <EmailField ref={emailField} name="login" formProps={form} {...leadsTo(passwordField)} />
      <NewPasswordField
        ref={passwordField}
        name="password"
        formProps={form}
        label={t('password')}
        placeholder={t('enterPassword')}
        {...(hasMobileField && leadsTo(mobileField))}
      />
      {hasMobileField && (
        <MobileNumberField
          ref={mobileField}
          name="mobileNumber"
          formProps={form}
          locale={locale}
          helpText={`(${t('sendVerificationCode')})`}
        />
      )}
      {locale.isRegionGCC && <BirthdayField label={t('dayOfBirth')} formProps={form} />}
      <FormCheckbox name="subscribeNewsLetter" formProps={form} label={t('subscribeNewsLetter')} />
      <FormButton
        title={t('signUp')}
        viewClassName="checkout:ctaButton"
        isSubmitting={form.isSubmitting}
        onPress={form.handleSubmit}
      />
      <TermsLine text={t('common:bySigningUpYouAgree')} />
    </>
  );
}
