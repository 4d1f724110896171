import { Image, StyleSheet, View } from 'react-native';
import { BirthdayField } from '#/components/account/BirthdayField';
import { MobileNumberField } from '#/components/account/MobileNumberField';
import { Text } from '#/components/atoms/Text';
import { FieldPair } from '#/components/forms/FieldPair';
import { FormButton } from '#/components/forms/FormButton';
import { FormField } from '#/components/forms/FormField';
import { FormRadioGroup } from '#/components/forms/FormRadioGroup';
import { FormTextInput } from '#/components/forms/FormTextInput';
import { useFieldChain } from '#/components/forms/useFieldChain';
import { useTranslation } from '#/i18n/useTranslation';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { type EditProfileFormProps, useProfileForm } from './useProfileForm';

export function EditProfileForm(props: EditProfileFormProps) {
  const { t } = useTranslation();
  const { locale } = props;
  const { form, isNumberLocked, isLoyaltyUpdateEnabled } = useProfileForm(props);
  const chain = useFieldChain(['firstName', 'lastName', locale.isRegionGCC && !isNumberLocked && 'mobileNo']);

  const nameField = (name: 'firstName' | 'lastName', autoComplete: 'given-name' | 'family-name') => (
    <FormField label={t(name)}>
      <FormTextInput
        {...chain.link(name)}
        formProps={form}
        placeholder={t(name)}
        autoCapitalize="words"
        autoComplete={autoComplete}
      />
    </FormField>
  );
  return (
    <>
      <FieldPair>
        {nameField('firstName', 'given-name')}
        {nameField('lastName', 'family-name')}
      </FieldPair>
      <FormField label={t('email')}>
        <FormTextInput name="email" formProps={form} inputType="email" isDisabled />
      </FormField>
      <FormField label={t('gender')}>
        <FormRadioGroup
          name="gender"
          formProps={form}
          options={[
            { value: 'FEMALE', label: t('female') },
            { value: 'MALE', label: t('male') },
          ]}
        />
      </FormField>
      {locale.isRegionGCC && (
        <>
          <MobileNumberField
            {...chain.link('mobileNo')}
            formProps={form}
            locale={locale}
            inputPrefixText={form.values.isdCode}
            isDisabled={isNumberLocked}
          />
          {isLoyaltyUpdateEnabled && (
            <View style={styles.note}>
              <Image source={Images.veloraProfileLogo} resizeMode="contain" style={styles.logo} />
              <Text type="smaller" isMuted style={styles.noteText}>
                {t('myAccount:loyaltyTextProfile')}
              </Text>
            </View>
          )}
          <BirthdayField label={t('myAccount:dayOfBirth')} formProps={form} />
        </>
      )}
      <FormButton
        title={t('myAccount:updateProfile')}
        viewClassName="checkout:ctaButton"
        isSubmitting={form.isSubmitting}
        onPress={form.handleSubmit}
      />
    </>
  );
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: theme.colors.lightGray,
  },
  logo: { width: 20, height: 20 },
  noteText: { flex: 1 },
});
