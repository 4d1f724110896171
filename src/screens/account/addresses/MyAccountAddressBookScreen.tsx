import { useDispatch, useSelector } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { AccountButton } from '#/components/account/AccountButton';
import { AddressUtils } from '#/components/address/AddressUtils';
import { useModel } from '#/features/modelSelector';
import { UserActions } from '#/features/user/UserActions';
import { UserSelector } from '#/features/user/UserSelector';
import { useTranslation } from '#/i18n/useTranslation';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { AccountPage } from '../AccountPage';
import { accountEvents } from '../accountEvents';
import { useSavedList } from '../useSavedList';
import { AddressBookCard } from './AddressBookCard';

const addRoute = RouteNames.myAccountAddAddressScreen;

export function MyAccountAddressBookScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const addresses = useModel(UserSelector.getUserAddresses);
  const error = useSelector(UserSelector.userAddressesErrorMessage);
  const isLoading = useSelector(UserSelector.userAddressesLoading);
  const isSettingDefault = useSelector(UserSelector.getSetDefaultAddressLoading);
  const isDeleting = useSelector(UserSelector.getDeleteAddressLoading);
  const list = useSavedList({
    fetch: UserActions.fetchUserAddresses,
    remove: UserActions.deleteAddress,
    opened: accountEvents.addressBookOpened,
    addRoute,
  });

  const askToDelete = (id: string) =>
    AlertHelper.showAlert(
      ConceptUtils.getLocalizedConceptName(),
      t('deleteAddressAlert'),
      { text: t('ok'), onPress: () => list.remove(id) },
      { text: t('cancel') },
    );

  return (
    <AccountPage
      title={t('screenTitle:addressBook')}
      isLoading={isLoading}
      isChanging={isSettingDefault || isDeleting}
      error={error}
      onRetry={list.load}
    >
      <AccountButton
        type="ghost"
        title={t('myAccount:addNewAddress')}
        onPress={() => navigation.navigate(addRoute)}
        testIdButton="btnAddNewAddress"
      />
      {addresses.map((address) => (
        <AddressBookCard
          key={address.id}
          name={address.firstName}
          address={AddressUtils.formattedAddressToDisplay(address)}
          phoneNumber={address.phoneNumber}
          isDefault={address.isDefaultAddress}
          handleDefaultButton={() => dispatch(UserActions.setDefaultAddress(address.id))}
          handleEditButton={() => navigation.navigate(addRoute, { id: address.id })}
          handleDeleteButton={() => askToDelete(address.id)}
        />
      ))}
    </AccountPage>
  );
}
