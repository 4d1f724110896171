import { Keyboard, StyleSheet, View } from 'react-native';
import { EmailField } from '#/components/account/EmailField';
import { FullNameField } from '#/components/account/FullNameField';
import { MobileNumberField } from '#/components/account/MobileNumberField';
import { Text } from '#/components/atoms/Text';
import { FormButton } from '#/components/forms/FormButton';
import { FormUtils } from '#/components/forms/FormUtils';
import { PhoneNumberUtils } from '#/components/forms/PhoneNumberUtils';
import { useFieldChain } from '#/components/forms/useFieldChain';
import { useForm } from '#/components/forms/useForm';
import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';
import type { Profile } from '#/models/Profile';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { JsonRecord } from '#/utils/ObjectMapper';
import { GiftCardTotal } from '../GiftCardTotal';
import { giftCardRules } from '../giftCardRules';

const { testProps } = AutomationUtils;

interface Props {
  locale: Locale;
  profile?: Profile;
  isSubmitting: boolean;
  onProceedToPayment(address: JsonRecord): void;
}

export function GiftCardAddContactDetailsForm({ locale, profile, isSubmitting, onProceedToPayment }: Props) {
  const { t } = useTranslation('giftCard');
  const { isdCode } = locale;
  const known = profile?.mobileNumber ?? '';
  const isForeign = known.startsWith('+') && !known.startsWith(isdCode);
  const form = useForm({
    initialValues: {
      fullName: profile?.fullName.trim() ?? '',
      // A number of another country is of no use here.
      mobileNumber: isForeign ? '' : PhoneNumberUtils.removeIsdCodeFrom(known, isdCode),
      emailAddress: profile?.displayUid ?? '',
    },
    validate: FormUtils.validate((values) => giftCardRules.sender(values, locale, !profile?.displayUid)),
    async onSubmit({ fullName, mobileNumber, emailAddress }) {
      Keyboard.dismiss();
      onProceedToPayment({
        country: { isocode: locale.countryCode },
        firstName: fullName,
        cellphone: isdCode + mobileNumber,
        email: emailAddress,
      });
    },
  });
  const chain = useFieldChain<keyof typeof form.values>([
    'fullName',
    'mobileNumber',
    !profile && 'emailAddress',
  ]);
  return (
    <>
      <Text type="regular" textType="bold" accessibilityRole="header">
        {t('yourContactDetails')}
      </Text>
      <FullNameField
        {...chain.link('fullName')}
        formProps={form}
        label={t('fullName')}
        {...testProps('txtFullName')}
      />
      <MobileNumberField
        {...chain.link('mobileNumber')}
        formProps={form}
        locale={locale}
        label={t('mobileNumber')}
      />
      <EmailField
        {...chain.link('emailAddress')}
        formProps={form}
        isDisabled={!!profile}
        {...testProps('txtEmail')}
        label={t('emailAddress')}
      />
      <View style={styles.total}>
        <GiftCardTotal />
      </View>
      <FormButton title={t('proceedToPayment')} isSubmitting={isSubmitting} onPress={form.handleSubmit} />
    </>
  );
}

const styles = StyleSheet.create({ total: { marginTop: 16 } });
