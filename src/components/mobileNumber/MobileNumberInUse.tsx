import { OtpOriginSource } from '#/api/OtpOriginSource';
import { useTranslation } from '#/i18n/useTranslation';
import { NumberChoice } from './NumberChoice';

interface Props {
  /** With its dialling code. */
  number: string;
  otpOriginSource?: OtpOriginSource;
  onForceUpdateMobileNumber(): void;
  onChangeMobileNumber(): void;
  onCreateAccountWithSameNumber(): void;
  onCreateAccountWithDiffNumber(): void;
}

export function MobileNumberInUse({ number, otpOriginSource, ...on }: Props) {
  const { t } = useTranslation();
  return otpOriginSource === OtpOriginSource.SIGN_UP ? (
    <NumberChoice
      title={t('signUpUpdateYourMobileNumberTitle')}
      text={t('signUpUpdateYourMobileNumberDesc')}
      first={{ title: t('createAccountWithDiffMobileNumber'), onPress: on.onCreateAccountWithDiffNumber }}
      second={{ title: t('createAccountWithSameMobileNumber'), onPress: on.onCreateAccountWithSameNumber }}
    />
  ) : (
    <NumberChoice
      title={t('signInUpdateYourMobileNumberTitle')}
      text={t('signInUpdateYourMobileNumberDesc')}
      number={number}
      first={{ title: t('yesUpdateMyMobileNumber'), onPress: on.onForceUpdateMobileNumber }}
      second={{ title: t('changeMobileNumber'), onPress: on.onChangeMobileNumber }}
    />
  );
}
