import { View } from 'react-native';
import { object } from 'yup';
import { OtpOriginSource } from '#/api/OtpOriginSource';
import { useTranslation } from '#/i18n/useTranslation';
import { MobileNumberField } from '../account/MobileNumberField';
import { mobileNumberRule } from '../account/mobileNumberRule';
import { buttonCase } from '../atoms/buttonCase';
import { Text } from '../atoms/Text';
import { FormButton } from '../forms/FormButton';
import { FormUtils } from '../forms/FormUtils';
import { useForm } from '../forms/useForm';
import type { ConfirmMobileNumberProps } from './ConfirmMobileNumberProps';
import { mobileLook } from './mobileLook';
import type { Sent } from './useMobileConfirmation';

interface Props extends Pick<ConfirmMobileNumberProps, 'locale' | 'otpOriginSource' | 'isViewPartOfDetail'> {
  mobileNumber: string;
  onSubmit(mobileNumber: string): Promise<Sent>;
}

/** Asks for the number that the code is to go to. */
export function ConfirmMobileNumberForm(props: Props) {
  const { locale, mobileNumber, otpOriginSource, isViewPartOfDetail, onSubmit } = props;
  const { t } = useTranslation();
  const form = useForm({
    initialValues: { mobileNumber },
    validate: FormUtils.validate(() =>
      object({ mobileNumber: mobileNumberRule(locale).required(t('myAccount:validateNumber')) }),
    ),
    async onSubmit(values, helpers) {
      const { error } = await onSubmit(values.mobileNumber);
      if (error) FormUtils.handleFormError(error, helpers);
    },
  });
  return (
    <View style={mobileLook.column}>
      {isViewPartOfDetail ? (
        <Text isMuted style={mobileLook.centered}>
          {t('myAccount:sendVerificationCode')}
        </Text>
      ) : (
        <View style={mobileLook.heading}>
          <Text type="large" textType="bold" accessibilityRole="header">
            {t(
              otpOriginSource === OtpOriginSource.SIGN_UP ? 'updateYourMobileNumber' : 'addYourMobileNumber',
            )}
          </Text>
          <Text isMuted>{t('confirmMobDescText')}</Text>
        </View>
      )}
      <MobileNumberField
        name="mobileNumber"
        formProps={form}
        locale={locale}
        autoFocus
        onSubmitEditing={form.handleSubmit}
      />
      <FormButton
        title={buttonCase(t('update'))}
        viewClassName="checkout:ctaButton"
        isSubmitting={form.isSubmitting}
        onPress={form.handleSubmit}
      />
    </View>
  );
}
