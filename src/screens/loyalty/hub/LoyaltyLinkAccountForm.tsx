import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { FormTextInput, type FormTextInputRef } from '#/components/forms/FormTextInput';
import { FormUtils } from '#/components/forms/FormUtils';
import { useForm } from '#/components/forms/useForm';
import { LoyaltyService } from '#/features/loyalty/LoyaltyService';
import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';
import { Copy } from '../Copy';
import { LoyaltyReason } from '../flow/LoyaltyReason';
import type { LoyaltyFlow } from '../flow/useLoyaltyFlow';
import { LinkTypeChoice } from '../LinkTypeChoice';
import { type LinkType, loyaltyFormRules } from '../loyaltyFormRules';
import { loyaltyLook } from '../loyaltyLook';
import { hubRules } from './hubRules';

interface Props {
  /** An account was found under the customer's own number. */
  isWithAccount: boolean;
  flow: LoyaltyFlow;
  locale: Locale;
}

const initialValues = { linkType: 'MN' as LinkType, cardNumber: '', mobileNumber: '' };

export function LoyaltyLinkAccountForm({ isWithAccount, flow, locale }: Props) {
  const { t } = useTranslation('myAccount');
  const input = useRef<FormTextInputRef>(null);
  const form = useForm({
    initialValues,
    validate: FormUtils.validate(({ linkType }) => loyaltyFormRules.link(locale, linkType)),
    onSubmit({ linkType, cardNumber, mobileNumber }, helpers) {
      Keyboard.dismiss();
      const isCard = linkType === 'CN';
      const number = isCard ? cardNumber : locale.isdCode + mobileNumber;
      const source = isCard ? 'linkAccountWithCard' : 'linkAccountWithMobile';
      return flow.send(source, () => LoyaltyService.linkLoyaltyCard(number, linkType, 'v3'), {
        answered: () => FormUtils.handleFormSuccess(helpers),
        refused({ error, reason, message }) {
          const isExplainedByHub = reason !== LoyaltyReason.tooManyCodes && hubRules.afterRefusal(reason);
          if (isExplainedByHub) return FormUtils.handleFormSuccess(helpers);
          FormUtils.handleFormError(error, helpers);
          helpers.setFieldError(isCard ? 'cardNumber' : 'mobileNumber', message);
        },
      });
    },
  });
  const { linkType } = form.values;

  function selectLinkType(type: LinkType): void {
    if (type !== linkType) {
      form.setValues({ ...initialValues, linkType: type }, false);
      form.setTouched({}, false);
    }
    input.current?.focus();
  }

  const field =
    linkType === 'CN'
      ? ({
          name: 'cardNumber',
          inputType: 'number',
          placeholder: t('linkVeloraAccountPlaceholder'),
        } as const)
      : ({
          name: 'mobileNumber',
          inputType: 'phone',
          inputPrefixText: locale.isdCode,
          placeholder: t('mobileNumberVeloraLinkPlaceholder'),
        } as const);

  return (
    <>
      <View style={loyaltyLook.lines}>
        <Copy look="strong" testId="txtLinkVeloraTitle">
          {t(isWithAccount ? 'veloraLinkTitleAccountPresent' : 'veloraLinkTitleNoAccount')}
        </Copy>
        <Copy look={isWithAccount ? 'note' : 'strong'} testId="txtLinkVeloraSubTitle">
          {t(isWithAccount ? 'veloraLinkSubTitleAccountPresent' : 'veloraLinkSubTitleNoAccount')}
        </Copy>
        <View style={styles.choices}>
          <LinkTypeChoice type="MN" chosen={linkType} onChoose={selectLinkType} />
          <LinkTypeChoice type="CN" chosen={linkType} onChoose={selectLinkType} />
        </View>
        {/* Leaving the field checks nothing: that would wipe the programme's own message. */}
        <FormTextInput
          ref={input}
          formProps={form}
          onBlur={undefined}
          onSubmitEditing={form.handleSubmit}
          {...field}
        />
      </View>
      <AccountButton
        type="ghost"
        title={t('linkVeloraAccountModalTitle')}
        disabled={form.isSubmitting}
        onPress={form.handleSubmit}
        testIdButton="btnIsSubmitButton"
        testIdTitle="txtIsSubmitButton"
      />
    </>
  );
}

const styles = StyleSheet.create({ choices: { flexDirection: 'row', gap: 24 } });
