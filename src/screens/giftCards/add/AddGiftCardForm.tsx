import { Keyboard, StyleSheet } from 'react-native';
import { EmailField } from '#/components/account/EmailField';
import { FullNameField } from '#/components/account/FullNameField';
import type { DropdownEntry } from '#/components/atoms/dropdown/DropdownProps';
import { Text } from '#/components/atoms/Text';
import { FormButton } from '#/components/forms/FormButton';
import { FormDropdown } from '#/components/forms/FormDropdown';
import { FormField } from '#/components/forms/FormField';
import { FormTextInput } from '#/components/forms/FormTextInput';
import { FormUtils } from '#/components/forms/FormUtils';
import { useFieldChain } from '#/components/forms/useFieldChain';
import { useForm } from '#/components/forms/useForm';
import { localisedPrice } from '#/i18n/localisedPrice';
import { useTranslation } from '#/i18n/useTranslation';
import type { GiftCardEntry } from '#/models/GiftCardEntry';
import { giftCardRules } from '../giftCardRules';

export interface GiftCardValues {
  /** The amount's product code; of a card that is edited, the amount as it is written. */
  chooseAnAmount: string;
  fullName: string;
  emailAddress: string;
  writeANote: string;
}

interface Props {
  /** The card to be edited; its amount stays. */
  giftCardEntry?: GiftCardEntry;
  denominationList: readonly DropdownEntry[];
  isSubmitting: boolean;
  onSubmit(values: GiftCardValues): void;
}

/** These fields do not ask for the shopper's own name and address. */
const recipient = { placeholder: '', autoComplete: 'off' } as const;

export function AddGiftCardForm({ giftCardEntry: entry, denominationList, isSubmitting, onSubmit }: Props) {
  const { t } = useTranslation('giftCard');
  const amount = entry?.basePrice.formattedValue ?? '';
  const form = useForm<GiftCardValues>({
    initialValues: {
      chooseAnAmount: amount,
      fullName: entry?.recipientName ?? '',
      emailAddress: entry?.recipientEmail ?? '',
      writeANote: entry?.message ?? '',
    },
    validate: FormUtils.validate(giftCardRules.recipient),
    async onSubmit(values) {
      Keyboard.dismiss();
      onSubmit(values);
    },
  });
  const chain = useFieldChain<keyof GiftCardValues>(['fullName', 'emailAddress', 'writeANote']);
  return (
    <>
      <FormField label={t('chooseAnAmount')}>
        <FormDropdown
          name="chooseAnAmount"
          formProps={form}
          // As a placeholder, the amount of an edited card would be too pale to read.
          options={amount ? [{ value: amount, label: localisedPrice(amount) }] : denominationList}
          placeholder={t('select')}
          isDisabled={!!amount || denominationList.length === 0}
        />
      </FormField>
      <Text type="regular" textType="bold" accessibilityRole="header">
        {t('addRecipients')}
      </Text>
      <FullNameField {...chain.link('fullName')} {...recipient} formProps={form} label={t('fullName')} />
      <EmailField {...chain.link('emailAddress')} {...recipient} formProps={form} label={t('emailAddress')} />
      <FormField label={t('writeNote')} isOptional>
        <FormTextInput
          {...chain.link('writeANote')}
          formProps={form}
          multiline
          returnKeyType="default"
          autoCapitalize="sentences"
          style={styles.note}
        />
      </FormField>
      <FormButton
        title={t(entry ? 'updateMyCard' : 'common:continue')}
        isSubmitting={isSubmitting}
        onPress={form.handleSubmit}
      />
    </>
  );
}

const styles = StyleSheet.create({ note: { height: 140, paddingTop: 12, textAlignVertical: 'top' } });
