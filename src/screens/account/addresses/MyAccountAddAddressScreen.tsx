import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { AddressForm } from '#/components/address/AddressForm';
import { BackToolbar } from '#/components/page/BackToolbar';
import { FormPage } from '#/components/page/FormPage';
import { ListNamesForScreens } from '#/events/ListNamesForScreens';
import { useModel } from '#/features/modelSelector';
import { UserActions } from '#/features/user/UserActions';
import { UserSelector } from '#/features/user/UserSelector';
import { useTranslation } from '#/i18n/useTranslation';
import type { Address } from '#/models/Address';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { accountEvents } from '../accountEvents';
import type { AddAddressParams } from './AddAddressParams';

/** Adds an address to the address book, or edits one. */
export function MyAccountAddAddressScreen({ navigation, route }: ScreenProps<AddAddressParams>) {
  const { id = '-1', isEmpty, isFrom, onCallback } = route.params;
  const { t } = useTranslation('screenTitle');
  const dispatch = useDispatch();
  const addressData = useModel(UserSelector.getAddressById, id);
  const isUserLoggedIn = useSelector(UserSelector.isUserLoggedIn);
  const [isLoading, setLoading] = useState(false);
  const isFromCheckout = isFrom === 'checkout';

  function leave(saved?: Address): void {
    if (isEmpty) {
      navigation.replace(RouteNames.myAccountAddressBook);
      return;
    }
    if (isFromCheckout && saved) onCallback?.(saved);
    navigation.goBack();
  }

  return (
    <FormPage
      header={<BackToolbar title={t(addressData ? 'editAddress' : 'addAddress')} />}
      isChanging={isLoading}
    >
      <AddressForm
        isAddingShippingAddress
        shouldShowMobile
        existingAddress={addressData}
        screenName={isFromCheckout ? ListNamesForScreens.checkoutScreen : ListNamesForScreens.myAccount}
        addNewAddress={(request) => dispatch(UserActions.addUserAddress(request))}
        updateAddress={(request) => dispatch(UserActions.updateAddress(request))}
        onLoading={setLoading}
        onSubmit={() => dispatch(accountEvents.addressSent(isUserLoggedIn))}
        onSubmitSuccess={leave}
        onSubmitError={(message) => AlertHelper.inform(ConceptUtils.getLocalizedConceptName(), message)}
      />
    </FormPage>
  );
}
