import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AccountButton } from '#/components/account/AccountButton';
import { LinkLine } from '#/components/account/LinkLine';
import { AddressUtils } from '#/components/address/AddressUtils';
import { SavedAddressTile } from '#/components/address/SavedAddressTile';
import { Divider } from '#/components/atoms/Divider';
import { PhoneNumberUtils } from '#/components/forms/PhoneNumberUtils';
import { useModel } from '#/features/modelSelector';
import { UserActions } from '#/features/user/UserActions';
import { UserSelector } from '#/features/user/UserSelector';
import { useTranslation } from '#/i18n/useTranslation';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { BlockHeading } from '../BlockHeading';

interface Props {
  isdCode: string;
  selectedId: string;
  onSelectedPickUpAddress(id: string): void;
}

/** Where the courier fetches what was collected in a store. */
export function SelectPickupAddressTile({ isdCode, selectedId, onSelectedPickUpAddress }: Props) {
  const { t } = useTranslation('myAccount');
  const navigation = useAppNavigation();
  const dispatch = useDispatch();
  const addresses = useModel(UserSelector.getUserAddresses);
  const error = useSelector(UserSelector.userAddressesErrorMessage);
  const addNew = () =>
    navigation.navigate(routeInStack(navigation.stackId, RouteNames.orderDetailsAddNewAddressScreen), {
      isFrom: 'orderDetails',
    });
  return (
    <View style={styles.tile}>
      <BlockHeading text={t('selectPickupAddress')} />
      <Divider />
      {!!error && (
        <LinkLine
          text={error}
          testId="txtAddressesError"
          isCentered={false}
          title={t('common:retry')}
          onPress={() => dispatch(UserActions.fetchUserAddresses())}
        />
      )}
      {addresses.map((address) => (
        <View key={address.id}>
          <SavedAddressTile
            showRadio
            hideLabel
            alignRadio="flex-start"
            selected={address.id === selectedId}
            name={address.firstName}
            showDefault={address.isDefaultAddress}
            formattedAddress={AddressUtils.formattedAddressToDisplay(address)}
            formattedPhoneNumber={PhoneNumberUtils.removeIsdCodeFrom(address.phoneNumber, isdCode)}
            isdCode={isdCode}
            onPress={() => onSelectedPickUpAddress(address.id)}
          />
          <Divider />
        </View>
      ))}
      <AccountButton type="link" title={t('checkOut:addNewAddress')} onPress={addNew} />
      <Divider />
    </View>
  );
}

const styles = StyleSheet.create({ tile: { gap: 8 } });
