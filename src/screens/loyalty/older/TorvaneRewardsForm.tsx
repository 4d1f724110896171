import { View } from 'react-native';
import { EmailField } from '#/components/account/EmailField';
import { FullNameField } from '#/components/account/FullNameField';
import { MobileNumberField } from '#/components/account/MobileNumberField';
import { FormButton } from '#/components/forms/FormButton';
import { FormField } from '#/components/forms/FormField';
import { FormTextInput } from '#/components/forms/FormTextInput';
import { DateUtil } from '#/i18n/DateUtil';
import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';
import type { Profile } from '#/models/Profile';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Copy } from '../Copy';
import { loyaltyFormRules } from '../loyaltyFormRules';
import { loyaltyLook } from '../loyaltyLook';
import { FormDatePicker } from './FormDatePicker';
import { type CreateFormProps, useOlderCreateForm } from './useOlderCreateForm';

const { birthdayFormat } = loyaltyFormRules;

export function TorvaneRewardsForm({
  locale,
  profile,
  ...host
}: CreateFormProps & { locale: Locale; profile: Profile }) {
  const { t } = useTranslation('myAccount');
  const values = { nameoncard: profile.name, mobile: '', email: profile.displayUid, pobox: '', dob: '' };
  const form = useOlderCreateForm(values, () => loyaltyFormRules.torvaneRewards(locale), host);
  const field = (name: string, testId: string) => ({
    name,
    formProps: form,
    ...AutomationUtils.testProps(testId),
  });
  return (
    <>
      <View style={loyaltyLook.lines}>
        <Copy look="title" testId="txtTVRTitle">
          {t('torvaneRewardsCreateAccountTitle')}
        </Copy>
        <Copy look="note" testId="txtTVRSubTitle">
          {t('torvaneRewardsCreateAccountSubtitle')}
        </Copy>
      </View>
      <FullNameField {...field('nameoncard', 'txtFullName')} />
      <MobileNumberField {...field('mobile', 'txtMobileNumber')} locale={locale} />
      <EmailField {...field('email', 'txtEmail')} />
      <FormField label={t('pincode')}>
        <FormTextInput
          {...field('pobox', 'txtPincode')}
          inputType="number"
          placeholder={t('pincodePlaceholder')}
        />
      </FormField>
      <FormField label={t('common:dateOfBirth')}>
        <FormDatePicker
          name="dob"
          formProps={form}
          placeholder={t('common:dateOfBirthPlaceholder')}
          format={birthdayFormat}
          maxDate={DateUtil.maxEligibilityDate(birthdayFormat)}
        />
      </FormField>
      <FormButton title={t('createAccount')} isSubmitting={form.isSubmitting} onPress={form.handleSubmit} />
    </>
  );
}
