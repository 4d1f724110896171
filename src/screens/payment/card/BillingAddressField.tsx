import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddressForm } from '#/components/address/AddressForm';
import { Text } from '#/components/atoms/Text';
import { TextLink } from '#/components/checkout/TextLink';
import { FormDropdown } from '#/components/forms/FormDropdown';
import { FormField } from '#/components/forms/FormField';
import { ListNamesForScreens } from '#/events/ListNamesForScreens';
import { addressFormMode } from '#/features/cart/addressFormMode';
import { useTranslation } from '#/i18n/useTranslation';
import { Address } from '#/models/Address';
import { theme } from '#/theme/theme';
import type { CardForm } from './useCardForm';

interface Props {
  card: CardForm;
  /** The host's spinner lies over it. */
  isCovered?: boolean;
  onLoading(isLoading: boolean): void;
}

export function BillingAddressField({ card: { form, address }, isCovered, onLoading }: Props) {
  const { t } = useTranslation('common');
  const [blank] = useState(() => new Address());
  const label = t('billingAddress').trim();

  if (address.isTyping)
    return (
      <>
        <View style={styles.head}>
          <Text textType="bold">{t('addNewBillingAddress')}</Text>
          {address.isSignedIn && address.options.length > 0 && (
            <TextLink title={t('showMyAddresses')} onPress={address.pick} />
          )}
        </View>
        <AddressForm
          mode={addressFormMode.paymentInScreen}
          existingAddress={blank}
          isCheckoutScreen
          shouldShowMobile={false}
          screenName={ListNamesForScreens.billing}
          isCovered={isCovered}
          onValueChange={address.formDrawn}
          onLoading={onLoading}
          onSubmitSuccess={address.keepTyped}
        />
      </>
    );

  return (
    <View>
      <FormField label={label}>
        {address.isPicked ? (
          <FormDropdown
            name="billingAddress"
            formProps={form}
            placeholder={label}
            options={address.options}
            isDisabled={address.options.length === 0}
          />
        ) : (
          <Text style={styles.typed}>{address.typed?.addressLine1}</Text>
        )}
      </FormField>
      <TextLink
        title={t('addBillingAddress')}
        touchableStyle={styles.add}
        onPress={address.isPicked ? address.addOnOwnScreen : address.type}
        testIdButton="btnAddBillingAddress"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  typed: { minHeight: 44, padding: 11, borderWidth: 1, borderRadius: 4, borderColor: theme.colors.lightGray },
  add: { alignSelf: 'flex-start' },
});
