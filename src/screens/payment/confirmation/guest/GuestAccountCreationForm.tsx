import { View } from 'react-native';
import { BirthdayField } from '#/components/account/BirthdayField';
import { MobileNumberField } from '#/components/account/MobileNumberField';
import { NewPasswordField } from '#/components/account/NewPasswordField';
import { Text } from '#/components/atoms/Text';
import { FormButton } from '#/components/forms/FormButton';
import { ConfigHelper } from '#/config/ConfigHelper';
import { useTranslation } from '#/i18n/useTranslation';
import { confirmationLook as look } from '../confirmationLook';
import { type GuestAccountHost, useGuestAccount } from './useGuestAccount';

/** A guest's order knows the name and the e-mail address: a password makes an account of them. */
export function GuestAccountCreationForm(host: GuestAccountHost) {
  const { t } = useTranslation('myAccount');
  const form = useGuestAccount(host);
  const { locale } = host;
  const isGCC = locale.isRegionGCC;
  return (
    <View style={[look.section, look.ruled]}>
      <Step number={t('common:one')} title={t('createANewAccount')} text={t('createAccountMsg')} />
      <Step
        number={t('common:two')}
        title={isGCC ? ConfigHelper.getGlobalMessage('veloracreatelink') : t('checkOut:createTVR')}
        text={t(isGCC ? 'checkOut:veloraAccountMsg' : 'checkOut:createTVRMsg')}
      />
      <Text isMuted>{t('checkOut:letStarted')}</Text>
      <NewPasswordField
        name="password"
        formProps={form}
        label={t('password')}
        placeholder={t('enterPassword')}
      />
      {isGCC && (
        <>
          <MobileNumberField
            name="mobileNumber"
            formProps={form}
            locale={locale}
            helpText={`(${t('sendVerificationCode')})`}
          />
          <BirthdayField label={t('common:dateOfBirth')} formProps={form} />
        </>
      )}
      <FormButton
        title={t('createNewAccount')}
        viewClassName="checkout:ctaButton"
        isSubmitting={form.isSubmitting}
        onPress={form.handleSubmit}
      />
    </View>
  );
}

const Step = ({ number, title, text }: Record<'number' | 'title' | 'text', string>) => (
  <View style={look.row}>
    <Text type="regular" textType="bold">
      {number}
    </Text>
    <View style={look.words}>
      <Text type="regular" textType="bold">
        {title}
      </Text>
      <Text isMuted>{text}</Text>
    </View>
  </View>
);
