import { useDispatch } from 'react-redux';
import { AddressForm } from '#/components/address/AddressForm';
import type { AddressToSave } from '#/components/address/AddressFormProps';
import { BackToolbar } from '#/components/page/BackToolbar';
import { FormPage } from '#/components/page/FormPage';
import { ListNamesForScreens } from '#/events/ListNamesForScreens';
import { UserActions } from '#/features/user/UserActions';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import type { ParamsOf } from '#/navigation/ScreenParams';
import { StringUtils } from '#/utils/StringUtils';

/** A billing address for a new card. It stays on the phone and is sent with that card. */
export function AddBillingAddressScreen({
  navigation,
  route,
}: ScreenProps<ParamsOf<'AddBillingAddressScreen'>>) {
  const dispatch = useDispatch();

  function keep({ data, onCallback }: AddressToSave): void {
    const id = StringUtils.generateUUID();
    dispatch(UserActions.addNewBillingAddress({ ...data, id, formattedAddress: data.line1, isNew: true }));
    onCallback({ status: true, message: '' });
    navigation.goBack();
  }

  return (
    <FormPage header={<BackToolbar title={I18nService.t('screenTitle:addBillingAddress')} />}>
      <AddressForm
        shouldShowMobile={route.params.shouldShowMobile ?? true}
        screenName={ListNamesForScreens.billing}
        addNewAddress={keep}
      />
    </FormPage>
  );
}
