import { Keyboard, View } from 'react-native';
import { FormButton } from '#/components/forms/FormButton';
import { FormTextInput } from '#/components/forms/FormTextInput';
import { FormUtils } from '#/components/forms/FormUtils';
import { useForm } from '#/components/forms/useForm';
import { LoyaltyService } from '#/features/loyalty/LoyaltyService';
import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Copy } from '../Copy';
import type { LoyaltyFlow } from '../flow/useLoyaltyFlow';
import { loyaltyFormRules } from '../loyaltyFormRules';
import { loyaltyLook } from '../loyaltyLook';

export function LoyaltyCreateForm({ flow, locale }: { flow: LoyaltyFlow; locale: Locale }) {
  const { t } = useTranslation('myAccount');
  const form = useForm({
    initialValues: { mobile: '' },
    validate: FormUtils.validate(() => loyaltyFormRules.mobile(locale)),
    onSubmit({ mobile }, helpers) {
      Keyboard.dismiss();
      const create = () => LoyaltyService.createAccount({ mobileNumber: locale.isdCode + mobile }, 'v3');
      return flow.send('createAccountContinue', create, {
        answered: () => FormUtils.handleFormSuccess(helpers),
        refused(refusal) {
          FormUtils.handleFormError(refusal.error, helpers);
          flow.tell(refusal);
        },
      });
    },
  });
  return (
    <View style={loyaltyLook.box}>
      <View style={loyaltyLook.lines}>
        <Copy look="title" isCentered>
          {t('veloraNewCreateAccountTitle')}
        </Copy>
        <Copy look="note" isCentered>
          {t('veloraNewCreateAccountSubtitle')}
        </Copy>
      </View>
      <FormTextInput
        name="mobile"
        formProps={form}
        inputType="phone"
        autoComplete="tel"
        label={t('mobileNumber')}
        placeholder={t('numberPlaceholder')}
        inputPrefixText={locale.isdCode}
        onSubmitEditing={form.handleSubmit}
        {...AutomationUtils.testProps('txtMobileNumber')}
      />
      <FormButton title={t('common:continue')} isSubmitting={form.isSubmitting} onPress={form.handleSubmit} />
    </View>
  );
}
