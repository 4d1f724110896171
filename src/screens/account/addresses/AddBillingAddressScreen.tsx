import { useDispatch } from 'react-redux';
import { AddressForm } from '#/components/address/AddressForm';
import type { AddressToSave } from '#/components/address/AddressFormProps';
import { FormPage } from '#/components/forms/FormPage';
import { ListNamesForScreens } from '#/events/ListNamesForScreens';
import { UserActions } from '#/features/user/UserActions';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { StringUtils } from '#/utils/StringUtils';
import { AccountToolbar } from '../AccountToolbar';

/** A billing address for a new card. It stays on the phone and is sent with that card. */
export function AddBillingAddressScreen({ navigation, route }: ScreenProps<{ shouldShowMobile: boolean }>) {
  const dispatch = useDispatch();

  function keep({ data, onCallback }: AddressToSave): void {
    const id = StringUtils.generateUUID();
    dispatch(UserActions.addNewBillingAddress({ ...data, id, formattedAddress: data.line1, isNew: true }));
    onCallback({ status: true, message: '' });
    navigation.goBack();
  }

  return (
    <FormPage header={<AccountToolbar title={I18nService.t('screenTitle:addBillingAddress')} />}>
      <AddressForm
        shouldShowMobile={route.params.shouldShowMobile ?? true}
        screenName={ListNamesForScreens.billing}
        addNewAddress={keep}
      />
    </FormPage>
  );
}
