import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AlertHelper } from '#/alerts/AlertHelper';
import { FormButton } from '#/components/forms/FormButton';
import {
  FormTextInput,
  type FormTextInputProps,
  type FormTextInputRef,
} from '#/components/forms/FormTextInput';
import { FormUtils } from '#/components/forms/FormUtils';
import { useForm } from '#/components/forms/useForm';
import { failureText } from '#/components/hooks/failureText';
import { TitledRule } from '#/components/molecules/TitledRule';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { LoyaltyAnswer } from '#/features/loyalty/LoyaltyAnswer';
import { LoyaltyService } from '#/features/loyalty/LoyaltyService';
import { programmeText } from '#/features/loyalty/programmeText';
import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { LoyaltyReason } from '../flow/LoyaltyReason';
import { LinkTypeChoice } from '../LinkTypeChoice';
import { type LinkType, loyaltyFormRules } from '../loyaltyFormRules';
import { loyaltyLook } from '../loyaltyLook';
import { whenInFront } from '../whenInFront';

interface Props {
  locale: Locale;
  onSubmitSuccess(answer: LoyaltyAnswer): void;
  /** For the failures that a fresh record explains. */
  onSubmitError(): void;
  onLoading(isSubmitting: boolean): void;
}

const initialValues = { tvrType: 'CN' as LinkType, cardNumber: '', mobileNumber: '' };
const fieldOf = { CN: 'cardNumber', MN: 'mobileNumber' } as const;
const handedOver: readonly string[] = [
  LoyaltyReason.tooManyCards,
  'loyalty.partner.unreachable',
  'loyalty.exception.unknown',
  'loyalty.data.not.found',
];

export function LinkLoyaltyForm({ locale, onSubmitSuccess, onSubmitError, onLoading }: Props) {
  const { t } = useTranslation('myAccount');
  const navigation = useAppNavigation();
  const inputs = { CN: useRef<FormTextInputRef>(null), MN: useRef<FormTextInputRef>(null) };
  const form = useForm({
    initialValues,
    validate: FormUtils.validate(({ tvrType }) => loyaltyFormRules.olderLink(locale, tvrType)),
    async onSubmit({ tvrType, cardNumber, mobileNumber }, helpers) {
      Keyboard.dismiss();
      onLoading(true);
      try {
        const number = tvrType === 'CN' ? cardNumber : (locale.isdCode + mobileNumber).replace('+', '');
        const answer = await LoyaltyService.linkLoyaltyCard(number, tvrType).finally(() =>
          whenInFront(navigation),
        );
        FormUtils.handleFormSuccess(helpers);
        onSubmitSuccess(answer);
      } catch (error) {
        if (handedOver.includes(failureText(error))) return onSubmitError();
        const message = programmeText.of(failureText(error));
        FormUtils.handleFormError(error, helpers);
        helpers.setFieldError(fieldOf[tvrType], message);
        AlertHelper.error({ title: message });
      } finally {
        onLoading(false);
      }
    },
  });
  const chosen = form.values.tvrType;

  function choose(tvrType: LinkType): void {
    if (tvrType === chosen) return;
    form.setValues({ ...initialValues, tvrType }, false);
    form.setTouched({}, false);
  }

  const row = (type: LinkType, input: Partial<FormTextInputProps>) => (
    <View style={styles.row}>
      <LinkTypeChoice
        type={type}
        chosen={chosen}
        hideLabel
        onChoose={() => {
          choose(type);
          inputs[type].current?.focus();
        }}
      />
      <View style={loyaltyLook.fill}>
        <FormTextInput
          {...input}
          ref={inputs[type]}
          name={fieldOf[type]}
          formProps={form}
          highlight={type === chosen}
          onFocus={() => choose(type)}
          onBlur={undefined}
          onSubmitEditing={form.handleSubmit}
        />
      </View>
    </View>
  );

  return (
    <>
      {row('CN', {
        inputType: 'number',
        placeholder: t(
          locale.isRegionGCC ? 'linkVeloraAccountPlaceholder' : 'linkTVRAccountCardNumberPlaceholder',
        ),
      })}
      <TitledRule title={t('common:or').toLocaleUpperCase()} />
      {row('MN', {
        inputType: 'phone',
        label: t('mobileNumber'),
        inputPrefixText: locale.isdCode,
        placeholder: ConfigHelper.getPhoneNumberPlaceHolderCountryWise(),
      })}
      <FormButton
        title={t(locale.isRegionGCC ? 'linkVeloraAccount' : 'linkTVRAccount')}
        isSubmitting={form.isSubmitting}
        onPress={form.handleSubmit}
      />
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'flex-start' } });
