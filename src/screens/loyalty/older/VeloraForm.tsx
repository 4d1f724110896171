import { View } from 'react-native';
import { MobileNumberField } from '#/components/account/MobileNumberField';
import { FormButton } from '#/components/forms/FormButton';
import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Copy } from '../Copy';
import { loyaltyFormRules } from '../loyaltyFormRules';
import { loyaltyLook } from '../loyaltyLook';
import { type CreateFormProps, useOlderCreateForm } from './useOlderCreateForm';

export function VeloraForm({ locale, ...host }: CreateFormProps & { locale: Locale }) {
  const { t } = useTranslation('myAccount');
  const values = { mobile: '', countryCodeMobile: locale.isdCode.replace('+', '') };
  const form = useOlderCreateForm(values, () => loyaltyFormRules.mobile(locale), host);
  return (
    <>
      <View style={loyaltyLook.lines}>
        <Copy look="title">{t('veloraCreateAccountTitle')}</Copy>
        <Copy look="note">{t('veloraCreateAccountSubtitle')}</Copy>
      </View>
      <MobileNumberField
        name="mobile"
        formProps={form}
        locale={locale}
        onSubmitEditing={form.handleSubmit}
        {...AutomationUtils.testProps('txtMobileNumber')}
      />
      <FormButton
        title={t('createVeloraAccount')}
        isSubmitting={form.isSubmitting}
        onPress={form.handleSubmit}
      />
    </>
  );
}
